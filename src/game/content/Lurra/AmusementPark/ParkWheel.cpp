/*
 * Turns a big wheel and places its gondolas around the hub. Taps and the lever only set running
 * and quickLeft; Update derives the wanted speed from them, approaches it gradually and moves
 * everything.
 */
#include "game/content/Lurra/AmusementPark/ParkWheel.h"

#include <algorithm>
#include <cmath>

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float SpeedUp = 40;  // change of the wheel's speed in each second, in degrees per second
constexpr float LeverCalm = -24, LeverQuick = 24;

}  // namespace

void ParkWheel::Describe(Description& d) {
  TapAnimation::Describe(d);
  d("wheel", wheel)("lever", lever)("gondolas", gondolas)("reach", reach)("quickSound", quickSound)("running", running);
  d("PullLever", &ParkWheel::PullLever);
}

void ParkWheel::Initialize() {
  TapAnimation::Initialize();
  HangGondolas();
}

void ParkWheel::Hurry() {
  running = true;
  // A tap during a quick ride renews its 7 seconds without starting the sound again.
  if (quickLeft <= 0) soundId = PlaceSounds::Play(quickSound, Owner());
  SetQuick(QuickTime);
}

void ParkWheel::PullLever() {
  if (quickLeft <= 0) return Hurry();
  running = false;
  PlaceSounds::Stop(soundId);
  SetQuick(0);
}

void ParkWheel::OnHeldTapped(ItemDraggable& held) {
  if (held.AsAnimal()) Hurry();
}

void ParkWheel::SetQuick(float seconds) {
  quickLeft = std::max(0.0f, seconds);
  if (lever) lever->SetLocalAngle(quickLeft > 0 ? LeverQuick : LeverCalm);
}

void ParkWheel::Update() {
  if (quickLeft > 0) SetQuick(quickLeft - Time::Delta());
  // Going from Calm to Quick, 43 degrees per second more, takes about 1.1 seconds.
  const float wanted = !running ? 0 : quickLeft > 0 ? Quick : Calm, step = SpeedUp * Time::Delta();
  speed += Clamp(wanted - speed, -step, step);
  if (speed == 0) return;
  angle = std::fmod(angle + speed * Time::Delta(), 360.0f);
  HangGondolas();
}

void ParkWheel::HangGondolas() {
  if (wheel) wheel->SetLocalAngle(-angle);
  for (size_t i = 0; i < gondolas.size(); ++i) {
    if (!gondolas[i] || !wheel) continue;
    // Angles run clockwise from the top: with four gondolas and angle 0, the second is at 90
    // degrees, directly right of the hub. The wheel gets -angle to turn the same way.
    const float turn = (angle + 360.0f * float(i) / float(gondolas.size())) * DegToRad;
    gondolas[i]->SetLocalPosition(wheel->LocalPosition() + Vec3{std::sin(turn) * reach, std::cos(turn) * reach, 0});
  }
}

}  // namespace QX::Vesk::Lurra
