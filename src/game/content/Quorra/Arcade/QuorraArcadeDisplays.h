#pragma once
#include <functional>

#include "common/sound/SoundInfo.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Quorra {

/// Whom a screen tells that a step of its sequence is done.
using OnReadyCallback = std::function<void()>;

/// A number of one or two digits on a machine's screen.
class QuorraArcadeNumberController : public Component, public IInitializeable {
  DESCRIBED(QuorraArcadeNumberController, Component, "QX.Vesk.Quorra.QuorraArcadeNumberController")
 public:
  void Initialize() override { SetNumber(defaultNumber); }
  void SetNumber(int number);  ///< 0 to 99

 private:
  std::vector<std::shared_ptr<Picture>> numbers;  ///< the digits, 0 to 9
  Ref<PictureRenderer> leftNumber, rightNumber;   ///< without a left one only the last digit shows
  int defaultNumber = 0;
};

/// A bar that shrinks to the left.
class QuorraArcadeProgressBar : public Component {
  DESCRIBED(QuorraArcadeProgressBar, Component, "QX.Vesk.Quorra.QuorraArcadeProgressBar")
 public:
  void SetProgress(float progress);          ///< 0 to 1
  void StartCutDown(float _currentTime);     ///< empty after so many seconds
  void OnDestroy() override;

 private:
  Ref<SceneObject> frontground;
};

/// The seconds of a game, on a number or a bar or both. Set the time before each start.
class QuorraArcadeTimer : public Component {
  DESCRIBED(QuorraArcadeTimer, Component, "QX.Vesk.Quorra.QuorraArcadeTimer")
 public:
  WiredEvent<> timeOverCallback;

  void SetCutdownTime(float _totleTime);
  void StartCutDown();
  void ResetTimer() { UpdateNumber(0, 1); }
  /// -1 leaves the digits as they are, and less than -1 the bar.
  void UpdateNumber(int number, float progress);

 private:
  Routine CutDown();
  Ref<QuorraArcadeNumberController> numberController;
  Ref<QuorraArcadeProgressBar> progressBar;
  std::shared_ptr<SoundInfo> countDownSound;        ///< every second
  std::shared_ptr<SoundInfo> lastFiveSecondsSound;  ///< on top of it at the end
  float totalTime = 0, currentTime = 0;
};

}  // namespace QX::Vesk::Quorra
