/*
 * Dresses a friend by exchanging costumes between the friend and the garment item. The same item
 * then stands for the old outfit, which goes to a free hand or is dropped nearby. TriggerAction
 * leads to OnItemPositioned, which changes the outfit before it places the old one.
 */
#include "game/core/items/ActionAreaWear.h"

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/Glance.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void ActionAreaWear::Describe(Description& d) {
  ActionArea::Describe(d);
  d("parentAnimal", parentAnimal)("changeClothEffect", changeClothEffect)("fallDownPosition", fallDownPosition);
  d("autoRedirectOldCloth", autoRedirectOldCloth);
}

void ActionAreaWear::Initialize() {
  ActionArea::Initialize();
  if (changeClothEffect && parentAnimal)
    changeClothEffect->SetSortingRendererController(parentAnimal->sortedRendererController);
}

// OnItemPositioned casts without a check, so this test must keep out all that isn't an
// ItemWearable.
bool ActionAreaWear::WouldTake(ItemDraggable* item) { return ThingAs<ItemWearable>(item); }

bool ActionAreaWear::TriggerAction(ItemDraggable* item, bool /*useTween*/, std::optional<Vec2>) {
  if (!item || !WouldTake(item)) return false;
  OnItemPositioned(item);
  return true;
}

void ActionAreaWear::OnItemPositioned(ItemDraggable* item) {
  ActionArea::OnItemPositioned(item);
  if (changeClothEffect) changeClothEffect->Play();
  if (auto* effects = item->EffectManager()) {
    effects->StopDrippingEffect();
    effects->StopSteamingEffect();
  }
  auto* garment = static_cast<ItemWearable*>(item);
  ChangeOutfit(garment);
  if (autoRedirectOldCloth) TryPlaceOldOutfit(garment);
}

void ActionAreaWear::ChangeOutfit(ItemWearable* newOutfit) {
  auto* visual = parentAnimal ? parentAnimal->AnimalVisual() : nullptr;
  if (!visual) return;
  // Read before SetCostumeType overwrites it. If the friend wears A and the item is B, the friend
  // ends with B and the item with A.
  const AnimalCostumeType old = visual->GetAnimalCostumeType();
  visual->SetCostumeType(newOutfit->CostumeType(), false);
  newOutfit->SetCostumeType(old);
  newOutfit->SetTakenOff();
  parentAnimal->TrackUsage();  // counts this as playing with the friend
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound(SOUNDNAME_CHANGE_CLOTHES, &Transform(), true);
}

void ActionAreaWear::TryPlaceOldOutfit(ItemWearable* oldOutfit) {
  if (!parentAnimal) return;
  oldOutfit->SetClothState(ItemWearable::ClothState::Folded);  // hands hold folded clothes, and WouldHide needs their size
  const Glance glance(*oldOutfit, Position().XY());
  for (auto* hand : {parentAnimal->LeftHandArea(), parentAnimal->RightHandArea()})
    if (hand && hand->CanAttach() && !hand->WouldHide(*oldOutfit, glance) && hand->TriggerAction(oldOutfit, false)) return;
  // Reached when neither hand took the outfit.
  const SceneObject& from = fallDownPosition ? *fallDownPosition : Transform();
  // ActionAreaWear must be in this list. Without a fallDownPosition the search starts at this
  // area, which could take the old outfit and swap the costumes straight back.
  oldOutfit->TryToAttach({&ActionAreaSwap::Info(), &ActionAreaHat::Info(), &ActionAreaGlasses::Info(),
                          &ActionAreaAnimalHandSlot::Info(), &ActionAreaWear::Info()},
                         from.Position().XY());
}

}  // namespace QX::Vesk::Core
