#pragma once
#include <memory>
#include <vector>

#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class Picture; }

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// The frames of one face.
struct SVGArray {
  std::vector<std::shared_ptr<Picture>> svgArray;
  void Describe(Description& d) { d("svgArray", svgArray); }
};

/// The sun turns its rays now and then, and makes one face after another.
class DayNightSunAnimation : public Component, public IInitializeable {
  DESCRIBED(DayNightSunAnimation, Component, "QX.Vesk.Core.DayNightSunAnimation")
 public:
  void Initialize() override;
  void PlayBorderRotateAniamtion();
  void PlayRandomBodyAnimation();
  void OnBorderRotateAnimationComplete();
  void OnBodyAnimationComplete();  ///< wired to the end of the face's frames
  float GetRandomDelayTime() const;
  void OnDestroy() override { borderRotateTween.Kill(); }

 private:
  Ref<OstrelSVGAnimator> borderAnimation, bodyAnimation;
  std::vector<SVGArray> bodySVGList;
  float minInterval = 3, maxInterval = 6;  ///< seconds between one and the next
  Tween borderRotateTween;
  InvokeHelper::Handle borderRotateInvoke, bodyAnimationInvoke;
};

}  // namespace QX::Vesk::Core
