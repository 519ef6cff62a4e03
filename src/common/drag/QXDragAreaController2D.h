#pragma once
#include <vector>

#include "common/drag/QXDragAreaController.h"
#include "engine/physics/Physics2D.h"

namespace QXCommon {

class QXDragAreaController2D : public QXDragAreaController {
 public:
  std::vector<Ref<Collider2D>> dragColliders;  ///< the first ones have priority if `preferClosest` is false
  /// A ray only finds this many colliders, the nearest ones. Colliders that aren't in `dragColliders` count, too.
  int maxRayHitCapacity = 10;

  /// On colliders, the returned point and `normal` have a `z` of 0.
  std::optional<Vec3> Raycast(const Ray& ray, std::optional<Vec3>& normal) override;
  int CollidersCount() const override { return static_cast<int>(dragColliders.size()); }
  void AddDragCollider(Collider2D* collider) { dragColliders.push_back(collider); }
  void RemoveDragCollider(Collider2D* collider);

  // These return -1 if `a` comes first, 1 if `b` does, and 0 if they are equal.
  static int SortDistance(const Hit2D& a, const Hit2D& b);
  int SortIndex(const Hit2D& a, const Hit2D& b) const;
  void Describe(Description& d) override;

 private:
  int IndexOf(const Collider2D* collider) const;  // returns CollidersCount() if the collider isn't in the list
  std::vector<Hit2D> cachedRaycastHits;
};

}  // namespace QXCommon
