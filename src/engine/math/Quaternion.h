#pragma once
#include "engine/math/Vec.h"

namespace engine {

/// A rotation. Most objects only turn about the z axis: `Turn` makes such a rotation, and `Angle` returns its degrees.
struct Quaternion {
  float x = 0, y = 0, z = 0, w = 1;

  static Quaternion Turn(float degrees);
  static Quaternion AngleAxis(float degrees, Vec3 axis);
  /// Turns about the z axis first, then about x, then about y.
  static Quaternion Euler(Vec3 degrees);

  Vec3 ToEuler() const;  ///< degrees about each axis, 0 to 360
  float Angle() const;   ///< degrees about the z axis, 0 to 360
  Quaternion Inverse() const { return {-x, -y, -z, w}; }
  Quaternion Normalized() const;
  bool operator==(const Quaternion&) const = default;
};
Quaternion operator*(const Quaternion& a, const Quaternion& b);
Vec3 operator*(const Quaternion& q, Vec3 v);
float AngleBetween(const Quaternion& a, const Quaternion& b);

}  // namespace engine
