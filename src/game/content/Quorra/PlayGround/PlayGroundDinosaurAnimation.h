#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

/// Pictures and animations that show the big dinosaur in one mood, such as resting or laughing.
class PlayGroundDinosaurAnimation : public ObjectInitializer {
  DESCRIBED(PlayGroundDinosaurAnimation, ObjectInitializer, "QX.Vesk.Quorra.PlayGroundDinosaurAnimation")
 public:
  bool IsShowTheAnimation() const { return shown; }
  void PlayAnimation();  ///< restarts the animations, except those that began less than half a second ago
  void EnableSVG();
  void DisableSVG();
  void SetSVGState(bool on);

 private:
  std::vector<Ref<OstrelSVGAnimator>> animations;
  std::vector<Ref<PictureRenderer>> SVG;
  /// These animations are reset and stopped with the others, but PlayAnimation doesn't start them.
  std::vector<Ref<OstrelSVGAnimator>> extendAnimations;
  bool shown = false;
};

}  // namespace QX::Vesk::Quorra
