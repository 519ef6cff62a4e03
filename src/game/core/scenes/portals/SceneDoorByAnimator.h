#pragma once
#include "game/core/scenes/portals/SceneDoorBase.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// A door drawn in frames, which run backwards to shut it.
class SceneDoorByAnimator : public SceneDoorBase {
  DESCRIBED(SceneDoorByAnimator, SceneDoorBase, "QX.Vesk.Core.SceneDoorByAnimator")
 public:
  std::vector<Ref<OstrelSVGAnimator>> animators;  ///< the last one tells when the door is done

  void ToggleDoorVisual(bool on) override;
  virtual void PlayDoorAnimation(bool open);
  virtual void OnDoorAnimationComplete(OstrelSVGAnimator* animator);

 protected:
  /// For doors that open in one way and close in another: plays the one flip-book from its beginning and hides the other.
  void PlayInsteadOf(OstrelSVGAnimator* shown, OstrelSVGAnimator* hidden);
};

}  // namespace QX::Vesk::Core
