/*
 * Drives the displays of the arcade machines: digits, a bar and the timer that runs both. The
 * timer counts seconds in a routine, while the bar empties in one tween over the same total time,
 * so the two start together but run independently. At zero the timer calls timeOverCallback.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"

#include <algorithm>

#include "engine/time/Tween.h"
#include "game/content/Quorra/Arcade/PlayByItself.h"

namespace QX::Vesk::Quorra {

void QuorraArcadeNumberController::Describe(Description& d) {
  Component::Describe(d);
  d("numbers", numbers)("leftNumber", leftNumber)("rightNumber", rightNumber)("defaultNumber", defaultNumber);
}

void QuorraArcadeNumberController::SetNumber(int number) {
  number = std::clamp(number, 0, 99);
  // 120 is shown as 99, and 7 as 0 and 7. A digit without a renderer or picture is skipped and
  // leaves the old picture in place.
  const auto show = [&](PictureRenderer* at, int digit) {
    if (at && digit < static_cast<int>(numbers.size())) at->picture = numbers[digit];
  };
  show(leftNumber, number / 10);
  show(rightNumber, number % 10);
}

void QuorraArcadeProgressBar::Describe(Description& d) {
  Component::Describe(d);
  d("frontground", frontground);
}

void QuorraArcadeProgressBar::SetProgress(float progress) { frontground->SetLocalScale({Clamp01(progress), 1, 1}); }

void QuorraArcadeProgressBar::StartCutDown(float _currentTime) {
  tween::Scale(frontground, Vec3(0, 1, 1), _currentTime).SetEase(Ease::Linear);
}

void QuorraArcadeProgressBar::OnDestroy() { tween::Kill(frontground.Get()); }

void QuorraArcadeTimer::Describe(Description& d) {
  Component::Describe(d);
  d("numberController", numberController)("progressBar", progressBar)("countDownSound", countDownSound);
  d("lastFiveSecondsSound", lastFiveSecondsSound)("timeOverCallback", timeOverCallback)("totalTime", totalTime)("currentTime", currentTime);
}

void QuorraArcadeTimer::SetCutdownTime(float _totleTime) {
  currentTime = totalTime = _totleTime;
  UpdateNumber(static_cast<int>(_totleTime), 1);
}

void QuorraArcadeTimer::UpdateNumber(int number, float progress) {
  if (number != -1 && numberController) numberController->SetNumber(number);
  // Exactly -1 still reaches the bar, where the clamp turns it into an empty one.
  if (progress >= -1 && progressBar) progressBar->SetProgress(progress);
}

void QuorraArcadeTimer::StartCutDown() {
  StartRoutine(CountToZero());
  if (progressBar) progressBar->StartCutDown(totalTime);
}

Routine QuorraArcadeTimer::CountToZero() {
  // The wait comes before the first step: from 20, the display changes to 19 after one second, and
  // the callback follows the 0 after twenty. A total of 0 still takes one second, and the clamp in
  // SetNumber shows its -1 as 0.
  do {
    co_await Seconds(1);
    currentTime -= 1;
    if (numberController) numberController->SetNumber(static_cast<int>(currentTime));
    if (countDownSound) PlayByItself(countDownSound->Name(), Owner());
    if (currentTime <= 5 && lastFiveSecondsSound) PlayByItself(lastFiveSecondsSound->Name(), Owner());
  } while (currentTime > 0);
  timeOverCallback();
}

}  // namespace QX::Vesk::Quorra
