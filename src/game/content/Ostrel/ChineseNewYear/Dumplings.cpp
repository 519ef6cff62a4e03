/*
 * Lets wrappers and stuffing be combined into dumplings, and keeps stuffing in a bowl and food on
 * a plate. The areas decide in CanItemTriggerArea what they take, and then leave the remaining
 * tests to their base class. A part picks its picture from its own food type and that of the
 * partner in its combinationHolder. The bowl stores real portions as hidden items, shows their
 * number by the size of one picture, and hands out a portion at a touch.
 */
#include "game/content/Ostrel/ChineseNewYear/Dumplings.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/core/items/food/FoodManager.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Ostrel {

// The parts of a dumpling

void OstrelDumplingPart::OnItemAdded(ItemConsumable* item, bool forced) {
  // Stored before the base call, so that UpdateVisual can tell a forced add from one made by hand.
  isForcedAddItem = forced;
  ItemConsumable::OnItemAdded(item, forced);
}

// With a partner, a look is drawn at random from the list for both food types, but a forced add
// keeps the index it has. Without a partner, the first look of the part's own type is used. If
// there is no look at all, the old picture stays.
void OstrelDumplingPart::UpdateVisual() {
  FoodManager::BaseFoodSVGData look;
  const auto held = combinationHolder ? combinationHolder->PossessedObjects() : std::vector<SaveableObject*>();
  if (auto* partner = held.empty() ? nullptr : dynamic_cast<ItemConsumable*>(held.front())) {
    auto& looks = FoodManager::GetCombinedFoodSVGList(FoodType(), partner->FoodType());
    const int count = static_cast<int>(looks.size());
    if (count == 0) return;
    if (!isForcedAddItem) foodSVGIndex = Random::Range(0, count);
    // Keeps an old index inside the list: with three looks, an index of 5 gives the last one, 2.
    look = looks[std::clamp(foodSVGIndex, 0, count - 1)];
  } else {
    auto& looks = FoodManager::GetFoodItemData(FoodType()).foodSVGs;
    if (looks.empty()) return Log::Error("Cannot find data of " + NameOf(FoodType()));
    look = looks.front();
  }
  SetFoodColor(look.foodColor);
  const auto picture = look.foodSVG.Get();
  if (!picture || !visual) return;
  visual->picture = picture;
  UpdateColliders(picture->Size());
}

void OstrelDumplingWrapper::Describe(Description& d) {
  OstrelDumplingPart::Describe(d);
  d("wrapperSlot", wrapperSlot);
}

// A wrapper takes something in its wrapperSlot or its combinationHolder, not in both. Filling one
// turns the other off, and emptying it turns the other on again.
void OstrelDumplingWrapper::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  OstrelDumplingPart::OnItemAttachedToOwnedArea(area, item);
  isStacked = true;
  if (area == wrapperSlot && combinationHolder) combinationHolder->ToggleArea(ObjectState::InActive, true);
  if (area == combinationHolder && wrapperSlot) wrapperSlot->ToggleArea(ObjectState::InActive, true);
}

void OstrelDumplingWrapper::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  OstrelDumplingPart::OnItemDetachedFromOwnedArea(area, item);
  if (area == wrapperSlot && combinationHolder) combinationHolder->ToggleArea(ObjectState::Active, true);
  if (area == combinationHolder && wrapperSlot) wrapperSlot->ToggleArea(ObjectState::Active, true);
  // Worked out anew from both slots, as one of them may still be taken.
  isStacked = IsCombineSlotTaken() || (wrapperSlot && wrapperSlot->IsSlotTaken());
}

void OstrelDumplingWrapper::Reset() {
  OstrelDumplingPart::Reset();
  isStacked = false;
}

bool OstrelDumplingStuffingCombineArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* wrapper = ThingAs<OstrelDumplingWrapper>(item);
  // A wrapper that already holds something is refused here, while an empty one goes on to the
  // usual food test.
  return !(wrapper && wrapper->IsStacked()) && ActionAreaCombineFood::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool OstrelDumplingWrapperCombineArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* stuffing = ThingAs<OstrelDumplingStuffing>(item);
  return !(stuffing && stuffing->IsCombineSlotTaken()) &&
         ActionAreaCombineFood::CanItemTriggerArea(item, ignoreActiveStatus);
}

// The bowl of stuffing

bool OstrelDumplingStuffingBowlStuffingArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* stuffing = ThingAs<OstrelDumplingStuffing>(item);
  // Only plain stuffing may go back into the bowl, not stuffing that has been combined with
  // something.
  return !(stuffing && stuffing->IsCombineSlotTaken()) &&
         ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void OstrelDumplingStuffingBowlStuffingArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void OstrelDumplingStuffingBowl::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("stuffingSVG", stuffingSVG)("totalStuffing", totalStuffing)("stuffingArea", stuffingArea)("tapCollider", tapCollider);
  d("OnStuffingTouch", &OstrelDumplingStuffingBowl::OnStuffingTouch);
}

void OstrelDumplingStuffingBowl::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &OstrelDumplingStuffingBowl::UpdateStuffingScale);
}

void OstrelDumplingStuffingBowl::UpdateStuffingScale() {
  const auto portions = stuffingArea ? stuffingArea->PossessedObjects().size() : 0;
  // One portion already shows at a little over 0.4, so that it can be seen. With a totalStuffing
  // of 10, 5 portions give 5 * 0.6 / 10 + 0.4 = 0.7, and 12 give 1.12, which is cut to 1. An empty
  // bowl gives 0, and the max prevents a division by zero.
  const float full = portions < 1 ? 0 : static_cast<float>(portions) * 0.6f / static_cast<float>(std::max(totalStuffing, 1)) + 0.4f;
  const float scale = std::min(full, 1.0f);
  if (stuffingSVG) stuffingSVG->SetLocalScale({scale, scale, 0});
  if (tapCollider) tapCollider->SetEnabled(portions > 0);  // a touch on an empty bowl takes the bowl
}

void OstrelDumplingStuffingBowl::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // A portion on its way into the bowl is inactive but not yet hidden, so OnStuffingTouch doesn't
  // take it.
  if (area == stuffingArea) item->ToggleObject(ObjectState::InActive, true);
}

void OstrelDumplingStuffingBowl::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  if (area != stuffingArea) return;
  // Names the base class to pass by the override above, which would make the portion merely
  // inactive.
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
  UpdateStuffingScale();
}

void OstrelDumplingStuffingBowl::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  UpdateStuffingScale();
}

void OstrelDumplingStuffingBowl::OnStuffingTouch(QXRaycastHit hit) {
  const auto portions = stuffingArea ? stuffingArea->PossessedObjects() : std::vector<SaveableObject*>();
  auto* portion = portions.empty() ? nullptr : dynamic_cast<ItemDraggable*>(portions.front());
  // Only a portion that has settled in the bowl can be taken. A portion also proves that
  // stuffingArea is set, so it isn't tested again below.
  if (!portion || portion->CurrentState() != ObjectState::InActiveAndHiding) return;
  SceneObject& object = portion->Owner();
  // The portion moves out of the bowl's own object and under the finger before it is shown and
  // released from the area.
  object.SetParent(Owner().Parent());
  object.SetPosition(hit.worldPosition);
  portion->ToggleObject(ObjectState::Active, true);
  stuffingArea->InterruptAction(portion);
  portion->PassToFinger(hit);
}

void OstrelDumplingStuffingBowl::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (!stuffingArea) return;
  // Runs after the base call, so that the portions end up hidden after unwrapping as well as after
  // wrapping.
  for (auto* portion : stuffingArea->PossessedObjects()) portion->ToggleObject(ObjectState::InActiveAndHiding, true);
}

// The plate

void OstrelDumplingPlateArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("itemAttachPoint", itemAttachPoint);
}

bool OstrelDumplingPlateArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  const auto held = PossessedObjects();
  // The plate holds either food or other things, never a mixture. The double negation compares
  // only whether both are food, and the first item can speak for the rest because of this rule.
  if (!held.empty() && !ThingAs<ItemConsumable>(held.front()) != !ThingAs<ItemConsumable>(item)) return false;
  return ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

Vec2 OstrelDumplingPlateArea::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  // Food stays where it was let go, and other things move to itemAttachPoint. Without such a
  // point, they too stay where they were let go.
  const bool isFood = !itemAttachPoint || ThingAs<ItemConsumable>(&item);
  return ActionAreaAttach::RestingPointOf(item, isFood ? letGo : itemAttachPoint->Position().XY());
}

}  // namespace QX::Vesk::Ostrel
