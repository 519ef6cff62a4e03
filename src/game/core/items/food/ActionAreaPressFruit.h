#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// The area of an empty cup. Turns juicy food into juice. Food is juicy if it makes `Fruitjuice` with water or milk.
class ActionAreaPressFruit : public ActionAreaAttachSlot {
  NAMED(ActionAreaPressFruit, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaPressFruit")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Core
