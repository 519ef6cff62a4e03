/*
 * Finds where a ray meets the plane and clamps that point to the plane's rectangle, so that even a
 * ray that misses gives a point.
 */
#include "common/drag/QXPlane.h"

namespace QXCommon {

void QXPlane::Describe(Description& d) {
  Component::Describe(d);
  d("width", width)("height", height);
}

Vec3 QXPlane::Raycast(const Ray& ray) const {
  const engine::Plane plane = Plane();
  const float along = Dot(plane.normal, ray.direction);
  // A ray along the plane would divide by almost 0, so its origin is used instead.
  const float distance = std::abs(along) < 1e-6f ? 0 : -plane.DistanceTo(ray.origin) / along;
  return ClampToPlane(ray.At(distance));
}

Vec3 QXPlane::ClampToPlane(Vec3 hitPoint) const {
  const Vec3 local = Owner().ToLocal(hitPoint);
  // Limits are halves because the origin is the centre: with a `width` of 4, a local x of 3
  // becomes 2.
  return Owner().ToWorld({Clamp(local.x, -width / 2, width / 2), Clamp(local.y, -height / 2, height / 2), local.z});
}

}  // namespace QXCommon
