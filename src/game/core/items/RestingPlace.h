#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "game/core/items/SortedRendererCalculator.h"

namespace QX::Vesk::Core {

class ActionArea;
class ItemDraggable;

/// Finds a spot where a dropped thing can be seen and picked up again: not under the buttons on the screen, nor behind furniture,
/// things or friends. A thing that no finger has dropped should also hide hardly anything else.
class RestingPlace {
 public:
  /// Returns the area's spot for an item that is dropped at `letGo`. If the item would be hidden there, returns the nearest spot
  /// where it can be seen, or else the one where it is hidden least. `depth`: the area's drawing order, unless its things are
  /// sorted by their height.
  static Vec2 Near(Vec2 letGo, ItemDraggable& item, Vec3 turn, ActionArea& area, std::optional<SortedRendererCoordinates> depth);
  /// Returns points that the item's pictures cover when it is turned by `turn`, relative to its position.
  static std::vector<Vec2> PointsOf(const ItemDraggable& item, Vec3 turn);
};

}  // namespace QX::Vesk::Core
