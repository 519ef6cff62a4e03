/*
 * Turns wheels by measuring how far an object has moved since the last measurement. In LateUpdate,
 * while driving, CheckSpeed turns that step into a signed speed, smooths it and passes it to each
 * tyre's Roll. Initialize must run first, as it builds the tyre list.
 */
#include "game/core/scenes/props/VeskVehicle.h"

#include "engine/time/Time.h"

namespace QX::Vesk::Core {

VeskVehicleTyre::VeskVehicleTyre(Renderer* renderer) : myTransform(&renderer->Owner()) { SetRadius(renderer); }

void VeskVehicleTyre::SetRadius(const Renderer* tyreRender) { radius = tyreRender->WorldBounds().Size().x; }

void VeskVehicleTyre::Roll(float linearVelocity) {
  if (radius <= 0 || !myTransform) return;  // the wheel has no picture or was destroyed
  angularVelocity = linearVelocity / (2 * Pi * radius) * 360;
  myTransform->SetLocalRotation(myTransform->LocalRotation() * Quaternion::Turn(-angularVelocity * Time::Delta()));
}

void VeskVehicle::Describe(Description& d) {
  Component::Describe(d);
  d("autoStart", autoStart)("tyres", tyres);
  d("ToggleDrive", &VeskVehicle::ToggleDrive);
}

void VeskVehicle::Start() {
  if (!autoStart) return;
  Initialize();
  driving = true;
}

void VeskVehicle::Initialize() {
  if (initialized) return;
  for (Renderer* tyre : tyres) if (tyre) tyreList.emplace_back(tyre);
  // Overwrites a vehicle set earlier, so call SetVehicleTransform after the first Initialize.
  SetVehicleTransform(&Owner());
  initialized = true;
}

void VeskVehicle::SetVehicleTransform(SceneObject* vehicle) {
  vehicleTransform = vehicle;
  // Measuring starts here, so the distance between the old and the new vehicle doesn't count as
  // movement.
  if (vehicle) previousPosition = vehicle->Position();
}

void VeskVehicle::LateUpdate() {
  if (driving) CheckSpeed();
}

void VeskVehicle::CheckSpeed() {
  if (!vehicleTransform || Time::Delta() <= 0) return;  // the game is paused
  const Vec3 position = vehicleTransform->Position();
  deltaPosition = position - previousPosition;
  // Only x decides the direction: a step of (-3, 4, 0) counts as -5, and one straight up as
  // positive.
  speedData.Append(deltaPosition.x < 0 ? -deltaPosition.Length() : deltaPosition.Length());
  ApplySpeedForTyres(speedData.Average() / Time::Delta());
  previousPosition = position;
}

void VeskVehicle::ApplySpeedForTyres(float speed) {
  for (auto& tyre : tyreList) tyre.Roll(speed);
}

}  // namespace QX::Vesk::Core
