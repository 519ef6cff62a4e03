/*
 * Follows one finger at a time from touch to release and raises OnTap if the release passes the
 * tests for phase, movement, distance and time. Setup() connects the handlers: the receiver
 * reports touch and release, while QXInput reports the lifting of a finger anywhere. The latter
 * frees the checker for a new touch if the receiver's release doesn't arrive.
 */
#include "game/core/world/QXTapChecker.h"

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/TapTime.h"
#include "engine/data/Log.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {

void QXTapChecker::Describe(Description& d) {
  Component::Describe(d);
  d("setupOnStart", setupOnStart)("receiver", receiver)("checkTapDistance", checkTapDistance)("checkTapTime", checkTapTime)("OnTap", OnTap);
}

void QXTapChecker::Start() {
  if (setupOnStart) Setup();
}

void QXTapChecker::OnDestroy() { QXInput::Instance().OnTouchUp.Remove(this, &QXTapChecker::HandleOnTouchUp); }

void QXTapChecker::Setup() {
  if (initialized) return;
  // Set before the search, so a Setup() that finds no receiver isn't repeated by later calls.
  initialized = true;
  if (!receiver) receiver = Owner().GetBelow<QXRaycastReceiver>();
  if (!receiver) return Log::Error("QXTapChecker: no QXRaycastReceiver found under " + Name());
  receiver->OnTouch.Add(this, &QXTapChecker::HandleOnTouch);
  receiver->OnRelease.Add(this, &QXTapChecker::HandleOnRelease);
  QXInput::Instance().OnTouchUp.Add(this, &QXTapChecker::HandleOnTouchUp);
}

void QXTapChecker::HandleOnTouch(QXRaycastHit hit) {
  // A second finger is ignored while the first is down. Once that one is lifted, a new touch may
  // replace it.
  if (fingerId && !released) return;
  released = false;
  fingerId = hit.touch->fingerId;
  startPosition = hit.worldPosition.XY();
  startTouchTime = Time::Now();
}

void QXTapChecker::HandleOnRelease(QXRaycastHit hit) {
  const int finger = hit.touch->fingerId;
  if (fingerId != finger) return;
  // false if the touch was cancelled, as when the game loses the focus
  const bool isLifted = hit.touch->touchPhase == TouchPhase::Ended;
  const bool isTap = isLifted && hit.touch->HasStayed() && IsTap(hit.worldPosition.XY());
  fingerId = {};
  if (isTap) SendTapEvent(finger);
}

void QXTapChecker::HandleOnTouchUp(QXTouch* touch) {
  // Keeps fingerId, so that a release arriving after this event can still count as a tap.
  if (fingerId == touch->fingerId) released = true;
}

bool QXTapChecker::IsTap(Vec2 releasePosition) const {
  return Distance(releasePosition, startPosition) < checkTapDistance && Time::Now() - startTouchTime < TapTime(true, checkTapTime);
}

}  // namespace QX::Vesk::Core
