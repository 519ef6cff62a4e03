#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/ItemConsumable.h"

namespace QX::Vesk::Ostrel {

/// One half of a dumpling. Joined, it looks like any one of the finished ones, and keeps that look.
class OstrelDumplingPart : public ItemConsumable {
  NAMED(OstrelDumplingPart, ItemConsumable, "QX.Vesk.Ostrel.OstrelDumplingPart")
 public:
  bool IsCombineSlotTaken() const { return combinationHolder && combinationHolder->IsSlotTaken(); }
  void OnItemAdded(ItemConsumable* item, bool forced) override;
  void UpdateVisual() override;

 private:
  bool isForcedAddItem = false;  // a save did it
};

class OstrelDumplingStuffing : public OstrelDumplingPart {
  NAMED(OstrelDumplingStuffing, OstrelDumplingPart, "QX.Vesk.Ostrel.OstrelDumplingStuffing")
};

/// It takes either a filling or another wrapper.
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

/// On the filling: takes a wrapper on which nothing lies.
class OstrelDumplingStuffingCombineArea : public ActionAreaCombineFood {
  NAMED(OstrelDumplingStuffingCombineArea, ActionAreaCombineFood, "QX.Vesk.Ostrel.OstrelDumplingStuffingCombineArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// On the wrapper: takes a filling that isn't in one yet.
class OstrelDumplingWrapperCombineArea : public ActionAreaCombineFood {
  NAMED(OstrelDumplingWrapperCombineArea, ActionAreaCombineFood, "QX.Vesk.Ostrel.OstrelDumplingWrapperCombineArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// Holds the portions of a bowl, out of sight.
class OstrelDumplingStuffingBowlStuffingArea : public ActionAreaAttach {
  NAMED(OstrelDumplingStuffingBowlStuffingArea, ActionAreaAttach, "QX.Vesk.Ostrel.OstrelDumplingStuffingBowlStuffingArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// A bowl of filling. A touch takes out a portion, which the same finger then drags.
class OstrelDumplingStuffingBowl : public ItemDraggable {
  DESCRIBED(OstrelDumplingStuffingBowl, ItemDraggable, "QX.Vesk.Ostrel.OstrelDumplingStuffingBowl")
 public:
  void OnStuffingTouch(QXRaycastHit hit);  ///< for a scene to wire to the filling's picture
  void UpdateStuffingScale();

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  Ref<SceneObject> stuffingSVG;       ///< the heap, which shrinks
  int totalStuffing = 10;             ///< portions of a full bowl
  Ref<ActionAreaAttach> stuffingArea;
  Ref<Collider2D> tapCollider;
};

/// A plate for either food or tableware.
class OstrelDumplingPlateArea : public ActionAreaAttach {
  DESCRIBED(OstrelDumplingPlateArea, ActionAreaAttach, "QX.Vesk.Ostrel.OstrelDumplingPlateArea")
 public:
  Ref<SceneObject> itemAttachPoint;   ///< of tableware
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
};

}  // namespace QX::Vesk::Ostrel
