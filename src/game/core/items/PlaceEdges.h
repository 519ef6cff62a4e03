#pragma once
#include "common/Prelude.h"
#include "engine/math/Shapes.h"
#include "engine/math/Vec.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// The edges of the place and of the view. They keep dropped things in sight. They don't apply in the dock, as its row of friends
/// may be longer than the place.
class PlaceEdges {
 public:
  /// Returns everything that the view can show by scrolling. Empty in a scene without storeys.
  static Bounds Place();
  /// Returns what is in view once the camera has come to rest and the dock is closed. Empty without a camera.
  static Bounds View();
  /// Returns View() if the point is in it or in the dock below, and an empty box otherwise.
  static Bounds ViewContaining(Vec2 point);
  /// Returns the nearest point between the left and right end of the place.
  static Vec2 Within(Vec2 point);
  static bool IsInDock(const SceneObject& object);
  /// Returns the nearest point at which the item doesn't stick out of the place on the left or right. `turn`: its rotation in
  /// degrees.
  static Vec2 Within(const ItemDraggable& item, Vec2 point, Vec3 turn);
};

}  // namespace QX::Vesk::Core
