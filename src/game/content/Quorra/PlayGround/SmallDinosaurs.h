#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {
class OstrelSVGAnimator;
}

namespace QX::Vesk::Quorra {

/// The way the dinosaur's picture faces.
enum class DirectorTypeEnum { Right = 0, Left = 1 };
enum class ActionTypeEnum { Walk = 0, Idle = 1, Max = 2 };
const EnumInfo& EnumOf(DirectorTypeEnum);

/// A toy that comes alive on its stage, and stops at once when it is taken off. Its first child is what turns round.
class QuorraPlayGroundSmallDinosaurItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundSmallDinosaurItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundSmallDinosaurItem")
 public:
  void OnDetachedFromArea(ActionArea* area) override;
  void Reset() override;
  /// The corners of its stage, in the world. It sets off.
  void SetMoveArea(Vec3 rightTop, Vec3 rightBottom, Vec3 leftTop, Vec3 leftBottom);
  bool IsMoving() const { return moving; }

 protected:
  /// Kinds say where to; this turns it that way.
  virtual void GetNewPosition(Vec2& targetPosition);
  virtual void WalkOnStage();
  virtual void IdleOnStage() {}
  void NextAction();

  Ref<OstrelSVGAnimator> walkAnimator;  ///< may be missing
  DirectorTypeEnum directorType = DirectorTypeEnum::Right;
  float moveSpeed = 0.3f;
  Vec3 rightTopVector, rightBottomVector, leftTopVector, leftBottomVector;
  Vec3 originalPosition;                ///< where it was put on the stage
  ActionTypeEnum currentActionType = ActionTypeEnum::Walk;

 private:
  bool moving = false;
};

/// Flits to any point of the stage, without a rest.
class QuorraPlayGroundSmallFlyerDinosaurItem : public QuorraPlayGroundSmallDinosaurItem {
  DESCRIBED(QuorraPlayGroundSmallFlyerDinosaurItem, QuorraPlayGroundSmallDinosaurItem, "QX.Vesk.Quorra.QuorraPlayGroundSmallFlyerDinosaurItem")
 protected:
  void GetNewPosition(Vec2& targetPosition) override;
  void IdleOnStage() override { WalkOnStage(); }

 private:
  Vec2 GetRandomPosition() const;
};

/// Paces from one end of the stage to the other, without a rest.
class QuorraPlayGroundSmallWalkerDinosaurItem : public QuorraPlayGroundSmallDinosaurItem {
  DESCRIBED(QuorraPlayGroundSmallWalkerDinosaurItem, QuorraPlayGroundSmallDinosaurItem, "QX.Vesk.Quorra.QuorraPlayGroundSmallWalkerDinosaurItem")
 public:
  void Initialize() override;
  void OnDetachedFromArea(ActionArea* area) override;

 protected:
  void GetNewPosition(Vec2& targetPosition) override;
  void IdleOnStage() override { WalkOnStage(); }

 private:
  void OnIdleComplete(OstrelSVGAnimator* animator);
  void Stand();

  Ref<OstrelSVGAnimator> idleAnimator;
  Ref<PictureRenderer> bodyRenderer;
  std::shared_ptr<Picture> bodyStandAsset;
};

/// The stage. Other toys just stand on it.
class PlayGroundStageArea : public ActionAreaAttach {
  DESCRIBED(PlayGroundStageArea, ActionAreaAttach, "QX.Vesk.Quorra.PlayGroundStageArea")
 public:
  void Initialize() override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<SceneObject> rightTop, rightBottom, leftTop, leftBottom;
  Vec3 rightTopVector, rightBottomVector, leftTopVector, leftBottomVector;
};

}  // namespace QX::Vesk::Quorra
