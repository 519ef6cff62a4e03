#include "game/core/items/kinds/HairTools.h"

#include <stdexcept>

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
  const auto record = std::dynamic_pointer_cast<HairSpraySaveData>(data);
  if (!record) throw std::runtime_error(Path() + ": record " + (data ? data->UniqueId : "") + " is not that of a hair spray");
  ItemDraggable::ApplySaveData(data);
  color = record->sprayColor;
}

std::shared_ptr<SaveData> ItemHairColorChanger::GetSaveData() {
  auto record = std::make_shared<HairSpraySaveData>(static_cast<ItemSaveData&>(*ItemDraggable::GetSaveData()));
  record->sprayColor = color;
  return record;
}

}  // namespace QX::Vesk::Core
