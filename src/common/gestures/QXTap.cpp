/*
 * Counts lifts until the required number of taps is reached. The time limit covers the whole
 * series, as startTime is set only when the gesture leaves Idle.
 */
#include "common/gestures/QXTap.h"

#include "common/gestures/QXGestureRecognizer.h"
#include "engine/time/Time.h"

namespace QXCommon {

QXTap::QXTap(int requiredNumberOfTaps, float maxDurationOfTap, float maxDistanceOfTouch)
    : requiredTaps(requiredNumberOfTaps), maxDuration(maxDurationOfTap), maxDistance(maxDistanceOfTouch) {}

void QXTap::TouchDown(QXTouch* touch) {
  if (state == QXGestureState::Idle) {
    trackedTouches.push_back(touch);
    startTime = Time::Now();
    SetState(QXGestureState::Began);
  } else if (state == QXGestureState::Began && Time::Now() > startTime + maxDuration && tapCount > 0 &&
             tapCount < requiredTaps) {
    SetState(QXGestureState::FailedOrEnded);
  }
}

void QXTap::Touching(QXTouch* touch) {
  if (!IsTracked(touch)) return;
  const float moved = QXGestureRecognizer::ScreenPixelsToCM(Distance(touch->startPosition, touch->touchPosition));
  if (moved > maxDistance) SetState(QXGestureState::FailedOrEnded);
}

void QXTap::TouchUp(QXTouch*) {
  // A finger that moved too far has already reset the gesture to Idle, so its lift isn't counted
  // as a tap.
  if (state != QXGestureState::Began || Time::Now() > startTime + maxDuration)
    return SetState(QXGestureState::FailedOrEnded);
  // For two taps in 0.5 seconds, lifts at 0.1 and 0.4 are recognised, but a second lift at 0.6
  // fails above.
  if (++tapCount == requiredTaps) SetState(QXGestureState::Recognized);
}

void QXTap::TriggerEvent() {
  OnTap(requiredTaps);
  Reset();
}

void QXTap::Reset() {
  QXGesture::Reset();
  tapCount = 0;
}

}  // namespace QXCommon
