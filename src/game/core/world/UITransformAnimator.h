#pragma once
#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Animates a button that must be pressed twice. The first press tips it over, and it rights itself in steps. The second spins it.
class UITransformAnimator : public Component {
  NAMED(UITransformAnimator, Component, "QX.Vesk.Core.UITransformAnimator")
 public:
  void RotateButton();
  void RotateButtonConfirm();
  bool IsPressedOnce() const { return buttonRotationSequence.IsPlaying(); }
  bool IsConfirmed() const { return buttonConfirmedSequence.IsPlaying(); }
  void Reset();  ///< turns the button upright immediately
  void TryKillSequence();
  void OnDestroy() override { TryKillSequence(); }

 private:
  Sequence buttonRotationSequence, buttonConfirmedSequence;
};

}  // namespace QX::Vesk::Core
