#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// The area of an empty cup in which fruit becomes juice. It takes food that makes a dish with water or milk; see FoodManager.
class ActionAreaPressFruit : public ActionAreaAttachSlot {
  NAMED(ActionAreaPressFruit, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaPressFruit")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Core
