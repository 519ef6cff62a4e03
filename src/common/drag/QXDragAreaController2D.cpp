/*
 * Finds the point under a finger on 2D colliders, with the fallback plane as second choice.
 * Raycast asks the physics for hits, drops those on unlisted colliders and keeps the best of the
 * rest, by distance or by list order. The hit buffer is a member, so its memory is reused from one
 * cast to the next.
 */
#include "common/drag/QXDragAreaController2D.h"

#include <algorithm>

namespace QXCommon {

void QXDragAreaController2D::Describe(Description& d) {
  QXDragAreaController::Describe(d);
  d("dragColliders", dragColliders)("maxRayHitCapacity", maxRayHitCapacity);
}

// Removes the first match only, so a collider that was added twice needs two calls. An unknown one
// is ignored.
void QXDragAreaController2D::RemoveDragCollider(Collider2D* collider) {
  auto at = std::ranges::find(dragColliders, collider, &Ref<Collider2D>::Get);
  if (at != dragColliders.end()) dragColliders.erase(at);
}

int QXDragAreaController2D::IndexOf(const Collider2D* collider) const {
  return static_cast<int>(std::ranges::find(dragColliders, collider, &Ref<Collider2D>::Get) - dragColliders.begin());
}

int QXDragAreaController2D::SortDistance(const Hit2D& a, const Hit2D& b) {
  return a.distance < b.distance ? -1 : a.distance > b.distance;
}

int QXDragAreaController2D::SortIndex(const Hit2D& a, const Hit2D& b) const {
  const int first = IndexOf(a.collider), second = IndexOf(b.collider);
  return first < second ? -1 : first > second;
}

std::optional<Vec3> QXDragAreaController2D::Raycast(const Ray& ray, std::optional<Vec3>& normal) {
  const Hit2D* best = nullptr;
  if (!dragColliders.empty()) {
    cachedRaycastHits.resize(std::max(maxRayHitCapacity, 0));
    const int count = Physics2D::Raycast(ray.origin.XY(), ray.direction.XY(), cachedRaycastHits, rayDistance, rayMask);
    for (int i = 0; i < count; ++i) {
      const Hit2D& hit = cachedRaycastHits[i];
      if (IndexOf(hit.collider) == CollidersCount()) continue;
      // Only a strictly better hit replaces the best one, so of equal hits the earlier stays.
      if (!best || (preferClosest ? SortDistance(hit, *best) : SortIndex(hit, *best)) < 0) best = &hit;
    }
  }
  normal = Vec3{};
  if (best) {
    normal = Vec3{best->normal};
    return Vec3{best->point};
  }
  if (!dragOnPlane || !fallbackPlane) return std::nullopt;
  normal = fallbackPlane->Plane().normal;
  return fallbackPlane->Raycast(ray);
}

}  // namespace QXCommon
