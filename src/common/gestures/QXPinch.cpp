/*
 * Compares the distance between two fingers with earlier distances. Until it has changed by the
 * minimum since the second finger came down, nothing is raised; then OnPinchStart follows, and
 * OnPinch with each later call of Touching for either finger.
 */
#include "common/gestures/QXPinch.h"

#include <algorithm>

#include "common/gestures/QXGestureRecognizer.h"

namespace QXCommon {

QXPinch::QXPinch(float minScaleDistanceToRecognize) : minScaleDistance(minScaleDistanceToRecognize) {}

float QXPinch::DistanceBetweenTouches() const {
  if (trackedTouches.size() < 2) return 0;
  const float pixels = Distance(trackedTouches[0]->touchPosition, trackedTouches[1]->touchPosition);
  // The lower limit keeps initialDistance above 0, as it is used as a divisor.
  return QXGestureRecognizer::ScreenPixelsToCM(std::max(pixels, 0.0001f));
}

void QXPinch::TouchDown(QXTouch* touch) {
  if (state != QXGestureState::Idle || trackedTouches.size() >= 2) return;
  trackedTouches.push_back(touch);
  if (trackedTouches.size() == 2) firstDistance = DistanceBetweenTouches();
}

void QXPinch::Touching(QXTouch* touch) {
  if (!IsTracked(touch) || trackedTouches.size() != 2) return;
  const float distance = DistanceBetweenTouches();
  if (IsGoingOn()) {
    // If the pinch began at 4 cm and the distance grows from 5 to 6 cm, deltaScale is 0.25 and
    // accumulatedScale 1.5.
    deltaScale = (distance - previousDistance) / initialDistance;
    previousDistance = distance;
    SetState(QXGestureState::RecognizedAndStillRecognizing);
  } else if (std::abs(distance - firstDistance) >= minScaleDistance) {
    deltaScale = 0;
    initialDistance = previousDistance = distance;
    SetState(QXGestureState::Began);
    OnPinchStart({0, 1});
  }
}

void QXPinch::TouchUp(QXTouch* touch) {
  if (!IsTracked(touch)) return;
  // EndPair counts the fingers that are left, so the lifted one has to go first. OnPinchEnd passes
  // the stored result, as there is no distance to measure any more.
  StopTracking(touch);
  if (state == QXGestureState::RecognizedAndStillRecognizing) OnPinchEnd(pinchResult);
  EndPair();
}

void QXPinch::TriggerEvent() {
  pinchResult = {deltaScale, DistanceBetweenTouches() / initialDistance};
  OnPinch(pinchResult);
}

void QXPinch::Reset() {
  QXGesture::Reset();
  deltaScale = initialDistance = firstDistance = previousDistance = 0;
}

}  // namespace QXCommon
