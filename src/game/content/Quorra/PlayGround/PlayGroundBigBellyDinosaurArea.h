#pragma once
#include "engine/math/Curve.h"
#include "game/content/Prelude.h"
#include "game/content/Quorra/PlayGround/RidePath.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

class Floor4TetrisBlockPool;
class PlayGroundDinosaurAnimation;

/// The big dinosaur's belly, a trampoline. Whatever is put on it bounces for as long as it stays. There is room
/// for nine: the next one throws the first one off, along a path at whose end that one drops.
class PlayGroundBigBellyDinosaurArea : public ActionAreaAttach {
  DESCRIBED(PlayGroundBigBellyDinosaurArea, ActionAreaAttach, "QX.Vesk.Quorra.PlayGroundBigBellyDinosaurArea")
 public:
  static constexpr float petJumpHeight = 5.5f, animalJumpHeight = 8.5f;

  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  bool AcceptsStains() const override { return false; }
  /// Who is held with the face before the mat, for the finger points there.
  bool Invites(const Animal& animal) const override;

 private:
  /// Hangs the item below a point that can turn: once around that point at each bounce.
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
  RidePath fallPath;                          ///< by which it throws things off
  Curve rotateCurve;
  float delayStartTime = 0.155f;
  float duration = 1.4f;                      ///< of a bounce, more or less
  float jumpScale = 1;                        ///< of heights and offsets, to suit the size of the room

  struct Bounce {
    Ref<ItemDraggable> item;
    Ref<SceneObject> pivot;                   ///< none where it doesn't turn
    Vec3 start;                               ///< where the pivot, or else the item, was at first
  };
  std::vector<Bounce> bounces;
  std::vector<Ref<ItemDraggable>> cacheFallItem;
  std::vector<Vec3> pathPosition;
};

}  // namespace QX::Vesk::Quorra
