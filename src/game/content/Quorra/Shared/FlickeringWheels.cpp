/*
 * Advances an angle kept by the caller and turns all the wheels by one amount derived from it, the
 * speed and the frame time.
 */
#include "game/content/Quorra/Shared/FlickeringWheels.h"

#include "engine/time/Time.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float StepAngle = 60, SpeedFactor = 10;

}  // namespace

void TurnFlickering(std::initializer_list<SceneObject*> wheels, Quaternion& targetRotation, float speed) {
  // Each call adds 60 degrees whatever the frame time, so the orientation repeats after six calls.
  targetRotation = targetRotation * Quaternion::Turn(StepAngle);
  const Quaternion turn = Quaternion::Turn(targetRotation.Angle() * -speed * SpeedFactor * Time::Delta());
  for (SceneObject* wheel : wheels)
    if (wheel) wheel->SetLocalRotation(wheel->LocalRotation() * turn);
}

}  // namespace QX::Vesk::Quorra
