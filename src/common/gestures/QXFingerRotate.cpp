/*
 * Follows a single finger and adds up the signed angles between its successive movements. Touching
 * first updates the angles, then begins the gesture once the minimums are exceeded, and from then
 * on sets the recognised state in each step, which raises OnRotate through TriggerEvent.
 */
#include "common/gestures/QXFingerRotate.h"

#include "common/gestures/QXGestureRecognizer.h"
#include "common/maths/Vector3Helper.h"
#include "engine/time/Time.h"

namespace QXCommon {

QXFingerRotate::QXFingerRotate(float minimumFingerDistance, float minAngleToStart, float minVelocityToStart,
                               std::optional<RotateDirection> allowedRotateDirection)
    : minDistance(minimumFingerDistance), minAngle(minAngleToStart), minVelocity(minVelocityToStart),
      allowedDirection(allowedRotateDirection) {}

void QXFingerRotate::TouchDown(QXTouch* touch) {
  if (state != QXGestureState::Idle || !trackedTouches.empty()) return;
  trackedTouches.push_back(touch);
  lastPosition = currentPosition = touch->touchPosition;
  startTime = Time::Now();
  // HasTurnedEnough compares with "greater than", so even minimums of 0 would wait for a turn.
  // This case begins without one.
  if (minDistance == 0 && minAngle == 0 && minVelocity == 0) Begin();
}

void QXFingerRotate::Touching(QXTouch* touch) {
  if (!IsTracked(touch)) return;
  Follow(touch->touchPosition);
  if (state == QXGestureState::Idle && HasTurnedEnough(*touch)) {
    // From here on the speed is measured from the beginning of the gesture, while accumulatedAngle
    // keeps the degrees that were turned before it.
    startTime = Time::Now();
    Begin();
  }
  // Also runs in the step that began the gesture, unless a listener of OnRotateStart has reset it.
  if (IsGoingOn()) SetState(QXGestureState::RecognizedAndStillRecognizing);
}

/// Measures the angle between the finger's last two movements. It is 0 while the finger rests, and for its first movement.
void QXFingerRotate::Follow(Vec2 position) {
  deltaAngle = 0;
  // A resting finger leaves both positions alone, so its next movement is still compared with its
  // last real one.
  if (position == currentPosition) return;
  if (currentPosition != lastPosition)
    deltaAngle = GetAngleBetweenVectors(currentPosition - lastPosition, position - currentPosition);
  // A turn the wrong way counts as 0 and isn't subtracted: with Right allowed, steps of 10, -4 and
  // 6 degrees add up to 16.
  if (allowedDirection == RotateDirection::Right) deltaAngle = std::max(deltaAngle, 0.0f);
  if (allowedDirection == RotateDirection::Left) deltaAngle = std::min(deltaAngle, 0.0f);
  accumulatedAngle += deltaAngle;
  lastPosition = currentPosition;
  currentPosition = position;
}

bool QXFingerRotate::HasTurnedEnough(const QXTouch& touch) const {
  return QXGestureRecognizer::ScreenPixelsToCM(Distance(touch.startPosition, touch.touchPosition)) > minDistance &&
         std::abs(accumulatedAngle) > minAngle && std::abs(Speed(accumulatedAngle, startTime)) > minVelocity;
}

void QXFingerRotate::Begin() {
  SetState(QXGestureState::Began);
  FillResult();
  OnRotateStart(fingerRotateResult);
}

float QXFingerRotate::GetAngleBetweenVectors(Vec2 from, Vec2 to) {
  return Vector3Helper::GetAngleInPlane(from, to, {0, 0, -1});
}

void QXFingerRotate::FillResult() {
  // In a step without a turn the sign of the total decides, so a finger that rests after 30
  // degrees clockwise still reports Right.
  const float turn = deltaAngle != 0 ? deltaAngle : accumulatedAngle;
  fingerRotateResult = {turn > 0 ? RotateDirection::Right : RotateDirection::Left, Speed(accumulatedAngle, startTime),
                        deltaAngle, accumulatedAngle};
}

void QXFingerRotate::TriggerEvent() {
  FillResult();
  OnRotate(fingerRotateResult);
}

void QXFingerRotate::TouchUp(QXTouch* touch) {
  if (!IsTracked(touch)) return;
  if (state == QXGestureState::RecognizedAndStillRecognizing) OnRotateEnd(fingerRotateResult);
  SetState(QXGestureState::FailedOrEnded);
}

void QXFingerRotate::Reset() {
  QXGesture::Reset();
  accumulatedAngle = deltaAngle = 0;
}

}  // namespace QXCommon
