#include "game/content/Quorra/Shared/ItemDrinkableBottle.h"

#include "game/core/pets/IDrinksFromBottle.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Quorra {

void ItemDrinkableBottle::Describe(Description& d) {
  OstrelHouse1DumpItem::Describe(d);
  d("color", color);
}

void ItemDrinkableBottle::OnHoveringOverArea(ActionArea* area) {
  OstrelHouse1DumpItem::OnHoveringOverArea(area);
  if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area)) mouth->Drink(color);
  else if (auto* pet = dynamic_cast<IDrinksFromBottle*>(area)) pet->Drink(color);
}

}  // namespace QX::Vesk::Quorra
