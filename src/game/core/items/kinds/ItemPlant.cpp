/*
 * Adds a plant's growth to the save record of a carried thing and hands it back to the
 * GrowsWatered component on loading.
 */
#include "game/core/items/kinds/ItemPlant.h"

#include "game/core/items/RecordOf.h"
#include "game/core/scenes/props/GrowsWatered.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {

void ItemPlant::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ItemPlantSaveData>("a plant", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (auto* growth = Get<GrowsWatered>()) growth->SetGrown(record->Growth);
}

std::shared_ptr<SaveData> ItemPlant::GetSaveData() {
  auto record = Extend<ItemPlantSaveData>(ItemDraggable::GetSaveData());
  // A plant without the component keeps the record's default growth, and loading ignores the value
  // for it.
  if (const auto* growth = Get<GrowsWatered>()) record->Growth = growth->Grown();
  return record;
}

}  // namespace QX::Vesk::Core
