#pragma once
#include <optional>

#include "common/drag/QXPlane.h"

namespace QXCommon {

/// Decides where a dragged object may go: onto certain colliders, or else onto the fallback plane.
class QXDragAreaController {
 public:
  Ref<QXPlane> fallbackPlane;
  bool dragOnPlane = false;    ///< if true, the object can be dragged over the plane where there are no colliders
  bool preferClosest = true;   ///< of several colliders under the finger, the closest counts; if false, the first in the list
  float rayDistance = Physics3D::Far;
  LayerMask rayMask;

  virtual ~QXDragAreaController() = default;
  /// Returns the point to which an object is dragged if the finger points along `ray`, or no value. Sets `normal` to the surface's
  /// normal there, or to zero if there is no such point.
  virtual std::optional<Vec3> Raycast(const Ray& ray, std::optional<Vec3>& normal) = 0;
  virtual int CollidersCount() const = 0;
  virtual void Describe(Description& d);
};

}  // namespace QXCommon
