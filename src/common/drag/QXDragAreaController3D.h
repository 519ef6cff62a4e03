#pragma once
#include <vector>

#include "common/drag/QXDragAreaController.h"

namespace QXCommon {

/// Beside its colliders, a thing goes to the side of one that faces the finger's point on the fallback plane.
class QXDragAreaController3D : public QXDragAreaController {
 public:
  std::vector<Ref<Collider3D>> colliders;  ///< the first has priority when the closest isn't preferred

  std::optional<Vec3> Raycast(const Ray& ray, std::optional<Vec3>& normal) override;
  int CollidersCount() const override { return static_cast<int>(colliders.size()); }
  static int SortDistance(const Hit3D& a, const Hit3D& b);  ///< -1 when a comes first
  void Describe(Description& d) override;

 private:
  std::vector<Hit3D> resultList;
};

}  // namespace QXCommon
