#pragma once
#include "game/core/scenes/title/StartSceneGlobalAnimator.h"

namespace QX::Vesk::Core {

/// The usual opening: the logo falls down, and then the play button pops up.
class StartSceneOpeningAnimator : public StartSceneGlobalAnimator {
  DESCRIBED(StartSceneOpeningAnimator, StartSceneGlobalAnimator, "QX.Vesk.Core.StartSceneOpeningAnimator")
 public:
  float secondsBeforeLogo = 1, secondsBeforeButton = 0.7f;
  void SkipAnimation(Action onSkippingInProgress, Action onSkipped) override;
  void StartAnimation() override;
};

}  // namespace QX::Vesk::Core
