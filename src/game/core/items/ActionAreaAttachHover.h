#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// An area that only notices things that are held over it. A dropped thing goes to the areas behind it.
class ActionAreaAttachHover : public ActionAreaAttach {
  NAMED(ActionAreaAttachHover, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachHover")
 public:
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  /// True if the area reacts to this kind of thing. Doesn't check whether the area is active.
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Core
