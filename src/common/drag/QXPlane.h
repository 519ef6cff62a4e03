#pragma once
#include "common/Prelude.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {

/// A rectangle around its object's position, at right angles to the object's forward axis. Things are dragged along it where there
/// are no colliders.
class QXPlane : public Component {
  DESCRIBED(QXPlane, Component, "QXCommon.QXPlane")
 public:
  float width = 20, height = 20;  ///< units along the object's own x and y axes, before its scale is applied

  engine::Plane Plane() const { return {Owner().Forward(), Position()}; }
  /// Returns the point where the ray, extended in both directions, meets the plane. A point outside the rectangle is moved to its
  /// edge.
  Vec3 Raycast(const Ray& ray) const;
  Vec3 ClampToPlane(Vec3 hitPoint) const;
};

}  // namespace QXCommon
