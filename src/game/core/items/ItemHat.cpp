/*
 * Shows a hat with one of two pictures, `svg` or `foldSvg`, depending on where it is. UpdateVisual
 * fetches both for `hatType` and fits the collider to `svg`. Later changes of place swap the
 * picture through Show and leave the collider as it is.
 */
#include "game/core/items/ItemHat.h"

#include "game/core/items/ActionAreaClothesHanger.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Core {

void ItemHat::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("hatSVG", hatSVG)("hatType", hatType);
}

// A null picture changes nothing, so a hat without a `foldSvg` keeps the look it has.
void ItemHat::Show(const std::shared_ptr<Picture>& picture) {
  if (hatSVG && picture) hatSVG->picture = picture;
}

void ItemHat::UpdateVisual() {
  if (!hatSVG) return;
  const AnimalDecorationOverrideColldier* box = nullptr;
  if (!AnimalPartsManager::TryGetHat(hatType, svg, box, foldSvg)) return;
  Show(svg);
  const Vec2 size = svg->Size();
  if (effectManager) effectManager->SetItemCollider(box ? box->Size : size, box ? box->Offset : Vec2{0, size.y / 2});
}

float ItemHat::SinksBy() const {
  Vec2 depth;
  // The point is measured upwards, so its sign is turned: a "sunk" point at y = -0.2 gives 0.2.
  return hatSVG && hatSVG->picture && hatSVG->picture->FindPoint("sunk", depth) ? -depth.y : 0;
}

void ItemHat::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemHat::OnTaken() {
  ItemDraggable::OnTaken();
  Show(svg);
}

void ItemHat::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  auto& kind = area->GetClass();
  // Hat areas and clothes hangers show `svg`, as does a hat that is being taken. Other areas get
  // `foldSvg`.
  Show(kind.IsKindOf(ActionAreaHat::Info()) || kind.IsKindOf(ActionAreaClothesHanger::Info()) ? svg : foldSvg);
}

void ItemHat::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<AnimalHatSaveData>("a hat", *this, data);
  ItemDraggable::ApplySaveData(data);
  hatType = record->hatType;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemHat::GetSaveData() {
  auto record = Extend<AnimalHatSaveData>(ItemDraggable::GetSaveData());
  record->hatType = hatType;
  return record;
}

}  // namespace QX::Vesk::Core
