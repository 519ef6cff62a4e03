#pragma once
#include <vector>

#include "common/drag/QXDragAreaController.h"

namespace QXCommon {

/// Lets an object be dragged over 3D colliders. With a `fallbackPlane`, the object stays at their edge when the finger leaves them.
class QXDragAreaController3D : public QXDragAreaController {
 public:
  std::vector<Ref<Collider3D>> colliders;  ///< the first ones have priority if `preferClosest` is false

  std::optional<Vec3> Raycast(const Ray& ray, std::optional<Vec3>& normal) override;
  int CollidersCount() const override { return static_cast<int>(colliders.size()); }
  static int SortDistance(const Hit3D& a, const Hit3D& b);
  void Describe(Description& d) override;

 private:
  std::vector<Hit3D> resultList;
};

}  // namespace QXCommon
