/*
 * Turns a limb towards a target rotation by a share of the way in each step. While the limb is
 * neither locked, holding nor reaching, LateUpdate takes the target from the reference body's
 * movement since the last step; otherwise the target is left to the pose, the grip, the reach or
 * the swim tween. Initialize has to run first, because it works out the resting rotation and lets
 * an item that hovers over the hand start a reach.
 */
#include "game/core/world/AnimalLimpMovement.h"

#include <cmath>

#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {
namespace {

constexpr float None = -1;
constexpr float SwimTime = 1;
constexpr float ReachTime = 0.5f;

/// Interpolates linearly between two rotations, the shorter way round.
Quaternion Blend(const Quaternion& a, const Quaternion& b, float t) {
  // Swing passes distance times speed factor, which can exceed 1 and would overshoot `b`.
  t = Clamp01(t);
  // A quaternion and its negative are the same rotation. A negative dot product means that `b`
  // lies on the far side, so its weight is negated.
  const float side = a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w < 0 ? -t : t;
  const float rest = 1 - t;
  return Quaternion{a.x * rest + b.x * side, a.y * rest + b.y * side, a.z * rest + b.z * side, a.w * rest + b.w * side}
      .Normalized();
}

}  // namespace

void AnimalLimpMovement::MovementLimits::Describe(Description& d) {
  d("upperBoundAngle", upperBoundAngle)("lowerBoundAngle", lowerBoundAngle)("defaultAngle", defaultAngle);
  d("moveLeftLimit", moveLeftLimit)("moveRightLimit", moveRightLimit)("moveUpLimit", moveUpLimit);
  d("moveDownLimit", moveDownLimit);
}

void AnimalLimpMovement::Describe(Description& d) {
  Component::Describe(d);
  d("referenceBody", referenceBody)("attachSlot", attachSlot)("dragLimits", dragLimits);
  d("moveSpeedFactor", moveSpeedFactor)("lockedSitRotation", lockedSitRotation);
  d("lockedSleepRotation", lockedSleepRotation)("lockedReachItemRotation", lockedReachItemRotation);
  d("moveSensitivity", moveSensitivity)("swimRotation", swimRotation)("startDelay", startDelay);
}

void AnimalLimpMovement::Initialize() {
  defaultRotation = Quaternion::Turn(dragLimits.defaultAngle);
  if (attachSlot) attachSlot->OnItemHoveringInArea.AddOnce(this, &AnimalLimpMovement::OnItemHoveredOver);
}

// Poses

void AnimalLimpMovement::Unlock() {
  locked = false;
  moveTweener.Kill();
}

void AnimalLimpMovement::LockTo(float angle) {
  if (angle == None) return;
  // A swim tween left running would overwrite the target set below.
  moveTweener.Kill();
  targetRotation = Quaternion::Turn(angle);
  locked = true;
}

void AnimalLimpMovement::LockToNormal() { LockTo(dragLimits.defaultAngle); }
void AnimalLimpMovement::LockToStand() { LockTo(dragLimits.moveUpLimit); }

// Locks in any case, whereas LockTo ignores -1.
void AnimalLimpMovement::LockToAngle(float targetAngle) {
  moveTweener.Kill();
  if (targetAngle > None) targetRotation = Quaternion::Turn(targetAngle);
  locked = true;
}

void AnimalLimpMovement::LockToSwim() {
  LockToNormal();
  const Quaternion far = Quaternion::Turn(swimRotation);
  // Way and return take SwimTime each, without end, until Unlock, LockTo, LockToAngle or OnDestroy
  // kills the tween. LockToNormal has already set the resting target, which holds during
  // `startDelay`.
  moveTweener = tween::Value([] { return 0.0f; },
                             [this, far](float way) { targetRotation = Blend(defaultRotation, far, way); }, 1, SwimTime)
                    .SetEase(Ease::Linear).SetDelay(startDelay).SetLoops(-1, LoopKind::Yoyo).SetTarget(this);
}

// Hands

void AnimalLimpMovement::LockToHold() {
  targetRotation = Quaternion::Turn(lockedReachItemRotation);
  holdingItem = true;
}

void AnimalLimpMovement::ReachItem() {
  // A hover during a reach is ignored and doesn't prolong it.
  if (locked || reachingToItem || lockedReachItemRotation == None) return;
  targetRotation = Quaternion::Turn(lockedReachItemRotation);
  reachingToItem = true;
  // If StopReaching was called early, its old timer is still pending and would cut this reach
  // short.
  CancelCall(&AnimalLimpMovement::StopReaching);
  CallLater(&AnimalLimpMovement::StopReaching, ReachTime);
}

void AnimalLimpMovement::StopReaching() {
  // A pose that was locked during the reach keeps its lock and its tween.
  if (!locked) Unlock();
  reachingToItem = false;
}

// Motion

float AnimalLimpMovement::SwingAngle(Vec2 movement) const {
  const Vec2 way = movement.Normalized();
  // The limb points against the movement: a step up (0, 1) gives -90 + 360 = 270, down. fmod turns
  // 360 into 0.
  const float angle = std::fmod(std::atan2(-way.y, -way.x) * RadToDeg + 360, 360.0f);
  auto& limits = dragLimits;
  if (limits.lowerBoundAngle <= angle && angle <= limits.upperBoundAngle) return angle;
  // The larger part of the movement decides; a tie counts as up or down.
  if (std::abs(movement.x) > std::abs(movement.y)) return movement.x < 0 ? limits.moveLeftLimit : limits.moveRightLimit;
  return movement.y < 0 ? limits.moveDownLimit : limits.moveUpLimit;
}

void AnimalLimpMovement::Swing() {
  const Vec2 movement = referenceBody ? referenceBody->Position().XY() - lastPos : Vec2{};
  const float distance = movement.Length();
  // The second test keeps a zero vector from being normalised when `moveSensitivity` is 0.
  if (distance > moveSensitivity && distance > 0)
    targetRotation = Blend(Owner().LocalRotation(), Quaternion::Turn(SwingAngle(movement)), distance * moveSpeedFactor);
  else
    targetRotation = defaultRotation;
}

void AnimalLimpMovement::LateUpdate() {
  if (!locked && !holdingItem && !reachingToItem) Swing();
  Owner().SetLocalRotation(Blend(Owner().LocalRotation(), targetRotation, sensitivity));
  // Also kept up while locked, or the first free step would see the whole way travelled since as
  // one movement.
  if (referenceBody) lastPos = referenceBody->Position().XY();
}

}  // namespace QX::Vesk::Core
