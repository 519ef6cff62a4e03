#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// A door to another place that opens in one way and closes in another: each has its own flip-book, and only one is seen.
class QuorraFloor2PetShopDoor : public SceneDoorByAnimator {
  DESCRIBED(QuorraFloor2PetShopDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.QuorraFloor2PetShopDoor")
 public:
  Ref<OstrelSVGAnimator> animatorOpen, animatorClose;
  void PlayDoorAnimation(bool open) override;
};

}  // namespace QX::Vesk::Quorra
