#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// Finds out what is drawn where in the place.
struct Seen {
  /// Returns the pictures that are drawn in the box, the frontmost first. Leaves out `carried` and everything that it holds.
  static std::vector<const PictureRenderer*> Within(const Bounds& box, const ItemDraggable* carried = nullptr);
  /// Returns the pictures that are opaque at this point, the frontmost first.
  static std::vector<const PictureRenderer*> At(Vec2 point, const ItemDraggable* carried = nullptr);
  /// True if the thing is hidden at this point by furniture or by its holder, such as a car. Other things don't count, as a child
  /// can move them away.
  static bool IsBehindFurniture(const ItemDraggable& thing, Vec2 point);
  /// Returns the middle of the item's pictures.
  static Vec2 MiddleOf(const ItemDraggable& item);
  /// Returns the position of the finger that carries the item or is letting it go. No value if there is none.
  static std::optional<Vec2> FingerOn(const ItemDraggable& item);
};

}  // namespace QX::Vesk::Core
