/*
 * Moves, scales, turns or shakes an object a little in each frame. Run notes the target and starts
 * MotionLoop, which reads the start with Value and then passes the steps to Write. The derived
 * classes say what is read and written, and the shake has a loop of its own. Value and Write use
 * the targets that Run sets, so Run must come first.
 */
#include "common/tween/QXTweenMotion.h"

#include "engine/math/Random.h"
#include "engine/time/Time.h"

namespace QX::Base::Tween {

const EnumInfo& EnumOf(QXTweenMotionType) {
  static const EnumInfo info("QXTweenMotionType", {{"NONE", 0}, {"MOVE", 1}, {"SCALE", 2}, {"ROTATE", 3}, {"SHAKE", 4}});
  return info;
}

void QXTweenMotion::Run(QXTweenMotionParams param, FinishedHandler onMotionFinished) {
  // The targets must be set before StartRoutine, as the first step already uses them.
  targetTransform = &Owner();
  if (param.transformType == QXTweenMotionTransformType::RECT) targetRectTransform = Get<UIRect>();
  StartRoutine(MotionLoop(std::move(param), std::move(onMotionFinished)));
}

float QXTweenMotion::Advance(float progress, float duration) {
  const float delta = Time::Delta();
  if (delta <= 0) return progress;  // no motion advances while game time stands still
  // With a delta of 0.02 and a duration of 0.5 seconds, a step adds 0.04. A duration no longer
  // than the delta ends the motion at once, which also keeps 0 out of the division.
  return delta < duration ? Clamp01(progress + delta / duration) : 1;
}

Routine QXTweenMotion::MotionLoop(QXTweenMotionParams param, FinishedHandler onMotionFinished) {
  const Vec3 start = Value(param);
  // Progress advances before the value is written, so the last write is made at exactly 1.
  for (float progress = 0; progress < 1;) {
    progress = Advance(progress, param.duration);
    // Start 0, change 1 and duration 1 turn the curve into a plain factor. Back and elastic curves
    // can take it below 0 or above 1.
    Write(param, Lerp(start, param.targetVector, QXTweenEasing::GetEasingFactor(param.easeType, progress, 0, 1, 1)));
    co_await NextFrame();
  }
  onMotionFinished(this);
}

Vec3 QXTweenMoveMotion::Value(const QXTweenMotionParams& param) const {
  if (param.motionSpace == QXTweenMotionSpace::GLOBAL) return targetTransform->Position();
  if (!targetRectTransform) return targetTransform->LocalPosition();
  targetRectTransform->Place();  // updates anchoredPosition if the object was moved by other means
  return targetRectTransform->anchoredPosition;
}
void QXTweenMoveMotion::Write(const QXTweenMotionParams& param, Vec3 value) {
  if (param.motionSpace == QXTweenMotionSpace::GLOBAL) return targetTransform->SetPosition(value);
  if (!targetRectTransform) return targetTransform->SetLocalPosition(value);
  targetRectTransform->anchoredPosition = value.XY();
  targetRectTransform->Place();
}

Vec3 QXTweenScaleMotion::Value(const QXTweenMotionParams&) const {
  return targetRectTransform ? Vec3(targetRectTransform->sizeDelta) : targetTransform->LocalScale();
}
void QXTweenScaleMotion::Write(const QXTweenMotionParams&, Vec3 value) {
  if (targetRectTransform) targetRectTransform->sizeDelta = value.XY();
  else targetTransform->SetLocalScale(value);
}

Vec3 QXTweenRotateMotion::Value(const QXTweenMotionParams&) const { return targetTransform->LocalRotation().ToEuler(); }
void QXTweenRotateMotion::Write(const QXTweenMotionParams&, Vec3 value) {
  targetTransform->SetLocalRotation(Quaternion::Euler(value));
}

Routine QXTweenShakeMotion::MotionLoop(QXTweenMotionParams param, FinishedHandler onMotionFinished) {
  const Vec3 start = Value(param);
  Vec3 now = start;
  // A reference into `now`: changing it alters one axis, while the others keep their start values.
  float& moving = param.axis == QXTweenAxis::Horizontal ? now.x : now.y;
  const float middle = moving;
  for (float progress = 0; progress < 1;) {
    // The progress before this step, so the first step has strength 0 and leaves the object at its
    // place.
    const float strength = progress;
    progress = Advance(progress, param.duration);
    // Weakens a shake of 1 second in its last quarter. Shorter shakes weaken earlier, and longer ones later or never.
    const float damper = param.duration > 0 ? Clamp01(4 * progress / param.duration - 3) : 1;
    // For example, a random value of 0.75 gives 0.5. With strength 0.4, no damping and magnitude
    // 10, the shift is 2.
    moving = middle + (2 * Random::Value() - 1) * strength * (1 - damper) * param.magnitude;
    Write(param, now);
    co_await NextFrame();
  }
  // Takes back the last random shift before the callback, so the listener finds the object at its
  // start.
  Write(param, start);
  onMotionFinished(this);
}

}  // namespace QX::Base::Tween
