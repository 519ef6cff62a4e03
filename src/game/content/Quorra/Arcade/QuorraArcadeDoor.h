#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// The way out of the arcade: two leaves that slide apart.
class QuorraArcadeDoor : public SceneDoorByAnimator {
  DESCRIBED(QuorraArcadeDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.QuorraArcadeDoor")
 public:
  /// While the leaves still move, nothing happens.
  void PlayDoorAnimation(bool open) override;
  void OnDestroy() override;

 private:
  Ref<SceneObject> leftdoor, leftdoorOpenedPoint, leftdoorClosedPoint;
  Ref<SceneObject> rightdoor, rightdoorOpenedPoint, rightdoorClosedPoint;
  float duration = 0.75f;
  Tween doorTweener;  ///< the right leaf's
};

}  // namespace QX::Vesk::Quorra
