#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class StartSceneAnimatorLogo;
class StartSceneAnimatorPlayButton;

/// Animates the title screen's logo and play button. A subclass can play an opening animation in StartAnimation. It must then call
/// EndAnimation to show the logo, and CloseDoor to show the button.
class StartSceneGlobalAnimator : public Component, public IInitializeable {
  DESCRIBED(StartSceneGlobalAnimator, Component, "QX.Vesk.Core.StartSceneGlobalAnimator")
 public:
  using Action = std::function<void()>;
  Ref<StartSceneAnimatorLogo> animatorLogo;
  Ref<StartSceneAnimatorPlayButton> animatorPlayButton;
  Event<> OnAnimationComplete;  ///< raised when the play button begins to appear

  void Initialize() override;
  /// Skips the opening animation. Calls `onSkippingInProgress` when logo and button are shown, and `onSkipped` when the button may
  /// be touched, too.
  virtual void SkipAnimation(Action onSkippingInProgress, Action onSkipped);
  virtual void ShowFinalAnimationImmediately();
  virtual void AnimateOutPlayButton(Action onAnimatedOut, float duration);
  virtual void StartAnimation();
  virtual void EndAnimation();
  virtual void CloseDoor();

  bool TrySkipAnimation(Action onSkippingInProgress, Action onSkipped);
  void HandleOnShutterAnimatedIn(const Action& callback);
  void AnimateInPlayButton();

 protected:
  bool isSkippable = false;
};

}  // namespace QX::Vesk::Core
