/*
 * Runs a small stage whose curtain, speaker and backdrop are saved together. Opening the curtain
 * lets the speaker take taps and activates the stand area; closing it blocks both, and the closed
 * event then swaps the backdrop. Initialize has to come before ApplySaveData, so that the
 * curtain's listeners are in place when the saved state moves it. Music that is already playing
 * goes on behind a closed curtain, because only taps are blocked.
 */
#include "game/content/Quorra/ToyStore/ToyStoreStage.h"

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/time/Tween.h"
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"
#include "game/content/Quorra/ToyStore/ToyStoreDoor.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

void ToyStoreStageSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("CurtainOpen", CurtainOpen)("SpeakerOn", SpeakerOn)("BackgroundIndex", BackgroundIndex);
}

void ToyStoreStageBGSwitchHelper::Describe(Description& d) {
  Component::Describe(d);
  d("backgrounds", backgrounds)("currantIndex", currantIndex);
}

void ToyStoreStageBGSwitchHelper::ChangeBackgroundTo(int index) {
  // The checked index is stored, not the requested one, so CurrentIndex matches what is shown and
  // what gets saved.
  currantIndex = SavedIndex(index, backgrounds.size(), *this);
  for (int i = 0; i < static_cast<int>(backgrounds.size()); ++i) backgrounds[i]->SetActive(i == currantIndex);
}

void ToyStoreStageBGSwitchHelper::ChangeBackground() {
  if (backgrounds.empty()) return Log::Error("ToyStoreStageBGSwitchHelper: no svg assigned");
  ChangeBackgroundTo(GetRandomIndex());
}

// Draws again until the result differs from the current backdrop. With three backdrops and 1
// showing, a drawn 1 is rejected and 0 or 2 is returned. The count > 1 test keeps a single
// backdrop from looping forever.
int ToyStoreStageBGSwitchHelper::GetRandomIndex() const {
  const int count = static_cast<int>(backgrounds.size());
  int index = Random::Range(0, count);
  while (count > 1 && index == currantIndex) index = Random::Range(0, count);
  return index;
}

void ToyStoreSpeaker::Describe(Description& d) {
  Component::Describe(d);
  d("receivers", receivers)("effects", effects)("models", models)("on", on)("enableTouch", enableTouch);
}

void ToyStoreSpeaker::Initialize() {
  for (QXRaycastReceiver* receiver : receivers) receiver->OnTouchAndRelease.AddOnce(this, &ToyStoreSpeaker::HandleOnTouch);
}

void ToyStoreSpeaker::HandleOnTouch(QXRaycastHit) {
  if (enableTouch) ToggleMusic();
}

void ToyStoreSpeaker::PlayMusic() {
  on = true;
  QuorraMusicPlayer::PlayMusic(MusicType::ToyStoreStage);
  for (EffectController* effect : effects) effect->Play(0);
  PlayAnimation();
}

void ToyStoreSpeaker::StopMusic() {
  on = false;
  QuorraMusicPlayer::PlayLoadedSceneMusic();
  for (EffectController* effect : effects) effect->Stop();
  StopAnimation();
}

void ToyStoreSpeaker::PlayAnimation() {
  // Removes a running bounce and resets the scale, so a second PlayMusic doesn't stack tweens or
  // start from a squashed shape.
  StopAnimation();
  for (SceneObject* model : models) tween::Scale(model, {1.07f, 0.93f, 0}, 0.25f).SetEase(Ease::Linear).SetLoops(-1, LoopKind::Yoyo);
}

void ToyStoreSpeaker::StopAnimation() {
  for (SceneObject* model : models) {
    if (!model) continue;
    tween::Kill(model);
    model->SetLocalScale({1, 1, 1});
  }
}

void ToyStoreStage::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("speaker", speaker)("bgSwitcher", bgSwitcher)("curtain", curtain)("standArea", standArea);
}

void ToyStoreStage::Initialize() {
  SaveableObjectStatic::Initialize();
  curtain->Initialize([this](bool open) { OnCurtainToggle(open); });
  curtain->OnDoorClosed.AddOnce(this, &ToyStoreStage::OnCurtainClosed);
  speaker->Initialize();
}

void ToyStoreStage::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ToyStoreStageSaveData>("a stage", *this, data);
  SaveableObjectStatic::ApplySaveData(data);
  record->CurtainOpen ? curtain->Open(false) : curtain->Close(false);
  if (record->SpeakerOn) speaker->PlayMusic();
  // Comes last, so the saved backdrop stands even if closing the curtain above has picked a random
  // one.
  bgSwitcher->ChangeBackgroundTo(record->BackgroundIndex);
}

std::shared_ptr<SaveData> ToyStoreStage::GetSaveData() {
  auto record = std::make_shared<ToyStoreStageSaveData>(*SaveableObject::GetSaveData());
  record->CurtainOpen = curtain->IsOpen();
  record->SpeakerOn = speaker->On();
  record->BackgroundIndex = bgSwitcher->CurrentIndex();
  return record;
}

void ToyStoreStage::OnCurtainToggle(bool open) {
  standArea->ToggleArea(open ? ObjectState::Active : ObjectState::InActive, true);
  speaker->ToggleTouch(open);
}

void ToyStoreStage::OnCurtainClosed() {
  // The swap happens behind the closed curtain, so nobody sees it.
  bgSwitcher->ChangeBackground();
  PlaceSounds::Play("ToyStore_StageChange", Owner());
}

}  // namespace QX::Vesk::Quorra
