#include "game/core/items/kinds/HairTools.h"

#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {

void ItemHairColorChanger::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("color", color);
}

void ItemHairColorChanger::StyleHair(AnimalVisual& head) { head.SetHairColor(color, false); }
void ItemHairCutter::StyleHair(AnimalVisual& head) { head.SetHairType(AnimalHairType::Bald); }

void ItemHairColorChanger::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<HairSpraySaveData>("a hair spray", *this, data);
  ItemDraggable::ApplySaveData(data);
  color = record->sprayColor;
}

std::shared_ptr<SaveData> ItemHairColorChanger::GetSaveData() {
  auto record = Extend<HairSpraySaveData>(ItemDraggable::GetSaveData());
  record->sprayColor = color;
  return record;
}

}  // namespace QX::Vesk::Core
