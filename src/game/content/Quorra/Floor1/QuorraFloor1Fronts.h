#pragma once
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A revolving door to the map. A tap turns it, and another tap while it turns opens the map.
class QuorraFloor1RevolvingDoor : public Component {
  DESCRIBED(QuorraFloor1RevolvingDoor, Component, "QX.Vesk.Quorra.QuorraFloor1RevolvingDoor")
 public:
  Ref<OstrelSVGAnimator> doorAnimator;
  void OnTouch();
  void GoToSharedOstrel();
};

/// A pig in the toy shop's window. Each tap plays one of its animations, chosen at random.
class QuorraFloor1ToyShopWindowAnimationManager : public Component {
  DESCRIBED(QuorraFloor1ToyShopWindowAnimationManager, Component, "QX.Vesk.Quorra.QuorraFloor1ToyShopWindowAnimationManager")
 public:
  /// An effect that plays after each tap. It must last longer than the animations in `pigTap`, as taps are ignored until it ends.
  Ref<OstrelSVGAnimator> star;
  Ref<OstrelSVGAnimator> pigIdle;
  std::vector<Ref<OstrelSVGAnimator>> pigTap;
  std::vector<std::string> soundList;            ///< the sounds for `pigTap`, in the same order

  void OnTouch();
  /// These two are called when an animation from `pigTap` or `pigIdle` has ended.
  void OnTapOver();
  void OnIdleOver();
  void OnDestroy() override;

 private:
  void RestartIdle();
  int index = 0;
  InvokeHelper::Handle currentInvoke;
};

}  // namespace QX::Vesk::Quorra
