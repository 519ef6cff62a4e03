#pragma once
#include "engine/math/Curve.h"
#include "engine/objects/WiredEvent.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A trampoline. It throws friends and things in an arc to a random point of a landing line. A finger can catch them in flight.
class VeskBounceSlot : public ActionAreaAttachSlot {
  DESCRIBED(VeskBounceSlot, ActionAreaAttachSlot, "QX.Vesk.Core.VeskBounceSlot")
 public:
  WiredEvent<> OnBounce;

  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }
  virtual void TriggerBounce(ItemDraggable* item);
  void Throw(ItemDraggable* item);
  void SetTweenParent(ItemDraggable* item);
  void HandleOnItemDragStart(ItemDraggable* item);
  void OnMoveFinish(ItemDraggable* item);
  void ResetTweenTransform();

 protected:
  float bounceHeight = 10;              ///< height of the arc above a straight line, in units
  float bounceDuration = 1;             ///< seconds until the first landing
  float secondBounceFactor = 0;         ///< length and height of a second bounce, as a share of the first; 0: none
  bool rotateWhenBoucing = false;       ///< true: things turn around once in flight
  std::vector<Ref<EdgeCollider2D>> landingAreas;  ///< the lines on which things land; empty: nothing is thrown
  std::string bounceSound;
  Curve jumpCurve;                      ///< easing of the flight; empty: constant speed

 private:
  Tween Fly(Vec3 from, Vec3 to, float height, float seconds);
  void LandAll();
  Sequence flight;
  Ref<SceneObject> tweenTransform;      ///< carries the thing in flight, as its parent
};

}  // namespace QX::Vesk::Core
