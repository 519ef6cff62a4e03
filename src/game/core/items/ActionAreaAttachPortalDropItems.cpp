#include "game/core/items/ActionAreaAttachPortalDropItems.h"

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(ActionAreaAttachPortalDropItems::AnimalAreaTypeEnum) {
  static const EnumInfo info("AnimalAreaTypeEnum", {{"None", 0}, {"HatArea", 1}, {"GlassesArea", 2}, {"LeftHandArea", 4},
                                                    {"RightHandArea", 8}});
  return info;
}

void ActionAreaAttachPortalDropItems::Describe(Description& d) {
  ActionAreaAttachPortalReceiver::Describe(d);
  d("desiredDropPostion", desiredDropPostion)("DropItemArea", DropItemArea);
}

template <class F> void ActionAreaAttachPortalDropItems::EachArea(Animal* animal, F&& f) {
  if (!animal) return;
  f(animal->LeftHandArea(), AnimalAreaTypeEnum::LeftHandArea);
  f(animal->RightHandArea(), AnimalAreaTypeEnum::RightHandArea);
  f(animal->HatArea(), AnimalAreaTypeEnum::HatArea);
  f(animal->GlassesArea(), AnimalAreaTypeEnum::GlassesArea);
}

void ActionAreaAttachPortalDropItems::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachPortalReceiver::OnActionTriggered(item);
  DropItems(item->AsAnimal());
}

void ActionAreaAttachPortalDropItems::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachPortalReceiver::OnActionInterrupted(item);
  EachArea(item->AsAnimal(), [this](ActionAreaAttach* area, AnimalAreaTypeEnum type) { ToggleHands(area, true, type); });
}

void ActionAreaAttachPortalDropItems::DropItems(Animal* animal) {
  EachArea(animal, [this](ActionAreaAttach* area, AnimalAreaTypeEnum type) { TryDropItemInArea(area, type); });
}

void ActionAreaAttachPortalDropItems::TryDropItemInArea(ActionAreaAttach* area, AnimalAreaTypeEnum animalAreaType) {
  if (!area || !HasFlags(DropItemArea, animalAreaType)) return;
  const auto held = area->PossessedObjects();
  if (!held.empty()) DropItem(area, dynamic_cast<ItemDraggable*>(held.front()));
  ToggleHands(area, false, animalAreaType);
}

void ActionAreaAttachPortalDropItems::DropItem(ActionAreaAttach* area, ItemDraggable* item) {
  if (!item) return;
  area->InterruptAction(item);
  const Vec3 height = desiredDropPostion ? desiredDropPostion->Position() : Position();
  static const AreaKinds worn{&ActionAreaAnimalHandSlot::Info(), &ActionAreaHat::Info(), &ActionAreaGlasses::Info()};
  item->TryToAttach(worn, Vec2{item->Position().x, height.y}, true);
}

void ActionAreaAttachPortalDropItems::ToggleHands(ActionAreaAttach* animalArea, bool on, AnimalAreaTypeEnum animalAreaType) {
  if (!animalArea || !HasFlags(DropItemArea, animalAreaType)) return;
  animalArea->ToggleArea(on ? ObjectState::Active : ObjectState::InActive, true);
  if (on) animalArea->OnItemInPosition.Remove(this, &ActionAreaAttachPortalDropItems::DropItem);
  else animalArea->OnItemInPosition.AddOnce(this, &ActionAreaAttachPortalDropItems::DropItem);
}

}  // namespace QX::Vesk::Core
