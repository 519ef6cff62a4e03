#include "game/core/items/food/ItemJug.h"

#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Core {

void ItemJug::OnHoveringOverArea(ActionArea* area) {
  ItemDrinkable::OnHoveringOverArea(area);
  auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area);
  if (!mouth || IsEmpty()) return;
  Rotate();
  mouth->Drink(LiquidColor());
}

}  // namespace QX::Vesk::Core
