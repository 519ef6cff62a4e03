/*
 * Puts dragged items under one front object and sorts them by when they were picked up. Registered
 * items report through events: a drag start appends the item to a shared list, and a drag end
 * removes it and renumbers the rest. An item's index in that list determines its sorting order, so
 * the list must keep its sequence. Initialize has to run before the first drag, because it looks
 * up the layer that the sorting uses.
 */
#include "game/core/items/ItemDraggableFrontPlan.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Renderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/SortedRendererStaticValues.h"

namespace QX::Vesk::Core {
namespace {

Ref<ItemDraggableFrontPlan> instance;

}  // namespace

ItemDraggableFrontPlan* ItemDraggableFrontPlan::GetInstance() { return instance; }

void ItemDraggableFrontPlan::Describe(Description& d) {
  Component::Describe(d);
  d("frontPlanTransform", frontPlanTransform);
}

void ItemDraggableFrontPlan::Initialize() {
  frontPlanLayerValue = SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan);
  instance = this;
}

void ItemDraggableFrontPlan::RegisterItemDraggable(ItemDraggable* item) {
  item->OnItemDragStart.AddOnce(this, &ItemDraggableFrontPlan::HandleOnItemDragStart);
  item->OnItemDragEnd.AddOnce(this, &ItemDraggableFrontPlan::HandleOnItemDragEnd);
}

void ItemDraggableFrontPlan::DeregisterItemDraggable(ItemDraggable* item) {
  item->OnItemDragStart.Remove(this, &ItemDraggableFrontPlan::HandleOnItemDragStart);
  item->OnItemDragEnd.Remove(this, &ItemDraggableFrontPlan::HandleOnItemDragEnd);
}

void ItemDraggableFrontPlan::HandleOnItemDragStart(ItemDraggable* item) {
  // The count is read before the item joins the list, so it equals the index the item is about to
  // get: with two items held, the third gets 2.
  SetProperSortingAndLayer(item, DraggedCount());
  AttachToFrontPlan(item);
  itemDraggablesInUse.push_back(item);
}

void ItemDraggableFrontPlan::HandleOnItemDragEnd(ItemDraggable* item) {
  std::erase_if(itemDraggablesInUse, [&](auto& used) { return !used || used == item; });
  // Closes the gap in the numbering. If the first of three drags ends, the other two move from 1
  // and 2 to 0 and 1.
  RefreshSortingOrder();
}

void ItemDraggableFrontPlan::ReleaseAllDraggedItemDraggables() {
  while (!itemDraggablesInUse.empty()) {
    // This is a copy, because the release can erase entries of the list through
    // HandleOnItemDragEnd.
    Ref<ItemDraggable> item = itemDraggablesInUse.front();
    if (item) item->ReleaseImmidiately();
    // Removes the thing even if its drag hasn't ended, or this loop would never end.
    if (!itemDraggablesInUse.empty() && itemDraggablesInUse.front() == item) itemDraggablesInUse.erase(itemDraggablesInUse.begin());
  }
}

int ItemDraggableFrontPlan::GetNonOverlappingOrderLevel(int relativeOrderLevel) {
  // Index 3 gives level 6. Index 233 reaches the cap of 466, and higher indices share that level.
  return std::clamp(relativeOrderLevel * frontPlanNonOverlappingLevelDistance, 0, frontPlanAvailableSortingOrderLevelCount);
}

void ItemDraggableFrontPlan::SetProperSortingAndLayer(ItemDraggable* item, int relativeOrderLevel) {
  item->SetSortingLayerValueAndOrder(frontPlanLayerValue, GetNonOverlappingOrderLevel(relativeOrderLevel) *
                                                              SortedRendererStaticValues::SortingOrderDistancePerLevel);
}

void ItemDraggableFrontPlan::AttachToFrontPlan(ItemDraggable* item) {
  item->Owner().SetParent(frontPlanTransform ? frontPlanTransform.Get() : &Owner());
}

void ItemDraggableFrontPlan::RefreshSortingOrder() {
  for (int i = 0; i < DraggedCount(); ++i)
    if (ItemDraggable* item = itemDraggablesInUse[i]) SetProperSortingAndLayer(item, i);
}

}  // namespace QX::Vesk::Core
