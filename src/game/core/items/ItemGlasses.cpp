/*
 * Keeps the picture and collider of a pair of glasses in step with `glassType`. Both are set in
 * UpdateVisual, which runs at initialization and again after a saved type has been loaded. If the
 * picture or its renderer is missing, the old look stays.
 */
#include "game/core/items/ItemGlasses.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Core {

void ItemGlasses::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("glassSVG", glassSVG)("glassType", glassType);
}

void ItemGlasses::UpdateVisual() {
  const AnimalDecorationOverrideColldier* box = nullptr;
  const auto picture = AnimalPartsManager::GetGlasses(glassType, box);
  if (!picture || !glassSVG) return;
  glassSVG->picture = picture;
  const Vec2 size = picture->Size();
  // Without a box of its own, a picture of 2 by 1 units gets a collider of 2.2 by 1.3 with an
  // offset of 0.5 upwards.
  if (effectManager)
    effectManager->SetItemCollider(box ? box->Size : size * Vec2{1.1f, 1.3f}, box ? box->Offset : Vec2{0, size.y / 2});
}

float ItemGlasses::GetGlassCenterPoint() const {
  if (!glassSVG || !glassSVG->picture) return 0;
  const SceneObject* holder = Owner().Parent();
  return glassSVG->picture->Size().y / 2 * (holder ? holder->WorldScale().y : 1);
}

void ItemGlasses::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemGlasses::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<AnimalGlassesSaveData>("glasses", *this, data);
  ItemDraggable::ApplySaveData(data);
  glassType = record->glassType;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemGlasses::GetSaveData() {
  auto record = Extend<AnimalGlassesSaveData>(ItemDraggable::GetSaveData());
  record->glassType = glassType;
  return record;
}

}  // namespace QX::Vesk::Core
