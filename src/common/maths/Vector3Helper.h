#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QXCommon {

/// Signed angles in degrees, -180 to 180.
class Vector3Helper {
 public:
  /// Positive when the turn goes counter-clockwise as seen from where the normal points. 90 for a vector of
  /// no length.
  static float GetAngleInPlane(Vec3 from, Vec3 to, Vec3 normal);
  // Within a plane of two axes, with the opposite sign: counter-clockwise is negative.
  static float GetAngleInXYPlane(Vec3 from, Vec3 to);
  static float GetAngleInYZPlane(Vec3 from, Vec3 to);
  static float GetAngleInXZPlane(Vec3 from, Vec3 to);

  /// Without a sign; 0 for a vector of no length.
  static float GetAngle(Vec2 from, Vec2 to);
};

}  // namespace QXCommon
