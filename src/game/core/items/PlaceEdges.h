#pragma once
#include "common/Prelude.h"
#include "engine/math/Shapes.h"
#include "engine/math/Vec.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// What a child lets go at the edge of the view, or beyond the window, must not be lost to sight. The dock has no such
/// edges: its row of friends is longer than some places.
class PlaceEdges {
 public:
  /// All that the view can show; empty in a scene without storeys.
  static Bounds Place();
  /// What is in view once the camera has come to rest, with the dock shut; empty without a camera.
  static Bounds View();
  /// The same if the point lies in it or in the dock below; else empty.
  static Bounds ViewAround(Vec2 point);
  /// The nearest point between the left and the right end of the place.
  static Vec2 Within(Vec2 point);
  static bool IsInDock(const SceneObject& object);
  /// Where the item must go to be seen whole, if it is to stand at that point with that turn.
  static Vec2 Within(const ItemDraggable& item, Vec2 point, Vec3 turn);
};

}  // namespace QX::Vesk::Core
