#include "game/core/items/food/ItemJug.h"

#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Core {

void ItemJug::HoldToSleeper(ActionAreaAnimalMouth& mouth) { PourInto(mouth); }

void ItemJug::PourInto(ActionAreaAnimalMouth& mouth) {
  if (IsEmpty()) return;
  Rotate();
  mouth.Drink(LiquidColor());
}

void ItemJug::OnHoveringOverArea(ActionArea* area) {
  ItemDrinkable::OnHoveringOverArea(area);
  if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area)) PourInto(*mouth);
}

}  // namespace QX::Vesk::Core
