#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {
class OstrelSVGAnimator;
}

namespace QX::Vesk::Quorra {

/// The side to which a small dinosaur looks in its picture.
enum class DirectorTypeEnum { Right = 0, Left = 1 };
enum class ActionTypeEnum { Walk = 0, Idle = 1, Max = 2 };
const EnumInfo& EnumOf(DirectorTypeEnum);

/// A toy dinosaur that moves about on its stage. To turn round, it mirrors its first child object.
class QuorraPlayGroundSmallDinosaurItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundSmallDinosaurItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundSmallDinosaurItem")
 public:
  void Initialize() override;
  void OnDetachedFromArea(ActionArea* area) override;
  void Reset() override;
  /// Sets the corners of the stage, in world coordinates, and lets the dinosaur move about.
  void SetMoveArea(Vec3 rightTop, Vec3 rightBottom, Vec3 leftTop, Vec3 leftBottom);
  bool IsMoving() const { return moving; }

 protected:
  /// Overrides choose the next target, and then call this base version, which turns the dinosaur towards it.
  virtual void GetNewPosition(Vec2& targetPosition);
  virtual void WalkOnStage();
  virtual void IdleOnStage() {}
  void NextAction();

  Ref<OstrelSVGAnimator> walkAnimator;  ///< may be null
  DirectorTypeEnum directorType = DirectorTypeEnum::Right;
  float moveSpeed = 0.3f;
  Vec3 rightTopVector, rightBottomVector, leftTopVector, leftBottomVector;
  Vec3 originalPosition;                ///< where the dinosaur was put on the stage, in world coordinates
  ActionTypeEnum currentActionType = ActionTypeEnum::Walk;

 private:
  void Stand();
  Ref<PictureRenderer> bodyRenderer;
  std::shared_ptr<Picture> bodyStandAsset;
  bool moving = false;
};

/// Flies to random points of the stage, without a break.
class QuorraPlayGroundSmallFlyerDinosaurItem : public QuorraPlayGroundSmallDinosaurItem {
  DESCRIBED(QuorraPlayGroundSmallFlyerDinosaurItem, QuorraPlayGroundSmallDinosaurItem, "QX.Vesk.Quorra.QuorraPlayGroundSmallFlyerDinosaurItem")
 protected:
  void GetNewPosition(Vec2& targetPosition) override;
  void IdleOnStage() override { WalkOnStage(); }

 private:
  Vec2 GetRandomPosition() const;
};

/// Walks back and forth between the ends of the stage, without a break.
class QuorraPlayGroundSmallWalkerDinosaurItem : public QuorraPlayGroundSmallDinosaurItem {
  DESCRIBED(QuorraPlayGroundSmallWalkerDinosaurItem, QuorraPlayGroundSmallDinosaurItem, "QX.Vesk.Quorra.QuorraPlayGroundSmallWalkerDinosaurItem")
 protected:
  void GetNewPosition(Vec2& targetPosition) override;
  void IdleOnStage() override { WalkOnStage(); }

 private:
  void OnIdleComplete(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> idleAnimator;
};

/// The stage for small dinosaurs. Friends and other things just stand on it.
class PlayGroundStageArea : public ActionAreaAttach {
  DESCRIBED(PlayGroundStageArea, ActionAreaAttach, "QX.Vesk.Quorra.PlayGroundStageArea")
 public:
  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<SceneObject> rightTop, rightBottom, leftTop, leftBottom;
  Vec3 rightTopVector, rightBottomVector, leftTopVector, leftBottomVector;
};

}  // namespace QX::Vesk::Quorra
