#pragma once
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// The way out into the town: a tap turns the door, and a tap while it turns goes through it.
class QuorraFloor1RevolvingDoor : public Component {
  DESCRIBED(QuorraFloor1RevolvingDoor, Component, "QX.Vesk.Quorra.QuorraFloor1RevolvingDoor")
 public:
  Ref<OstrelSVGAnimator> doorAnimator;
  void OnTouch();
  void GoToSharedOstrel();
};

/// A pig in the window of the toy shop, which does something else at each tap.
class QuorraFloor1ToyShopWindowAnimationManager : public Component {
  DESCRIBED(QuorraFloor1ToyShopWindowAnimationManager, Component, "QX.Vesk.Quorra.QuorraFloor1ToyShopWindowAnimationManager")
 public:
  Ref<OstrelSVGAnimator> star;                   ///< no tap is heard while it plays, so it lasts longest
  Ref<OstrelSVGAnimator> pigIdle;
  std::vector<Ref<OstrelSVGAnimator>> pigTap;
  std::vector<std::string> soundList;            ///< one for each of those

  void OnTouch();
  void OnTapOver();   ///< wired to the ends of the flip-books
  void OnIdleOver();
  void OnDestroy() override;

 private:
  void RestartIdle();
  int index = 0;
  InvokeHelper::Handle currentInvoke;
};

}  // namespace QX::Vesk::Quorra
