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

/// Shows one of several backdrops on a stage.
class ToyStoreStageBGSwitchHelper : public Component {
  DESCRIBED(ToyStoreStageBGSwitchHelper, Component, "QX.Vesk.Quorra.ToyStoreStageBGSwitchHelper")
 public:
  int CurrentIndex() const { return currantIndex; }
  void ChangeBackgroundTo(int index);  ///< shows the first one if the index is invalid
  void ChangeBackground();             ///< shows another one, chosen at random

 private:
  int GetRandomIndex() const;
  std::vector<Ref<SceneObject>> backgrounds;
  int currantIndex = 0;
};

/// A loudspeaker. A tap turns the stage's music on or off. It bounces to the music.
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
  std::vector<Ref<SceneObject>> models;  ///< the objects that bounce
  bool on = false, enableTouch = true;
};

/// A stage for friends. Each time its curtain has closed, the backdrop changes.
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
