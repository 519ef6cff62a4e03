#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

/// One group of the big dinosaur's pictures: how it looks while it rests, or while friends bounce on it.
class PlayGroundDinosaurAnimation : public ObjectInitializer {
  DESCRIBED(PlayGroundDinosaurAnimation, ObjectInitializer, "QX.Vesk.Quorra.PlayGroundDinosaurAnimation")
 public:
  bool IsShowTheAnimation() const { return shown; }
  void PlayAnimation();  ///< what began less than half a second ago goes on instead
  void EnableSVG();
  void DisableSVG();
  void SetSVGState(bool on);

 private:
  std::vector<Ref<OstrelSVGAnimator>> animations;
  std::vector<Ref<PictureRenderer>> SVG;
  std::vector<Ref<OstrelSVGAnimator>> extendAnimations;  ///< only reset and stopped with the group
  bool shown = false;
};

}  // namespace QX::Vesk::Quorra
