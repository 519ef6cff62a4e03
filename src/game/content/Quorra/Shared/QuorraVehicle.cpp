/*
 * Moves a vehicle sideways and rolls its tyres to match. StartDrive and StopDrive just set the
 * goal; Update brings the speed closer to it in each step, then Move shifts the vehicle and passes
 * the same velocity to each tyre.
 */
#include "game/content/Quorra/Shared/QuorraVehicle.h"

#include <cmath>
#include <numbers>

#include "engine/data/Log.h"
#include "engine/drawing/Renderer.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Quorra {

void QuorraVehicleTyre::Describe(Description& d) { Component::Describe(d); }

float QuorraVehicleTyre::Radius() {
  if (radius) return *radius;
  const auto renderers = Owner().GetAllBelow<Renderer>();
  if (renderers.empty()) Log::Warning("QuorraVehicleTyre: no tyre render found under " + Name() + " !");
  // The result is kept even if it is 0, so the warning comes once and such a tyre never rolls.
  // Later scaling isn't noticed.
  radius = renderers.empty() ? 0 : renderers.front()->WorldBounds().Size().x / 2;
  return *radius;
}

void QuorraVehicleTyre::Roll(float linearVelocity) {
  if (Radius() <= 0) return;
  // Turns per second times 360: with radius 0.5 and velocity 3.14, the tyre makes about one turn,
  // 360 degrees, per second.
  angularVelocity = linearVelocity / (Radius() * 2 * std::numbers::pi_v<float>) * 360;
  Owner().SetLocalAngle(Owner().LocalAngle() - angularVelocity * Time::Delta());
}

void QuorraVehicle::Describe(Description& d) {
  Component::Describe(d);
  d("maxSpeed", maxSpeed)("acceleration", acceleration)("tyres", tyres)("StopDrive", &QuorraVehicle::StopDrive);
  d("StartDrive", &QuorraVehicle::StartDrive);
}

void QuorraVehicle::StartDrive(bool left) {
  driving = true;
  direction = left ? -1 : 1;
}

void QuorraVehicle::StopDrive() { driving = false; }

float QuorraVehicle::StoppingDistance() const {
  // This is v² / 2a: speed 4 and acceleration 2 give 4 units.
  return acceleration > 0 ? currentSpeed * currentSpeed / acceleration * 0.5f : 0;
}

void QuorraVehicle::Update() {
  if (!driving && currentSpeed <= 0) return;
  const float goal = driving ? maxSpeed : 0, step = acceleration * Time::Delta();
  // The clamp prevents overshooting: when braking from 0.1 with a step of 0.5, the speed lands on
  // 0 and the next Update returns early.
  currentSpeed += Clamp(goal - currentSpeed, -step, step);
  Move(currentSpeed * direction);
}

void QuorraVehicle::Move(float velocity) {
  Owner().SetPosition(Position() + Vec3(velocity * Time::Delta(), 0, 0));
  for (QuorraVehicleTyre* tyre : tyres) if (tyre) tyre->Roll(velocity);
}

}  // namespace QX::Vesk::Quorra
