/*
 * Coats food that is held into the area, without taking the food itself. The first thing in
 * `stock` serves as the coat: it is taken out, made visible and handed to the first area of the
 * food that can make a dish with it.
 */
#include "game/core/items/food/ActionAreaDipFood.h"

#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/FoodManager.h"

namespace QX::Vesk::Core {
namespace {

/// True if `place`, an area of the food, takes `coat`, such as chocolate, to make a dish.
bool IsPlaceFor(ActionAreaAttach& place, ItemDraggable& coat, const ItemDraggable& food) {
  if (dynamic_cast<ActionAreaCombineFood*>(&place)) return place.CanItemTriggerArea(&coat, true);
  // A plain slot may hold things that make no dish, so the combination is checked here. An
  // ActionAreaCombineFood checks it itself.
  return place.IsSlot() && food.KindOfFood() && coat.KindOfFood() && FoodManager::IsFoodCombination(*food.KindOfFood(), *coat.KindOfFood()) &&
         place.CanItemTriggerArea(&coat, true);
}

}  // namespace

void ActionAreaDipFood::Describe(Description& d) {
  ActionArea::Describe(d);
  d("stock", stock);
}

void ActionAreaDipFood::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  auto* coat = FirstHeld(stock.Get());
  if (!coat || item->IsWrapped() || !item->CheckIfMeantFor(*this)) return;
  for (auto* area : item->GetSaveableAreas()) {
    if (!IsPlaceFor(*area, *coat, *item)) continue;
    // The coat must leave the stock before another area takes it, and it was hidden there, so it
    // is shown again.
    stock->InterruptAction(coat);
    coat->Owner().SetActive(true);
    coat->ToggleObject(ObjectState::Active, true);
    area->TriggerAction(coat, false);
    return;
  }
}

}  // namespace QX::Vesk::Core
