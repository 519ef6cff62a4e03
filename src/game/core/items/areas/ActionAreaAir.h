#pragma once
#include "game/core/items/areas/ActionAreaDiving.h"

namespace QX::Vesk::Core {

/// The air of a place. Balloons that no other area takes hang here, in front of all that stands on the ground. The air has no
/// collider, so only the balloons' own code puts them here.
class ActionAreaAir : public ActionAreaFloatInSky {
  NAMED(ActionAreaAir, ActionAreaFloatInSky, "QX.Vesk.Core.ActionAreaAir")
 public:
  Vec2 RestingPointOf(ItemDraggable&, Vec2 letGo) override { return letGo; }
};

}  // namespace QX::Vesk::Core
