/*
 * Runs the opening as a chain of delayed calls: EndAnimation drops the logo, CloseDoor brings the
 * button a little later, and OnAnimationComplete tells the listeners. Skipping cancels the calls
 * still waiting and shows the final state. isSkippable holds from StartAnimation until the logo
 * falls, so an opening is skipped once at most.
 */
#include "game/core/scenes/title/StartSceneGlobalAnimator.h"

#include "game/core/scenes/title/StartSceneAnimatorLogo.h"
#include "game/core/scenes/title/StartSceneAnimatorPlayButton.h"
#include "game/core/scenes/title/StartSceneOpeningAnimator.h"

namespace QX::Vesk::Core {

void StartSceneGlobalAnimator::Describe(Description& d) {
  Component::Describe(d);
  d("animatorLogo", animatorLogo)("animatorPlayButton", animatorPlayButton);
}

void StartSceneGlobalAnimator::Initialize() {
  animatorLogo->Initialize();
  animatorPlayButton->Initialize();
}

void StartSceneGlobalAnimator::StartAnimation() { isSkippable = true; }
// There is no opening to skip here, so neither callback is called; a subclass with an opening must
// do that.
void StartSceneGlobalAnimator::SkipAnimation(Action, Action) {}

bool StartSceneGlobalAnimator::TrySkipAnimation(Action onSkippingInProgress, Action onSkipped) {
  if (!isSkippable) return false;
  // Cleared first, so that a callback can't start a second skip.
  isSkippable = false;
  SkipAnimation(std::move(onSkippingInProgress), std::move(onSkipped));
  CancelCalls();
  return true;
}

void StartSceneGlobalAnimator::HandleOnShutterAnimatedIn(const Action& callback) {
  // Logo and button must be in their final state before the callback runs, as it shows the other
  // controls on top.
  ShowFinalAnimationImmediately();
  if (callback) callback();
}

void StartSceneGlobalAnimator::ShowFinalAnimationImmediately() {
  isSkippable = false;
  CancelCalls();
  animatorLogo->ShowImmediately();
  animatorPlayButton->AnimateIdle();
}

void StartSceneGlobalAnimator::EndAnimation() {
  // Once the logo falls, a touch no longer skips; the button then comes by itself.
  isSkippable = false;
  animatorLogo->AnimateIn();
}

void StartSceneGlobalAnimator::CloseDoor() { CallLater(&StartSceneGlobalAnimator::AnimateInPlayButton, 0.3f); }

void StartSceneGlobalAnimator::AnimateInPlayButton() {
  animatorPlayButton->AnimateIn();
  OnAnimationComplete();
}

void StartSceneGlobalAnimator::AnimateOutPlayButton(Action onAnimatedOut, float duration) {
  animatorPlayButton->AnimateOut(std::move(onAnimatedOut), duration);
}

void StartSceneOpeningAnimator::Describe(Description& d) {
  StartSceneGlobalAnimator::Describe(d);
  d("secondsBeforeLogo", secondsBeforeLogo)("secondsBeforeButton", secondsBeforeButton);
}

void StartSceneOpeningAnimator::StartAnimation() {
  StartSceneGlobalAnimator::StartAnimation();
  // Both delays count from now, hence the sum below. With 2 and 1 seconds, the logo falls after 2,
  // CloseDoor runs after 3, and the button appears after 3.3.
  CallLater(&StartSceneOpeningAnimator::EndAnimation, secondsBeforeLogo);
  CallLater(&StartSceneOpeningAnimator::CloseDoor, secondsBeforeLogo + secondsBeforeButton);
}

void StartSceneOpeningAnimator::SkipAnimation(Action onSkippingInProgress, Action onSkipped) {
  // Nothing is animated between the two steps, so both callbacks run before TrySkipAnimation
  // returns.
  HandleOnShutterAnimatedIn(onSkippingInProgress);
  if (onSkipped) onSkipped();
}

}  // namespace QX::Vesk::Core
