/*
 * Gives a plant the picture of its flower kind and fits its touch boxes to it. Initialize,
 * SetFlowerType and loading all end in UpdateVisual, which looks the kind up in the catalogue.
 */
#include "game/core/items/kinds/ItemFlower.h"

#include "engine/data/Log.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/kinds/FlowerManager.h"
#include "game/core/items/kinds/PictureBox.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {

void ItemFlower::Describe(Description& d) {
  ItemPlant::Describe(d);
  d("flowerType", flowerType)("visual", visual);
}

void ItemFlower::Initialize() {
  ItemPlant::Initialize();
  UpdateVisual();
}

void ItemFlower::SetFlowerType(FlowerTypeEnum type) {
  flowerType = type;
  UpdateVisual();
}

void ItemFlower::UpdateVisual() {
  const auto picture = FlowerManage::GetFlowerItemData(flowerType).svgNormal.Get();
  // An unlisted kind is logged, and the flower keeps its previous picture and boxes.
  if (!picture) return Log::Error("Cannot find data of " + NameOf(flowerType));
  if (visual) visual->picture = picture;
  UpdateColliders(picture->Size());
}

void ItemFlower::UpdateColliders(Vec2 svgSize) { FitBoxes(*this, svgSize, -1); }

void ItemFlower::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<FlowerSaveData>("a flower", *this, data);
  // The kind is set first, so picture and boxes already fit when the plant's own data is applied.
  SetFlowerType(record->flowerType);
  ItemPlant::ApplySaveData(data);
}

std::shared_ptr<SaveData> ItemFlower::GetSaveData() {
  auto record = Extend<FlowerSaveData>(ItemPlant::GetSaveData());
  record->flowerType = flowerType;
  return record;
}

}  // namespace QX::Vesk::Core
