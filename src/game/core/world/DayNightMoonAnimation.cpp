/*
 * Runs two independent loops, one for blinking and one for turning. Each waits for its animation
 * to end, then has InvokeHelper start the next one after a random pause. Describe registers
 * OnBlinkAnimationComplete by name, while the turning loop attaches its callback to the tween
 * itself.
 */
#include "game/core/world/DayNightMoonAnimation.h"

#include "engine/math/Random.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {

void DayNightMoonAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("bottomPivot", bottomPivot)("centerPivot", centerPivot)("blinkAnimation", blinkAnimation);
  d("OnBlinkAnimationComplete", &DayNightMoonAnimation::OnBlinkAnimationComplete);
}

void DayNightMoonAnimation::Initialize() {
  PlayBlinkAnimation();
  PlayRotateAnimation();
}

void DayNightMoonAnimation::PlayBlinkAnimation() {
  if (blinkAnimation) blinkAnimation->Restart();
}

void DayNightMoonAnimation::OnBlinkAnimationComplete() {
  InvokeHelper::CancelInvoke(blinkInvoke);
  blinkInvoke = InvokeHelper::Invoke(this, &DayNightMoonAnimation::PlayBlinkAnimation, Random::Range(1.0f, 5.0f));
}

void DayNightMoonAnimation::PlayRotateAnimation() {
  KillSequence();
  // Without both pivots no tween is made, so nothing calls OnRotateAnimationComplete and the
  // turning loop ends here.
  if (!bottomPivot || !centerPivot) return;
  switch (Random::Range(0, 3)) {
    case 0: sequence = PlaySwingAnimation(); break;
    case 1: sequence = PlayLeftRotateAnimation(); break;
    default: sequence = PlayRightAnimation();
  }
  sequence.OnComplete([this] { OnRotateAnimationComplete(); });
}

Tween DayNightMoonAnimation::PlaySwingAnimation() {
  auto swing = Sequence::Create();
  // The pivot rests at 180, so this leans it by 8 degrees and brings it back, one second each way.
  // Ending at the rest angle lets the loop repeat without a jump.
  for (float angle : {172.0f, 180.0f}) swing.Append(tween::TurnLocal(bottomPivot, angle, 1).SetEase(Ease::Linear));
  return swing.SetLoops(2);
}
Tween DayNightMoonAnimation::PlayLeftRotateAnimation() {
  // A full relative turn ends where it began, so the next animation starts from the same pose.
  return tween::TurnLocal(centerPivot, 360, 8, TurnKind::Relative).SetEase(Ease::Linear);
}
Tween DayNightMoonAnimation::PlayRightAnimation() {
  return tween::TurnLocal(centerPivot, -360, 2, TurnKind::Relative).SetEase(Ease::OutQuad);
}

void DayNightMoonAnimation::OnRotateAnimationComplete() {
  sequence = {};
  InvokeHelper::CancelInvoke(rotateInvoke);
  rotateInvoke = InvokeHelper::Invoke(this, &DayNightMoonAnimation::PlayRotateAnimation, Random::Range(2.0f, 5.0f));
}

}  // namespace QX::Vesk::Core
