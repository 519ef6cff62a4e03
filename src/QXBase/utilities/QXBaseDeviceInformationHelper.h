#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Base {

class QXBaseDeviceInformationHelper {
 public:
  static bool IsTablet();
  /// True if the screen's diagonal is longer than 6.5 inches.
  static bool IsAndroidTablet();
  /// Returns the dots per inch, horizontally and vertically.
  static Vec2 GetAndroidDeviceDPI();
};

}  // namespace QX::Base
