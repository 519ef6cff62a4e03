/*
 * Waits until the required number of fingers is down, then until they have rested long enough. The
 * time runs from the last of these fingers, and Touching has to be called for it to be noticed.
 */
#include "common/gestures/QXHold.h"

#include "engine/time/Time.h"

namespace QXCommon {

QXHold::QXHold(int requiredNumberOfTouches, float minDurationToHold, float allowedDistanceToMove)
    : requiredTouches(requiredNumberOfTouches), minDuration(minDurationToHold), allowedDistance(allowedDistanceToMove) {}

float QXHold::SecondsHeld() const { return static_cast<float>(Time::Now() - startTime); }

void QXHold::TouchDown(QXTouch* touch) {
  if (state != QXGestureState::Idle) return;
  trackedTouches.push_back(touch);
  // Until the number is reached the state stays Idle, so further fingers are accepted; after that
  // they are ignored.
  if (static_cast<int>(trackedTouches.size()) != requiredTouches) return;
  startTime = Time::Now();
  SetState(QXGestureState::Began);
}

void QXHold::Touching(QXTouch* touch) {
  if (!IsTracked(touch) || !IsGoingOn()) return;
  if (Distance(touch->startPosition, touch->touchPosition) > allowedDistance) return End();
  if (state == QXGestureState::Began && Time::Now() > startTime + minDuration)
    SetState(QXGestureState::RecognizedAndStillRecognizing);
}

void QXHold::TouchUp(QXTouch* touch) {
  if (IsTracked(touch)) End();
}

void QXHold::End() {
  // Must come before SetState, which resets the state that tells whether OnHold was raised.
  if (state == QXGestureState::RecognizedAndStillRecognizing) OnHoldEnd(SecondsHeld());
  SetState(QXGestureState::FailedOrEnded);
}

void QXHold::TriggerEvent() { OnHold(SecondsHeld()); }

}  // namespace QXCommon
