/*
 * Gives the bottle's colour to the mouths and pets it is held over. Areas come in two ways, from
 * the hover callback and from a raycast at the particle's position, and both end in GiveToDrink.
 */
#include "game/content/Quorra/Shared/ItemDrinkableBottle.h"

#include <vector>

#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/pets/IDrinksFromBottle.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void ItemDrinkableBottle::Describe(Description& d) {
  OstrelHouse1DumpItem::Describe(d);
  d("color", color);
}

/// Looks for mouths at the bottle's opening, too. The base class looks where the bottle would be dropped.
void ItemDrinkableBottle::TriggerHooverAreas() {
  OstrelHouse1DumpItem::TriggerHooverAreas();
  // Without a particle there is no position for the opening, so just the base search runs.
  if (!particle) return;
  std::vector<ActionArea*> atTeat;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(particle->Position().XY(), raycastMask, atTeat);
  for (auto* area : atTeat) GiveToDrink(*area);
}

void ItemDrinkableBottle::OnHoveringOverArea(ActionArea* area) {
  OstrelHouse1DumpItem::OnHoveringOverArea(area);
  GiveToDrink(*area);
}

// The mouth is tested first, so an area that is both a mouth and a drinker gets one Drink per
// call. Other areas are ignored.
void ItemDrinkableBottle::GiveToDrink(ActionArea& area) const {
  if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(&area)) mouth->Drink(color);
  else if (auto* pet = dynamic_cast<IDrinksFromBottle*>(&area)) pet->Drink(color);
}

}  // namespace QX::Vesk::Quorra
