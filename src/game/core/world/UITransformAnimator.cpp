/*
 * Turns a button by tween sequences on its own object. Both animations kill the two stored
 * sequences first, so that they never turn the button against each other.
 */
#include "game/core/world/UITransformAnimator.h"

namespace QX::Vesk::Core {

void UITransformAnimator::RotateButton() {
  TryKillSequence();
  const auto turn = [this](float to, float seconds) { return tween::Turn(&Owner(), to, seconds).SetEase(Ease::OutBounce); };
  buttonRotationSequence = Sequence::Create();
  buttonRotationSequence.Append(turn(-90, 1)).AppendInterval(0.5f);
  for (float angle : {-60.0f, -30.0f, 0.0f}) buttonRotationSequence.Append(turn(angle, 0.75f));
}

void UITransformAnimator::RotateButtonConfirm() {
  TryKillSequence();
  buttonConfirmedSequence = Sequence::Create();
  // From an angle of -90, the relative turn is -(720 - 90) = -630. It ends at -720, which is
  // upright.
  buttonConfirmedSequence.Append(
      tween::TurnLocal(&Owner(), -(720 + Owner().LocalAngle()), 1, TurnKind::Relative).SetEase(Ease::InExpo));
}

void UITransformAnimator::Reset() { Owner().SetLocalRotation({}); }

void UITransformAnimator::TryKillSequence() {
  buttonRotationSequence.Kill();
  buttonConfirmedSequence.Kill();
}

}  // namespace QX::Vesk::Core
