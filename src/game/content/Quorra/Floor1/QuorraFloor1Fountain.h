#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

NAMED_ENUM(FountainWaterState, stopped, start, loop, end)

/// One water jet of a fountain. It has an animation for rising, one for playing and one for sinking, and shows one at a time.
class QuorraFloor1FountainWater : public Component {
  DESCRIBED(QuorraFloor1FountainWater, Component, "QX.Vesk.Quorra.QuorraFloor1FountainWater")
 public:
  FountainWaterState waterState = FountainWaterState::stopped;
  Ref<OstrelSVGAnimator> startAnimaton, loopAnimation, endAnimation;

  void Play();
  void Stop();
  void SetState(FountainWaterState state);
  /// These two are called when the rising or sinking animation has ended.
  void PlayStartAnimationEnd();
  void PlayEndAnimationEnd();

 private:
  void Show(OstrelSVGAnimator* animation);  ///< shows this animation and hides the others; null hides all
  int soundID = -1;
};

/// A fountain with several jets. A tap makes the nearest jet rise or sink.
class QuorraFloor1Fountain : public Component {
  DESCRIBED(QuorraFloor1Fountain, Component, "QX.Vesk.Quorra.QuorraFloor1Fountain")
 public:
  std::vector<Ref<QuorraFloor1FountainWater>> waters;
  void OnTouch(QXRaycastHit hit);
};

}  // namespace QX::Vesk::Quorra
