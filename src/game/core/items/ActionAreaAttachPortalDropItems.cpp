/*
 * Empties the selected areas of an arriving animal and keeps them switched off until the animal
 * leaves. OnActionTriggered starts this through DropItems, and OnLeft, bound to OnItemDetached,
 * reverses it. Both visit the areas with EachHoldingArea, which passes each area with its flag,
 * and DropItemArea decides which flags count.
 */
#include "game/core/items/ActionAreaAttachPortalDropItems.h"

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(ActionAreaAttachPortalDropItems::AnimalAreaTypeEnum) {
  // The values are separate bits, so areas can be combined: the default DropItemArea of 12 is 4 +
  // 8, both hands without hat or glasses.
  static const EnumInfo info("AnimalAreaTypeEnum", {{"None", 0}, {"HatArea", 1}, {"GlassesArea", 2}, {"LeftHandArea", 4},
                                                    {"RightHandArea", 8}});
  return info;
}

void ActionAreaAttachPortalDropItems::Describe(Description& d) {
  ActionAreaAttachPortalReceiver::Describe(d);
  d("desiredDropPostion", desiredDropPostion)("DropItemArea", DropItemArea);
}

ActionAreaAttachPortalDropItems::ActionAreaAttachPortalDropItems()
    : ignoreList{&ActionAreaAnimalHandSlot::Info(), &ActionAreaAnimalMouth::Info(), &ActionAreaHat::Info(), &ActionAreaGlasses::Info()} {
  OnItemDetached.Add(this, &ActionAreaAttachPortalDropItems::OnLeft);
}

void ActionAreaAttachPortalDropItems::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachPortalReceiver::OnActionTriggered(item);
  DropItems(item->AsAnimal());
}

void ActionAreaAttachPortalDropItems::OnLeft(ActionAreaAttach* /*self*/, ItemDraggable* item) {
  EachHoldingArea(item->AsAnimal(), [this](auto* area, int flag) { ToggleHands(area, true, static_cast<AnimalAreaTypeEnum>(flag)); });
}

void ActionAreaAttachPortalDropItems::DropItems(Animal* animal) {
  EachHoldingArea(animal, [this](auto* area, int flag) { TryDropItemInArea(area, static_cast<AnimalAreaTypeEnum>(flag)); });
}

void ActionAreaAttachPortalDropItems::TryDropItemInArea(ActionAreaAttach* area, AnimalAreaTypeEnum animalAreaType) {
  if (!area || !HasFlags(DropItemArea, animalAreaType)) return;
  const auto held = area->PossessedObjects();
  // Only the first held object is dropped, and an empty area is still switched off below.
  if (!held.empty()) DropItem(area, dynamic_cast<ItemDraggable*>(held.front()));
  ToggleHands(area, false, animalAreaType);
}

void ActionAreaAttachPortalDropItems::DropItem(ActionAreaAttach* area, ItemDraggable* item) {
  // Only the height is taken from the marker object. A null item, such as a failed cast in
  // TryDropItemInArea, is ignored.
  if (item) LetFall(*area, *item, (desiredDropPostion ? *desiredDropPostion : Transform()).Position().y, ignoreList);
}

void ActionAreaAttachPortalDropItems::ToggleHands(ActionAreaAttach* animalArea, bool on, AnimalAreaTypeEnum animalAreaType) {
  // Uses the same flag test as TryDropItemInArea, so only areas that were switched off on arrival
  // are switched on again.
  if (!animalArea || !HasFlags(DropItemArea, animalAreaType)) return;
  animalArea->ToggleArea(on ? ObjectState::Active : ObjectState::InActive, true);
  // While the area is off, a thing that still gets into position there is dropped by this handler.
  // It must be removed when the animal leaves, or the animal could not hold things elsewhere.
  if (on) animalArea->OnItemInPosition.Remove(this, &ActionAreaAttachPortalDropItems::DropItem);
  else animalArea->OnItemInPosition.AddOnce(this, &ActionAreaAttachPortalDropItems::DropItem);
}

}  // namespace QX::Vesk::Core
