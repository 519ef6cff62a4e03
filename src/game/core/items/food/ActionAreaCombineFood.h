#pragma once
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

class ItemConsumable;

/// Lies on a food and takes another one that makes a dish with it. The newcomer is hidden, and the food changes
/// its look.
class ActionAreaCombineFood : public ActionAreaAttachSlot {
  DESCRIBED(ActionAreaCombineFood, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaCombineFood")
 public:
  Ref<ItemConsumable> parentItem;
  Event<ItemConsumable*, bool> OnItemCombined;  ///< the newcomer, and whether a save put it there

  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;

 private:
  ItemConsumable* PartnerFor(ItemDraggable* item) const;  // null when they don't go together
  void Hide(ItemConsumable* item, bool forced);
};

}  // namespace QX::Vesk::Core
