#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// Lies on a cup. What the cookbook makes juice of becomes a drink in its own colour there, while the cup is empty.
class ActionAreaPressFruit : public ActionAreaAttachSlot {
  NAMED(ActionAreaPressFruit, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaPressFruit")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Core
