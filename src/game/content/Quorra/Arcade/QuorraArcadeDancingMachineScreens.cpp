/*
 * Drives the two displays of the dancing machine, both of which report back through a callback.
 * The banner manager counts down, then shows a right or wrong sign for each result and the score
 * in between. The start screen slides two panels apart before a game and back after it. Either can
 * be interrupted by a new step, so old tweens and delayed calls are stopped before new ones start.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineScreens.h"

#include "engine/time/Tween.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char* CountSound = "Arcade_Game_Countdown";

void Grow(SceneObject* sign) {
  // A sign can be shown again while it is still growing. The old tween must go, or both would set
  // its scale.
  tween::Kill(sign);
  sign->SetLocalScale({0, 0, 1});
  sign->SetActive(true);
  tween::Scale(sign, 1, 0.25f).SetEase(Ease::Linear);
}

void Toggle(EffectController* effect, bool shown) {
  effect->Owner().SetActive(shown);
  if (shown) effect->Play();
}

}  // namespace

void QuorraArcadeDancingMachineBannerManager::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("goSign", goSign)("rightSign", rightSign)("wrongSign", wrongSign)("goEffect", goEffect)("rightEffect", rightEffect);
  d("wrongEffect", wrongEffect)("cutDownNumber", cutDownNumber)("scoreNumber", scoreNumber)("idleAnimation", idleAnimation);
  d("score", score);
}

void QuorraArcadeDancingMachineBannerManager::GetReady(OnReadyCallback callback) {
  onReadyCallback = std::move(callback);
  idleAnimation->Owner().SetActive(false);
  goSign->SetActive(false);
  auto countDown = Sequence::Create();
  // The numbers appear at 0, 0.5 and 1 second, and Go follows at 1.5.
  for (int number : {3, 2, 1}) countDown.AppendCallback([this, number] { ShowCountdownNumber(number); }).AppendInterval(0.5f);
  countDown.AppendCallback([this] { Go(); });
  countDown.SetTarget(this);
}

void QuorraArcadeDancingMachineBannerManager::ShowCountdownNumber(int number) {
  cutDownNumber->SetNumber(number);
  Grow(&cutDownNumber->Owner());
  PlaceSounds::Play(CountSound, Owner());
}

void QuorraArcadeDancingMachineBannerManager::Go() {
  PlaceSounds::Play(CountSound, Owner());
  cutDownNumber->Owner().SetActive(false);
  Grow(goSign);
  Toggle(goEffect, true);
  // Called last, when the go sign is already up. That sign stays until the first result or a reset
  // hides it.
  onReadyCallback();
}

void QuorraArcadeDancingMachineBannerManager::HideResults() {
  for (SceneObject* sign : {rightSign.Get(), wrongSign.Get()}) {
    tween::Kill(sign);
    sign->SetActive(false);
  }
  Toggle(rightEffect, false);
  Toggle(wrongEffect, false);
}

void QuorraArcadeDancingMachineBannerManager::ShowResultSign(bool isRight) {
  goSign->SetActive(false);
  Toggle(goEffect, false);
  scoreNumber->Owner().SetActive(false);
  // The banner keeps its own count of right answers. A wrong one leaves it as it is, and the
  // number stays hidden until ShowScoreNumber.
  if (isRight) scoreNumber->SetNumber(++score);
  // Clears the previous result, so that a right and a wrong sign in quick succession never
  // overlap.
  HideResults();
  Grow(isRight ? rightSign : wrongSign);
  Toggle(isRight ? rightEffect : wrongEffect, true);
  // Each result gets its full 0.7 seconds; the timer of the one before would end it early.
  InvokeHelper::CancelInvoke(currentInvoke);
  currentInvoke = InvokeHelper::Invoke(this, &QuorraArcadeDancingMachineBannerManager::ShowScoreNumber, 0.7f);
}

void QuorraArcadeDancingMachineBannerManager::ShowScoreNumber() {
  HideResults();
  scoreNumber->Owner().SetActive(true);
}

void QuorraArcadeDancingMachineBannerManager::ResetBanner() {
  score = 0;
  // A pending ShowScoreNumber would bring the number back onto the idle banner.
  InvokeHelper::CancelInvoke(currentInvoke);
  HideResults();
  scoreNumber->SetNumber(0);
  scoreNumber->Owner().SetActive(false);
  goSign->SetActive(false);
  Toggle(goEffect, false);
  idleAnimation->Owner().SetActive(true);
  idleAnimation->Restart();
}

void QuorraArcadeDancingMachineBannerManager::OnDestroy() {
  for (SceneObject* sign : {goSign.Get(), rightSign.Get(), wrongSign.Get()}) tween::Kill(sign);
  if (cutDownNumber) tween::Kill(&cutDownNumber->Owner());
  ObjectInitializer::OnDestroy();
}

void QuorraArcadeDancingMachineStartScreen::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("frameAnimation", frameAnimation)("effect", effect)("bodySignLeft", bodySignLeft)("bodySignRight", bodySignRight);
}

// The same frames run forwards when the panels open and backwards when they close.
void QuorraArcadeDancingMachineStartScreen::PlayFrame(bool forward) {
  frameAnimation->direction = forward;
  frameAnimation->Restart();
}

void QuorraArcadeDancingMachineStartScreen::StopPanels() {
  tween::Kill(bodySignLeft.Get());
  tween::Kill(bodySignRight.Get());
}

void QuorraArcadeDancingMachineStartScreen::GetReady(OnReadyCallback callback) {
  // The panels may still be closing from the last game. They turn round where they are, since the
  // targets below are fixed heights and not distances.
  StopPanels();
  PlayFrame(true);
  effect->Stop();
  tween::MoveLocalY(bodySignLeft, -5.43f, 1).SetEase(Ease::Linear);
  // Both panels take one second, so it is enough that one of them reports the end.
  tween::MoveLocalY(bodySignRight, -5, 1).SetEase(Ease::Linear).OnComplete(std::move(callback));
}

void QuorraArcadeDancingMachineStartScreen::ResetScreen(OnReadyCallback callback) {
  StopPanels();
  PlayFrame(false);
  // GetReady stops the effect as soon as the panels open; it plays again only when they are
  // closed.
  tween::MoveLocalY(bodySignLeft, -1.49f, 1).SetEase(Ease::Linear).OnComplete([this] { effect->Play(); });
  tween::MoveLocalY(bodySignRight, 1.57f, 1).SetEase(Ease::Linear).OnComplete(std::move(callback));
}

void QuorraArcadeDancingMachineStartScreen::OnDestroy() {
  // Comes before the base class's cleanup, because the panels' callbacks use this object.
  StopPanels();
  ObjectInitializer::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
