#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

/// A hamster wheel. It turns while a pet is in it, and then slows down.
class HamsterWheel : public ActionAreaAttachSlot {
  DESCRIBED(HamsterWheel, ActionAreaAttachSlot, "QX.Vesk.Quorra.HamsterWheel")
 public:
  float Speed() const { return smooth; }  ///< from 0 to `maxSpeed`
  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void Update() override;
  void OnDestroy() override;

 private:
  void StartIfTaken();
  void StartRunning();
  void StopRunning();
  void TweenSpeed(float to);

  Ref<Animator> animator;
  Ref<SceneObject> wheelObj;
  float maxSpeed = 0.2f;
  bool rotate = false;
  Quaternion targetRotation;
  float smooth = 1;
  Sequence stopSequence;
  Tween rotateTweener;
};

}  // namespace QX::Vesk::Quorra
