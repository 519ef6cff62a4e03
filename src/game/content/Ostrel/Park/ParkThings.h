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

/// A pizza box. It closes when it leaves a friend's hand.
class OstrelParkPizzaBox : public ItemWithLid {
  NAMED(OstrelParkPizzaBox, ItemWithLid, "QX.Vesk.Ostrel.OstrelParkPizzaBox")
 public:
  void Reset() override;
  void HandleOnDetachedFromAnimalHand() override;
};

/// A bag of duck food. It tilts while a finger holds it. Over the pond, grains fall out.
class OstrelParkDuckFood : public ItemDraggableStatic {
  DESCRIBED(OstrelParkDuckFood, ItemDraggableStatic, "QX.Vesk.Ostrel.OstrelParkDuckFood")
 public:
  Vec3 OriginalRotation, TargetRotation;  ///< rotations at rest and in use, in degrees
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void Sprinkle();  ///< call this in each step in which grains fall

 private:
  void StopSprinkling();
  Ref<EffectController> grains;
  RoutineHandle sprinklingEnds;
  bool sprinkles = false;
  int soundID = -1;
};

/// The inside of a vending machine. A tap on the glass makes the nearest thing fall into the tray. The machine's button, or money
/// in the tray, does the same with the first thing.
class OstrelParkVendingMachineArea : public ActionAreaAttach {
  DESCRIBED(OstrelParkVendingMachineArea, ActionAreaAttach, "QX.Vesk.Ostrel.OstrelParkVendingMachineArea")
 public:
  void DropItem();
  void Initialize() override;
  bool WouldTake(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void Arrange();
  void Drop(ItemDraggable* item);
  void HandleOnGlassTouch(QXRaycastHit touch);
  void OnItemInTray(ActionAreaAttach* tray, ItemDraggable* item);
  void OnItemOut(ItemDraggable* item);
  void OnScenePreparingSave();

  float duration = 0.6f;                      ///< seconds that a thing falls
  Ref<ActionAreaAttach> targetActionArea;     ///< the tray; money that is put there buys a thing
  Ref<QXRaycastReceiver> glass;
  Ref<SceneObject> exitPoint;
  std::vector<Ref<SceneObject>> positionPoints;  ///< one for each thing that fits into the machine
  Ref<EffectController> cloudEffect;
  Ref<SceneObject> falling;
  bool isTweening = false;
};

/// The vending machine. Fingers can't take things out of it.
class ParkVendingMachine : public SaveableObjectStatic, public IKeepsThings {
  NAMED(ParkVendingMachine, SaveableObjectStatic, "QX.Vesk.Ostrel.ParkVendingMachine")
};

/// An ice-cream cone. Its touch box stays the same, whatever is in it.
class IcecreamCone : public ItemConsumable {
  NAMED(IcecreamCone, ItemConsumable, "QX.Vesk.Ostrel.IcecreamCone")
 public:
  void UpdateColliders(Vec2 /*svgSize*/) override {}
};

}  // namespace QX::Vesk::Ostrel
