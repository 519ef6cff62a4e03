#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// What the device is.
class DeviceCheckHelper {
 public:
  static bool IsPhoneX() { return false; }  ///< a phone whose screen has a notch: none runs this build
};

}  // namespace QX::Vesk::Core
