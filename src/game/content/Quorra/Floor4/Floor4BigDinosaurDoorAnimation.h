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

/// A door that looks like a dinosaur. It sleeps while the door is shut. Its open mouth is the doorway.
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
  Ref<ClipPlayer> bodyIdle, bubbleIdle, headIdle;  ///< played while the dinosaur sleeps
  Ref<EffectController> openEffect;
  /// Seconds between two wags of the tail while the door is shut, and between two blinks while it is open.
  float tailAnimationIntervalTime = 5, blinkAnimationIntervalTime = 3;
  float addTime = 0;  ///< seconds since the last wag or blink
  Ref<PictureRenderer> openDoorSVG, blinkEyesSVG, bubbleSVG;
};

}  // namespace QX::Vesk::Quorra
