/*
 * Reads the waypoints' world positions and builds the tween that moves an object along such a
 * list, which callers may change in between.
 */
#include "game/content/Quorra/PlayGround/RidePath.h"

namespace QX::Vesk::Quorra {

void RidePath::Describe(Description& d) { d("waypoints", waypoints)("duration", duration)("curved", curved)("ease", ease); }

std::vector<Vec3> RidePath::Points() const {
  std::vector<Vec3> points;
  // Null waypoints are left out, so the list can be shorter than `waypoints`, or empty.
  for (SceneObject* point : waypoints)
    if (point) points.push_back(point->Position());
  return points;
}

Tween RidePath::Carry(SceneObject* object, const std::vector<Vec3>& points, float lookAhead) const {
  return tween::Path(object, points, duration, curved ? tween::PathKind::Curved : tween::PathKind::Straight, lookAhead).SetEase(ease);
}

}  // namespace QX::Vesk::Quorra
