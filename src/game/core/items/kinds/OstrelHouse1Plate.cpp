/*
 * Ties a plate's type, its picture and its save record together. The type doubles as an index into
 * the picture list, so loading a record sets the type first and then chooses the picture from it.
 */
#include "game/core/items/kinds/OstrelHouse1Plate.h"

#include "game/core/items/RecordOf.h"

namespace QX::Vesk::Core {

void OstrelHouse1PlateSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("plateType", plateType);
}

void OstrelHouse1Plate::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("visual", visual)("currentPlateType", currentPlateType)("svgAssetList", svgAssetList);
}

void OstrelHouse1Plate::UpdateVisual() {
  const int type = static_cast<int>(currentPlateType);
  // With three pictures, types 0 to 2 select one, while 3 keeps the present picture instead of
  // reading past the list's end.
  if (visual && type >= 0 && type < static_cast<int>(svgAssetList.size())) visual->picture = svgAssetList[type];
}

void OstrelHouse1Plate::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<OstrelHouse1PlateSaveData>("a plate", *this, data);
  ItemDraggable::ApplySaveData(data);
  currentPlateType = record->plateType;
  UpdateVisual();
}

std::shared_ptr<SaveData> OstrelHouse1Plate::GetSaveData() {
  auto record = Extend<OstrelHouse1PlateSaveData>(ItemDraggable::GetSaveData());
  record->plateType = currentPlateType;
  return record;
}

}  // namespace QX::Vesk::Core
