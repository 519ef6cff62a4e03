#include "game/core/items/kinds/ItemWithLid.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {

void ItemWithLid::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("doorMechanism", doorMechanism);
}

void ItemWithLid::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<LidSaveData>("a box", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (!doorMechanism || IsWrapped()) return;
  doorMechanism->isOpen = record->isOpen;
  doorMechanism->InitializeVisualAndAreas();
}

std::shared_ptr<SaveData> ItemWithLid::GetSaveData() {
  auto record = Extend<LidSaveData>(ItemDraggable::GetSaveData());
  record->isOpen = doorMechanism && doorMechanism->isOpen;
  return record;
}

void ItemWithLid::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  if (doorMechanism && !IsWrapped() && !VeskLoader::IsLoading()) doorMechanism->ToggleDoor(true);
}

void ItemWithLid::AnswerTap() {
  if (doorMechanism) doorMechanism->ToggleDoor();
}

void ItemWithLid::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(false);
}

void ItemWithLid::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(true);
}

}  // namespace QX::Vesk::Core
