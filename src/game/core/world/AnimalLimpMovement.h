#pragma once
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionAreaAttachSlot;
class ItemDraggable;

/// An arm or a leg. It trails behind when its body moves and swings back when that rests, reaches out for what
/// hovers over its hand, and can be locked in a pose.
///
/// Angles are the directions in which the limb points, in degrees from 0 (right) by 90 (up) to 360; -1: none.
class AnimalLimpMovement : public Component, public IInitializeable {
  DESCRIBED(AnimalLimpMovement, Component, "QX.Vesk.Core.AnimalLimpMovement")
 public:
  struct MovementLimits {
    float upperBoundAngle = 360, lowerBoundAngle = 0;  ///< between these it swings freely
    float defaultAngle = 270;
    /// Where it stops when it would leave them, by the way that the body moves. The upper one is also how it
    /// is held when standing.
    float moveLeftLimit = 0, moveRightLimit = 180, moveUpLimit = 270, moveDownLimit = 90;
    void Describe(Description& d);
  };

  void Initialize() override;
  void Lock() { locked = true; }
  void Unlock();
  void LockToNormal();
  void LockToSit() { LockTo(lockedSitRotation); }      ///< as sleep and ring: without such an angle it stays free
  void LockToSleep() { LockTo(lockedSleepRotation); }
  void LockToStand();
  void LockToSwim();
  void LockToSwimRing() { LockTo(swimRotation); }
  void LockToAngle(float targetAngle);                 ///< -1: where it was going
  void LockToHold();
  void UnlockHold() { holdingItem = false; }
  void ReachItem();
  void StopReaching();
  void SetMoveSensitivity(float sensitivity) { moveSensitivity = sensitivity; }
  void OnItemHoveredOver(ItemDraggable* /*item*/) { ReachItem(); }

  float DefaultAngle() const { return dragLimits.defaultAngle; }
  bool Locked() const { return locked; }

  void LateUpdate() override;
  void OnDestroy() override { moveTweener.Kill(); }

 private:
  void LockTo(float angle);
  void Swing();
  float SwingAngle(Vec2 movement) const;

  Ref<SceneObject> referenceBody;        ///< whose motion swings it
  Ref<ActionAreaAttachSlot> attachSlot;  ///< the hand
  MovementLimits dragLimits;
  float moveSpeedFactor = 1;             ///< how readily it follows
  float lockedSitRotation = -1, lockedSleepRotation = -1, lockedReachItemRotation = -1;
  float moveSensitivity = 0.1f;          ///< units a step; a slower body doesn't swing it
  float swimRotation = 1;
  float startDelay = 0;                  ///< before it begins to swim
  float sensitivity = 0.2f;              ///< of the way, each step
  Vec2 lastPos;
  Quaternion targetRotation, defaultRotation;
  bool reachingToItem = false, holdingItem = false, locked = false;
  Tween moveTweener;
};

}  // namespace QX::Vesk::Core
