#include "game/core/items/food/ActionAreaFillItemDrinkable.h"

#include "game/core/items/food/ItemDrinkable.h"

namespace QX::Vesk::Core {

void ActionAreaFillItemDrinkable::Describe(Description& d) {
  ActionArea::Describe(d);
  d("fillItself", fillItself)("ownDrinkable", ownDrinkable)("ownOtherDrinkable", ownOtherDrinkable);
  d("liquidColor", liquidColor)("liquid", liquid);
}

void ActionAreaFillItemDrinkable::OnItemHovering(ItemDraggable* item) {
  if (item->IsWrapped()) return;
  ActionArea::OnItemHovering(item);
  drinkableTarget = dynamic_cast<ItemDrinkable*>(item);
  if (!drinkableTarget) return;
  const bool isCup = drinkableTarget->IsCanFiilOther();
  if (!fillItself) {
    if (isCup) drinkableTarget->PourIn(liquid ? liquid->color : liquidColor);
  } else if (!isCup && !drinkableTarget->IsEmpty()) {
    FillOwn();
    drinkableTarget->Rotate();
  }
}

void ActionAreaFillItemDrinkable::FillOwn() {
  ItemGeneralDrinkable* own = ownDrinkable;
  if (!own) own = dynamic_cast<ItemGeneralDrinkable*>(ownOtherDrinkable.Get());
  if (own) own->Fill(drinkableTarget->LiquidColor(), true);
}

}  // namespace QX::Vesk::Core
