/*
 * Runs a lock whose state follows one animation, played forward to open and backward to lock. A
 * key in the slot, or a direct call, starts UnLock; OnAnimationFinished then sets the state, drops
 * the key and tells listeners. Locking ends in a shake, after which the slot takes keys again.
 * Calls to Lock or UnLock during a running animation are ignored.
 */
#include "game/content/Ostrel/PoliceStation/ItemPrisonLock.h"

#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Ostrel {

void LockSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isUnlocked", isUnlocked);
}

void ItemPrisonLock::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("animator", animator)("keySlot", keySlot)("shakePivot", shakePivot);
  d("onUnlockFinished", onUnlockFinished)("isUnlocked", isUnlocked);
  d("Lock", &ItemPrisonLock::Lock)("UnLock", &ItemPrisonLock::UnLock);
  d("OnAnimationFinished", &ItemPrisonLock::OnAnimationFinished);
}

void ItemPrisonLock::Start(bool opening, const char* sound) {
  animator->direction = opening;
  animator->Restart();
  PlaceSounds::Play(sound, Owner());
}

void ItemPrisonLock::Lock() {
  if (!animator || animator->IsPlaying()) return;
  Start(false, "SFX_Prison_Lock_Attach");
  // Set at once, while opening sets the flag only in OnAnimationFinished. A lock that is being
  // opened therefore still counts as locked.
  isUnlocked = false;
}

void ItemPrisonLock::UnLock() {
  if (animator && !animator->IsPlaying()) Start(true, "SFX_Prison_Lock_Falls");
}

void ItemPrisonLock::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  // Shuts the slot while the key is in it, so that no second key goes in during the opening.
  area->ToggleArea(ObjectState::InActive, true);
  UnLock();
}

// The direction set by Start tells which way the animation ran. The key is out before
// onUnlockFinished is raised.
void ItemPrisonLock::OnAnimationFinished(OstrelSVGAnimator* finished) {
  isUnlocked = finished->direction;
  if (!isUnlocked) return Shake();
  DropKey();
  onUnlockFinished();
}

void ItemPrisonLock::DropKey() {
  const auto held = keySlot ? keySlot->PossessedObjects() : std::vector<SaveableObject*>();
  auto* key = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  // Nothing drops if the lock was opened without a key.
  if (!key) return;
  keySlot->InterruptAction(key);
  key->ToggleObject(ObjectState::Active, true);
  key->TryToAttach();
}

void ItemPrisonLock::Shake() {
  if (!shakePivot) return;
  sequence.Kill();
  sequence = Sequence::Create();
  sequence.AppendInterval(0.1f);
  float seconds = 0.085f;
  // The swings alternate and shrink to zero. The first starts from the middle and takes half the
  // time; with the pause, the shake lasts 0.1 + 0.085 + 4 * 0.17 = 0.865 seconds.
  for (const float angle : {20.0f, -16.0f, 6.0f, -3.0f, 0.0f}) {
    sequence.Append(tween::RotateLocal(shakePivot, {0, 0, angle}, seconds).SetEase(Ease::Linear));
    seconds = 0.17f;
  }
  sequence.OnComplete([lock = Ref(this)] {
    // The lock may be gone or open again by now, so both are checked before the slot is enabled.
    if (lock && lock->keySlot && !lock->isUnlocked) lock->keySlot->ToggleArea(ObjectState::Active, true);
  });
}

void ItemPrisonLock::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  const bool takesKeys = state == ObjectState::InActive && !isUnlocked;
  if (keySlot) keySlot->ToggleArea(takesKeys ? ObjectState::Active : ObjectState::InActive, true);
}

void ItemPrisonLock::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<LockSaveData>("a lock", *this, data);
  ItemDraggable::ApplySaveData(data);
  isUnlocked = record->isUnlocked;
  if (!animator) return;
  // Loading shows the end state without playing the animation: the last frame is open, frame 0 is
  // locked.
  if (isUnlocked) animator->LastFrame();
  else animator->UpdateFrame(0);
}

std::shared_ptr<SaveData> ItemPrisonLock::GetSaveData() {
  auto record = Extend<LockSaveData>(ItemDraggable::GetSaveData());
  record->isUnlocked = isUnlocked;
  return record;
}

void ItemPrisonLock::Reset() {
  ItemDraggable::Reset();
  sequence.Kill();
  // A shake that is cut short would otherwise leave the pivot tilted.
  if (shakePivot) shakePivot->SetLocalRotation({});
}

void ItemPrisonLock::OnDestroy() {
  ItemDraggable::OnDestroy();
  sequence.Kill();
}

}  // namespace QX::Vesk::Ostrel
