#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Body2D.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Floor4/ItemBalloonManager.h"
#include "game/core/items/ILiesBeside.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// A balloon. An inflated one sways on its string, and only a few areas take it, such as hands, the balloon table and the sky.
class QuorraFloor4BalloonItem : public ItemDraggable, public ILiesBeside {
  DESCRIBED(QuorraFloor4BalloonItem, ItemDraggable, "QX.Vesk.Quorra.QuorraFloor4BalloonItem")
 public:
  static constexpr float StringLength = 4;

  BalloonTypeEnum CurrentBalloonType() const { return balloonType; }
  BalloonLevelEnum CurrentBalloonLevel() const { return balloonLevel; }
  /// Gives the balloon a level's picture, string and colliders, but keeps `balloonLevel`.
  void SetBalloon(BalloonLevelEnum level);
  /// Changes only the picture and the touch box to those of a level.
  void ChangeBalloon(BalloonLevelEnum level);
  void ChangeBalloonLevel(BalloonLevelEnum level, bool needChangeBalloon);
  void SetLineState(bool active);
  void UpdateColliders(Vec2 svgSize);
  const AnimalAttachPoint* GetAttachPoint(AnimalHandSide handSide) const;  ///< returns null if there is none for that hand
  void SetRaycastTransform(SceneObject* transform) { raycastTransform = transform; }

  void Initialize() override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  bool CanAttachArea(ActionArea* area) override;
  void OnTaken() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                   bool useTween = true) override;
  bool FloatsInSky() const override { return Flies(); }
  bool MustNotHideOthers() const override;
  void Update() override;

 private:
  bool Flies() const { return balloonLevel == BalloonLevelEnum::Big && !IsWrapped(); }
  void AttachOrFloat(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween);
  bool IsHeldToFriend(const AreaKinds& ignoredAreaTypes);
  /// Gives the balloon to a hand that touches its string. Returns false if none takes it.
  bool TryToGiveString(const AreaKinds& ignoredAreaTypes, bool useTween);
  bool IsAtHeightOf(const ActionArea& hand) const;
  bool MayFloatIn(ActionArea& area);
  Vec2 PictureSize() const;
  void Straighten();
  void Hang();

  BalloonTypeEnum balloonType{};
  BalloonLevelEnum balloonLevel{};
  Ref<SceneObject> attachHandPoint;  ///< where a hand holds the balloon
  Ref<PictureRenderer> balloonSVG;  ///< its object also has the physics body and the hinge
  Ref<SceneObject> balloonStringObj;
  Ref<BoxCollider2D> smallCollider;
  Ref<PolygonCollider2D> bigCollider;
  Ref<BoxCollider2D> ownCollider;
  Ref<Body2D> ballRigidbody;
  Ref<Hinge2D> ballHingeJoint;
  std::optional<Vec2> lastPlace;  // the balloon's position in the last step, for the air's resistance
  float hungSize = 0;  // the balloon's size for which the hinge is set up
};

}  // namespace QX::Vesk::Quorra
