#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// A hidden mode for testers. Only developer builds permit it.
class QXBaseTestMode {
 public:
  static QXBaseTestMode& Instance();
  Event<bool> OnTestModeToggled;
  bool IsEnabled() const;
  void SetEnabled(bool on);  ///< remembered from run to run
  static void ResetStatics();
};

}  // namespace QX::Base
