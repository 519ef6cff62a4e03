#include "game/content/Ostrel/PoliceStation/ItemDonutsBox.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float ControlPause = 0.2f;

}  // namespace

void ItemDonutsBox::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("openedCover", openedCover)("closedCover", closedCover)("itemCollider", itemCollider);
  d("openColliderSize", openColliderSize)("closeColliderSize", closeColliderSize);
}

void ItemDonutsBox::FollowCover() {
  ToggleOwnedAreas(isOpen ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
  if (!itemCollider) return;
  const Vec2 size = isOpen ? openColliderSize : closeColliderSize;
  itemCollider->offset.y += (size.y - itemCollider->size.y) / 2;  // it grows upwards alone, over the lid
  itemCollider->size = size;
}

void ItemDonutsBox::ToggleCover(bool open) {
  isOpen = open;
  FollowCover();
  if (openedCover) openedCover->SetActive(open);
  if (closedCover) closedCover->SetActive(!open);
  canBeControl = false;
  InvokeHelper::Invoke([box = Ref(this)] { if (box) box->canBeControl = true; }, ControlPause);
}

void ItemDonutsBox::Initialize() {
  ItemDraggable::Initialize();
  ToggleCover(false);
}

void ItemDonutsBox::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<LidSaveData>("a box", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (!IsWrapped()) ToggleCover(record->isOpen);
}

std::shared_ptr<SaveData> ItemDonutsBox::GetSaveData() {
  auto record = Extend<LidSaveData>(ItemDraggable::GetSaveData());
  record->isOpen = isOpen;
  return record;
}

void ItemDonutsBox::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  if (!IsWrapped() && canBeControl && !VeskLoader::IsLoading()) ToggleCover(true);
}

void ItemDonutsBox::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  if (!IsWrapped() && canBeControl && isOpen) ToggleCover(false);
}

void ItemDonutsBox::AnswerTap() {
  if (canBeControl) ToggleCover(!isOpen);
}

void ItemDonutsBox::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(false);
}

void ItemDonutsBox::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(true);
}

void ItemDonutsBox::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  if (IsWrapped()) return;
  if (state == ObjectState::Active) return FollowCover();
  ToggleOwnedAreas(state, true);
  if (itemCollider) itemCollider->SetEnabled(false);
}

void ItemDonutsBox::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (!wrapped) ToggleCover(false);
}

void ItemDonutsBox::Reset() {
  ItemDraggable::Reset();
  if (!IsWrapped()) ToggleCover(false);
}

}  // namespace QX::Vesk::Ostrel
