#pragma once
#include "common/sound/SoundInfo.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

class ArcadeWheelOfFortunue;

enum class LightStateEnum { Idle = 0, Running = 1, SlowDown = 2, Finished = 3 };

/// Lights of the wheel, which go with its game. The machine drives them.
class ArcadeWheelAnimation : public Component {
  DESCRIBED(ArcadeWheelAnimation, Component, "QX.Vesk.Quorra.ArcadeWheelAnimation")
 public:
  LightStateEnum LightState() const { return lightState; }
  virtual void UpdateLogic(float deltaTime);
  virtual void SetLightState(LightStateEnum state) = 0;
  // One step of each state.
  virtual void OnDarkState() = 0;
  virtual void OnLightState() = 0;
  virtual void OnSlowState() = 0;
  virtual void OnResultState() = 0;

 protected:
  LightStateEnum lightState = LightStateEnum::Idle;
  float intervalTime = 0, addTime = 0;  ///< between two steps; since the last one
};

/// A ring of bulbs. They twinkle, chase each other while the wheel turns, and flash when it has stopped.
class ArcadeWheelLightAnimation : public ArcadeWheelAnimation {
  DESCRIBED(ArcadeWheelLightAnimation, ArcadeWheelAnimation, "QX.Vesk.Quorra.ArcadeWheelLightAnimation")
 public:
  static constexpr float LIGHT_INTERVAL_TIME = 0.1f, DARK_INTERVAL_TIME = 0.2f, SLOW_INTERVAL_TIME = 0.4f, RESULT_INTERVAL_TIME = 0.8f;

  void Awake() override;
  void SetLightState(LightStateEnum state) override;
  void OnDarkState() override;
  void OnLightState() override;
  void OnSlowState() override;
  void OnResultState() override;
  // Any index that isn't a bulb's means all of them.
  void ChangeLightSVG(int index, bool enable);
  void ChangeDarkSVG(int index, bool enable);
  void ChangeSVG(const std::vector<Ref<PictureRenderer>>& array, int index, bool enable);

 private:
  int Count() const { return static_cast<int>(lightRenderer.size()); }
  Ref<ArcadeWheelOfFortunue> parent;                        ///< only its game is heard
  std::vector<Ref<PictureRenderer>> lightRenderer, darkRenderer;  ///< each bulb lit and unlit
  std::vector<std::shared_ptr<SoundInfo>> lightingSound;    ///< one a bulb
  int currentLightIndex = 0;
};

}  // namespace QX::Vesk::Quorra
