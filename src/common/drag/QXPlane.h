#pragma once
#include "common/Prelude.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {

/// A rectangle through its object, facing along that one's forward axis. Things are dragged over it where
/// there is nothing else, and some use one as their boundary.
class QXPlane : public Component {
  DESCRIBED(QXPlane, Component, "QXCommon.QXPlane")
 public:
  float width = 20, height = 20;  ///< along the object's own x and y, so they grow with its scale

  engine::Plane Plane() const { return {Owner().Forward(), Position()}; }
  /// Where the ray meets the plane, forwards or backwards, moved into the rectangle.
  Vec3 Raycast(const Ray& ray) const;
  Vec3 ClampToPlane(Vec3 hitPoint) const;
};

}  // namespace QXCommon
