#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "game/core/items/SortedRendererCalculator.h"

namespace QX::Vesk::Core {

class ActionArea;
class ItemDraggable;

/// What a child lets go must be seen afterwards, and taken again: it comes to rest beside the buttons over the view, and
/// before or beside the furniture, things and friends that would hide it. What falls by itself or is handed out hides no other
/// thing either.
class RestingPlace {
 public:
  /// The area's spot for what is let go there, or the next one where the item can be seen, or else most of it.
  /// `depth`: in which the area draws what it holds; none when each thing has its own.
  static Vec2 Near(Vec2 letGo, ItemDraggable& item, Vec3 turn, ActionArea& area, std::optional<SortedRendererCoordinates> depth);
  /// Where the item's pictures are drawn around its own place, once it is turned like that.
  static std::vector<Vec2> PointsOf(const ItemDraggable& item, Vec3 turn);
};

}  // namespace QX::Vesk::Core
