#pragma once
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// The moon blinks, and now and then swings or rolls over.
class DayNightMoonAnimation : public Component, public IInitializeable {
  DESCRIBED(DayNightMoonAnimation, Component, "QX.Vesk.Core.DayNightMoonAnimation")
 public:
  void Initialize() override;
  void PlayBlinkAnimation();
  void OnBlinkAnimationComplete();  ///< wired to the end of the eyes' frames
  void PlayRotateAnimation();
  Tween PlaySwingAnimation();
  Tween PlayLeftRotateAnimation();
  Tween PlayRightAnimation();
  void OnRotateAnimationComplete();
  void KillSequence() { sequence.Kill(); }
  void OnDestroy() override { KillSequence(); }

 private:
  Ref<SceneObject> bottomPivot;  ///< it hangs from here, upside down as it comes up with the other half of the sky
  Ref<SceneObject> centerPivot;
  Ref<OstrelSVGAnimator> blinkAnimation;
  InvokeHelper::Handle rotateInvoke, blinkInvoke;
  Tween sequence;
};

}  // namespace QX::Vesk::Core
