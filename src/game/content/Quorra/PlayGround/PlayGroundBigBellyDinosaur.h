#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

class PlayGroundDinosaurAnimation;

enum class AnimationStateEnum { Normal = 0, Idle = 1, Jump = 2 };

/// The playground's big dinosaur. Friends and things bounce on its belly.
class PlayGroundBigBellyDinosaur : public SaveableObjectStatic {
  DESCRIBED(PlayGroundBigBellyDinosaur, SaveableObjectStatic, "QX.Vesk.Quorra.PlayGroundBigBellyDinosaur")
 public:
  static constexpr int intervalTime = 5;  ///< seconds between two movements of the resting dinosaur
  void Initialize() override;
  void Update() override;

 private:
  void OnItemInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemDetached(ActionAreaAttach* area, ItemDraggable* item);

  Ref<PlayGroundDinosaurAnimation> normalAnimation, idleAnimation, jumpAnition;
  Ref<ActionAreaAttach> dinosaurArea;
  AnimationStateEnum currentAnimationState = AnimationStateEnum::Normal;
  float addTime = 0;  ///< seconds since the resting dinosaur last moved
};

/// The big dinosaur's head. After a touch, it reaches up to the leaves, some of which fall, and comes down again.
class PlayGroundBigDinosaurHead : public ObjectInitializer {
  DESCRIBED(PlayGroundBigDinosaurHead, ObjectInitializer, "QX.Vesk.Quorra.PlayGroundBigDinosaurHead")
 public:
  void Initialize() override;
  void Update() override;
  bool IsRaised() const { return raised; }

 private:
  void OnTouch(QXRaycastHit hit);
  void OnCompleteHeadMoveUp(OstrelSVGAnimator* animator);
  void Lower();

  Ref<OstrelSVGAnimator> headMoveUp, headMoveDown;
  Ref<EffectController> leafEffect;
  Ref<QXRaycastReceiver> tapReceiver;
  Ref<SceneObject> neck;  ///< carries the head; may be null
  Vec3 reach;             ///< offset of the stretched neck from its position at rest
  Vec3 neckAtRest;
  bool raised = false;
  float stretched = 0;    ///< 0: neck at rest; 1: fully stretched
  RoutineHandle lowering;
};

/// The ladder up to the big dinosaur's belly.
class PlayGroundDinosaurLadder : public SaveableObjectStatic {
  DESCRIBED(PlayGroundDinosaurLadder, SaveableObjectStatic, "QX.Vesk.Quorra.PlayGroundDinosaurLadder")
};

}  // namespace QX::Vesk::Quorra
