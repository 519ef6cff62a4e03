/*
 * Makes an animal drop what it holds or wears when it is attached to a watched area, and keeps
 * those places switched off until it leaves. DropItemArea chooses the places. OnAttached() leads
 * through DropItems() to DropItem(), which lets each item fall after a short delay, while
 * ToggleAreasOnAnimal() switches the places and listens for items that arrive late. OnDetached()
 * and OnDestroy() switch them on again, the latter for the animal in cacheAnimal.
 */
#include "game/core/items/areas/DropItemsOnAnimal.h"

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/Animal.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float DropDelay = 0.1f;

}  // namespace

const EnumInfo& EnumOf(DropItemsOnAnimal::AnimalAreaTypeEnum) {
  // The values are single bits, so they can be combined: hat and left hand together are 1 + 4 = 5.
  // The flags from EachHoldingArea() are cast to this enum, so the numbers must agree with them.
  static const EnumInfo info("AnimalAreaTypeEnum", {{"None", 0}, {"HatArea", 1}, {"GlassesArea", 2}, {"LeftHandArea", 4},
                                                    {"RightHandArea", 8}, {"AreaWear", 16}});
  return info;
}

void DropItemsOnAnimal::Describe(Description& d) {
  Component::Describe(d);
  d("dropItemAreaArray", dropItemAreaArray)("dropItemArea", dropItemArea)("desiredDropPostion", desiredDropPostion);
  d("DropItemArea", DropItemArea);
}

DropItemsOnAnimal::DropItemsOnAnimal()
    : ignoreList{&ActionAreaAnimalMouth::Info()},
      glassesIgnoreList{&ActionAreaGlasses::Info()},
      handIgnoreList{&ActionAreaAnimalHandSlot::Info()},
      hatIgnoreList{&ActionAreaWear::Info(), &ActionAreaHat::Info()} {}

bool DropItemsOnAnimal::Concerns(AnimalAreaTypeEnum kind) const { return HasFlags(DropItemArea, kind); }

std::vector<ActionAreaAttach*> DropItemsOnAnimal::WatchedAreas() const {
  std::vector<ActionAreaAttach*> areas;
  if (dropItemArea) areas.push_back(dropItemArea);
  for (ActionAreaAttach* area : dropItemAreaArray) if (area) areas.push_back(area);
  return areas;
}

void DropItemsOnAnimal::Initialize() {
  for (auto* area : WatchedAreas()) {
    area->OnItemAttached.AddOnce(this, &DropItemsOnAnimal::OnAttached);
    area->OnItemDetached.AddOnce(this, &DropItemsOnAnimal::OnDetached);
  }
  // Adds to the mouth, which the constructor put into ignoreList. With only HatArea chosen, the
  // list ends up as mouth, wear and hat. DropItem() passes it to LetFall().
  const auto ignore = [this](const AreaKinds& kinds) { ignoreList.insert(ignoreList.end(), kinds.begin(), kinds.end()); };
  if (Concerns(AnimalAreaTypeEnum::LeftHandArea)) ignore(handIgnoreList);
  if (Concerns(AnimalAreaTypeEnum::HatArea)) ignore(hatIgnoreList);
  if (Concerns(AnimalAreaTypeEnum::GlassesArea)) ignore(glassesIgnoreList);
}

void DropItemsOnAnimal::CleanAreaEvents() {
  for (auto* area : WatchedAreas()) {
    area->OnItemAttached.Remove(this, &DropItemsOnAnimal::OnAttached);
    area->OnItemDetached.Remove(this, &DropItemsOnAnimal::OnDetached);
  }
}

void DropItemsOnAnimal::OnDestroy() {
  // If the animal is still here when this component goes, nothing else in this class would switch
  // its places on again.
  if (cacheAnimal) ToggleAreasOnAnimal(cacheAnimal, true);
  cacheAnimal = nullptr;
}

void DropItemsOnAnimal::OnAttached(ActionAreaAttach* /*area*/, ItemDraggable* item) {
  // For things that aren't animals this is null, and DropItems() then does nothing.
  cacheAnimal = item->AsAnimal();
  DropItems(cacheAnimal);
}

void DropItemsOnAnimal::OnDetached(ActionAreaAttach* /*area*/, ItemDraggable* item) {
  if (!item->AsAnimal()) return;
  ToggleAreasOnAnimal(item->AsAnimal(), true);
  cacheAnimal = nullptr;
}

void DropItemsOnAnimal::DropItems(Animal* animal) {
  if (!animal) return;
  EachHoldingArea(animal, [this](ActionAreaAttach* area, int flag) {
    if (!Concerns(static_cast<AnimalAreaTypeEnum>(flag))) return;
    // DropItem() only schedules the fall, so the list of held objects doesn't change during this
    // loop.
    for (auto* object : area->PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object)) DropItem(area, item);
  });
  // Comes after the loop, which deals with the items already held. From here on, the listener
  // added by this call catches those that are still on their way.
  ToggleAreasOnAnimal(animal, false);
}

void DropItemsOnAnimal::DropItem(ActionAreaAttach* area, ItemDraggable* item) {
  if (!area || !item) {
    Log::Error("area == " + (area ? area->Path() : "") + " item ==" + (item ? item->Path() : ""));
    return;
  }
  // The height is read now, not when the item falls. Without desiredDropPostion, it is that of
  // this component's owner.
  const float height = (desiredDropPostion ? *desiredDropPostion : Owner()).Position().y;
  // The callback doesn't use `this`: it has its own copy of the ignore list and Refs to the area
  // and the item, so it still works if this component is destroyed during the delay.
  InvokeHelper::Invoke([area = Ref<ActionAreaAttach>(area), item = Ref<ItemDraggable>(item), height, ignored = ignoreList] {
    if (!area || !item || item->HoldingArea() != area) return;  // the item has left the area meanwhile
    LetFall(*area, *item, height, ignored);
    ItemTweener::ScaleDownItemDraggable(item);
  }, DropDelay);
}

void DropItemsOnAnimal::ToggleAreasOnAnimal(Animal* animal, bool on) {
  const ObjectState state = on ? ObjectState::Active : ObjectState::InActive;
  EachHoldingArea(animal, [&](ActionAreaAttach* area, int flag) {
    if (!Concerns(static_cast<AnimalAreaTypeEnum>(flag))) return;
    area->ToggleArea(state, true);
    // Removing first means that switching off twice leaves one listener, not two, which would
    // schedule each fall twice. When switching on, the listener is just removed.
    area->OnItemInPosition.Remove(this, &DropItemsOnAnimal::DropItem);
    if (!on) area->OnItemInPosition.Add(this, &DropItemsOnAnimal::DropItem);
  });
  // The clothes area is switched here but gets no drop listener. That of a secret animal is left
  // as it is.
  if (auto* body = animal->ClothesArea(); body && Concerns(AnimalAreaTypeEnum::AreaWear) && !animal->IsSecretAnimal())
    body->ToggleArea(state, true);
}

void DropItemsOnAnimal::ToggleAreasOnAnimal(bool on) {
  // Applies to the animals that are in the watched areas at this moment. DropItems() also switches
  // their places off, so the second branch needs no call of its own for that.
  for (auto* area : WatchedAreas())
    for (auto* object : area->PossessedObjects()) {
      auto* item = dynamic_cast<ItemDraggable*>(object);
      if (!item || !item->AsAnimal()) continue;
      if (on) ToggleAreasOnAnimal(item->AsAnimal(), true);
      else DropItems(item->AsAnimal());
    }
}

}  // namespace QX::Vesk::Core
