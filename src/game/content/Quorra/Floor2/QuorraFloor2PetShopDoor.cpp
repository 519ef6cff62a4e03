/*
 * Plays one of two animators for a door, depending on whether it opens or closes.
 */
#include "game/content/Quorra/Floor2/QuorraFloor2PetShopDoor.h"

#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void QuorraFloor2PetShopDoor::Describe(Description& d) {
  SceneDoorByAnimator::Describe(d);
  d("animatorOpen", animatorOpen)("animatorClose", animatorClose);
}

void QuorraFloor2PetShopDoor::PlayDoorAnimation(bool open) {
  // A call during either animation is dropped, not queued.
  if (animatorOpen->IsPlaying() || animatorClose->IsPlaying()) return;
  open ? PlayInsteadOf(animatorOpen, animatorClose) : PlayInsteadOf(animatorClose, animatorOpen);
}

}  // namespace QX::Vesk::Quorra
