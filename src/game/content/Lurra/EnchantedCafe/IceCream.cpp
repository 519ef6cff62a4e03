/*
 * Gives balls of ice cream their syrup and a topping slot that turns, and lets the tub's ice cream
 * sink as balls are taken. A ball shows the picture for its flavour and turns the slot towards a
 * fruit that is attached, within a limit; flavour and angle are saved and brought into range again
 * on loading. The tub reads its level from the number of balls in its pool, once when the place is
 * set up and then whenever a ball is detached.
 */
#include "game/content/Lurra/EnchantedCafe/IceCream.h"

#include <algorithm>
#include <cmath>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Lurra {

void CafeIcecreamBallSaveData::Describe(Description& d) {
  ConsumeableSaveData::Describe(d);
  d("Flavor", Flavor)("SlotAngle", SlotAngle);
}

void CafeIcecreamBall::Describe(Description& d) {
  ItemConsumable::Describe(d);
  d("currentFlavor", currentFlavor)("syrupRender", syrupRender)("syrupAssets", syrupAssets);
  d("slotRotateParent", slotRotateParent)("slotRotateAngleLimit", slotRotateAngleLimit);
}

void CafeIcecreamBall::Initialize() {
  ItemConsumable::Initialize();
  myTrigger = Owner().GetBelow<VeskTrigger>(Inactive::Include);
  // The syrup flower is told the holder of a trigger that its stream touches. Without this line it
  // couldn't find the ball whose flavour it sets.
  if (myTrigger) myTrigger->SetHolder(this);
  SetFlavorVisual(currentFlavor);
}

void CafeIcecreamBall::ToggleObject(ObjectState state, bool withChildren) {
  ItemConsumable::ToggleObject(state, withChildren);
  // A hidden ball has no collider, so syrup can't reach it.
  if (myTrigger) myTrigger->ToggleCollider(state != ObjectState::InActiveAndHiding);
}

void CafeIcecreamBall::SetFlavor(SyrupFlavor flavor) {
  currentFlavor = flavor;
  SetFlavorVisual(flavor);
}

void CafeIcecreamBall::SetFlavorVisual(SyrupFlavor flavor) {
  const int index = static_cast<int>(flavor);
  // SyrupFlavor::None is -1 and so falls outside the range, which clears the picture. With three
  // pictures, 0 to 2 are known.
  const bool isKnown = index >= 0 && index < static_cast<int>(syrupAssets.size());
  if (syrupRender) syrupRender->picture = isKnown ? syrupAssets[index] : nullptr;
}

// The slot turns before the base call, while the item's position still shows from which side it
// came. During loading this is left out, as the angle then comes from the record.
void CafeIcecreamBall::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  if (dynamic_cast<CafeIcecreamBall*>(item)) SetSlotRotation(0.0f);  // balls are stacked upright
  else if (!VeskLoader::IsLoading()) SetSlotRotation(item->Position());
  ItemConsumable::OnItemAttachedToOwnedArea(area, item);
}

void CafeIcecreamBall::SetSlotRotation(Vec3 lookAtPosition) {
  if (!slotRotateParent) return;
  const Vec2 way = (lookAtPosition - slotRotateParent->Position()).XY();
  // Subtracting 90 makes 0 degrees point straight up. A fruit directly above gives 90 - 90 = 0;
  // one directly to the right gives -90, which a limit of 60 then cuts to -30. If both positions
  // are equal there is no direction, and the angle stays.
  if (way != Vec2{}) slotRotateParent->SetAngle(std::atan2(way.y, way.x) * RadToDeg - 90);
  ClampRotation();
}

void CafeIcecreamBall::SetSlotRotation(float angle) {
  if (slotRotateParent) slotRotateParent->SetLocalAngle(angle);
  ClampRotation();
}

void CafeIcecreamBall::ClampRotation() {
  if (!slotRotateParent) return;
  // Brings the angle into -180 to 180 before the limit applies. A slight turn stored as 350
  // becomes -10 and is kept; without this step it would be cut to 30, on the wrong side.
  const float angle = std::remainder(slotRotateParent->LocalAngle(), 360.0f);
  slotRotateParent->SetLocalAngle(Clamp(angle, -slotRotateAngleLimit / 2, slotRotateAngleLimit / 2));
}

void CafeIcecreamBall::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<CafeIcecreamBallSaveData>("an ice-cream ball", *this, data);
  ItemConsumable::ApplySaveData(data);
  const int flavor = static_cast<int>(record->Flavor);
  // A saved flavour without a picture on this ball becomes None instead of being kept as an
  // unknown value.
  SetFlavor(flavor >= 0 && flavor < static_cast<int>(syrupAssets.size()) ? record->Flavor : SyrupFlavor::None);
  SetSlotRotation(record->SlotAngle);
}

std::shared_ptr<SaveData> CafeIcecreamBall::GetSaveData() {
  auto record = Extend<CafeIcecreamBallSaveData>(ItemConsumable::GetSaveData());
  record->Flavor = currentFlavor;
  record->SlotAngle = slotRotateParent ? slotRotateParent->LocalAngle() : 0;
  return record;
}

// Tub

void VeskIcecreamContainer::Describe(Description& d) {
  ItemTapGenerator::Describe(d);
  d("maxCount", maxCount)("icecreamVisual", icecreamVisual)("icecreamMaxReference", icecreamMaxReference);
  d("icecreamEmptyReference", icecreamEmptyReference);
}

void VeskIcecreamContainer::DoInitialize() {
  ItemTapGenerator::DoInitialize();
  if (itemPool) itemPool->OnItemDetached.AddOnce(this, &VeskIcecreamContainer::OnBallTaken);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &VeskIcecreamContainer::OnSceneInitialized);
}

void VeskIcecreamContainer::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &VeskIcecreamContainer::OnSceneInitialized);
  SetVisualProgress(GetCurrentProgress());
}

void VeskIcecreamContainer::OnBallTaken(ActionAreaAttach*, ItemDraggable*) { SetVisualProgress(GetCurrentProgress()); }

float VeskIcecreamContainer::GetCurrentProgress() const {
  // Seven balls with a maxCount of 10 give 0.7. The lower bound of 1 prevents a division by zero,
  // and a tub without a pool counts as empty. More balls than maxCount give a value above 1, which
  // SetVisualProgress clamps.
  return itemPool ? static_cast<float>(itemPool->PossessedObjects().size()) / static_cast<float>(std::max(maxCount, 1)) : 0;
}

void VeskIcecreamContainer::SetVisualProgress(float progress) {
  if (!icecreamVisual || !icecreamMaxReference || !icecreamEmptyReference) return;
  // Stops the movement for the previous ball, which would otherwise pull towards an outdated level
  // when balls are taken quickly.
  tween::Kill(icecreamVisual.Get());
  const float p = Clamp01(progress);
  const Vec3 scale = Lerp(icecreamEmptyReference->LocalScale(), icecreamMaxReference->LocalScale(), p);
  // The time follows from the change in width: from a scale of 1 to 0.8 takes 0.2 seconds. If both
  // references have the same x scale, the ice cream jumps to its new position.
  const float seconds = std::abs(scale.x - icecreamVisual->LocalScale().x);
  tween::Move(icecreamVisual, Lerp(icecreamEmptyReference->Position(), icecreamMaxReference->Position(), p), seconds);
  tween::Scale(icecreamVisual, scale, seconds);
}

}  // namespace QX::Vesk::Lurra
