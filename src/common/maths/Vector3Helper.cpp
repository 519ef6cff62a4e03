/*
 * Measures angles through the arc cosine of the dot product and takes the sign from a cross
 * product. The axis plane methods drop one coordinate and go through Vector3Extensions, which
 * calls back to GetAngle here.
 */
#include "common/maths/Vector3Helper.h"

#include "common/maths/Vector3Extensions.h"

namespace QXCommon {

float Vector3Helper::GetAngleInPlane(Vec3 from, Vec3 to, Vec3 normal) {
  from = from.Normalized();
  to = to.Normalized();
  // Rounding can push the dot product slightly past 1, where acos would return NaN.
  const float angle = std::acos(Clamp(Dot(from, to), -1, 1)) * RadToDeg;
  return Dot(normal, Cross(from, to)) < 0 ? -angle : angle;
}

float Vector3Helper::GetAngleInXYPlane(Vec3 from, Vec3 to) {
  return Vector3Extensions::GetCWAngleInPlane({from.x, from.y}, {to.x, to.y});
}

float Vector3Helper::GetAngleInYZPlane(Vec3 from, Vec3 to) {
  return Vector3Extensions::GetCWAngleInPlane({from.y, from.z}, {to.y, to.z});
}

float Vector3Helper::GetAngleInXZPlane(Vec3 from, Vec3 to) {
  // z comes first, as the angle from z to x must be -90 degrees.
  return Vector3Extensions::GetCWAngleInPlane({from.z, from.x}, {to.z, to.x});
}

float Vector3Helper::GetAngle(Vec2 from, Vec2 to) {
  const float lengths = from.Length() * to.Length();
  // The test also prevents a division by zero.
  return lengths > 0 ? std::acos(Clamp(Dot(from, to) / lengths, -1, 1)) * RadToDeg : 0;
}

}  // namespace QXCommon
