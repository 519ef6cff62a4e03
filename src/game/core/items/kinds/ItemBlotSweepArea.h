#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// Lies over a stain and notices what wipes it away. It never takes anything.
class ItemBlotSweepArea : public ActionAreaAttach {
  NAMED(ItemBlotSweepArea, ActionAreaAttach, "QX.Vesk.Core.ItemBlotSweepArea")
 public:
  bool TriggerAction(ItemDraggable*, bool, std::optional<Vec2>) override { return false; }
  /// Only the washing sponge and the broom, whatever the area's state.
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

}  // namespace QX::Vesk::Core
