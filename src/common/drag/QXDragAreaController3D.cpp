/*
 * Finds the point under a finger on 3D colliders in up to two passes. The first casts the finger's
 * ray at the colliders; if it finds nothing, the second casts from the fallback plane towards each
 * collider's position. The plane's own point comes last, and only with `dragOnPlane`.
 */
#include "common/drag/QXDragAreaController3D.h"

#include <algorithm>

namespace QXCommon {

void QXDragAreaController3D::Describe(Description& d) {
  QXDragAreaController::Describe(d);
  d("colliders", colliders);
}

int QXDragAreaController3D::SortDistance(const Hit3D& a, const Hit3D& b) {
  return a.distance < b.distance ? -1 : a.distance > b.distance;
}

std::optional<Vec3> QXDragAreaController3D::Raycast(const Ray& ray, std::optional<Vec3>& normal) {
  resultList.clear();
  auto cast = [&](Collider3D* collider, const Ray& by) {
    Hit3D hit{collider};
    if (collider->IsActive() && collider->Hit(by, hit.distance, hit.normal) && hit.distance <= rayDistance) {
      hit.point = by.At(hit.distance);
      resultList.push_back(hit);
    }
  };
  for (auto& collider : colliders) if (collider) cast(collider, ray);
  normal = Vec3{};
  if (resultList.empty() && fallbackPlane) {
    const Vec3 onPlane = fallbackPlane->Raycast(ray);
    // Distances now count from the point on the plane, not from the finger's ray, for
    // `rayDistance` and `preferClosest` alike.
    for (auto& collider : colliders)
      if (collider) cast(collider, {onPlane, (collider->Position() - onPlane).Normalized()});
    if (resultList.empty() && dragOnPlane) {
      normal = fallbackPlane->Plane().normal;
      return onPlane;
    }
  }
  if (resultList.empty()) return std::nullopt;
  // Hits were added in the order of `colliders`, so the front one has the highest priority.
  const Hit3D& best = preferClosest
      ? *std::ranges::min_element(resultList, [](auto& a, auto& b) { return SortDistance(a, b) < 0; })
      : resultList.front();
  normal = best.normal;
  return best.point;
}

}  // namespace QXCommon
