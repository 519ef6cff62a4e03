#include "game/content/Belvane/DeepSea/Submarine.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/time/Time.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float Inertia = 0.5f;  // seconds

}  // namespace

void Submarine::Describe(Description& d) {
  Component::Describe(d);
  d("way", way)("cruising", cruising)("hurry", hurry)("Play", &Submarine::Play)("Pause", &Submarine::Pause);
}

float Submarine::At() const { return (1 - std::cos(ways * std::numbers::pi_v<float>)) / 2; }

void Submarine::Steer() {
  if (!runs) return;
  const bool isOnItsWayRight = std::fmod(std::floor(ways), 2.0f) == 0;
  if (isOnItsWayRight == IsOnTheRight()) ways = -ways, speed = -speed;  // the same place and pace, on the way back
  hurriesTo = std::ceil(ways);
}

void Submarine::Update() {
  if (!runs) return;
  if (!start) {
    start = Owner().LocalPosition();
    ways = static_cast<float>(std::fmod(Time::Now() / cruising, 2));
    speed = 1 / cruising;
  }
  speed += (1 / (ways < hurriesTo ? hurry : cruising) - speed) * std::min(Time::Delta() / Inertia, 1.0f);
  ways += speed * Time::Delta();
  Owner().SetLocalPosition(*start + way * At());
}

void DeepSeaRudder::AnswerTap() {
  auto* submarine = Component::Owner().GetAbove<Submarine>();
  if (Rock(submarine && submarine->IsOnTheRight() ? "RudderTurnsLeft" : "RudderTurns") && submarine) submarine->Steer();
}

}  // namespace QX::Vesk::Belvane
