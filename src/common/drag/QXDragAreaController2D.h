#pragma once
#include <vector>

#include "common/drag/QXDragAreaController.h"
#include "engine/physics/Physics2D.h"

namespace QXCommon {

class QXDragAreaController2D : public QXDragAreaController {
 public:
  std::vector<Ref<Collider2D>> dragColliders;  ///< the first has priority when the closest isn't preferred
  int maxRayHitCapacity = 10;                  ///< what lies deeper under the finger isn't seen

  /// On a collider, point and normal have z 0.
  std::optional<Vec3> Raycast(const Ray& ray, std::optional<Vec3>& normal) override;
  int CollidersCount() const override { return static_cast<int>(dragColliders.size()); }
  void AddDragCollider(Collider2D* collider) { dragColliders.push_back(collider); }
  void RemoveDragCollider(Collider2D* collider);

  // Orders: -1 when a comes first, 1 when b does, 0 when they are equal.
  static int SortDistance(const Hit2D& a, const Hit2D& b);
  int SortIndex(const Hit2D& a, const Hit2D& b) const;
  void Describe(Description& d) override;

 private:
  int IndexOf(const Collider2D* collider) const;  // the number of colliders when it isn't one of them
  std::vector<Hit2D> cachedRaycastHits;
};

}  // namespace QXCommon
