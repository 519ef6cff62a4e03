#pragma once
#include <functional>

#include "common/sound/SoundInfo.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Quorra {

/// Called when a screen has finished an animation, such as a countdown.
using OnReadyCallback = std::function<void()>;

/// A number of one or two digits on a machine's screen.
class QuorraArcadeNumberController : public Component, public IInitializeable {
  DESCRIBED(QuorraArcadeNumberController, Component, "QX.Vesk.Quorra.QuorraArcadeNumberController")
 public:
  void Initialize() override { SetNumber(defaultNumber); }
  void SetNumber(int number);  ///< limited to 0 to 99

 private:
  std::vector<std::shared_ptr<Picture>> numbers;  ///< pictures for the digits 0 to 9
  Ref<PictureRenderer> leftNumber, rightNumber;   ///< if `leftNumber` is null, only the last digit is shown
  int defaultNumber = 0;
};

/// A bar that shrinks to the left.
class QuorraArcadeProgressBar : public Component {
  DESCRIBED(QuorraArcadeProgressBar, Component, "QX.Vesk.Quorra.QuorraArcadeProgressBar")
 public:
  void SetProgress(float progress);
  void StartCutDown(float _currentTime);     ///< empties the bar in `_currentTime` seconds
  void OnDestroy() override;

 private:
  Ref<SceneObject> frontground;
};

/// Counts down the seconds of a game on a number, a bar or both. Call SetCutdownTime before each StartCutDown.
class QuorraArcadeTimer : public Component {
  DESCRIBED(QuorraArcadeTimer, Component, "QX.Vesk.Quorra.QuorraArcadeTimer")
 public:
  WiredEvent<> timeOverCallback;

  void SetCutdownTime(float _totleTime);
  void StartCutDown();
  void ResetTimer() { UpdateNumber(0, 1); }
  /// Updates the digits unless `number` is -1, and the bar unless `progress` is below -1.
  void UpdateNumber(int number, float progress);

 private:
  Routine CountToZero();
  Ref<QuorraArcadeNumberController> numberController;
  Ref<QuorraArcadeProgressBar> progressBar;
  std::shared_ptr<SoundInfo> countDownSound;        ///< played every second
  std::shared_ptr<SoundInfo> lastFiveSecondsSound;  ///< played as well during the last five seconds
  float totalTime = 0, currentTime = 0;
};

}  // namespace QX::Vesk::Quorra
