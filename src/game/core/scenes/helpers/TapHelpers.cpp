/*
 * Turns raw touches into events for scene files, and counts taps. ObjectTapHelper follows one
 * finger from HandleOnTouch, which records its id, position and time, through dragging and release
 * to HandleOnTouchUp, which frees the helper for the next finger. The later handlers compare the
 * finger with those recorded ids and ignore others. TapCountHelper is independent of this and
 * counts calls to IncreaseTapCount.
 */
#include "game/core/scenes/helpers/TapHelpers.h"

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {

void ObjectTapHelper::Describe(Description& d) {
  Component::Describe(d);
  d("overrideReceivers", overrideReceivers)("releaseMoveLimit", releaseMoveLimit)("releaseTimeLimit", releaseTimeLimit);
  d("dragDistance", dragDistance)("TouchPlay", TouchPlay)("TouchDragPlay", TouchDragPlay);
  d("TouchAndReleasePlay", TouchAndReleasePlay)("TouchUpPlay", TouchUpPlay);
}

void ObjectTapHelper::Initialize() {
  Log::Error(Name() + " is using DEPRICATED script ObjectTapHelper!");
  if (initialized) return;
  initialized = true;
  // This may add null if there is no receiver, which is why the loops skip null entries.
  if (overrideReceivers.empty()) overrideReceivers.push_back(Owner().GetBelow<QXRaycastReceiver>(Inactive::Include));
  for (QXRaycastReceiver* receiver : overrideReceivers) {
    if (!receiver) continue;
    receiver->OnTouch.AddOnce(this, &ObjectTapHelper::HandleOnTouch);
    receiver->OnTouching.AddOnce(this, &ObjectTapHelper::HandleOnTouching);
    receiver->OnTouchAndRelease.AddOnce(this, &ObjectTapHelper::HandleOnTouchAndRelease);
  }
}

void ObjectTapHelper::OnDestroy() {
  QXInput::Instance().OnTouchUp.Remove(this, &ObjectTapHelper::HandleOnTouchUp);
  for (QXRaycastReceiver* receiver : overrideReceivers) {
    if (!receiver) continue;
    receiver->OnTouch.Remove(this, &ObjectTapHelper::HandleOnTouch);
    receiver->OnTouching.Remove(this, &ObjectTapHelper::HandleOnTouching);
    receiver->OnTouchAndRelease.Remove(this, &ObjectTapHelper::HandleOnTouchAndRelease);
  }
}

void ObjectTapHelper::HandleOnTouch(QXRaycastHit hit) {
  // Tests `touchUpID` because `touchID` is already cleared after a tap, while the finger's
  // OnTouchUp is still to come.
  if (touchUpID != none) return;
  QXInput::Instance().OnTouchUp.AddOnce(this, &ObjectTapHelper::HandleOnTouchUp);
  touchID = touchUpID = hit.touch->fingerId;
  dragTriggered = false;
  touchPosition = hit.touch->touchPosition;
  touchTime = Time::Now();
  TouchPlay(hit);
}

void ObjectTapHelper::HandleOnTouching(QXRaycastHit hit) {
  // After a tap `touchID` is `none`, so the same finger can't raise a drag any more.
  if (TouchDragPlay.WiredCount() == 0 || dragDistance < 0 || dragTriggered || touchID != hit.touch->fingerId) return;
  if (Distance(hit.touch->touchPosition, touchPosition) <= dragDistance) return;
  dragTriggered = true;
  TouchDragPlay(hit);
}

void ObjectTapHelper::HandleOnTouchAndRelease(QXRaycastHit hit) {
  if (touchID != hit.touch->fingerId) return;
  // Cleared before the limits are checked, so a release that is too late or too far also ends the
  // tap.
  touchID = none;
  dragTriggered = false;
  if (releaseTimeLimit != 0 && Time::Now() - touchTime > releaseTimeLimit) return;
  // Both sides are squared pixels, unlike `dragDistance`. With a limit of 400, a move of (12, 16)
  // gives 144 + 256 = 400 and still counts, but (15, 15) gives 450 and doesn't.
  if (releaseMoveLimit != 0 && (hit.touch->touchPosition - touchPosition).LengthSquared() > releaseMoveLimit) return;
  TouchAndReleasePlay(hit);
}

void ObjectTapHelper::HandleOnTouchUp(QXTouch* touch) {
  if (touch->fingerId != touchUpID) return;
  QXInput::Instance().OnTouchUp.Remove(this, &ObjectTapHelper::HandleOnTouchUp);
  dragTriggered = false;
  // A finger lifted without HandleOnTouchAndRelease still has its `touchID` set, so both are
  // cleared.
  touchID = touchUpID = none;
  TouchUpPlay(touch);
}

void TapCountHelper::Describe(Description& d) {
  Component::Describe(d);
  d("TapPlay", TapPlay)("needTapCount", needTapCount)("timeLimit", timeLimit)("IncreaseTapCount", &TapCountHelper::IncreaseTapCount);
}

void TapCountHelper::IncreaseTapCount() {
  const double now = Time::Now();
  // The limit applies to the gap between two taps, not to the whole series. With a limit of 1,
  // taps at 10, 10.5 and 12 seconds count 1, 2 and then 1 again.
  const bool tooLate = timeLimit > 0 && lastTimeTaped > 0 && now - lastTimeTaped > timeLimit;
  lastTimeTaped = now;
  tapCount = tooLate ? 1 : tapCount + 1;
  if (tooLate || tapCount < needTapCount) return;
  // Reset before the event, so handlers read a TapCount of 0 and a tap they add begins a new
  // series.
  tapCount = 0;
  lastTimeTaped = -1;
  TapPlay();
}

}  // namespace QX::Vesk::Core
