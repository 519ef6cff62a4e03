/*
 * Poses a friend by locking or freeing his limbs, shifting his legs to suit the seat, and turning
 * his body for sleep. The place of the legs depends on the pose, the room below the seat and the
 * body's scale, so a change to one of these places them again. Lying down and getting up share one
 * tween: a new turn replaces the running one, and what follows a turn, the sleep effect or the
 * event for being upright, waits for its end.
 */
#include "game/core/world/AnimalLimpManager.h"

#include <algorithm>

#include "game/core/world/AnimalLimpMovement.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

/// The legs of a sitting friend are lowered by up to this many units, as if his knees were nearer to the viewer.
constexpr float KneeDrop = 0.14f;

}  // namespace

void AnimalLimpManager::Describe(Description& d) {
  Component::Describe(d);
  d("bodyTransform", bodyTransform)("torsoTransform", torsoTransform)("headTransform", headTransform)("limps", limps);
  d("leftArm", leftArm)("rightArm", rightArm)("sleepParticleLeft", sleepParticleLeft);
  d("sleepParticleRight", sleepParticleRight)("sleepParticleStand", sleepParticleStand);
  d("sleepTweenDuration", sleepTweenDuration)("childBodyScale", childBodyScale)("normalBodyScale", normalBodyScale);
}

void AnimalLimpManager::Initialize() {
  for (AnimalLimpMovement* limp : limps)
    if (limp) limp->Initialize();
}

void AnimalLimpManager::Reset() {
  // Starts the turn upright and completes it at once, so that no time passes until the friend is
  // upright.
  RotateToNormal();
  FinishTurn();
  StopParticle();
}

void AnimalLimpManager::SetPose(AnimalPose pose, float angle) {
  // Only the pose is compared, so another angle for an arm already locked in this pose has no
  // effect.
  if (pose == currentPose) return;
  currentPose = pose;
  // These poses lock one arm and leave the other limbs as they are. They return before
  // OnPoseChanged is raised.
  if (pose == AnimalPose::LeftArmLocked || pose == AnimalPose::RightArmLocked) {
    AnimalLimpMovement* arm = pose == AnimalPose::LeftArmLocked ? leftArm : rightArm;
    if (arm) arm->LockToAngle(angle);
    return;
  }
  for (AnimalLimpMovement* limp : limps) {
    if (!limp) continue;
    switch (pose) {
      case AnimalPose::Sit: limp->LockToSit(); break;
      case AnimalPose::Sleep: limp->LockToSleep(); break;
      case AnimalPose::Stand: limp->LockToStand(); break;
      case AnimalPose::Swim: limp->LockToSwim(); break;
      case AnimalPose::LockedNormal: limp->LockToNormal(); break;
      case AnimalPose::SwimmingRing: limp->LockToSwimRing(); break;
      default: limp->Unlock();
    }
  }
  // The legs are placed before the event, so that its listeners find them in their new position.
  PlaceLegs();
  OnPoseChanged();
}

void AnimalLimpManager::SetLegRoom(float room) {
  legRoom = room;
  PlaceLegs();
}

// Moves the legs of a sitting friend so that his feet touch the floor or get close to it. On a low seat, this moves the legs up
// behind the lap.
void AnimalLimpManager::PlaceLegs() {
  float shift = 0;
  if (currentPose == AnimalPose::Sit && torsoTransform && bodyTransform) {
    const float seat = torsoTransform->LocalPosition().y, scale = std::max(bodyTransform->LocalScale().y, 0.1f);
    // Dividing by the scale turns the room into the body's own units. With the seat at 1 and scale
    // 1, a room of 100 is cut to 1.14 and lowers the legs by 0.14; a room of 0.4 raises them by
    // 0.6.
    shift = seat - std::clamp(legRoom / scale, 0.0f, seat + KneeDrop);
  }
  for (AnimalLimpMovement* limp : limps) {
    if (!limp || limp == leftArm.Get() || limp == rightArm.Get()) continue;
    Vec3 place = limp->Owner().LocalPosition();
    // Adds only the difference from the last shift, so repeated calls don't add up. Going from
    // -0.14 to 0.6 moves the legs by 0.74, and a shift of 0 brings them back.
    place.y += shift - legShift;
    limp->Owner().SetLocalPosition(place);
  }
  legShift = shift;
}

void AnimalLimpManager::SetSize(bool child, float scale) {
  isChild = child;
  if (headTransform) headTransform->SetLocalPosition({0, headPosition, 0});
  if (scale <= 0) scale = child ? childBodyScale : normalBodyScale;
  if (bodyTransform) bodyTransform->SetLocalScale({scale, scale, scale});
  PlaceLegs();
}

void AnimalLimpManager::SetHandsMoveSensitivity(float sensitivity) {
  for (AnimalLimpMovement* arm : {leftArm.Get(), rightArm.Get()})
    if (arm) arm->SetMoveSensitivity(sensitivity);
}

// Lying down and getting up

void AnimalLimpManager::RotateToSleep(AnimalSleepDirection direction) {
  bodyTween.Kill();
  if (!bodyTransform) return;
  bodyTween = tween::TurnLocal(bodyTransform, direction == AnimalSleepDirection::Left ? 90 : -90, sleepTweenDuration);
  bodyTween.OnComplete([self = Ref<AnimalLimpManager>(this), direction] {
    if (self) self->PlayAnimalSleepParticle(direction);
  });
}

void AnimalLimpManager::RotateToNormal() {
  StopParticle();
  bodyTween.Kill();
  if (!bodyTransform) return;
  bodyTween = tween::TurnLocal(bodyTransform, 0, sleepTweenDuration);
  bodyTween.OnComplete([self = Ref<AnimalLimpManager>(this)] {
    if (!self) return;
    // Cleared before the event is raised, as a listener may start a new turn, whose tween would
    // otherwise be lost.
    self->bodyTween = {};
    self->onAnimalRotateToNormalHandler();
  });
}

// Completes a copy of the handle, because the callbacks at the end of a turn assign to
// `bodyTween`.
void AnimalLimpManager::FinishTurn() { Tween(bodyTween).Complete(); }

void AnimalLimpManager::PlayAnimalSleepParticle(AnimalSleepDirection direction) {
  bodyTween = {};
  // The sides are crossed: a friend who lies to the right uses the left effect, and the other way
  // round.
  auto& effect = direction == AnimalSleepDirection::Right  ? sleepParticleLeft
                 : direction == AnimalSleepDirection::Left ? sleepParticleRight
                                                           : sleepParticleStand;
  // The standing effect isn't started again while it plays; the other two are played on each call.
  if (effect && !(direction == AnimalSleepDirection::Stand && effect->IsPlaying())) effect->Play();
}

void AnimalLimpManager::StopParticle() {
  for (EffectController* effect : {sleepParticleLeft.Get(), sleepParticleRight.Get(), sleepParticleStand.Get()})
    if (effect) effect->Stop();
}

// A turn still running would otherwise go on moving the body after this component is gone.
void AnimalLimpManager::OnDestroy() { bodyTween.Kill(); }

}  // namespace QX::Vesk::Core
