/*
 * Turns a direction into pitch and yaw angles, and mixes two rotations component by component;
 * nothing is stored between calls.
 */
#include "common/drag/Rotations.h"

#include <cmath>

namespace QXCommon::Rotations {

Quaternion Look(Vec3 direction) {
  direction = direction.Normalized() + Vec3{};  // turns -0 into 0, as atan2 treats -0 differently
  const float up = std::asin(Clamp(direction.y, -1, 1)), aside = std::atan2(direction.x, direction.z);
  return Quaternion::Euler({-up * RadToDeg, aside * RadToDeg, 0});
}

Quaternion Blend(const Quaternion& a, const Quaternion& b, float t) {
  t = Clamp01(t);
  // A quaternion and its negative are the same rotation. A negative dot product means that b's
  // negative is nearer, so b's weight changes sign.
  const float towards = a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w < 0 ? -t : t;
  const auto mix = [&](float from, float to) { return from * (1 - t) + to * towards; };
  return Quaternion{mix(a.x, b.x), mix(a.y, b.y), mix(a.z, b.z), mix(a.w, b.w)}.Normalized();
}

}  // namespace QXCommon::Rotations
