/*
 * Decides which items the areas around wild animals accept. Each check adds its own condition, and
 * apart from the net's catching area they also ask the base class. The penguin's beak reports a
 * swallowed fish through OnSwallowed, which the penguin listens to.
 */
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"

#include <algorithm>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Belvane {

void WildAnimalCatchCheckingArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("wildAnimal", wildAnimal);
}

ItemWildAnimal* WildAnimalCatchCheckingArea::GetWildAnimal() const { return wildAnimal; }

bool WildAnimalCatchCheckingArea::CanItemTriggerArea(ItemDraggable* item, bool) {
  // Only the net's item ID passes. The active status is ignored.
  return KnowsKindOf(*item) && item->ItemId() == ButterflyNetId;
}

void PenguinBeak::Describe(Description& d) {
  ActionAreaDestroy::Describe(d);
  d("fish", fish);
}

bool PenguinBeak::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  const auto* look = item->Component::Owner().Get<PictureRenderer>();
  // Fish are recognized by their picture, not by an item ID, so an item without a picture renderer
  // is refused, and so is a wrapped fish.
  return look && !item->IsWrapped() && std::ranges::count(fish, look->picture) && ActionAreaDestroy::CanItemTriggerArea(item, ignoreActiveStatus);
}

void PenguinBeak::OnItemPositioned(ItemDraggable* item) {
  ActionAreaDestroy::OnItemPositioned(item);
  ThingSounds::Play(ActionAreaAnimalMouth::SOUNDNAME_EATING, Transform());
  // Comes last, when the base class has dealt with the item; listeners don't receive the item.
  OnSwallowed();
}

bool ActionAreaForWildAnimal::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ThingAs<ItemWildAnimal>(item) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ActionAreaSlotForWildAnimal::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ThingAs<ItemWildAnimal>(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

}  // namespace QX::Vesk::Belvane
