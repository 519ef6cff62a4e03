/*
 * Passes the state of a camp fire on to the pots over it, both when that state changes and when a
 * pot is put down, and lets an extinguisher put the fire out.
 */
#include "game/content/Belvane/Forest/CampFire.h"

#include "game/content/Belvane/Forest/ForestThings.h"
#include "game/core/items/food/StoveSwitch.h"

namespace QX::Vesk::Belvane {

void CampFireSlot::UpdatePotCooking(ItemDraggable* item) {
  if (auto* pot = ThingAs<ItemBelvaneForestPot>(item)) pot->Toggle(CanCook());
}

void CampFireSlot::ToggleCanCook(bool canCook) {
  ActionAreaSlotCook::ToggleCanCook(canCook);
  for (auto* object : PossessedObjects()) UpdatePotCooking(dynamic_cast<ItemDraggable*>(object));
}

void CampFireSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaSlotCook::OnItemPositioned(item);
  UpdatePotCooking(item);
}

void CampFireSprayArea::Describe(Description& d) {
  ActionAreaAttachHover::Describe(d);
  d("fire", fire);
}

void CampFireSprayArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachHover::OnItemHovering(item);
  // Toggle() takes no target state, so without the check of IsOn() an extinguisher could light a
  // fire that is out.
  if (fire && fire->IsOn() && ThingAs<ItemBelvaneForestExtinguisher>(item) && item->CheckIfMeantFor(*this)) fire->Toggle();
}

}  // namespace QX::Vesk::Belvane
