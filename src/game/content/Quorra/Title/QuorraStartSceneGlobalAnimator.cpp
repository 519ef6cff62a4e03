/*
 * Runs the title screen's start animation by handing it to the intro and reacting when that ends.
 * A finished intro triggers EndAnimation and then CloseDoor, through the callback given to Play.
 */
#include "game/content/Quorra/Title/QuorraStartSceneGlobalAnimator.h"

#include "game/content/Quorra/Title/StartSceneEffects.h"
#include "game/content/Quorra/Title/StartSceneIntro.h"

namespace QX::Vesk::Quorra {

void QuorraStartSceneGlobalAnimator::Describe(Description& d) {
  StartSceneGlobalAnimator::Describe(d);
  d("intro", intro)("flash", flash);
}

void QuorraStartSceneGlobalAnimator::StartAnimation() {
  StartSceneGlobalAnimator::StartAnimation();
  intro->Play([this] {
    EndAnimation();
    CloseDoor();
  });
}

// Once the intro has finished there is nothing to cover, so onSkipped runs at once and
// onSkippingInProgress isn't called.
void QuorraStartSceneGlobalAnimator::SkipAnimation(Action onSkippingInProgress, Action onSkipped) {
  if (intro->IsPlaying()) {
    HandleOnShutterAnimatedIn(onSkippingInProgress);
    flash->Flash(std::move(onSkipped));  // calls onSkipped when the flash has faded
  } else if (onSkipped) {
    onSkipped();
  }
}

void QuorraStartSceneGlobalAnimator::ShowFinalAnimationImmediately() {
  StartSceneGlobalAnimator::ShowFinalAnimationImmediately();
  // With false, the intro drops its callback, so EndAnimation and CloseDoor aren't called from
  // here.
  intro->Skip(false);
}

}  // namespace QX::Vesk::Quorra
