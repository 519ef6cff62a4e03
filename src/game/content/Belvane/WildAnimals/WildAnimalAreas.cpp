#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"

#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"

namespace QX::Vesk::Belvane {
namespace {

bool IsUnwrappedWildAnimal(ItemDraggable* item) { return dynamic_cast<ItemWildAnimal*>(item) && !item->IsWrapped(); }

}  // namespace

void WildAnimalCatchCheckingArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("wildAnimal", wildAnimal);
}

ItemWildAnimal* WildAnimalCatchCheckingArea::GetWildAnimal() const { return wildAnimal; }

bool WildAnimalCatchCheckingArea::CanItemTriggerArea(ItemDraggable* item, bool) { return item->ItemId() == ButterflyNetId; }

bool ActionAreaForWildAnimal::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return IsUnwrappedWildAnimal(item) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ActionAreaSlotForWildAnimal::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return IsUnwrappedWildAnimal(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

}  // namespace QX::Vesk::Belvane
