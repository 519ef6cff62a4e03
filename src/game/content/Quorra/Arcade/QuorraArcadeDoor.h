#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// The exit of the arcade: a door with two halves that slide apart.
class QuorraArcadeDoor : public SceneDoorByAnimator {
  DESCRIBED(QuorraArcadeDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.QuorraArcadeDoor")
 public:
  /// Does nothing while the door is still moving.
  void PlayDoorAnimation(bool open) override;
  void OnDestroy() override;

 private:
  Ref<SceneObject> leftdoor, leftdoorOpenedPoint, leftdoorClosedPoint;
  Ref<SceneObject> rightdoor, rightdoorOpenedPoint, rightdoorClosedPoint;
  float duration = 0.75f;
  Tween doorTweener;  ///< moves the right half of the door
};

}  // namespace QX::Vesk::Quorra
