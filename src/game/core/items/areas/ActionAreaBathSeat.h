#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A place in a bath: whoever sits down splashes and gets clean.
class ActionAreaBathSeat : public ActionAreaAttachSlot {
  NAMED(ActionAreaBathSeat, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaBathSeat")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Core
