/*
 * Shows or hides one set of pictures together with its animations. Showing rewinds both animation
 * lists and hiding stops them, while PlayAnimation, a separate call, starts the main list alone.
 */
#include "game/content/Quorra/PlayGround/PlayGroundDinosaurAnimation.h"

namespace QX::Vesk::Quorra {
namespace {

// An animation isn't restarted while its position is between `AtStart` and `RestartAfter` seconds.
constexpr float RestartAfter = 0.5f, AtStart = 0.05f;

}  // namespace

void PlayGroundDinosaurAnimation::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("animations", animations)("SVG", SVG)("extendAnimations", extendAnimations);
}

// At 0.3 seconds an animator is left to play on, while at 0.6 or 0.02 it restarts, so quick
// repeated calls don't make it jump back.
void PlayGroundDinosaurAnimation::PlayAnimation() {
  for (OstrelSVGAnimator* animator : animations)
    if (animator && (animator->progress > RestartAfter || animator->progress < AtStart)) animator->Restart();
}

// Leaves `shown` as it is; only EnableSVG and DisableSVG change it.
void PlayGroundDinosaurAnimation::SetSVGState(bool on) {
  for (PictureRenderer* picture : SVG)
    if (picture) picture->SetEnabled(on);
}

void PlayGroundDinosaurAnimation::EnableSVG() {
  SetSVGState(true);
  shown = true;
  for (auto* group : {&animations, &extendAnimations})
    for (OstrelSVGAnimator* animator : *group)
      if (animator) animator->ResetFrame();
}

void PlayGroundDinosaurAnimation::DisableSVG() {
  SetSVGState(false);
  shown = false;
  for (auto* group : {&animations, &extendAnimations})
    for (OstrelSVGAnimator* animator : *group)
      if (animator) animator->Stop();
}

}  // namespace QX::Vesk::Quorra
