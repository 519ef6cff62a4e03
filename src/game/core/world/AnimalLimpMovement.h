#pragma once
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionAreaAttachSlot;
class ItemDraggable;

/// An arm or a leg. It trails behind when the body moves, and swings back when the body rests. An arm reaches for a thing that is
/// held over its hand. Poses lock the limb at an angle.
///
/// An angle is the direction in which the limb points, in degrees: 0 is right, 90 up, 270 down. -1: there is none.
class AnimalLimpMovement : public Component, public IInitializeable {
  DESCRIBED(AnimalLimpMovement, Component, "QX.Vesk.Core.AnimalLimpMovement")
 public:
  struct MovementLimits {
    float upperBoundAngle = 360, lowerBoundAngle = 0;  ///< the limb swings freely between these angles
    float defaultAngle = 270;
    /// A limb that would swing out of bounds gets the angle for the body's movement. The pose `Stand` always uses `moveUpLimit`.
    float moveLeftLimit = 0, moveRightLimit = 180, moveUpLimit = 270, moveDownLimit = 90;
    void Describe(Description& d);
  };

  void Initialize() override;
  void Lock() { locked = true; }
  void Unlock();
  void LockToNormal();
  /// LockToSit, LockToSleep and LockToSwimRing do nothing if the limb has no angle for the pose.
  void LockToSit() { LockTo(lockedSitRotation); }
  void LockToSleep() { LockTo(lockedSleepRotation); }
  void LockToStand();
  void LockToSwim();
  void LockToSwimRing() { LockTo(swimRotation); }
  void LockToAngle(float targetAngle);  ///< -1: the limb keeps its present target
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

  Ref<SceneObject> referenceBody;        ///< the body whose movement makes the limb swing
  Ref<ActionAreaAttachSlot> attachSlot;  ///< the hand of an arm; null for a leg
  MovementLimits dragLimits;
  float moveSpeedFactor = 1;             ///< how quickly the limb swings with the body
  float lockedSitRotation = -1, lockedSleepRotation = -1, lockedReachItemRotation = -1;
  float moveSensitivity = 0.1f;          ///< the limb only swings if the body moves more than this in a step, in units
  float swimRotation = 1;
  float startDelay = 0;                  ///< seconds before the limb begins to swim
  float sensitivity = 0.2f;              ///< share of the remaining turn that the limb makes in a step
  Vec2 lastPos;
  Quaternion targetRotation, defaultRotation;
  bool reachingToItem = false, holdingItem = false, locked = false;
  Tween moveTweener;
};

}  // namespace QX::Vesk::Core
