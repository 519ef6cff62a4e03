/*
 * Scales the play button in, keeps it pulsing, and scales it out; the phases share logoTween, and
 * each stops the one before.
 */
#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Lets the play button pop up, pulse, and shrink away.
class StartSceneAnimatorPlayButton : public Component, public IInitializeable {
  DESCRIBED(StartSceneAnimatorPlayButton, Component, "QX.Vesk.Core.StartSceneAnimatorPlayButton")
 public:
  Ref<SceneObject> playButton;
  void Initialize() override { HideImmediately(); }
  void HideImmediately();
  // Skips the pop-up and goes straight to the pulse, which sets its own starting scale.
  void ShowImmediately() { AnimateIdle(); }
  void AnimateIn();
  void AnimateIdle();
  void AnimateOut(std::function<void()> onAnimatedOut, float duration);
  void TryKillLogoTween() { logoTween.Kill(); }
  void OnDestroy() override { TryKillLogoTween(); }

 private:
  Tween logoTween;
};

}  // namespace QX::Vesk::Core
