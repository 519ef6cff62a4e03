#include "game/core/items/food/ActionAreaCombineFood.h"

#include "game/core/items/food/FoodManager.h"
#include "game/core/items/food/ItemConsumable.h"

namespace QX::Vesk::Core {

void ActionAreaCombineFood::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("parentItem", parentItem);
}

ItemConsumable* ActionAreaCombineFood::PartnerFor(ItemDraggable* item) const {
  auto* food = dynamic_cast<ItemConsumable*>(item);
  return food && parentItem && FoodManager::IsFoodCombination(parentItem->FoodType(), food->FoodType()) ? food : nullptr;
}

bool ActionAreaCombineFood::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return PartnerFor(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaCombineFood::Hide(ItemConsumable* item, bool forced) {
  if (item->HoldingArea() != this) return;  // a fallback area took it
  item->Owner().SetActive(false);
  OnItemCombined(item, forced);
}

bool ActionAreaCombineFood::TriggerAction(ItemDraggable* item, bool, std::optional<Vec2>) {
  auto* partner = PartnerFor(item);
  if (!partner || !ActionAreaAttachSlot::TriggerAction(item, false)) return false;
  Hide(partner, false);
  return true;
}

bool ActionAreaCombineFood::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  auto* partner = PartnerFor(item);
  if (!partner || !ActionAreaAttachSlot::ForceTriggerAction(item, desiredPosition)) return false;
  Hide(partner, true);
  return true;
}

void ActionAreaCombineFood::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  item->Owner().SetActive(true);  // let go of, it is a thing of its own again
}

}  // namespace QX::Vesk::Core
