/*
 * Adds a sign to Vector3Helper's angle: from x to y the cross product is positive, giving -90.
 */
#include "common/maths/Vector3Extensions.h"

#include "common/maths/Vector3Helper.h"

namespace QXCommon {

float Vector3Extensions::GetCWAngleInPlane(Vec2 from, Vec2 to) {
  const float angle = Vector3Helper::GetAngle(from, to);
  return Cross(from, to) > 0 ? -angle : angle;
}

}  // namespace QXCommon
