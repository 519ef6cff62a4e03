#pragma once
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QXCommon {
class QXDrag;
class QXDrag2D;
}  // namespace QXCommon
namespace QX::Vesk::Core {
class ActionAreaAttach;
class ItemDraggable;
class OstrelOstrel1CarAttachArea;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

/// A small plane on a stand. While a friend sits in it, it flies, and a finger can drag it about the sky.
class BeachFlyPlane : public SaveableObjectStatic {
  DESCRIBED(BeachFlyPlane, SaveableObjectStatic, "QX.Vesk.Belvane.BeachFlyPlane")
 public:
  bool IsFlying() const { return isFly; }
  void SetDragState(bool bCanDrag);

  void Initialize() override;
  void Reset() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void OnRiderAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnRiderInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnRiderDetached(ActionAreaAttach* area, ItemDraggable* item);
  void OnPlaneDragStart(QXDrag* drag);
  void OnPlaneDragEnd(QXDrag* drag);
  void TakeOff();
  void FlyIntoView();  ///< Called after a drag. Moves the plane up or down until it is fully visible.
  void FlyBack(float seconds);
  void TurnPropeller(bool on);
  void DropHandItems(ItemDraggable* item);
  void SortHere();
  ItemDraggable* Rider() const;
  static SceneObject* Named(const Ref<SceneObject>& set, SceneObject* plane, const char* name);

  Ref<OstrelOstrel1CarAttachArea> animalAttachArea;
  /// Where the plane stands and where it flies. If null, they are found by their names.
  Ref<SceneObject> originalPosition, flyPosition;
  Ref<SceneObject> thePlane;                       ///< the part that flies
  Ref<SceneObject> propeller, turningPropeller;    ///< the propeller at rest and in flight
  Ref<SceneObject> below;                          ///< area below the flying plane; friends who are dropped there get in
  bool isFly = false;
  Ref<QXDrag2D> currentDrag;
  Ref<Collider2D> currentDragCollider;
  Ref<ItemDraggable> currentAttachItem;
};

}  // namespace QX::Vesk::Belvane
