#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

NAMED_ENUM(FountainWaterState, stopped, start, loop, end)

/// One jet: it rises, plays, and sinks, with a flip-book for each, of which one is seen at a time.
class QuorraFloor1FountainWater : public Component {
  DESCRIBED(QuorraFloor1FountainWater, Component, "QX.Vesk.Quorra.QuorraFloor1FountainWater")
 public:
  FountainWaterState waterState = FountainWaterState::stopped;
  Ref<OstrelSVGAnimator> startAnimaton, loopAnimation, endAnimation;

  void Play();
  void Stop();
  void SetState(FountainWaterState state);
  void PlayStartAnimationEnd();  ///< wired to the ends of the flip-books
  void PlayEndAnimationEnd();

 private:
  void Show(OstrelSVGAnimator* animation);  ///< null: none
  int soundID = -1;
};

/// A tap lets the nearest jet rise or sink.
class QuorraFloor1Fountain : public Component {
  DESCRIBED(QuorraFloor1Fountain, Component, "QX.Vesk.Quorra.QuorraFloor1Fountain")
 public:
  std::vector<Ref<QuorraFloor1FountainWater>> waters;
  void OnTouch(QXRaycastHit hit);
};

}  // namespace QX::Vesk::Quorra
