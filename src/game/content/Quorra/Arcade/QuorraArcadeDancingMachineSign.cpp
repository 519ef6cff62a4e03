/*
 * Moves the shapes up the lane of the dancing machine, judges a pressed shape against them and
 * turns touches on the buttons into presses. A sign takes its lane heights from where it stands at
 * Initialize; later SetType picks its picture and StartMove sends it up from the bottom. It leaves
 * the lane by reaching the top or by a matching press, and both ways end in RecycleSelf, which
 * hands it to the dancing machine with the cause. The buttons don't know the signs: they only
 * report their shape to the machine.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineSign.h"

#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachine.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float LaneHeight = 10.2f, HitHeight = 2.1f;

}  // namespace

void QuorraArcadeDancingMachineSign::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("svg", svg)("dancingMachine", dancingMachine)("svgList", svgList)("svgListWhite", svgListWhite)("svgListRed", svgListRed);
  d("currentType", currentType);
}

void QuorraArcadeDancingMachineSign::Initialize() {
  ObjectInitializer::Initialize();
  // The lane constants grow with the sign's world scale. At scale 0.5 and a start at y = 1, the
  // top is 1 + 10.2 * 0.5 = 6.1, and presses count from 1 + 2.1 * 0.5 = 2.05.
  const float size = Owner().WorldScale().y;
  bottomY = Position().y;
  topY = bottomY + LaneHeight * size;
  hitCheckY = bottomY + HitHeight * size;
}

void QuorraArcadeDancingMachineSign::SetType(DancingMchineSignType type) {
  currentType = type;
  Show(svgList);
}

void QuorraArcadeDancingMachineSign::StartMove(float movingTime) {
  // Killed first, or a hit or shake that still runs would go on changing the offset, scale and
  // colour reset below.
  bouncingSequence.Kill();
  const Vec3 at = Position();
  Owner().SetPosition({at.x, bottomY, at.z});
  auto& look = svg->Owner();
  look.SetLocalPosition({});
  look.SetLocalScale({1, 1, 1});
  SetSvgColor(White);
  tween::MoveY(&Owner(), topY, movingTime).SetEase(Ease::Linear).OnComplete([this] { RecycleSelf(false); });
}

bool QuorraArcadeDancingMachineSign::CanBeTouch() const { return Position().y >= hitCheckY && !bouncingSequence.IsActive(); }

bool QuorraArcadeDancingMachineSign::OnTouch(DancingMchineSignType type) {
  auto* look = &svg->Owner();
  bouncingSequence = Sequence::Create();
  if (type == currentType) {
    // The rise has to stop, or it could reach the top within the 0.25 seconds of the effect and
    // recycle the sign a second time.
    tween::Kill(&Owner());
    Show(svgListWhite);
    const auto fade = tween::Value([this] { return GetSvgColor(); }, [this](Color to) { SetSvgColor(to); }, White.WithAlpha(0), 0.25f);
    bouncingSequence.Append(tween::Scale(look, 2, 0.25f).SetEase(Ease::Linear)).Join(Tween(fade).SetEase(Ease::Linear).SetTarget(this));
    bouncingSequence.OnComplete([this] { RecycleSelf(true); });
    return true;
  }
  Show(svgListRed);
  bouncingSequence.Append(tween::ShakePosition(look, {0.5f, 0.5f, 0}, 0.2f).SetEase(Ease::Linear))
      .Join(tween::Scale(look, 0.8f, 0.1f).SetEase(Ease::Linear).SetLoops(2, LoopKind::Yoyo));
  // The rise isn't stopped by a wrong button: the sign gets its normal picture back and can still
  // be hit higher up.
  bouncingSequence.OnComplete([this] { Show(svgList); });
  return false;
}

void QuorraArcadeDancingMachineSign::RecycleSelf(bool isByTouch) { dancingMachine->RecycleSign(this, isByTouch); }

void QuorraArcadeDancingMachineSign::OnDestroy() {
  bouncingSequence.Kill();
  tween::Kill(&Owner());
  ObjectInitializer::OnDestroy();
}

void QuorraArcadeDancingMachineSignButton::Describe(Description& d) {
  Component::Describe(d);
  d("currentType", currentType)("svg", svg)("normalSVG", normalSVG)("pressedSVG", pressedSVG)("dancingMachine", dancingMachine);
}

void QuorraArcadeDancingMachineSignButton::Awake() {
  Get<QXRaycastReceiver>()->OnTouch.AddOnce(this, &QuorraArcadeDancingMachineSignButton::OnTouch);
  // QXInput also reports other fingers, so OnTouchUp compares each with the one stored by OnTouch.
  QXInput::Instance().OnTouchUp.AddOnce(this, &QuorraArcadeDancingMachineSignButton::OnTouchUp);
}

void QuorraArcadeDancingMachineSignButton::OnTouch(QXRaycastHit hit) {
  fingerID = hit.touch->fingerId;
  OnPressed();
}

void QuorraArcadeDancingMachineSignButton::OnTouchUp(QXTouch* touch) {
  if (touch->fingerId != fingerID) return;
  fingerID = QXTouch::freeFingerId;
  OnReleased();
}

/// Plays the note of this button, even between games.
void QuorraArcadeDancingMachineSignButton::OnPressed() {
  // Indexed by the type, so the order must follow the enum and a new type needs an entry: star
  // plays at 1, circle at 1.682.
  constexpr float Notes[] = {1, 1.122f, 1.26f, 1.498f, 1.682f};
  svg->picture = pressedSVG;
  const int sound = PlaceSounds::Play("DanceMachine_Button", Owner());
  if (sound != -1) PlaceSounds::Player()->SetPitch(sound, Notes[static_cast<int>(currentType)]);
  dancingMachine->OnButtonPressed(currentType);
}

void QuorraArcadeDancingMachineSignButton::OnReleased() { svg->picture = normalSVG; }

}  // namespace QX::Vesk::Quorra
