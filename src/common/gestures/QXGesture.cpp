/*
 * Keeps the state and the tracked fingers that the gestures share. Derived classes change the
 * state through SetState, which resets a gesture that is over and raises the event of one that is
 * recognised.
 */
#include "common/gestures/QXGesture.h"

#include <algorithm>

#include "common/gestures/QXGestureRecognizer.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/time/Time.h"

namespace QXCommon {

QXGesture::~QXGesture() { QXGestureRecognizer::Forget(this); }

void QXGesture::Reset() {
  state = QXGestureState::Idle;
  trackedTouches.clear();
}

void QXGesture::SetState(QXGestureState to) {
  state = to;
  // Reset is virtual, so the derived class clears its own values too, and the state is Idle
  // afterwards.
  if (to == QXGestureState::FailedOrEnded) Reset();
  if (to == QXGestureState::RecognizedAndStillRecognizing || to == QXGestureState::Recognized) TriggerEvent();
}

bool QXGesture::IsTracked(const QXTouch* touch) const {
  return std::ranges::find(trackedTouches, touch) != trackedTouches.end();
}

bool QXGesture::IsGoingOn() const {
  return state == QXGestureState::Began || state == QXGestureState::RecognizedAndStillRecognizing;
}

void QXGesture::StopTracking(const QXTouch* touch) { std::erase(trackedTouches, touch); }

void QXGesture::EndPair() {
  // Idle is set without a Reset, so the remaining finger stays tracked and forms a pair with the
  // next one.
  SetState(trackedTouches.size() == 1 ? QXGestureState::Idle : QXGestureState::FailedOrEnded);
}

float QXGesture::Speed(float amount, double since) {
  const double seconds = Time::Now() - since;
  return seconds > 0 ? static_cast<float>(amount / seconds) : 0;
}

}  // namespace QXCommon
