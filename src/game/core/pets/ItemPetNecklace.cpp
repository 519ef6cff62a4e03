/*
 * Shows the necklace picture chosen by `necklaceType`, fits the touch box to it and saves the
 * choice. Initialize and ApplySaveData both end in UpdateVisual, which sets the full box;
 * OnAttachedToArea then chooses the box for the area that takes the necklace.
 */
#include "game/core/pets/ItemPetNecklace.h"

#include "game/core/pets/PetAccessoryAreas.h"
#include "game/core/pets/PetVisualManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/SavedIndex.h"

namespace QX::Vesk::Core {

void PetNecklaceSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("necklaceType", necklaceType);
}

void ItemPetNecklace::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("necklaceSVG", necklaceSVG)("necklaceType", necklaceType);
}

void ItemPetNecklace::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemPetNecklace::UpdateVisual() {
  const auto* necklace = SavedEntry(PetVisualManager::Instance().PetNecklaces(), necklaceType, *this);
  const auto picture = necklace ? necklace->Get() : nullptr;
  // If the type has no entry or no picture, the necklace keeps its former picture and touch box.
  if (!picture) return;
  necklaceSVG->picture = picture;
  UpdateCollider(false);
}

void ItemPetNecklace::UpdateCollider(bool onPetNeck) {
  if (!effectManager || !necklaceSVG->picture) return;
  const Vec2 size = necklaceSVG->picture->Size();
  // For a picture of 2 by 1, the free necklace gets a centred box of 2.2 by 1.1. On a neck the box
  // is 2.2 by 0.5 with its centre at y = -0.25, so it reaches from -0.5 to 0 and leaves the upper
  // half to the pet.
  effectManager->SetItemCollider(size * Vec2{1.1f, onPetNeck ? 0.5f : 1.1f}, {0, onPetNeck ? -0.25f * size.y : 0});
}

void ItemPetNecklace::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // The cast gives null for other kinds of area, which selects the full box.
  UpdateCollider(dynamic_cast<ActionAreaPetNecklace*>(area));
}

void ItemPetNecklace::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PetNecklaceSaveData>("a necklace", *this, data);
  ItemDraggable::ApplySaveData(data);
  necklaceType = record->necklaceType;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemPetNecklace::GetSaveData() {
  auto record = Extend<PetNecklaceSaveData>(ItemDraggable::GetSaveData());
  record->necklaceType = necklaceType;
  return record;
}

}  // namespace QX::Vesk::Core
