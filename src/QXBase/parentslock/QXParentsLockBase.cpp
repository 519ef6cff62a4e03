/*
 * Runs a parents' lock from the growing panel to the report of its outcome. Show stores the
 * callbacks and the data, then opens the panel; Close and ForceClose both end in DoCloseActions,
 * which calls the outcome callback before the close callback. The back key, the close button and
 * the idle timer go through ForceClose. The flag isInteractable holds back user input while an
 * animation runs, and isClosing keeps a finished shake from giving input back.
 */
#include "QXBase/parentslock/QXParentsLockBase.h"

#include "QXBase/orientation/QXBaseOrientationController.h"
#include "QXBase/parentslock/QXBaseParentalGuidance.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/platform/Input.h"
#include "engine/time/Time.h"

namespace QX::Base {

using namespace Tween;

using Lock = QXParentsLockBase;
using Ease = QXTweenEaseType;

void Lock::Describe(Description& d) {
  Component::Describe(d);
  d("ScaleAnimationTarget", ScaleAnimationTarget)("FailedAnimationTarget", FailedAnimationTarget);
  d("CloseDelayDuration", CloseDelayDuration)("CloseDuration", CloseDuration)("OnCloseButtonPressed", &Lock::OnCloseButtonPressed);
  d("AddNumber", &Lock::AddNumber)("DeleteNumber", &Lock::DeleteNumber);
}

void Lock::Initialize() {
  // A lock that is shown again keeps its analytics object.
  if (isInitialized) return;
  AnalyticsHelper = HandleOnInitialize();
  isInitialized = true;
  isUnlocked = false;
}

void Lock::Show(QXParentsLockManager::StatusOutcome outcomeCallback, std::function<void()> onClose, ShowData data) {
  Initialize();
  Owner().SetActive(true);
  QXBaseParentalGuidance::PlayGuidanceRequiredSFX(false);
  OnParentsLockOpen();
  OnOutcomeCallback = std::move(outcomeCallback);
  OnClose = std::move(onClose);
  showData = std::move(data);
  BackKey::Push(this);
  HandleOnShow();
  AnalyticsHelper->TriggerAnalyticsShowEvent();
}

void Lock::HandleOnShow() {
  if (!ScaleAnimationTarget) return;
  SetInteractable(false);
  ScaleAnimationTarget->SetActive(true);
  ScaleAnimationTarget->SetLocalScale({});
  QXTweenTransform::QXScale(ScaleAnimationTarget, {1, 1, 1}, 0.4f, Ease::BackOut, [this] {
    OnParentsLockPanelScaleFinished();
    SetInteractable(true);
  });
}

// A pass leaves the panel at full size and reports after CloseDelayDuration. A failure shrinks the
// panel first and reports when the tween ends, so neither outcome reaches the callback at once.
void Lock::Close(bool unlocked) {
  SetInteractable(false);
  isClosing = true;
  closeOnSucceed.Stop();
  if (unlocked) {
    closeOnSucceed = StartRoutine(CloseOnSucceed());
    return;
  }
  QXTweenTransform::QXScale(ScaleAnimationTarget, {}, CloseDuration, Ease::BackIn, [this] {
    AnalyticsHelper->TriggerAnalyticsFailedEvent();
    DoCloseActions(false);
  });
}

Routine Lock::CloseOnSucceed() {
  co_await Seconds(CloseDelayDuration);
  AnalyticsHelper->TriggerAnalyticsPassEvent();
  DoCloseActions(true);
}

void Lock::ForceClose() {
  SetInteractable(false);
  AnalyticsHelper->TriggerAnalyticsCloseEvent();
  DoCloseActions(false);
}

void Lock::DoCloseActions(bool unlocked) {
  QXBaseParentalGuidance::StopGuidanceRequiredSFX();
  isUnlocked = unlocked;
  if (const auto callback = OnOutcomeCallback) callback({showData.AccessPoint, showData.ParentLockType, unlocked});
  BackKey::Remove(this);
  if (OnClose) OnClose();
  SetInteractable(true);
}

bool Lock::OnBack() {
  HandleOnPressAndroidBackButton();
  return true;
}
void Lock::HandleOnPressAndroidBackButton() { if (isInteractable) ForceClose(); }
void Lock::OnCloseButtonPressed() { if (isInteractable) ForceClose(); }

void Lock::Update() {
  untouched += Time::RealDelta();
  if (!Input::Touches().empty()) untouched = 0;
  for (int digit = 0; digit <= 9; ++digit) {
    // Needs the key codes Num0 to Num9 to be consecutive: digit 7 is Num0 + 7.
    if (!Input::WasPressed(static_cast<Key>(static_cast<int>(Key::Num0) + digit))) continue;
    untouched = 0;
    AddNumber(digit);
  }
  if (Input::WasPressed(Key::Backspace)) DeleteNumber();
  // During an animation this press is ignored, but the timer keeps growing, so it is tried again
  // in the next frame.
  if (untouched > Patience) OnCloseButtonPressed();
}

void Lock::DoFailedAnimation(std::function<void()> onCompleted) {
  SetInteractable(false);
  shake.Stop();
  shake = StartRoutine(Shake(std::move(onCompleted)));
}

// Moves the target around its starting place. The first swing goes half way, to -20.5, then four
// pairs go to +41 and -41, and the last returns home. Each of the 10 swings waits 0.095 s, so with
// the delay of 0.2 s the shake takes about 1.15 s.
Routine Lock::Shake(std::function<void()> onCompleted) {
  const Vec2 home = FailedAnimationTarget->anchoredPosition;
  const auto swing = [&](float aside, float duration, Ease ease) {
    QXTweenTransform::QXMoveLocal(FailedAnimationTarget, {home.x + aside, home.y, 0}, duration, ease);
    return Seconds(ShakeDuration);
  };
  co_await Seconds(DelayBeforeShakeDuration);
  co_await swing(-ShakeOffset / 2, ShakeDuration / 2, Ease::SineOut);
  for (int i = 0; i < 4; ++i) {
    co_await swing(ShakeOffset, ShakeDuration, Ease::SineInOut);
    co_await swing(-ShakeOffset, ShakeDuration, Ease::SineInOut);
  }
  co_await swing(0, ShakeDuration / 2, Ease::SineIn);
  // Runs before the check of isClosing because it may call Close, as the arithmetic lock does
  // after the last allowed attempt. Input must then stay off while the panel shrinks.
  onCompleted();
  if (!isClosing) SetInteractable(true);
}

void Lock::OnDestroy() {
  closeOnSucceed.Stop();
  shake.Stop();
  OnParentsLockOpen.Clear();
  OnParentsLockPanelScaleFinished.Clear();
  // A lock that was never shown, such as the version for the other orientation, stays silent here.
  if (isInitialized) OnParentsLockDestroy(isUnlocked);
  OnParentsLockDestroy.Clear();
}

void QXParentsLockOrientationSelector::Describe(Description& d) {
  Component::Describe(d);
  d("landscapeParentsLock", landscapeParentsLock)("portraitParentsLock", portraitParentsLock);
}
// The chosen lock becomes active again in its Show. The orientation is read once, here, so turning
// the device later doesn't swap the locks.
QXParentsLockBase* QXParentsLockOrientationSelector::Select() const {
  landscapeParentsLock->Owner().SetActive(false);
  portraitParentsLock->Owner().SetActive(false);
  return QXBaseOrientationController::Instance().IsLandscape() ? landscapeParentsLock : portraitParentsLock;
}

}  // namespace QX::Base
