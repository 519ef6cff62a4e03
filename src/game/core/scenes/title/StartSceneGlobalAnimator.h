#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class StartSceneAnimatorLogo;
class StartSceneAnimatorPlayButton;

/// Moves the title's logo and button. A pack with an opening of its own derives from it: it plays that from
/// StartAnimation on and ends it with EndAnimation and CloseDoor.
class StartSceneGlobalAnimator : public Component, public IInitializeable {
  DESCRIBED(StartSceneGlobalAnimator, Component, "QX.Vesk.Core.StartSceneGlobalAnimator")
 public:
  using Action = std::function<void()>;
  Ref<StartSceneAnimatorLogo> animatorLogo;
  Ref<StartSceneAnimatorPlayButton> animatorPlayButton;
  Event<> OnAnimationComplete;  ///< the play button begins to come in

  void Initialize() override;
  /// `onSkippingInProgress` when the rest comes in at once, `onSkipped` when the button may be touched.
  virtual void SkipAnimation(Action onSkippingInProgress, Action onSkipped);
  virtual void ShowFinalAnimationImmediately();
  virtual void AnimateOutPlayButton(Action onAnimatedOut, float duration);
  virtual void StartAnimation();
  virtual void EndAnimation();
  virtual void CloseDoor();

  /// False when there is nothing to skip.
  bool TrySkipAnimation(Action onSkippingInProgress, Action onSkipped);
  void HandleOnShutterAnimatedIn(const Action& callback);
  void AnimateInPlayButton();

 protected:
  bool isSkippable = false;
};

}  // namespace QX::Vesk::Core
