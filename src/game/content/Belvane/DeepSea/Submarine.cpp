#include "game/content/Belvane/DeepSea/Submarine.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/time/Time.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Belvane {
namespace {

// `Inertia`: seconds for a change of speed. `Braking`: seconds before the goal at which the submarine slows down.
constexpr float Inertia = 0.5f, Braking = 2;
constexpr float Arrived = 0.01f;              // the submarine has arrived when this share of the trip is left
constexpr float Ahead = 0.25f;                // how far the view is ahead of the submarine, as a share of the view's width

}  // namespace

void Submarine::Describe(Description& d) {
  Component::Describe(d);
  d("way", way)("trip", trip)("cruising", cruising)("trips", trips)("Play", &Submarine::Play)("Pause", &Submarine::Pause);
}

void Submarine::SendOffOrBack() {
  if (!runs) return;
  drivesOff = !drivesOff;
  leadsTheView = true;
}

void Submarine::Update() {
  if (!runs) return;
  if (!start) {
    start = Owner().LocalPosition();
    ways = static_cast<float>(std::fmod(Time::Now() / cruising, 2));
  }
  ways += Time::Delta() / cruising;
  Drive();
  const float cruised = (1 - std::cos(ways * std::numbers::pi_v<float>)) / 2;
  Owner().SetLocalPosition(*start + way * cruised + trip * driven);
  TakeTheViewAlong();
}

void Submarine::Drive() {
  const float left = (drivesOff ? 1.0f : 0.0f) - driven, fastest = 1 / trips;
  speed += (std::clamp(left / Braking, -fastest, fastest) - speed) * std::min(Time::Delta() / Inertia, 1.0f);
  driven += speed * Time::Delta();
  if (driven > 1 - Arrived) drivesOff = false;
}

/// Scrolls the view along with the submarine on a trip, until it is back or a finger touches the screen.
void Submarine::TakeTheViewAlong() {
  if (QXCommon::QXInput::TouchCount() > 0 || (!drivesOff && driven < Arrived)) leadsTheView = false;
  const auto* view = Camera::Main();
  if (!leadsTheView || !view) return;
  const float ahead = (drivesOff ? Ahead : -Ahead) * view->View().width;
  LocalSceneManager::Show(Owner().Position().XY() + Vec2{ahead, 0});
}

void DeepSeaRudder::AnswerTap() {
  auto* submarine = Component::Owner().GetAbove<Submarine>();
  if (Rock(submarine && submarine->DrivesOff() ? "RudderTurnsLeft" : "RudderTurns") && submarine) submarine->SendOffOrBack();
}

}  // namespace QX::Vesk::Belvane
