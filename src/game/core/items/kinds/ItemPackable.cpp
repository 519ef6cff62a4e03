/*
 * Switches a thing between its packed and unpacked look and saves which one applies. `packed` is
 * the single source of truth: Initialize(), Unpack() and ApplySaveData() each end with
 * UpdateVisual(), which derives the pictures from it.
 */
#include "game/core/items/kinds/ItemPackable.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"

namespace QX::Vesk::Core {

void ItemPackableSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("Packed", Packed);
}

void ItemPackable::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("packedRender", packedRender)("unpackedRender", unpackedRender)("unpackedGameobject", unpackedGameobject)("packed", packed);
}

void ItemPackable::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemPackable::UpdateVisual() {
  if (packedRender) packedRender->SetEnabled(packed);
  if (unpackedRender) unpackedRender->SetEnabled(!packed);
  if (unpackedGameobject) unpackedGameobject->SetActive(!packed);
}

void ItemPackable::Unpack() {
  // This must change before UpdateVisual() reads it. Nothing here packs the thing again, apart
  // from loading a record.
  packed = false;
  if (effectManager) effectManager->PlayWrapEffect();
  UpdateVisual();
}

void ItemPackable::AnswerTap() {
  // Without this check, each later tap would play the effect again.
  if (packed) Unpack();
}

void ItemPackable::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ItemPackableSaveData>("packed goods", *this, data);
  ItemDraggable::ApplySaveData(data);
  packed = record->Packed;
  // `packed` starts as true, so a thing saved as unpacked needs its pictures switched here.
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemPackable::GetSaveData() {
  auto record = Extend<ItemPackableSaveData>(ItemDraggable::GetSaveData());
  record->Packed = packed;
  return record;
}

}  // namespace QX::Vesk::Core
