/*
 * Keeps a toy's picture in step with its type. The type comes from the described fields first and
 * from the save record later, and each time UpdateVisual looks up the picture.
 */
#include "game/content/Quorra/Shared/ItemPlucheToy.h"

#include "game/core/items/RecordOf.h"

namespace QX::Vesk::Quorra {

void PlucheToySaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("plucheType", plucheType);
}

void ItemPlucheToy::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("plucheType", plucheType)("visual", visual);
}

void ItemPlucheToy::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemPlucheToy::UpdateVisual() {
  // A type that the catalogue doesn't list clears the old picture.
  if (visual) visual->picture = PlucheToyManager::GetVisual(plucheType).svg;
}

void ItemPlucheToy::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PlucheToySaveData>("a plush toy", *this, data);
  ItemDraggable::ApplySaveData(data);
  plucheType = record->plucheType;
  // Must follow the assignment above, because the lookup reads plucheType.
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemPlucheToy::GetSaveData() {
  auto record = Extend<PlucheToySaveData>(ItemDraggable::GetSaveData());
  record->plucheType = plucheType;
  return record;
}

}  // namespace QX::Vesk::Quorra
