/*
 * Carries out each step of a drag, either by changing the transform directly or by giving a body a
 * velocity. The moving modes head for the target point, while the rotating ones pass it to
 * QXDragTurn, which adds up how far the finger has circled. For bodies, StartDragging takes
 * gravity away, and StopDragging limits the speed and then restores gravity, so the two belong in
 * pairs.
 */
#include "common/drag/QXDragModes.h"

#include "common/drag/QXDrag.h"
#include "common/drag/Rotations.h"
#include "common/maths/Vector3Extensions.h"
#include "common/maths/Vector3Helper.h"
#include "engine/time/Time.h"

namespace QXCommon {

void QXDragModeMoveTransform::QXUpdate(const Target& position, const Target& normal) {
  const float time = Time::Delta();
  // The velocity methods below divide by the step time, so a step of 0 must end here.
  if (time == 0) return;
  SceneObject& object = drag.Owner();
  if (position) object.Move(GetTargetVelocity(*position) * time);
  if (!drag.settings.alignWithSurfaceNormals || !normal) return;
  const Vec3 degrees = GetTargetAngularVelocity(*normal) * RadToDeg * time;
  object.SetRotation((object.Rotation() * Quaternion::Euler(degrees)).Normalized());
}

std::optional<Quaternion> QXDragTurn::Follow(const QXDrag& drag, const QXDragMode::Target& position,
                                             const QXDragMode::Target& normal) {
  // Stored even if empty: after a gap, the next step has no previous point and returns nothing, so
  // the object doesn't turn by the angle that was skipped.
  const auto last = std::exchange(lastTargetPosition, position);
  if (!last || !position || !normal) return std::nullopt;
  const Vec3 middle = drag.Position();
  const float angle = Vector3Helper::GetAngleInPlane(*last - middle, *position - middle, *normal);
  // The target adds up apart from the object's real rotation, which may lag behind. Starting from
  // the real one each time would lose the part not turned yet.
  if (!targetRotation) targetRotation = drag.Owner().Rotation();
  // With a normal of (0, 0, 1), circling by 10 degrees at a `rotationSpeed` of 0.2 turns the
  // target by 2 degrees around z.
  const Vec3 degrees = normal->Normalized() * angle * drag.settings.rotationSpeed;
  return targetRotation = (*targetRotation * Quaternion::Euler(degrees)).Normalized();
}

void QXDragModeRotate::QXUpdate(const Target& position, const Target& normal) {
  const auto target = turn.Follow(drag, position, normal);
  if (!target) return;
  // At 60 steps a second and a `moveSpeed` of 1, this is 1/6 of the remaining turn.
  const float part = drag.settings.moveSpeed * Time::Delta() * QXDragSettings::constSpeedMultiplier;
  drag.Owner().SetRotation(Rotations::Blend(drag.Owner().Rotation(), *target, part));
}

QXDragModePhysics::QXDragModePhysics(QXDrag& drag, QXDragModeType type)
    : QXDragMode(drag, type), rigidbody2D(drag.Get<Body2D>()), rigidbody(drag.Get<Body3D>()) {}

void QXDragModePhysics::SetVelocity(Vec3 velocity) {
  if (rigidbody2D) rigidbody2D->SetVelocity(velocity.XY());
  if (rigidbody) rigidbody->velocity = velocity;
}

// A 2D body takes only the turn around z, and `maxAngularVelocity` doesn't limit it.
void QXDragModePhysics::SetSpin(Vec3 spin) {
  if (rigidbody2D) rigidbody2D->SetSpin(spin.z);
  if (rigidbody) rigidbody->spin = Vector3Extensions::CopyClampMagnitude(spin, 0, maxAngularVelocity);
}

// Saves the old gravity while switching it off. A second start without a stop between them would
// save the switched-off state instead.
void QXDragModePhysics::StartDragging() {
  if (rigidbody2D) gravityScaleBeforeDrag = std::exchange(rigidbody2D->gravityScale, 0.0f);
  if (rigidbody) gravityActivatedBeforeDrag = std::exchange(rigidbody->useGravity, false);
}

// Also called by the destructor, for a mode that is replaced during a drag. The saved values are
// emptied, so that a later call can't overwrite gravity that was changed since.
void QXDragModePhysics::GiveGravityBack() {
  if (rigidbody2D && gravityScaleBeforeDrag) rigidbody2D->gravityScale = *gravityScaleBeforeDrag;
  if (rigidbody && gravityActivatedBeforeDrag) rigidbody->useGravity = *gravityActivatedBeforeDrag;
  gravityScaleBeforeDrag = {};
  gravityActivatedBeforeDrag = {};
}

void QXDragModePhysics::StopDragging() {
  const float speed = drag.settings.maxReleaseSpeed, spin = drag.settings.maxReleaseAngularSpeed;
  if (rigidbody2D) {
    // Shortens the velocity but keeps its direction: with a limit of 50, a speed of 80 becomes 50,
    // and 30 stays.
    rigidbody2D->SetVelocity(Vector3Extensions::CopyClampMagnitude(rigidbody2D->Velocity(), 0, speed).XY());
    rigidbody2D->SetSpin(Clamp(rigidbody2D->Spin(), -spin, spin));
  }
  if (rigidbody) {
    rigidbody->velocity = Vector3Extensions::CopyClampMagnitude(rigidbody->velocity, 0, speed);
    rigidbody->spin = Vector3Extensions::CopyClampMagnitude(rigidbody->spin, 0, spin);
  }
  GiveGravityBack();
}

void QXDragModeMovePhysics::QXFixedUpdate(const Target& position, const Target& normal) {
  if (position) SetVelocity(GetTargetVelocity(*position));
  if (drag.settings.alignWithSurfaceNormals && normal) SetSpin(GetTargetAngularVelocity(*normal));
}

void QXDragModeRotatePhysics::QXFixedUpdate(const Target& position, const Target& normal) {
  if (const auto target = turn.Follow(drag, position, normal)) SetSpin(GetTargetAngularVelocity(*target));
}

void QXDragModeRotatePhysics::StopDragging() {
  QXDragModePhysics::StopDragging();
  // The next drag then starts from the rotation that the object has by that time, not from the old
  // target.
  turn.Forget();
}

}  // namespace QXCommon
