#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Base {

class QXBaseDeviceInformationHelper {
 public:
  static bool IsTablet();
  /// Whether the screen measures more than 6.5 inches from corner to corner.
  static bool IsAndroidTablet();
  /// Sideways and upwards, as the device itself measures.
  static Vec2 GetAndroidDeviceDPI();
};

}  // namespace QX::Base
