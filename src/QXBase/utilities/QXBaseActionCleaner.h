#pragma once
#include "common/logging/QXLogger.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseActionCleaner {
 public:
  /// Drops the listeners whose object has been destroyed. A static function belongs to nobody and can't be told
  /// to have gone, so each gets a warning and stays.
  template <class... Args> static void CleanAction(Event<Args...>& action) {
    action.RemoveIf([](auto& listener) {
      if (listener.IsFunction())
        QXLogger::LogWarning("<color=orange>QXBaseActionCleaner</color>", "Static function could not be unassigned!");
      return listener.IsLost();
    });
  }
};

}  // namespace QX::Base
