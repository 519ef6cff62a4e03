/*
 * Runs a litter box: a pet placed in its spot poops, and poops that land in the litter vanish
 * after a set time. OnItemPositioned lists each poop with its own countdown, which Update lowers
 * by the frame time. Shovels are passed on to a separate slot.
 */
#include "game/content/Quorra/PetStore/PetLitterBox.h"

#include "engine/time/Time.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/content/Quorra/PetStore/ItemPetShopShovel.h"
#include "game/core/scenes/PlaceOpening.h"

namespace QX::Vesk::Quorra {

void ActionAreaPoopBox::Describe(Description& d) {
  ActionAreaAttachRedirect::Describe(d);
  d("poopShovelSlot", poopShovelSlot)("timerDestroy", timerDestroy);
}

// Must choose the same target as TriggerAction, or a shovel could be accepted here and then
// refused. Without a slot, shovels are refused.
bool ActionAreaPoopBox::WouldTake(ItemDraggable* item) {
  if (ThingAs<ItemPetShopShovel>(item)) return poopShovelSlot && poopShovelSlot->WouldTake(item);
  return ActionAreaAttachRedirect::WouldTake(item);
}

bool ActionAreaPoopBox::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (ThingAs<ItemPetShopShovel>(item)) return poopShovelSlot && poopShovelSlot->TriggerAction(item, useTween, desiredPosition);
  return ActionAreaAttachRedirect::TriggerAction(item, useTween, desiredPosition);
}

void ActionAreaPoopBox::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachRedirect::OnItemPositioned(item);
  auto* poop = ThingAs<ItemPetPoop>(item);
  if (!poop) return;
  // Drops an older entry for the same poop, so that placing it again restarts its countdown and no
  // poop is listed twice.
  std::erase_if(poopCached, [&](auto& waiting) { return waiting.poopItem == poop; });
  poopCached.push_back({poop, timerDestroy});
}

void ActionAreaPoopBox::Update() {
  // Forgets poops that have left the box, as they may be reused elsewhere.
  std::erase_if(poopCached, [&](auto& waiting) { return !waiting.poopItem || waiting.poopItem->CurrentArea() != this; });
  for (auto& waiting : poopCached) waiting.timeLeft -= Time::Delta();
  // The copy keeps this loop valid even if DestroyPoop leads to a change of the list. With 3
  // seconds and frames of 0.5, a poop goes in its sixth update.
  for (auto& waiting : std::vector(poopCached))
    if (waiting.timeLeft <= 0) waiting.poopItem->DestroyPoop(true);
  std::erase_if(poopCached, [](auto& waiting) { return waiting.timeLeft <= 0; });
}

void ActionAreaPoopBoxAnimalSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  // A pet that has been here since an earlier visit doesn't poop again.
  if (auto* pet = ThingAs<ItemPet>(item); pet && !IsPlaceOpening()) pet->Poop();
}

}  // namespace QX::Vesk::Quorra
