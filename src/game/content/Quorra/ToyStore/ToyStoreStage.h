#pragma once
#include <vector>

#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

class ToyStoreDoor;

class ToyStoreStageSaveData : public ObjectRecord {
  DESCRIBED(ToyStoreStageSaveData, SaveData, "QX.Vesk.Quorra.ToyStoreStageSaveData")
 public:
  bool CurtainOpen = true, SpeakerOn = false;
  int BackgroundIndex = 0;
  ToyStoreStageSaveData() = default;
  explicit ToyStoreStageSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// Shows one of several backdrops.
class ToyStoreStageBGSwitchHelper : public Component {
  DESCRIBED(ToyStoreStageBGSwitchHelper, Component, "QX.Vesk.Quorra.ToyStoreStageBGSwitchHelper")
 public:
  int CurrentIndex() const { return currantIndex; }
  void ChangeBackgroundTo(int index);  ///< none, where there is no such one
  void ChangeBackground();             ///< to any other

 private:
  int GetRandomIndex() const;
  std::vector<Ref<SceneObject>> backgrounds;
  int currantIndex = 0;
};

/// A tap starts and ends the stage's music. It bounces in time.
class ToyStoreSpeaker : public Component {
  DESCRIBED(ToyStoreSpeaker, Component, "QX.Vesk.Quorra.ToyStoreSpeaker")
 public:
  void Initialize();
  bool On() const { return on; }
  void PlayMusic();
  void StopMusic();
  void ToggleMusic() { on ? StopMusic() : PlayMusic(); }
  void ToggleTouch(bool enable) { enableTouch = enable; }
  void OnDestroy() override { StopAnimation(); }

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void PlayAnimation();
  void StopAnimation();

  std::vector<Ref<QXRaycastReceiver>> receivers;
  std::vector<Ref<EffectController>> effects;
  std::vector<Ref<SceneObject>> models;  ///< what bounces
  bool on = false, enableTouch = true;
};

/// A stage for friends. Each time its curtain has closed, another backdrop waits behind it.
class ToyStoreStage : public SaveableObjectStatic {
  DESCRIBED(ToyStoreStage, SaveableObjectStatic, "QX.Vesk.Quorra.ToyStoreStage")
 public:
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void OnCurtainToggle(bool open);
  void OnCurtainClosed();

  Ref<ToyStoreSpeaker> speaker;
  Ref<ToyStoreStageBGSwitchHelper> bgSwitcher;
  Ref<ToyStoreDoor> curtain;
  Ref<ActionArea> standArea;
};

}  // namespace QX::Vesk::Quorra
