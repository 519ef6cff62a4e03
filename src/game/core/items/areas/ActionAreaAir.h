#pragma once
#include "game/core/items/areas/ActionAreaDiving.h"

namespace QX::Vesk::Core {

/// The air of a place: what flies stays there where it was let go, before all that stands about. No drop comes upon it; whatever
/// flies and finds no other place goes there by itself.
class ActionAreaAir : public ActionAreaFloatInSky {
  NAMED(ActionAreaAir, ActionAreaFloatInSky, "QX.Vesk.Core.ActionAreaAir")
 public:
  Vec2 RestingPointOf(ItemDraggable&, Vec2 letGo) override { return letGo; }
};

}  // namespace QX::Vesk::Core
