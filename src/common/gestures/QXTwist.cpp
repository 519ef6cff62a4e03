/*
 * Follows the line between the first two fingers that come down and reports how it turns.
 * TouchDown stores the pair's starting angle, Touching compares later angles with it until Begin
 * starts the twist, and from then on measures each step. TriggerEvent combines that step with the
 * total turn in twistResult, which TouchUp sends again at the end.
 */
#include "common/gestures/QXTwist.h"

#include "common/maths/Vector3Helper.h"

namespace QXCommon {

QXTwist::QXTwist(float minRotationToStart) : minRotation(minRotationToStart) {}

float QXTwist::AngleBetweenFingers() const {
  if (trackedTouches.size() < 2) return 0;
  const Vec2 way = trackedTouches[1]->touchPosition - trackedTouches[0]->touchPosition;
  // The result is 0 if the second finger lies towards +y from the first, and -90 if it lies
  // towards +x.
  return Vector3Helper::GetAngleInPlane(way, {0, 1, 0}, {0, 0, -1});
}

void QXTwist::Begin() {
  deltaRotation = 0;
  initialRotation = previousRotation = AngleBetweenFingers();
  SetState(QXGestureState::Began);
  OnTwistStart({});
}

void QXTwist::TouchDown(QXTouch* touch) {
  if (state != QXGestureState::Idle || trackedTouches.size() >= 2) return;
  trackedTouches.push_back(touch);
  if (trackedTouches.size() != 2) return;
  firstRotation = AngleBetweenFingers();
  // Touching only begins once the turn exceeds the threshold, so a threshold of 0 is handled here,
  // before the fingers move.
  if (minRotation == 0) Begin();
}

void QXTwist::Touching(QXTouch* touch) {
  if (!IsTracked(touch)) return;
  if (state == QXGestureState::Idle && trackedTouches.size() == 2 &&
      std::abs(AngleBetween(AngleBetweenFingers(), firstRotation)) > minRotation)
    Begin();
  if (!IsGoingOn()) return;
  const float angle = AngleBetweenFingers();
  // The step must be taken before previousRotation is overwritten, or it would be 0.
  deltaRotation = AngleBetween(angle, previousRotation);
  previousRotation = angle;
  SetState(QXGestureState::RecognizedAndStillRecognizing);
}

void QXTwist::TouchUp(QXTouch* touch) {
  if (!IsTracked(touch)) return;
  StopTracking(touch);
  if (state == QXGestureState::RecognizedAndStillRecognizing) OnTwistEnd(twistResult);
  EndPair();
}

void QXTwist::TriggerEvent() {
  twistResult = {deltaRotation, AngleBetween(AngleBetweenFingers(), initialRotation)};
  OnTwist(twistResult);
}

void QXTwist::Reset() {
  QXGesture::Reset();
  deltaRotation = previousRotation = firstRotation = initialRotation = 0;
}

}  // namespace QXCommon
