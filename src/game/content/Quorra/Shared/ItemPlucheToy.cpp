#include "game/content/Quorra/Shared/ItemPlucheToy.h"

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
  if (visual) visual->picture = PlucheToyManager::GetVisual(plucheType).svg;
}

void ItemPlucheToy::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemDraggable::ApplySaveData(data);
  plucheType = static_cast<PlucheToySaveData&>(*data).plucheType;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemPlucheToy::GetSaveData() {
  auto record = std::make_shared<PlucheToySaveData>(static_cast<ItemSaveData&>(*ItemDraggable::GetSaveData()));
  record->plucheType = plucheType;
  return record;
}

}  // namespace QX::Vesk::Quorra
