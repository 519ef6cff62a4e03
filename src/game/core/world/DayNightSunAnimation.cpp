/*
 * Keeps the rays and the face moving in two separate loops that share only the range of their
 * random pauses. A finished animation schedules the next one through InvokeHelper. The rays report
 * their end through the tween's callback; the face's handler is registered by name in Describe.
 */
#include "game/core/world/DayNightSunAnimation.h"

#include "engine/math/Random.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

constexpr float TurnTime = 12;

}  // namespace

void DayNightSunAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("borderAnimation", borderAnimation)("bodyAnimation", bodyAnimation)("bodySVGList", bodySVGList);
  d("minInterval", minInterval)("maxInterval", maxInterval);
  d("OnBodyAnimationComplete", &DayNightSunAnimation::OnBodyAnimationComplete);
}

void DayNightSunAnimation::Initialize() {
  PlayBorderRotateAniamtion();
  PlayRandomBodyAnimation();
}

float DayNightSunAnimation::GetRandomDelayTime() const { return Random::Range(minInterval, maxInterval); }

void DayNightSunAnimation::PlayBorderRotateAniamtion() {
  borderRotateTween.Kill();
  if (!borderAnimation) return;
  // A full turn in 12 seconds is 30 degrees per second. It ends at the angle where it began, so
  // the rays never jump between turns.
  borderRotateTween = tween::TurnLocal(&borderAnimation->Owner(), -360, TurnTime, TurnKind::Relative)
                          .SetEase(Ease::Linear).OnComplete([this] { OnBorderRotateAnimationComplete(); });
}

void DayNightSunAnimation::OnBorderRotateAnimationComplete() {
  // Cancelling first leaves at most one pending start, even if the end is reported twice.
  InvokeHelper::CancelInvoke(borderRotateInvoke);
  borderRotateInvoke = InvokeHelper::Invoke(this, &DayNightSunAnimation::PlayBorderRotateAniamtion, GetRandomDelayTime());
}

void DayNightSunAnimation::PlayRandomBodyAnimation() {
  // An empty list must stop here, as there would be no valid index to pick below.
  if (!bodyAnimation || bodySVGList.empty()) return;
  // With 4 animations the index must be from 0 to 3, so this relies on the integer Range leaving
  // out its upper bound.
  bodyAnimation->SetFrames(bodySVGList[Random::Range(0, static_cast<int>(bodySVGList.size()))].svgArray);
  bodyAnimation->Restart();
}

void DayNightSunAnimation::OnBodyAnimationComplete() {
  InvokeHelper::CancelInvoke(bodyAnimationInvoke);
  bodyAnimationInvoke = InvokeHelper::Invoke(this, &DayNightSunAnimation::PlayRandomBodyAnimation, GetRandomDelayTime());
}

}  // namespace QX::Vesk::Core
