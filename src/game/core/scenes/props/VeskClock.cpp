/*
 * Sets two hands to the current time and lets a touch run them on to the next full hour.
 * HandleOnTouch starts MoveArrow, whose tweens end in OnMoveArrowFinish, and this starts another
 * hour if the finger is still down. isTouching and isMoving are kept apart, since the hands finish
 * their turn after the finger has left.
 */
#include "game/core/scenes/props/VeskClock.h"

#include <ctime>

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {

void VeskClock::Describe(Description& d) {
  Component::Describe(d);
  d("autoSetup", autoSetup)("hourHand", hourHand)("minuteHand", minuteHand)("touchReceiver", touchReceiver);
  d("useTimeZoneOffset", useTimeZoneOffset)("timeZoneOffset", timeZoneOffset);
}

void VeskClock::Start() {
  if (autoSetup) Initialize();
}

void VeskClock::Initialize() {
  // A clock that can be carried may be reused in another place, and is then set again.
  auto* here = LocalSceneManager::Find();
  if (initialized && place == here) return;
  initialized = true;
  place = here;
  const std::time_t now = std::time(nullptr);
  std::tm local{};
  localtime_r(&now, &local);
  // With timeZoneOffset 9 on a device at UTC+1 the shift is 8, so 10 o'clock becomes 18.
  const int shift = useTimeZoneOffset ? timeZoneOffset - static_cast<int>(local.tm_gmtoff / 3600) : 0;
  ShowTime(local.tm_hour + shift, local.tm_min);
  if (touchReceiver) touchReceiver->OnTouch.AddOnce(this, &VeskClock::HandleOnTouch);
}

void VeskClock::ShowTime(int hour, int minute) {
  // The remainder is taken before the product: hour 15 gives -3 and then -90 degrees. Hours that a
  // shift moves below 0 or above 23 work too.
  if (hourHand) hourHand->SetLocalAngle(static_cast<float>(-hour % 12 * 30));
  if (minuteHand) minuteHand->SetLocalAngle(static_cast<float>(-minute % 60 * 6));
}

void VeskClock::HandleOnTouch(QXRaycastHit touch) {
  if (isTouching || !hourHand || !minuteHand) return;
  isTouching = true;
  finger = touch.touch->fingerId;
  QXInput::Instance().OnTouchUp.AddOnce(this, &VeskClock::HandleOnTouchUp);
  if (isMoving) return;  // the hands still move after an earlier tap, and continue now
  soundID = PlaceSounds::Play("Clock", Owner());
  MoveArrow();
}

void VeskClock::HandleOnTouchUp(QXTouch* touch) {
  if (touch->fingerId != finger) return;
  QXInput::Instance().OnTouchUp.Remove(this, &VeskClock::HandleOnTouchUp);
  isTouching = false;
}

void VeskClock::MoveArrow() {
  if (isMoving) return;
  isMoving = true;
  constexpr float almostTwelve = 0.1f;  // degrees; below that, the minute hand makes a whole turn
  const float angle = minuteHand->LocalAngle();
  const float way = angle < almostTwelve ? 360 : angle;
  // At 270 degrees the minute hand has three quarters of a turn left and takes that share of
  // AUTO_MOVE_DURATION.
  const float seconds = way / 360 * AUTO_MOVE_DURATION;
  // A whole turn ends at the angle where it began, so the shortest way would be no movement.
  minuteTween = tween::TurnLocal(minuteHand, angle - way, seconds, TurnKind::Full).SetEase(Ease::Linear);
  hourTween = tween::TurnLocal(hourHand, hourHand->LocalAngle() - 30, seconds).SetEase(Ease::Linear)
                  .OnComplete([this] { OnMoveArrowFinish(); });
}

void VeskClock::OnMoveArrowFinish() {
  minuteTween.Kill();
  // Exactly 0 makes the next MoveArrow count a whole turn.
  minuteHand->SetLocalAngle(0);
  isMoving = false;
  if (isTouching) return MoveArrow();
  PlaceSounds::Stop(soundID);
  soundID = -1;
}

void VeskClock::OnDestroy() {
  minuteTween.Kill();
  // This tween's callback uses the clock, so it mustn't outlive it.
  hourTween.Kill();
  if (isTouching) QXInput::Instance().OnTouchUp.Remove(this, &VeskClock::HandleOnTouchUp);
}

}  // namespace QX::Vesk::Core
