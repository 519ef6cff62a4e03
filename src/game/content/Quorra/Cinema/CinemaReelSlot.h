#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Quorra {

class CinemaProjector;

/// The projector's slot for a film reel. A reel in the slot turns, and its colour decides which film is shown.
class CinemaReelSlot : public ActionAreaSwap {
  DESCRIBED(CinemaReelSlot, ActionAreaSwap, "QX.Vesk.Quorra.CinemaReelSlot")
 public:
  float maxSpeed = 0.2f;
  Ref<CinemaProjector> projector;
  Ref<SceneObject> GreyRotatedReel;

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void PlayReel();  ///< shows the film of the slot's reel; without a film reel, the projector's next film
  void TweenRotationSpeed(float val);
  void TryKillTween();
  void Update() override;
  void OnDestroy() override;

 private:
  Quaternion targetRotation;
  float smooth = 1;
  /// The turning part of the last reel in this slot. It slows down after the reel was taken out.
  Ref<SceneObject> tempRotateReel;
  Tween tweener;
};

}  // namespace QX::Vesk::Quorra
