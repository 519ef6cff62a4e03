/*
 * Turns touches, the back key and window changes into the state of a sliding button. Initialize()
 * has to run first, as it hooks up the touch events and works out the two resting points between
 * which Toggle() moves the button. Both touch handlers and OnBack() lead to OnButtonPressed(),
 * which asks CanPress() and then either tips the button over or fires OnButtonConfirmed. Whether a
 * first press is pending is asked of the `button` animator, while `inScreen` tells which resting
 * point applies.
 */
#include "game/core/scenes/MainUIButton.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/TweenAnimation.h"
#include "game/core/world/UITransformAnimator.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(MainUIButton::CheckPositionType) {
  static const EnumInfo info("CheckPositionType", {{"ViewPoint", 0}, {"LocalPosition", 1}});
  return info;
}

void MainUIButton::Describe(Description& d) {
  Component::Describe(d);
  d("button", button)("shadow", shadow)("onceMore", onceMore)("soundPlayer", soundPlayer)("soundNamePress", soundNamePress);
  d("soundNameConfirm", soundNameConfirm)("camera", camera)("moveType", moveType)("moveInPoint", moveInPoint);
  d("moveOutPoint", moveOutPoint)("oneTap", oneTap)("confirmRotate", confirmRotate)("answerBackButton", answerBackButton);
}

void MainUIButton::Initialize() {
  if (auto* receiver = Get<QXRaycastReceiver>()) {
    receiver->OnTouch.AddOnce(this, &MainUIButton::HandleOnTouch);
    receiver->OnTouchAndRelease.AddOnce(this, &MainUIButton::HandleOnTouchAndRelease);
  }
  if (answerBackButton) BackKey::Push(this);
  // The points must be known before the button is placed. Until Toggle(true), `inScreen` is false
  // and the button waits at `outPoint`.
  CalculateTweenPoints();
  Owner().SetLocalPosition(inScreen ? inPoint : outPoint);
}

void MainUIButton::CalculateTweenPoints() {
  screenSize = {float(Screen::Width()), float(Screen::Height())};
  inPoint = moveInPoint;
  outPoint = moveOutPoint;
  if (moveType == CheckPositionType::LocalPosition || !camera) return;
  // On a screen that is narrower than 4:3, the button shrinks with the screen's width.
  const float fit = std::min(1.0f, camera->Aspect() * 3 / 4);
  // Dividing by the previous factor keeps repeated calls from adding up. An aspect of 1 gives a
  // fit of 0.75; if the aspect later becomes 1.6, the fit is 1, and multiplying by 1 / 0.75
  // restores the full size.
  Owner().SetLocalScale(Owner().LocalScale() * (fit / shrunk));
  shrunk = fit;
  for (Vec3* point : {&inPoint, &outPoint}) {
    // Keeps the distance to the nearer edge in step with the scale. With a fit of 0.75, a height
    // of 0.9 becomes 0.925, and 0.1 becomes 0.075.
    point->y = point->y > 0.5f ? 1 - (1 - point->y) * fit : point->y * fit;
    *point = camera->ViewportToWorld(*point);
    if (Parent()) *point = Parent()->ToLocal(*point);
  }
}

void MainUIButton::Toggle(bool enabled) {
  TryKillTween();
  inScreen = enabled;
  if (enabled) moveTween = tween::MoveLocal(&Owner(), inPoint, 1).SetEase(Ease::OutBack).SetDelay(1);
  else Owner().SetLocalPosition(outPoint);
}

void MainUIButton::ShowPressAgainSign(bool on) {
  // Update() calls this each frame. Without this check, the animations would restart every time.
  if (!onceMore || onceMore->ActiveSelf() == on) return;
  onceMore->SetActive(on);
  for (auto* motion : onceMore->GetAllBelow<TweenAnimation>(Inactive::Include)) {
    if (on) motion->Restart();
    else motion->Kill();
  }
}

void MainUIButton::Update() {
  ShowPressAgainSign(IsPressedOnce() && CanPress());
  if (screenSize == Vec2{float(Screen::Width()), float(Screen::Height())}) return;
  CalculateTweenPoints();
  // A running slide would still head for the old point.
  TryKillTween();
  Owner().SetLocalPosition(inScreen ? inPoint : outPoint);
}

void MainUIButton::Reset() {
  if (button) button->Reset();
  if (shadow) shadow->Reset();
}

bool MainUIButton::CanPress() const {
  return inScreen && !IsConfirmed() && !VeskLoader::IsLoading() && !QXBase::IsOnScreen() &&
         !QXParentsLockManager::IsActiveAndVisible() && !QXGenericPopupManager::IsShowing();
}

void MainUIButton::HandleOnTouch(QXRaycastHit hit) {
  const bool isAlone = std::ranges::none_of(QXInput::Touches(), [&](auto* touch) {
    return touch != hit.touch && touch->raycastReceiver == hit.raycastReceiver;
  });
  // A second fingertip on the button also withdraws a confirmation that waits for the first
  // finger's release.
  confirmingFinger.reset();
  if (!isAlone) return;
  // This press counts only when the finger is lifted on the button, as it may be about to scroll the view.
  if (oneTap || IsPressedOnce()) confirmingFinger = hit.touch->fingerId;
  else OnButtonPressed();
}

void MainUIButton::HandleOnTouchAndRelease(QXRaycastHit hit) {
  // An empty `confirmingFinger` equals no id, so lifting the finger after a first press does
  // nothing.
  if (confirmingFinger == hit.touch->fingerId) OnButtonPressed();
}

void MainUIButton::OnButtonPressed() {
  if (!CanPress()) return;
  const bool counts = oneTap || IsPressedOnce();
  if (soundPlayer) soundPlayer->Play(counts ? soundNameConfirm : soundNamePress);
  if (!counts) return RotateButton();
  if (confirmRotate) RotateButtonConfirm();
  OnButtonConfirmed();
}

// Returns true whenever the button is on screen, even if CanPress() refuses the press, for example
// during loading.
bool MainUIButton::OnBack() {
  if (!inScreen) return false;
  OnButtonPressed();
  return true;
}

void MainUIButton::RotateButton() {
  if (button) button->RotateButton();
  if (shadow) shadow->RotateButton();
}
void MainUIButton::RotateButtonConfirm() {
  if (button) button->RotateButtonConfirm();
  if (shadow) shadow->RotateButtonConfirm();
}
bool MainUIButton::IsPressedOnce() const { return button && button->IsPressedOnce(); }
bool MainUIButton::IsConfirmed() const { return button && button->IsConfirmed(); }

}  // namespace QX::Vesk::Core
