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
};

}  // namespace QX::Vesk::Core
