#pragma once
#include "game/core/scenes/portals/SceneDoorBase.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// A door that is animated by flip-books. They play backwards to shut it.
class SceneDoorByAnimator : public SceneDoorBase {
  DESCRIBED(SceneDoorByAnimator, SceneDoorBase, "QX.Vesk.Core.SceneDoorByAnimator")
 public:
  std::vector<Ref<OstrelSVGAnimator>> animators;  ///< the door can be touched again when the last in the list has ended

  void ToggleDoorVisual(bool on) override;
  virtual void PlayDoorAnimation(bool open);
  virtual void OnDoorAnimationComplete(OstrelSVGAnimator* animator);

 protected:
  /// For doors with separate flip-books for opening and shutting: plays `shown` from its beginning and hides `hidden`.
  void PlayInsteadOf(OstrelSVGAnimator* shown, OstrelSVGAnimator* hidden);
};

}  // namespace QX::Vesk::Core
