/*
 * Slides both halves of the door to their opened or closed points and blocks interaction until
 * they arrive.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeDoor.h"

namespace QX::Vesk::Quorra {

void QuorraArcadeDoor::Describe(Description& d) {
  SceneDoorByAnimator::Describe(d);
  d("leftdoor", leftdoor)("leftdoorOpenedPoint", leftdoorOpenedPoint)("leftdoorClosedPoint", leftdoorClosedPoint);
  d("rightdoor", rightdoor)("rightdoorOpenedPoint", rightdoorOpenedPoint)("rightdoorClosedPoint", rightdoorClosedPoint);
  d("duration", duration);
}

void QuorraArcadeDoor::PlayDoorAnimation(bool open) {
  if (doorTweener.IsActive()) return;
  const auto slide = [&](SceneObject* leaf, SceneObject* opened, SceneObject* closed) {
    return tween::Move(leaf, (open ? opened : closed)->Position(), duration).SetEase(Ease::InOutQuad);
  };
  // This tween isn't stored: both halves take the same duration, so the right one stands for the
  // whole door.
  slide(leftdoor, leftdoorOpenedPoint, leftdoorClosedPoint);
  canInteract = false;
  doorTweener = slide(rightdoor, rightdoorOpenedPoint, rightdoorClosedPoint)
                    .OnComplete([door = Ref<QuorraArcadeDoor>(this)] { if (door) door->canInteract = true; });
}

void QuorraArcadeDoor::OnDestroy() {
  SceneDoorByAnimator::OnDestroy();
  // The tweens belong to the two halves and not to the door's own object, so each half is named
  // here.
  tween::Kill(leftdoor.Get());
  tween::Kill(rightdoor.Get());
}

}  // namespace QX::Vesk::Quorra
