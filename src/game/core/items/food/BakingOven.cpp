#include "game/core/items/food/BakingOven.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/food/ActionAreaCook.h"

namespace QX::Vesk::Core {

void BakingOven::Describe(Description& d) {
  Component::Describe(d);
  d("rack", rack)("Bake", &BakingOven::Bake)("Rest", &BakingOven::Rest);
}

void BakingOven::Bake() { Toggle(true); }
void BakingOven::Rest() { Toggle(false); }

void BakingOven::Toggle(bool on) {
  if (!rack) return;
  for (auto* object : rack->PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object); item && !ActionAreaCook::ContainsNonCookables(item)) item->ToggleCookingOnItem(item, on);
}

}  // namespace QX::Vesk::Core
