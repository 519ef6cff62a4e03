/*
 * Shows a door's movement with flip-books and blocks touches until it has ended. SceneDoorBase
 * calls ToggleDoorVisual, which starts the animators and clears canInteract, and the completion
 * event sets it again.
 */
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {

void SceneDoorByAnimator::Describe(Description& d) {
  SceneDoorBase::Describe(d);
  d("animators", animators);
}

void SceneDoorByAnimator::ToggleDoorVisual(bool on) { PlayDoorAnimation(on); }

void SceneDoorByAnimator::PlayDoorAnimation(bool open) {
  // Only the last animator reports the end. If the list is empty or its last entry is null,
  // canInteract isn't cleared, as nothing would set it again.
  if (!animators.empty() && animators.back()) {
    animators.back()->OnComplete.AddOnce(this, &SceneDoorByAnimator::OnDoorAnimationComplete);
    canInteract = false;
  }
  for (auto& animator : animators) {
    if (!animator) continue;
    animator->direction = open;
    animator->Play();
  }
}

void SceneDoorByAnimator::PlayInsteadOf(OstrelSVGAnimator* shown, OstrelSVGAnimator* hidden) {
  hidden->Owner().SetActive(false);
  shown->Owner().SetActive(true);
  shown->Restart();
  shown->OnComplete.AddOnce(this, &SceneDoorByAnimator::OnDoorAnimationComplete);
  canInteract = false;
}

void SceneDoorByAnimator::OnDoorAnimationComplete(OstrelSVGAnimator* animator) {
  animator->OnComplete.Remove(this, &SceneDoorByAnimator::OnDoorAnimationComplete);
  canInteract = true;
}

}  // namespace QX::Vesk::Core
