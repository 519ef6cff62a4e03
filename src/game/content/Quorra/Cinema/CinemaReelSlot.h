#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaSwap.h"

namespace QX::Vesk::Quorra {

class CinemaProjector;

/// Where a film reel is put on the projector. The reel and the projector's own one turn, and the film that belongs to
/// the reel's colour is shown until it is taken off.
class CinemaReelSlot : public ActionAreaSwap {
  DESCRIBED(CinemaReelSlot, ActionAreaSwap, "QX.Vesk.Quorra.CinemaReelSlot")
 public:
  float maxSpeed = 0.2f;
  Ref<CinemaProjector> projector;
  Ref<SceneObject> GreyRotatedReel;

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void PlayReel();  ///< the film of the reel that is on, from its beginning; without one, the next film
  void TweenRotationSpeed(float val);
  void TryKillTween();
  void Update() override;
  void OnDestroy() override;

 private:
  Quaternion targetRotation;
  float smooth = 1;
  Ref<SceneObject> tempRotateReel;  ///< "Rotate" below the last reel, which runs out when it is taken off
  Tween tweener;
};

}  // namespace QX::Vesk::Quorra
