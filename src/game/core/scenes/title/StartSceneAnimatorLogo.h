/*
 * Puts the logo at one of two marked points, or lets it fall to the second, and stops the fall
 * when the component is destroyed.
 */
#pragma once
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Lets the logo fall from one point to another.
class StartSceneAnimatorLogo : public Component, public IInitializeable {
  DESCRIBED(StartSceneAnimatorLogo, Component, "QX.Vesk.Core.StartSceneAnimatorLogo")
 public:
  // AnimateIn moves the logo from wherever it is, so HideImmediately must have put it at
  // logoStarPoint first.
  Ref<SceneObject> logo, logoStarPoint, logoFinalPoint;
  void Initialize() override { HideImmediately(); }
  void HideImmediately();
  void ShowImmediately();
  void AnimateIn();
  void TryKillLogoTween() { logoTween.Kill(); }
  void OnDestroy() override { TryKillLogoTween(); }

 private:
  void Place(bool active, const Ref<SceneObject>& at);
  Tween logoTween;
};

}  // namespace QX::Vesk::Core
