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

/// A little plane on its stand. Whoever sits down in it flies: it lifts off, bobs on the air and can be pulled about
/// the sky, until the seat is empty again.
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
  void FlyIntoView();  ///< out from behind buttons, and from where the friends' room was open: nobody would find it there
  void FlyBack(float seconds);
  void TurnPropeller(bool on);
  void DropHandItems(ItemDraggable* item);
  void SortHere();
  ItemDraggable* Rider() const;
  static SceneObject* Named(const Ref<SceneObject>& set, SceneObject* plane, const char* name);

  Ref<OstrelOstrel1CarAttachArea> animalAttachArea;
  Ref<SceneObject> originalPosition, flyPosition;  ///< found by their names when unset
  Ref<SceneObject> thePlane;                       ///< what moves and shrinks
  Ref<SceneObject> propeller, turningPropeller;    ///< the second one is shown while somebody sits in it
  Ref<SceneObject> below;                          ///< catches whoever's feet hang below the small plane in the air
  bool isFly = false;
  Ref<QXDrag2D> currentDrag;
  Ref<Collider2D> currentDragCollider;
  Ref<ItemDraggable> currentAttachItem;
};

}  // namespace QX::Vesk::Belvane
