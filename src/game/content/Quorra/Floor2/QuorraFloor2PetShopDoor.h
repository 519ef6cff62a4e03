#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// A door to another place, with separate animations for opening and closing.
class QuorraFloor2PetShopDoor : public SceneDoorByAnimator {
  DESCRIBED(QuorraFloor2PetShopDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.QuorraFloor2PetShopDoor")
 public:
  Ref<OstrelSVGAnimator> animatorOpen, animatorClose;
  void PlayDoorAnimation(bool open) override;
};

}  // namespace QX::Vesk::Quorra
