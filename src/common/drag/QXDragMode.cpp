/*
 * Turns the way that is left to a target into a velocity for the current step. A mode asks for it
 * anew in each step, as the way shrinks. The results are divided by Time::Delta(), so the step
 * must not be zero.
 */
#include "common/drag/QXDragMode.h"

#include <cmath>

#include "common/drag/QXDrag.h"
#include "common/drag/Rotations.h"
#include "common/maths/Vector3Extensions.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

/// Returns the angular velocity that turns an object by `part` of the rotation `way` in one step, in radians a second.
Vec3 AngularVelocity(const Quaternion& way, float part) {
  const Vec3 degrees = Rotations::Blend({}, way, part).ToEuler();
  const auto speed = [](float angle) { return AngleBetween(0, angle) * DegToRad / Time::Delta(); };
  return {speed(degrees.x), speed(degrees.y), speed(degrees.z)};
}

}  // namespace

Vec3 QXDragMode::GetTargetVelocity(Vec3 targetPosition) const {
  const Vec3 way = targetPosition - drag.Position();
  // With 3 units to go, a `moveSpeed` of 1 gives 30 units a second, or 0.6 units in a step of 0.02
  // seconds. The cap of 3 / 0.02 = 150 takes effect above a `moveSpeed` of 5.
  return Vector3Extensions::CopyClampMagnitude(way * drag.settings.moveSpeed * QXDragSettings::constSpeedMultiplier, 0,
                                               way.Length() / Time::Delta());
}

Vec3 QXDragMode::GetTargetAngularVelocity(Vec3 targetNormal) const {
  const Quaternion way = drag.Owner().Rotation().Inverse() * Rotations::Look(-targetNormal);
  // `rotationSpeed` is the part turned in one step, however long it lasts: at 0.2, a way of 90
  // degrees gives 18.
  return AngularVelocity(way, drag.settings.rotationSpeed);
}

Vec3 QXDragMode::GetTargetAngularVelocity(const Quaternion& targetRotation) const {
  // Here `moveSpeed` is the part, so 1 asks for the whole remaining turn in one step.
  return AngularVelocity(drag.Owner().Rotation().Inverse() * targetRotation, drag.settings.moveSpeed);
}

}  // namespace QXCommon
