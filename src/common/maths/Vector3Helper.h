#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QXCommon {

/// Calculates the angle from one vector to another, in degrees from -180 to 180.
class Vector3Helper {
 public:
  /// Returns 90 from the x to the y axis if `normal` is the z axis, and also if `from` or `to` is zero.
  static float GetAngleInPlane(Vec3 from, Vec3 to, Vec3 normal);
  // Angles in the plane of two axes, in degrees: -90 from the x to the y axis, from y to z, and from z to x.
  static float GetAngleInXYPlane(Vec3 from, Vec3 to);
  static float GetAngleInYZPlane(Vec3 from, Vec3 to);
  static float GetAngleInXZPlane(Vec3 from, Vec3 to);

  /// Returns the angle without a sign, or 0 if one of the vectors is zero.
  static float GetAngle(Vec2 from, Vec2 to);
};

}  // namespace QXCommon
