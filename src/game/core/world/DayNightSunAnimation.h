#pragma once
#include <memory>
#include <vector>

#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// The pictures of one animation of the sun's face, such as a wink.
struct SVGArray {
  std::vector<std::shared_ptr<Picture>> svgArray;
  void Describe(Description& d) { d("svgArray", svgArray); }
};

/// Animates the sun: now and then its rays turn, and its face plays a random animation.
class DayNightSunAnimation : public Component, public IInitializeable {
  DESCRIBED(DayNightSunAnimation, Component, "QX.Vesk.Core.DayNightSunAnimation")
 public:
  void Initialize() override;
  void PlayBorderRotateAniamtion();
  void PlayRandomBodyAnimation();
  void OnBorderRotateAnimationComplete();
  void OnBodyAnimationComplete();
  float GetRandomDelayTime() const;
  void OnDestroy() override { borderRotateTween.Kill(); }

 private:
  Ref<OstrelSVGAnimator> borderAnimation, bodyAnimation;
  std::vector<SVGArray> bodySVGList;
  float minInterval = 3, maxInterval = 6;  ///< random pause between two animations, in seconds
  Tween borderRotateTween;
  InvokeHelper::Handle borderRotateInvoke, bodyAnimationInvoke;
};

}  // namespace QX::Vesk::Core
