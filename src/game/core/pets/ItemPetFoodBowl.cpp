/*
 * Keeps a bowl's picture and its food area in step with the food inside: while there is food, the
 * picture is shown and the area is closed to more. Attaching and detaching food switch both. A
 * full bowl is offered to a pet when its food has settled or when the bowl itself has been put
 * down, so either order of filling and placing works.
 */
#include "game/core/pets/ItemPetFoodBowl.h"

#include "common/sound/SoundInfo.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/pets/MealBeside.h"

namespace QX::Vesk::Core {

void ItemPetFoodBowl::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("foodSVG", foodSVG)("foodArea", foodArea);
}

void ItemPetFoodBowl::ToggleFoodSVG(bool shown) {
  if (foodSVG) foodSVG->Owner().SetActive(shown);
}

void ItemPetFoodBowl::ToggleFoodArea(bool enabled) {
  if (foodArea) foodArea->ToggleArea(enabled ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
}

bool ItemPetFoodBowl::HasFood() const { return foodArea && !foodArea->PossessedObjects().empty(); }

void ItemPetFoodBowl::CheckFoodArea() { ToggleFoodArea(!HasFood()); }

void ItemPetFoodBowl::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  // Runs after the base class, which may have switched the area on together with the bowl although
  // it is full.
  CheckFoodArea();
}

void ItemPetFoodBowl::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  CheckFoodArea();
}

void ItemPetFoodBowl::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  if (area != foodArea) return;
  if (auto* sounds = customSounds.empty() ? nullptr : ItemSoundManager::Instance())
    sounds->PlayCustomItemSound(customSounds.front()->Name(), &Owner(), true);
  ToggleFoodSVG(true);
  ToggleFoodArea(false);
}

void ItemPetFoodBowl::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  // Waits until the food is in position. OnItemAttachedToOwnedArea would be too early, as the food
  // may still be moving.
  if (area == foodArea) MealBeside::OfferToPet(*this);
}

void ItemPetFoodBowl::OnOnItemPositioned(ActionArea* area) {
  ItemDraggable::OnOnItemPositioned(area);
  MealBeside::OfferToPet(*this);
}

void ItemPetFoodBowl::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (area != foodArea) return;
  ToggleFoodSVG(false);
  ToggleFoodArea(true);
  // The food that leaves takes on the bowl's picture of a meal, so it no longer looks like a tin
  // or bag. Its renderer may be inactive because the food was hidden, hence Include.
  if (auto* look = item->Owner().GetBelow<PictureRenderer>(Inactive::Include); look && foodSVG) look->picture = foodSVG->picture;
}

}  // namespace QX::Vesk::Core
