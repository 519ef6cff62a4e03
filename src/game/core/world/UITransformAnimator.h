#pragma once
#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// How a button that wants two presses moves: the first tips it over, and it rights itself in steps; the second
/// spins it.
class UITransformAnimator : public Component {
  NAMED(UITransformAnimator, Component, "QX.Vesk.Core.UITransformAnimator")
 public:
  void RotateButton();
  void RotateButtonConfirm();
  bool IsPressedOnce() const { return buttonRotationSequence.IsPlaying(); }
  bool IsConfirmed() const { return buttonConfirmedSequence.IsPlaying(); }
  void Reset();  ///< upright at once
  void TryKillSequence();
  void OnDestroy() override { TryKillSequence(); }

 private:
  Sequence buttonRotationSequence, buttonConfirmedSequence;
};

}  // namespace QX::Vesk::Core
