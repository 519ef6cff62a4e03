#pragma once
#include "engine/math/Vec.h"

namespace engine {

/// A rotation. Nearly everything turns about z only: `Turn` makes such a rotation, `Angle` reads it.
struct Quaternion {
  float x = 0, y = 0, z = 0, w = 1;

  static Quaternion Turn(float degrees);
  static Quaternion AngleAxis(float degrees, Vec3 axis);
  /// Degrees about each axis, applied z first, then x, then y.
  static Quaternion Euler(Vec3 degrees);

  Vec3 ToEuler() const;  ///< each part in 0..360
  float Angle() const;   ///< the turn about z, 0..360
  Quaternion Inverse() const { return {-x, -y, -z, w}; }
  Quaternion Normalized() const;
  bool operator==(const Quaternion&) const = default;
};
Quaternion operator*(const Quaternion& a, const Quaternion& b);
Vec3 operator*(const Quaternion& q, Vec3 v);
float AngleBetween(const Quaternion& a, const Quaternion& b);

}  // namespace engine
