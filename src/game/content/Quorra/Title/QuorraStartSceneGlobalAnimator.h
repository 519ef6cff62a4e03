#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/title/StartSceneGlobalAnimator.h"

namespace QX::Vesk::Quorra {

class StartSceneFlash;
class StartSceneIntro;

/// The title screen of the Quorra pack. Logo and play button appear when three friends have walked in.
class QuorraStartSceneGlobalAnimator : public StartSceneGlobalAnimator {
  DESCRIBED(QuorraStartSceneGlobalAnimator, StartSceneGlobalAnimator, "QX.Vesk.Quorra.QuorraStartSceneGlobalAnimator")
 public:
  Ref<StartSceneIntro> intro;
  Ref<StartSceneFlash> flash;
  void SkipAnimation(Action onSkippingInProgress, Action onSkipped) override;
  void ShowFinalAnimationImmediately() override;
  void StartAnimation() override;
};

}  // namespace QX::Vesk::Quorra
