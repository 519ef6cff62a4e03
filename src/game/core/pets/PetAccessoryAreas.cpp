/*
 * Limits each wearing area of a pet to one class of item, and leaves the remaining checks to
 * ActionAreaSwap.
 */
#include "game/core/pets/PetAccessoryAreas.h"

#include "game/core/pets/ItemPetNecklace.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"

namespace QX::Vesk::Core {

bool ActionAreaPetGlasses::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // Calls ActionAreaSwap directly, so an override in ActionAreaGlasses would not run here.
  return ThingAs<ItemGlasses>(item) && ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ActionAreaPetHat::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ThingAs<ItemHat>(item) && ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus);
}

Vec2 ActionAreaPetHat::GetAnimalTargetPositionOffset(ItemDraggable* item) {
  const auto* hat = ThingAs<ItemHat>(item);
  // SinksBy is scaled to the pet's size: 0.2 at a world scale of 0.5 lowers the hat by 0.1.
  return {0, hat ? -hat->SinksBy() * Transform().WorldScale().y : 0};
}

bool ActionAreaPetNecklace::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ThingAs<ItemPetNecklace>(item) && ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaPetNecklace::OnItemPositioned(ItemDraggable* item) {
  ActionAreaSwap::OnItemPositioned(item);
  // OnActionInterrupted undoes this, so the two must stay a pair. Items without an effect manager
  // are skipped.
  if (auto* effects = item->EffectManager()) effects->SetCanWrap(false);
}

void ActionAreaPetNecklace::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaSwap::OnActionInterrupted(item);
  if (auto* effects = item->EffectManager()) effects->SetCanWrap(true);
}

}  // namespace QX::Vesk::Core
