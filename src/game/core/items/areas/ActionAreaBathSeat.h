#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A seat for a friend in a bath. It washes the mud off him, with a splash.
class ActionAreaBathSeat : public ActionAreaAttachSlot {
  NAMED(ActionAreaBathSeat, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaBathSeat")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Core
