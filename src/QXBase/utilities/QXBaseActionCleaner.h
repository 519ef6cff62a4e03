#pragma once
#include "common/logging/QXLogger.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseActionCleaner {
 public:
  /// Removes the listeners whose object has been destroyed. Static functions belong to no object. They stay, and a warning is
  /// logged for each.
  template <class... Args> static void CleanAction(Event<Args...>& action) {
    action.RemoveIf([](auto& listener) {
      if (listener.IsFunction())
        QXLogger::LogWarning("<color=orange>QXBaseActionCleaner</color>", "Static function could not be unassigned!");
      return listener.IsLost();
    });
  }
};

}  // namespace QX::Base
