/*
 * Runs the motorcycle game's display from the countdown to "well done". A start is a chain of
 * callbacks: the sign counts down, the timer slides into view, and only then the caller is told,
 * the planet starts and the timer runs. A stop does its parts at once: the planet begins to brake
 * while the timer slides away and the sign shows its message. Calls that hide a sign later are
 * kept as handles, so that a newer request can cancel them.
 */
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreen.h"

#include "engine/time/Tween.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreenEarth.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float GameTime = 30;
constexpr float TimerShownY = 2.42f, TimerHiddenY = 4.41f;
constexpr int WellDone = 9;  // the sign's picture for the digit 9 says "well done"

}  // namespace

void ArcadeMotorcycleScreenReadySign::Describe(Description& d) {
  Component::Describe(d);
  d("numberController", numberController)("wellDoneEffect", wellDoneEffect);
}

void ArcadeMotorcycleScreenReadySign::ShowNumber(int number) {
  auto& digit = numberController->Owner();
  numberController->SetNumber(number);
  // The digit is flattened before it becomes visible, so it grows from nothing. That takes 0.25
  // seconds, half of the time each number has.
  digit.SetLocalScale({0, 0, 1});
  digit.SetActive(true);
  tween::Scale(&digit, 1, 0.25f).SetEase(Ease::Linear);
}

// Takes 2.2 seconds: four numbers at 0.5 each, then 0.2 more. The sign is hidden again before the
// callback runs.
void ArcadeMotorcycleScreenReadySign::GetReady(OnReadyCallback callback) {
  onReadyCallback = std::move(callback);
  InvokeHelper::CancelInvoke(hiding);  // the sign may be about to hide after the last game
  // The digit may still hold the "well done" picture. It stays hidden until ShowNumber has set a
  // new one.
  numberController->Owner().SetActive(false);
  Owner().SetActive(true);
  PlaceSounds::Play("MotoRacing_CountDown", Owner());
  auto countDown = Sequence::Create();
  for (int number : {3, 2, 1, 0}) countDown.AppendCallback([this, number] { ShowNumber(number); }).AppendInterval(0.5f);
  countDown.AppendInterval(0.2f).AppendCallback([this] {
    Hide();
    numberController->SetNumber(3);
    onReadyCallback();
  });
  countDown.SetTarget(this);
}

void ArcadeMotorcycleScreenReadySign::ShowWellDone() {
  numberController->SetNumber(WellDone);
  Owner().SetActive(true);
  wellDoneEffect->Play();
  hiding = InvokeHelper::Invoke(this, &ArcadeMotorcycleScreenReadySign::Hide, 2);
}

void ArcadeMotorcycleScreenReadySign::OnDestroy() {
  if (numberController) tween::Kill(&numberController->Owner());
}

void ArcadeMotorcycleScreen::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("readySign", readySign)("timer", timer)("earth", earth)("wrongSign", wrongSign);
  d("ShowFeedback", &ArcadeMotorcycleScreen::ShowFeedback)("Shake", &ArcadeMotorcycleScreen::Shake);
}

void ArcadeMotorcycleScreen::GetReady(OnReadyCallback to) {
  callback = std::move(to);
  readySign->GetReady([this] { OnReadySignReady(); });
}

void ArcadeMotorcycleScreen::OnReadySignReady() {
  timer->SetCutdownTime(GameTime);
  tween::MoveLocalY(&timer->Owner(), TimerShownY, 0.3f).OnComplete([this] { OnTimerReady(); });
}

void ArcadeMotorcycleScreen::OnTimerReady() {
  callback();
  earth->StartRunning();
  timer->StartCutDown();
}

void ArcadeMotorcycleScreen::StopRunning(OnReadyCallback whenStopped) {
  earth->StopRunning(std::move(whenStopped));
  tween::MoveLocalY(&timer->Owner(), TimerHiddenY, 0.2f);
  readySign->ShowWellDone();
}

void ArcadeMotorcycleScreen::ShowFeedback(bool isRight) {
  if (isRight) return;
  wrongSign->SetActive(true);
  // A second mistake restarts the 0.2 seconds. With mistakes at 0 and 0.1, the sign hides at 0.3,
  // not at 0.2.
  InvokeHelper::CancelInvoke(hidingWrong);
  hidingWrong = InvokeHelper::Invoke(this, &ArcadeMotorcycleScreen::HideWrongSign, 0.2f);
}

void ArcadeMotorcycleScreen::Shake() { earth->Shake(); }

void ArcadeMotorcycleScreen::OnDestroy() {
  if (timer) tween::Kill(&timer->Owner());
  ObjectInitializer::OnDestroy();
}

void ArcadeMotorcycleScreenRoad::Describe(Description& d) { ObjectInitializer::Describe(d); }

void ArcadeMotorcycleScreenNotice::Describe(Description& d) {
  Component::Describe(d);
  d("leftArrow", leftArrow)("rightArrow", rightArrow);
}

void ArcadeMotorcycleScreenNotice::SetArrowEnable(bool isEnable, bool isLeft) {
  // Blinking stops before both arrows are hidden; otherwise a later Blink could show the old arrow
  // again. `arrow` must be set before the new calls begin, because Blink uses it without a check.
  CancelCall(&ArcadeMotorcycleScreenNotice::Blink);
  leftArrow->SetActive(false);
  rightArrow->SetActive(false);
  if (!isEnable) return;
  arrow = isLeft ? leftArrow : rightArrow;
  arrow->SetActive(true);
  CallLater(&ArcadeMotorcycleScreenNotice::Blink, 0.15f, 0.15f);
}

}  // namespace QX::Vesk::Quorra
