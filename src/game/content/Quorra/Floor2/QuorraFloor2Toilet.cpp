/*
 * Ties a toilet cubicle's door to what is behind it. Opening or closing the door switches the
 * bowl, the paper and the cubicle's own state together, while the lamp follows the bowl's reports
 * of things arriving and leaving. Saving adds the door's state to the base record, and loading
 * brings the door and the rest back in line with it.
 */
#include "game/content/Quorra/Floor2/QuorraFloor2Toilet.h"

#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToiletBowl.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void QuorraFloor2ToiletLamp::Describe(Description& d) {
  Component::Describe(d);
  d("animator", animator);
}

void QuorraFloor2ToiletLamp::Toggle(bool isEnable) {
  // The flag serves as the frame number: false shows frame 0 and true shows frame 1.
  if (animator) animator->UpdateFrame(isEnable);
}

void QuorraFloor2ToiletPaper::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("touchCollider", touchCollider);
}

void QuorraFloor2ToiletPaper::Toggle(bool isEnable) {
  if (touchCollider) touchCollider->SetEnabled(isEnable);
}

void ToiletSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isOpen", isOpen);
}

void QuorraFloor2Toilet::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("door", door)("lamp", lamp)("bowl", bowl)("paper", paper)("Toggle", &QuorraFloor2Toilet::Toggle);
}

void QuorraFloor2Toilet::Initialize() {
  SaveableObjectStatic::Initialize();
  bowl->delegateOnItemAttached.AddOnce(this, &QuorraFloor2Toilet::OnItemAttachedToBowl);
}

void QuorraFloor2Toilet::OnItemAttachedToBowl(bool isAttached) { lamp->Toggle(isAttached); }

void QuorraFloor2Toilet::Toggle(bool isEnable) {
  bowl->Toggle(isEnable);
  paper->Toggle(isEnable);
  ToggleObject(isEnable ? ObjectState::Active : ObjectState::InActive, true);
}

void QuorraFloor2Toilet::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<ToiletSaveData>(data);
  // A missing record, or one of another type, counts as a closed door.
  const bool isOpen = record && record->isOpen;
  // ToggleDoor flips the door, so it is called only if the state differs. The Toggle below runs
  // either way, since a door that already matches would leave the bowl and the paper as they were.
  if (door->IsOpen() != isOpen) door->ToggleDoor();
  Toggle(isOpen);
}

std::shared_ptr<SaveData> QuorraFloor2Toilet::GetSaveData() {
  // Starts from a copy of the base record, so what the base class saved is kept beside the door's
  // state.
  auto record = std::make_shared<ToiletSaveData>(*SaveableObjectStatic::GetSaveData());
  record->isOpen = door->IsOpen();
  return record;
}

}  // namespace QX::Vesk::Quorra
