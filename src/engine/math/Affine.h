#pragma once
#include "engine/math/Quaternion.h"

namespace engine {

/// Converts points from one space to another, such as from an object to its parent. Consists of three axes and an origin.
struct Affine {
  Vec3 x{1, 0, 0}, y{0, 1, 0}, z{0, 0, 1}, origin;
  /// Returns the conversion from an object's own space to its parent's. A z scale of 0 counts as 1, or all children would have the
  /// same z.
  static Affine Place(Vec3 position, const Quaternion& rotation, Vec3 scale);
  Vec3 Point(Vec3 p) const { return x * p.x + y * p.y + z * p.z + origin; }
  Vec3 Direction(Vec3 d) const { return x * d.x + y * d.y + z * d.z; }
};
Affine operator*(const Affine& outer, const Affine& inner);

}  // namespace engine
