#pragma once
#include "common/sound/SoundInfo.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

class ArcadeWheelOfFortunue;

enum class LightStateEnum { Idle = 0, Running = 1, SlowDown = 2, Finished = 3 };

/// Base class for lights that show the state of the wheel of fortune. The machine calls UpdateLogic in each step.
class ArcadeWheelAnimation : public Component {
  DESCRIBED(ArcadeWheelAnimation, Component, "QX.Vesk.Quorra.ArcadeWheelAnimation")
 public:
  LightStateEnum LightState() const { return lightState; }
  virtual void UpdateLogic(float deltaTime);
  virtual void SetLightState(LightStateEnum state) = 0;
  // Each of these changes the lights in one state.
  virtual void OnDarkState() = 0;    ///< Idle
  virtual void OnLightState() = 0;   ///< Running
  virtual void OnSlowState() = 0;    ///< SlowDown
  virtual void OnResultState() = 0;  ///< Finished

 protected:
  LightStateEnum lightState = LightStateEnum::Idle;
  float intervalTime = 0, addTime = 0;  ///< seconds between two changes, and since the last one
};

/// A ring of bulbs. They twinkle between games. In a game they light up one after another, until four seconds after the wheel has
/// stopped. Then they flash together for a while.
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
  // If `index` isn't that of a bulb, these change all bulbs.
  void ChangeLightSVG(int index, bool enable);
  void ChangeDarkSVG(int index, bool enable);
  void ChangeSVG(const std::vector<Ref<PictureRenderer>>& array, int index, bool enable);

 private:
  int Count() const { return static_cast<int>(lightRenderer.size()); }
  Ref<ArcadeWheelOfFortunue> parent;                        ///< the machine; the bulbs are silent between its games
  std::vector<Ref<PictureRenderer>> lightRenderer, darkRenderer;  ///< pictures of the lit bulbs, and of the dark ones
  std::vector<std::shared_ptr<SoundInfo>> lightingSound;    ///< one for each bulb
  int currentLightIndex = 0;
};

}  // namespace QX::Vesk::Quorra
