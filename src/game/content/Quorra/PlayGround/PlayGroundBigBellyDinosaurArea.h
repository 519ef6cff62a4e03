#pragma once
#include "engine/math/Curve.h"
#include "game/content/Prelude.h"
#include "game/content/Quorra/PlayGround/RidePath.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

class Floor4TetrisBlockPool;
class PlayGroundDinosaurAnimation;

/// The big dinosaur's belly, a trampoline. Friends and things bounce on it until they are taken off. The tenth one throws the first
/// one off.
class PlayGroundBigBellyDinosaurArea : public ActionAreaAttach {
  DESCRIBED(PlayGroundBigBellyDinosaurArea, ActionAreaAttach, "QX.Vesk.Quorra.PlayGroundBigBellyDinosaurArea")
 public:
  static constexpr float petJumpHeight = 5.5f, animalJumpHeight = 8.5f;

  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  bool AcceptsStains() const override { return false; }
  /// True if the friend's face, where fingers usually hold him, is in front of the belly.
  bool Invites(const Animal& animal) const override;

 private:
  /// Makes the item a child of a pivot `centralOffset` units above it, and returns the pivot. The item turns around it with each
  /// bounce.
  SceneObject* DoRotate(ItemDraggable* item, float centralOffset);
  void DoMove(SceneObject* target, float positionY, bool needRotate);
  void PlayJumpAnimation(SceneObject* target, float positionY, bool needRotate);
  bool IsInView() const;
  void CheckAnimalCount();
  void DoKillItemTween(ItemDraggable* item);
  void OnCompleteFallDown(ItemDraggable* item);
  void ReturnPivot(ItemDraggable* item);
  void SettleForSave();

  Ref<PlayGroundDinosaurAnimation> jumpAnimation;
  Ref<Floor4TetrisBlockPool> objPool;
  RidePath fallPath;                          ///< way down for those who are thrown off
  Curve rotateCurve;
  float delayStartTime = 0.155f;
  float duration = 1.4f;                      ///< average duration of a bounce, in seconds
  float jumpScale = 1;                        ///< factor for all heights, to suit the height of the room

  struct Bounce {
    Ref<ItemDraggable> item;
    Ref<SceneObject> pivot;                   ///< the item turns around this object; null: it stays upright
    Vec3 start;                               ///< initial local position of the pivot, or of the item if there is no pivot
  };
  std::vector<Bounce> bounces;
  std::vector<Ref<ItemDraggable>> cacheFallItem;
  std::vector<Vec3> pathPosition;
};

}  // namespace QX::Vesk::Quorra
