#include "game/content/Belvane/DeepSea/Submarine.h"

#include <algorithm>

#include "engine/time/Time.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float Inertia = 0.5f;   // seconds
constexpr float SlowsDown = 0.2f; // of its way before an end
constexpr float Slowest = 0.2f;

}  // namespace

void Submarine::Describe(Description& d) {
  Component::Describe(d);
  d("way", way)("cruising", cruising)("hurry", hurry)("Play", &Submarine::Play)("Pause", &Submarine::Pause);
}

void Submarine::Steer() {
  if (!runs) return;
  heading = IsOnTheRight() ? -1 : 1;
  isSteered = true;
}

void Submarine::Update() {
  if (!runs) return;
  if (!start) start = Owner().LocalPosition();
  const float left = heading > 0 ? 1 - at : at;
  const float wanted = heading / (isSteered ? hurry : cruising) * std::clamp(left / SlowsDown, Slowest, 1.0f);
  speed += (wanted - speed) * std::min(Time::Delta() / Inertia, 1.0f);
  at = Clamp01(at + speed * Time::Delta());
  Owner().SetLocalPosition(*start + way * at);
  if (at != (heading > 0 ? 1 : 0)) return;
  heading = -heading;
  isSteered = false;
}

void DeepSeaRudder::AnswerTap() {
  auto* submarine = Component::Owner().GetAbove<Submarine>();
  if (Rock(submarine && submarine->IsOnTheRight() ? "RudderTurnsLeft" : "RudderTurns") && submarine) submarine->Steer();
}

}  // namespace QX::Vesk::Belvane
