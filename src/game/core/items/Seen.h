#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// What a child's eye finds in the place.
struct Seen {
  /// The pictures that are drawn in that box now, the frontmost first. Without those of `carried` and of all that it holds.
  static std::vector<const PictureRenderer*> Within(const Bounds& box, const ItemDraggable* carried = nullptr);
  /// Those whose opaque parts lie at this point.
  static std::vector<const PictureRenderer*> At(Vec2 point, const ItemDraggable* carried = nullptr);
  /// Whether furniture hides the thing there, or the car that it sits in. What else lies before it can be moved away.
  static bool IsBehindFurniture(const ItemDraggable& thing, Vec2 point);
  /// The middle of what is drawn of it.
  static Vec2 MiddleOf(const ItemDraggable& item);
  /// The finger that carries it: a thing in a hand hangs above it. Also while it is let go.
  static std::optional<Vec2> FingerOn(const ItemDraggable& item);
};

}  // namespace QX::Vesk::Core
