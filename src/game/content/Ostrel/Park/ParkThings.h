#pragma once
#include <vector>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/IKeepsThings.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/kinds/ItemWithLid.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
class EffectController;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

/// Flat; whoever lets go of it shuts it.
class OstrelParkPizzaBox : public ItemWithLid {
  NAMED(OstrelParkPizzaBox, ItemWithLid, "QX.Vesk.Ostrel.OstrelParkPizzaBox")
 public:
  void Reset() override;
  void HandleOnDetachedFromAnimalHand() override;
};

/// A bag that tilts while it is held, and goes back to its spot. Grains fall out of it over the ducks' pond.
class OstrelParkDuckFood : public ItemDraggableStatic {
  DESCRIBED(OstrelParkDuckFood, ItemDraggableStatic, "QX.Vesk.Ostrel.OstrelParkDuckFood")
 public:
  Vec3 OriginalRotation, TargetRotation;  ///< euler angles
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void Sprinkle();  ///< each step in which grains shall fall

 private:
  void StopSprinkling();
  Ref<EffectController> grains;
  RoutineHandle sprinklingEnds;
  bool sprinkles = false;
  int soundID = -1;
};

/// Shows its stock behind glass, and drops the first thing into the tray at a push of the button.
class OstrelParkVendingMachineArea : public ActionAreaAttach {
  DESCRIBED(OstrelParkVendingMachineArea, ActionAreaAttach, "QX.Vesk.Ostrel.OstrelParkVendingMachineArea")
 public:
  void DropItem();  ///< the first
  void Initialize() override;
  bool WouldTake(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void Arrange();
  void Drop(ItemDraggable* item);
  void HandleOnGlassTouch(QXRaycastHit touch);  ///< what a finger points at
  void OnItemInTray(ActionAreaAttach* tray, ItemDraggable* item);
  void OnItemOut(ItemDraggable* item);
  void OnScenePreparingSave();

  float duration = 0.6f;                      ///< of the fall, in seconds
  Ref<ActionAreaAttach> targetActionArea;     ///< the tray; a coin that falls into it buys something
  Ref<QXRaycastReceiver> glass;
  Ref<SceneObject> exitPoint;
  std::vector<Ref<SceneObject>> positionPoints;  ///< one for each thing in stock
  Ref<EffectController> cloudEffect;
  Ref<SceneObject> falling;
  bool isTweening = false;
};

/// The machine around it: no finger takes what it shows out of it.
class ParkVendingMachine : public SaveableObjectStatic, public IKeepsThings {
  NAMED(ParkVendingMachine, SaveableObjectStatic, "QX.Vesk.Ostrel.ParkVendingMachine")
};

/// Keeps its touch box, whatever is in it.
class IcecreamCone : public ItemConsumable {
  NAMED(IcecreamCone, ItemConsumable, "QX.Vesk.Ostrel.IcecreamCone")
 public:
  void UpdateColliders(Vec2 /*svgSize*/) override {}
};

}  // namespace QX::Vesk::Ostrel
