#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorBase.h"

namespace engine { class PictureRenderer; }
namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A big dinosaur that sleeps, with a bubble at its nose, until a tap wakes it. Its open mouth is a door.
class Floor4BigDinosaurDoorAnimation : public SceneDoorBase {
  DESCRIBED(Floor4BigDinosaurDoorAnimation, SceneDoorBase, "QX.Vesk.Quorra.Floor4BigDinosaurDoorAnimation")
 public:
  void Initialize() override;
  void ToggleDoorVisual(bool on) override;
  void OpenDoor();
  void CloseDoor();
  void OnCompleteOpen(OstrelSVGAnimator* animator);
  void OnCompleteClose(OstrelSVGAnimator* animator);
  void Update() override;

 private:
  void OnBubbleGone(OstrelSVGAnimator* animator);
  void MoveMouth(bool open, float fps);
  Ref<OstrelSVGAnimator> openDoor, blinkEyes, destroyBubble, wagTail;
  Ref<ClipPlayer> bodyIdle, bubbleIdle, headIdle;  ///< while it sleeps
  Ref<EffectController> openEffect;
  float tailAnimationIntervalTime = 5, blinkAnimationIntervalTime = 3;  ///< seconds
  float addTime = 0;  ///< since the tail or the eyes last moved
  Ref<PictureRenderer> openDoorSVG, blinkEyesSVG, bubbleSVG;
};

}  // namespace QX::Vesk::Quorra
