#pragma once
#include "engine/math/Curve.h"
#include "engine/objects/WiredEvent.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

/// A trampoline: what is put on it flies off in a high arc, to any point of one of its landing lines, and drops
/// there. It can be caught on the way.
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
  float bounceHeight = 10;              ///< of the arc's middle above the straight line
  float bounceDuration = 1;             ///< seconds
  float secondBounceFactor = 0;         ///< 0.5: once more, half as far and high; 0: only once
  bool rotateWhenBoucing = false;       ///< once around
  std::vector<Ref<EdgeCollider2D>> landingAreas;  ///< without any, nothing is thrown
  std::string bounceSound;
  Curve jumpCurve;                      ///< the ease of both arcs; empty: an even pace

 private:
  Tween Fly(Vec3 from, Vec3 to, float height, float seconds);
  void LandAll();
  Sequence flight;
  Ref<SceneObject> tweenTransform;      ///< carries what flies
};

}  // namespace QX::Vesk::Core
