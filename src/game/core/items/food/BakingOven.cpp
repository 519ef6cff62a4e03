#include "game/core/items/food/BakingOven.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/food/ActionAreaCook.h"

namespace QX::Vesk::Core {

void BakingOven::Describe(Description& d) {
  Component::Describe(d);
  d("rack", rack)("Bake", &BakingOven::Bake)("Rest", &BakingOven::Rest)("BakeUnseen", &BakingOven::BakeUnseen);
}

void BakingOven::Bake() { Toggle(true); }
void BakingOven::Rest() { Toggle(false); }

void BakingOven::BakeUnseen() {
  if (!rack) return;
  // The effects were switched off when the food was hidden, but they also make it brown. Those of a parcel stay off, as they include
  // its paper, which would stick out of the oven.
  for (auto* effects : rack->Transform().GetAllBelow<ItemDraggableVisualEffects>(Inactive::Include))
    if (effects->IsCooking() && !effects->IsWrapped()) effects->Owner().SetActive(true);
}

void BakingOven::Toggle(bool on) {
  if (!rack) return;
  for (auto* object : rack->PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object); item && !ActionAreaCook::ContainsNonCookables(item)) item->ToggleCookingOnItem(item, on);
}

}  // namespace QX::Vesk::Core
