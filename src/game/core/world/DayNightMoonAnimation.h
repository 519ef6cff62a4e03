#pragma once
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// Animates the moon: it blinks, and now and then it swings or rolls over.
class DayNightMoonAnimation : public Component, public IInitializeable {
  DESCRIBED(DayNightMoonAnimation, Component, "QX.Vesk.Core.DayNightMoonAnimation")
 public:
  void Initialize() override;
  void PlayBlinkAnimation();
  void OnBlinkAnimationComplete();
  void PlayRotateAnimation();
  Tween PlaySwingAnimation();
  Tween PlayLeftRotateAnimation();
  Tween PlayRightAnimation();
  void OnRotateAnimationComplete();
  void KillSequence() { sequence.Kill(); }
  void OnDestroy() override { KillSequence(); }

 private:
  /// The moon's lower end, around which it swings. This object is upside down, like the night sky, so that the moon looks upright.
  Ref<SceneObject> bottomPivot;
  Ref<SceneObject> centerPivot;
  Ref<OstrelSVGAnimator> blinkAnimation;
  InvokeHelper::Handle rotateInvoke, blinkInvoke;
  Tween sequence;
};

}  // namespace QX::Vesk::Core
