/*
 * Drives a toy train to the left along a track, puts it back at the right end, and adds smoke,
 * chugging and whistles. A tap goes through CanInteract to ToggleTrain, while loading a save calls
 * StartTrain directly. Update does nothing until a save has been applied or the train started.
 */
#include "game/content/Quorra/ToyStore/ToyStoreTrain.h"

#include <optional>
#include <utility>

#include "common/sound/UnaskedSound.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/content/Quorra/Shared/QuorraVehicle.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void ToyStoreTrainSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("LocalPosition", LocalPosition)("Driving", Driving);
}

void ToyStoreTrain::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("touchReceiver", touchReceiver)("toyTrain", toyTrain)("leftEnd", leftEnd)("rightEnd", rightEnd);
  d("inTunnelReference", inTunnelReference)("smoke", smoke);
}

void ToyStoreTrain::Initialize() {
  SaveableObjectStatic::Initialize();
  touchReceiver->OnTouchAndRelease.AddOnce(this, &ToyStoreTrain::HandleOnTouch);
  trainTransfom = &toyTrain->Owner();
  // Read only once, so moving leftEnd later doesn't shift the limit.
  resetPoint = leftEnd->LocalPosition().x;
}

void ToyStoreTrain::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ToyStoreTrainSaveData>("a train", *this, data);
  SaveableObjectStatic::ApplySaveData(data);
  trainTransfom->SetLocalPosition(record->LocalPosition);
  if (record->Driving) StartTrain();
  initialized = true;
}

std::shared_ptr<SaveData> ToyStoreTrain::GetSaveData() {
  auto record = std::make_shared<ToyStoreTrainSaveData>(*SaveableObject::GetSaveData());
  record->LocalPosition = toyTrain->Owner().LocalPosition();
  record->Driving = toyTrain->Driving();
  return record;
}

void ToyStoreTrain::HandleOnTouch(QXRaycastHit) {
  if (CanInteract()) ToggleTrain();
}

// Compares world positions. With a stopping distance of 2 and the tunnel at x = -5, a train at -2
// is 3 away and reacts; at -4 it is 1 away and ignores the tap.
bool ToyStoreTrain::CanInteract() const {
  return toyTrain->StoppingDistance() < trainTransfom->Position().x - inTunnelReference->Position().x;
}

void ToyStoreTrain::ToggleTrain() {
  isAsked = true;
  toyTrain->Driving() ? StopTrain() : StartTrain();
}

void ToyStoreTrain::StartTrain() {
  initialized = true;  // ApplySaveData hasn't set this if an old save has no record of the train
  toyTrain->StartDrive(true);
  // Zero makes the next Update whistle at once.
  chooChooCountdown = 0;
  smoke->Play(0);
  // The stored id prevents a second chugging sound if the train is started twice.
  if (!soundId) soundId = PlaceSounds::Play("ToyStore_Train_Chugging", *trainTransfom);
}

void ToyStoreTrain::StopTrain() {
  toyTrain->StopDrive();
  smoke->Stop();
  if (soundId) PlaceSounds::Stop(*soundId);
  soundId.reset();
}

bool ToyStoreTrain::IsTrainReachLeftLimit() const { return trainTransfom->LocalPosition().x < resetPoint; }
void ToyStoreTrain::ResetTrainPosition() { trainTransfom->SetLocalPosition(rightEnd->LocalPosition()); }
void ToyStoreTrain::PlayChooChooSound() {
  std::optional<UnaskedSound> softly;
  // Reading the flag also clears it, so only the first whistle after a tap is loud. `softly` lives
  // until the function ends and so covers the Play call.
  if (!std::exchange(isAsked, false)) softly.emplace();
  PlaceSounds::Play("ToyStore_Train_ChooChoo", *trainTransfom);
}

void ToyStoreTrain::Update() {
  if (!initialized) return;
  // Stands before the Driving test, so a train past the limit is put back even when it isn't
  // driving.
  if (IsTrainReachLeftLimit()) ResetTrainPosition();
  if (!toyTrain->Driving()) return;
  if (chooChooCountdown > 0) {
    chooChooCountdown -= Time::Delta();
  } else {
    PlayChooChooSound();
    chooChooCountdown = Random::Range(5.0f, 10.0f);
  }
}

}  // namespace QX::Vesk::Quorra
