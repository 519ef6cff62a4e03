#pragma once
#include <optional>

#include "common/drag/QXPlane.h"

namespace QXCommon {

/// Decides where a dragged thing may go: first over its drag colliders, then over the fallback plane.
class QXDragAreaController {
 public:
  Ref<QXPlane> fallbackPlane;
  bool dragOnPlane = false;    ///< without it, a finger beside the colliders moves nothing
  bool preferClosest = true;   ///< otherwise the collider that comes first in the list
  float rayDistance = Physics3D::Far;
  LayerMask rayMask;

  virtual ~QXDragAreaController() = default;
  /// The point for a finger that looks along this ray, if there is one. Without it the normal is zero.
  virtual std::optional<Vec3> Raycast(const Ray& ray, std::optional<Vec3>& normal) = 0;
  virtual int CollidersCount() const = 0;
  virtual void Describe(Description& d);
};

}  // namespace QXCommon
