/*
 * Presses fruit into an empty cup. CanItemTriggerArea() admits only food that makes juice, and
 * once the fruit is in place, OnItemPositioned() fills the cup with its colour and uses the fruit
 * up.
 */
#include "game/core/items/food/ActionAreaPressFruit.h"

#include "game/core/items/food/FoodManager.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/food/ServedMeal.h"

namespace QX::Vesk::Core {
namespace {

/// True if the food and the liquid make juice, and not another dish, such as flan.
bool MakeJuice(FoodItemTypes food, FoodItemTypes liquid) {
  // Compares addresses, not contents: both calls must return references to the same list for juice
  // to be recognised.
  return &FoodManager::GetCombinedFoodSVGList(food, liquid) == &FoodManager::GetFoodItemData(FoodItemTypes::Fruitjuice).foodSVGs;
}

bool IsJuicy(const ItemDraggable& item) {
  const auto kind = item.KindOfFood();
  // One liquid is enough. Fruit that makes juice with water but another dish with milk still
  // counts as juicy.
  return kind && (MakeJuice(*kind, FoodItemTypes::Water) || MakeJuice(*kind, FoodItemTypes::Milk));
}

}  // namespace

bool ActionAreaPressFruit::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  const auto* cup = Transform().GetAbove<ItemDrinkable>();
  return cup && cup->IsConsumable() && cup->IsEmpty() && !IsStoredApart(*cup) && IsJuicy(*item) &&
         ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaPressFruit::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  auto* fruit = ThingAs<ItemConsumable>(item);
  if (!fruit) return;
  if (auto* cup = Transform().GetAbove<ItemDrinkable>()) cup->Fill(fruit->FoodColor(), true);
  // The slot lets go of the fruit before it is consumed, so that it doesn't keep holding a used-up
  // thing. The colour has been read by then.
  InterruptAction(fruit);
  fruit->Consume();
}

}  // namespace QX::Vesk::Core
