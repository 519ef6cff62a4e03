/*
 * Switches a garment between its folded and unfolded pictures and keeps the collider and hanger
 * point in step. SetClothState does this work; taking the garment, putting it into an area,
 * changing its costume and loading all lead there. A garment is unfolded in the hand and on a
 * clothes hanger, and folded in other areas.
 */
#include "game/core/items/ItemWearable.h"

#include "game/core/items/ActionAreaClothesHanger.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(ItemWearable::ClothState) {
  static const EnumInfo info("ClothState", {{"Folded", 0}, {"Unfolded", 1}});
  return info;
}

void ItemWearable::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("costumeType", costumeType)("visual", visual)("currentClothState", currentClothState);
  d("hangerAttachPoint", hangerAttachPoint)("isTakenOff", isTakenOff);
}

// The result is in the garment's own coordinates, or zero without a hanger point.
Vec3 ItemWearable::HangerAttachOffset() const {
  return hangerAttachPoint ? Owner().ToLocal(hangerAttachPoint->Position()) : Vec3{};
}

void ItemWearable::SetCostumeType(AnimalCostumeType type) {
  costumeType = type;
  // The pictures belong to the costume, so the present state must be applied again to show the new
  // type.
  SetClothState(currentClothState);
}

void ItemWearable::SetClothState(ClothState state) {
  // Stored before the checks below, so the state is kept even if the costume or the renderer is
  // missing.
  currentClothState = state;
  auto* costume = AnimalPartsManager::GetCostume(costumeType);
  if (!costume || !visual) return;
  visual->picture = state == ClothState::Unfolded ? costume->GetUnfoldedSVG() : costume->GetFoldedSVG();
  if (hangerAttachPoint) {
    const Vec3 place = hangerAttachPoint->LocalPosition();
    hangerAttachPoint->SetLocalPosition({place.x, costume->GetHangerHeight(), place.z});
  }
  if (!visual->picture) return;
  const Vec2 size = visual->picture->Size();
  // A picture 2 units high is moved up by 1, so that it reaches from 0 to 2. The collider below
  // gets the same offset.
  visual->Owner().SetLocalPosition({0, size.y / 2, 0});  // puts the lower edge of the picture on the thing's origin
  if (effectManager) effectManager->SetItemCollider(size, {0, size.y / 2});
}

void ItemWearable::Initialize() {
  ItemDraggable::Initialize();
  SetClothState(currentClothState);
}

void ItemWearable::OnTaken() {
  ItemDraggable::OnTaken();
  // Being picked up clears the mark, and so does wrapping or unwrapping that doesn't come from
  // saved data.
  isTakenOff = false;
  SetClothState(ClothState::Unfolded);
}

void ItemWearable::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  SetClothState(area->GetClass().IsKindOf(ActionAreaClothesHanger::Info()) ? ClothState::Unfolded : ClothState::Folded);
}

void ItemWearable::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  if (!bySaveData) isTakenOff = false;  // a present is new for whoever gets it
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
}

void ItemWearable::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<WearableSaveData>("a garment", *this, data);
  ItemDraggable::ApplySaveData(data);
  SetCostumeType(record->costumeType);
  // Set last, after the base class has applied its data, so that nothing called before can clear
  // the saved value.
  isTakenOff = record->isTakenOff;
}

// The cloth state is not written here. ApplySaveData shows the saved costume in the state that the
// garment has by then.
std::shared_ptr<SaveData> ItemWearable::GetSaveData() {
  auto record = Extend<WearableSaveData>(ItemDraggable::GetSaveData());
  record->costumeType = costumeType;
  record->isTakenOff = isTakenOff;
  return record;
}

}  // namespace QX::Vesk::Core
