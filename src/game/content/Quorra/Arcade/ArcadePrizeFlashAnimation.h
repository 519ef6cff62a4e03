/*
 * Declares a group of lights that starts blinking when it awakes, with `intervalTime` as both the
 * first delay and the time between changes.
 */
#pragma once
#include "engine/drawing/Renderer.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// Lights that blink together.
class ArcadePrizeFlashAnimation : public Component {
  DESCRIBED(ArcadePrizeFlashAnimation, Component, "QX.Vesk.Quorra.ArcadePrizeFlashAnimation")
 public:
  float intervalTime = 0.5f;
  std::vector<Ref<Renderer>> falshSVGs;
  bool bShow = true;

  void Awake() override { CallLater(&ArcadePrizeFlashAnimation::PlayAnimation, intervalTime, intervalTime); }
  void PlayAnimation();
};

}  // namespace QX::Vesk::Quorra
