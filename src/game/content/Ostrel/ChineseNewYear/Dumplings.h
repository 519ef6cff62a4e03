#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/ItemConsumable.h"

namespace QX::Vesk::Ostrel {

/// A portion of stuffing or a wrapper of dough. Together they make a dumpling, whose picture is chosen at random.
class OstrelDumplingPart : public ItemConsumable {
  NAMED(OstrelDumplingPart, ItemConsumable, "QX.Vesk.Ostrel.OstrelDumplingPart")
 public:
  bool IsCombineSlotTaken() const { return combinationHolder && combinationHolder->IsSlotTaken(); }
  void OnItemAdded(ItemConsumable* item, bool forced) override;
  void UpdateVisual() override;

 private:
  bool isForcedAddItem = false;  // true if a save has restored this dumpling, which then keeps its picture
};

class OstrelDumplingStuffing : public OstrelDumplingPart {
  NAMED(OstrelDumplingStuffing, OstrelDumplingPart, "QX.Vesk.Ostrel.OstrelDumplingStuffing")
};

/// The dough of a dumpling. Either stuffing or another wrapper can be put on it.
class OstrelDumplingWrapper : public OstrelDumplingPart {
  DESCRIBED(OstrelDumplingWrapper, OstrelDumplingPart, "QX.Vesk.Ostrel.OstrelDumplingWrapper")
 public:
  bool IsStacked() const { return isStacked; }
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void Reset() override;

 private:
  Ref<ActionAreaAttachSlot> wrapperSlot;
  bool isStacked = false;
};

/// The area on a portion of stuffing. It takes a wrapper on which nothing lies.
class OstrelDumplingStuffingCombineArea : public ActionAreaCombineFood {
  NAMED(OstrelDumplingStuffingCombineArea, ActionAreaCombineFood, "QX.Vesk.Ostrel.OstrelDumplingStuffingCombineArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// The area on a wrapper. It takes stuffing that isn't in a dumpling yet.
class OstrelDumplingWrapperCombineArea : public ActionAreaCombineFood {
  NAMED(OstrelDumplingWrapperCombineArea, ActionAreaCombineFood, "QX.Vesk.Ostrel.OstrelDumplingWrapperCombineArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// Holds and hides the stuffing in a bowl.
class OstrelDumplingStuffingBowlStuffingArea : public ActionAreaAttach {
  NAMED(OstrelDumplingStuffingBowlStuffingArea, ActionAreaAttach, "QX.Vesk.Ostrel.OstrelDumplingStuffingBowlStuffingArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// A bowl of stuffing. A touch takes out a portion, which the finger then carries.
class OstrelDumplingStuffingBowl : public ItemDraggable {
  DESCRIBED(OstrelDumplingStuffingBowl, ItemDraggable, "QX.Vesk.Ostrel.OstrelDumplingStuffingBowl")
 public:
  void OnStuffingTouch(QXRaycastHit hit);
  void UpdateStuffingScale();

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  Ref<SceneObject> stuffingSVG;       ///< the visible heap of stuffing
  int totalStuffing = 10;             ///< portions in a full bowl
  Ref<ActionAreaAttach> stuffingArea;
  Ref<Collider2D> tapCollider;
};

/// The top of a plate. It holds food or other things, but not both at the same time.
class OstrelDumplingPlateArea : public ActionAreaAttach {
  DESCRIBED(OstrelDumplingPlateArea, ActionAreaAttach, "QX.Vesk.Ostrel.OstrelDumplingPlateArea")
 public:
  Ref<SceneObject> itemAttachPoint;   ///< where things other than food are placed
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
};

}  // namespace QX::Vesk::Ostrel
