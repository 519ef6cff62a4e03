#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Body2D.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Floor4/ItemBalloonManager.h"
#include "game/core/items/ILiesBeside.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

/// A balloon. Limp, or knotted into an animal, it is like any small thing. Blown up it sways on its string and goes
/// only where that makes sense: into a hand, a hat, onto a table, or up under the roof.
class QuorraFloor4BalloonItem : public ItemDraggable, public ILiesBeside {
  DESCRIBED(QuorraFloor4BalloonItem, ItemDraggable, "QX.Vesk.Quorra.QuorraFloor4BalloonItem")
 public:
  static constexpr float StringLength = 4;

  BalloonTypeEnum CurrentBalloonType() const { return balloonType; }
  BalloonLevelEnum CurrentBalloonLevel() const { return balloonLevel; }
  /// All that belongs to the look of a level. The balloon's own stays.
  void SetBalloon(BalloonLevelEnum level);
  /// The picture of a level and nothing else.
  void ChangeBalloon(BalloonLevelEnum level);
  void ChangeBalloonLevel(BalloonLevelEnum level, bool needChangeBalloon);
  void SetLineState(bool active);
  void UpdateColliders(Vec2 svgSize);
  const AnimalAttachPoint* GetAttachPoint(AnimalHandSide handSide) const;  ///< null when there is none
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
  bool LiesBeside() const override;
  void Update() override;

 private:
  bool Flies() const { return balloonLevel == BalloonLevelEnum::Big && !IsWrapped(); }
  void FindPlace(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween);
  bool IsHeldToFriend(const AreaKinds& ignoredAreaTypes);
  /// A hand takes it by any part of its string.
  bool TryToGiveString(const AreaKinds& ignoredAreaTypes, bool useTween);
  bool IsBeside(const ActionArea& hand) const;
  bool MayFloatIn(ActionArea& area);
  Vec2 PictureSize() const;
  void LayAtRest();
  void Hang();

  BalloonTypeEnum balloonType{};
  BalloonLevelEnum balloonLevel{};
  Ref<SceneObject> attachHandPoint;   ///< by which a hand holds it
  Ref<PictureRenderer> balloonSVG;    ///< with a body and a hinge at the lower end of the string
  Ref<SceneObject> balloonStringObj;
  Ref<BoxCollider2D> smallCollider;
  Ref<PolygonCollider2D> bigCollider;
  Ref<BoxCollider2D> ownCollider;
  Ref<Body2D> ballRigidbody;
  Ref<Hinge2D> ballHingeJoint;
  std::optional<Vec2> lastPlace;      // a step ago, to feel the air
  float hungSize = 0;                 // when it was hung up
};

}  // namespace QX::Vesk::Quorra
