#pragma once
#include <optional>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "game/core/items/SortedRendererCalculator.h"

namespace QX::Vesk::Core {

class ActionArea;
class ItemDraggable;

/// What a child lets go must be seen afterwards, and taken again: it comes to rest beside the buttons over the view, and
/// before or beside the furniture that would hide it.
class RestingPlace {
 public:
  /// The spot of the area next to `point` where the item can be seen. `point` itself, within the place, if there is none.
  /// `depth`: in which the area draws what it holds; none when each thing has its own.
  static Vec2 Near(Vec2 point, const ItemDraggable& item, Vec3 turn, const ActionArea& area,
                   std::optional<SortedRendererCoordinates> depth);
};

}  // namespace QX::Vesk::Core
