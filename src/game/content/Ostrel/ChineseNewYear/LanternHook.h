#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Ostrel {

/// What hangs here hangs by the point at which hands hold it, high or low as it may be.
class LanternHook : public ActionAreaAttachSlot {
  NAMED(LanternHook, ActionAreaAttachSlot, "QX.Vesk.Ostrel.LanternHook")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
};

}  // namespace QX::Vesk::Ostrel
