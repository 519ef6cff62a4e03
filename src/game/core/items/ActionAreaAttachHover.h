#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// Only notices things that hover over it; a drop goes through to what lies beneath.
class ActionAreaAttachHover : public ActionAreaAttach {
  NAMED(ActionAreaAttachHover, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachHover")
 public:
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  /// By its filters alone, whatever its state.
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Core
