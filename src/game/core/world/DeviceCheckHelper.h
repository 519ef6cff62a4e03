#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

class DeviceCheckHelper {
 public:
  static bool IsPhoneX() { return false; }  ///< True on phones whose screen has a notch. This program runs on none of them.
};

}  // namespace QX::Vesk::Core
