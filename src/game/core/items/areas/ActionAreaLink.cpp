/*
 * Passes dropped items on to other areas. CanItemTriggerArea() asks the linked areas and then
 * fallbackArea, and TriggerAction() offers the item through PassOn() in the same order.
 * GetLinkTargetPosition() turns the reposition settings into a drop position, or into none. The
 * deep-sea link, unless it has several targets, first moves the item with a tween and hands it
 * over when the tween completes. Its running moves are kept in `ways`, where a grab ends them
 * early and saving completes them.
 */
#include "game/core/items/areas/ActionAreaLink.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {

void ActionAreaLinkRepositionSettings::Describe(Description& d) {
  d("repositionMode", repositionMode)("repositionAlignment", repositionAlignment);
}

void ActionAreaLinkCategory::Describe(Description& d) {
  d("itemCategory", itemCategory)("linkedArea", linkedArea);
  d("useRepositionSettings", useRepositionSettings)("repositionSettings", repositionSettings);
}

void ActionAreaLink::Describe(Description& d) {
  ActionArea::Describe(d);
  d("repositionMode", repositionMode)("repositionAlignment", repositionAlignment)("isMultiLinking", isMultiLinking);
  d("linkedArea", linkedArea)("linkedAreaCategories", linkedAreaCategories);
}

void ActionAreaLink::OnValidate() {
  ActionArea::OnValidate();
  // Describe() covers only the two separate fields, while PassOn() reads the combined object, so
  // the copy has to be renewed after either field changes.
  repositionSettings = {repositionMode, repositionAlignment};
}

bool ActionAreaLink::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  if (item->IsBlot() || linking) return false;
  // If A links to B and B links back to A, then A asks B, B asks A, and A answers false because
  // `linking` is set. The search ends there.
  Busy busy(linking);
  const auto takes = [&](ActionArea* area) { return area && area->CanItemTriggerArea(item, ignoreActiveStatus); };
  // With several targets, both the size and the area's own answer must fit. A category of the
  // right size whose area refuses the item doesn't stop the search.
  const bool linked = isMultiLinking ? std::ranges::any_of(linkedAreaCategories, [&](auto& way) {
                                         return way.IsItemSizeInCategory(item->Size()) && takes(way.LinkedArea());
                                       })
                                     : takes(linkedArea);
  return linked || takes(fallbackArea);
}

bool ActionAreaLink::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> /*desiredPosition*/) {
  if (!item || item->IsBlot() || linking) return false;
  Busy busy(linking);
  if (!PassOn(item, useTween)) return false;
  // Raised only after an area has taken the item. `linking` is still set, so a listener that
  // triggers this link again gets false.
  OnLinkTriggered();
  return true;
}

bool ActionAreaLink::PassOn(ItemDraggable* item, bool useTween) {
  const Vec2 at = item->Position().XY();
  // Worked out once, so with ToInsideRandom the categories without settings of their own and the
  // fallback all get the same random spot. It is empty with the mode None.
  const auto target = GetLinkTargetPosition(at, repositionSettings);
  if (isMultiLinking) {
    for (auto& way : linkedAreaCategories) {
      if (!way.IsItemSizeInCategory(item->Size())) continue;
      const auto own = way.UseRepositionSettings() ? GetLinkTargetPosition(at, way.RepositionSettings()) : target;
      // A refusal leads on to the next category that fits. If two categories include the item's
      // size and the first area is full, the second still gets its chance.
      if (TriggerActionOnArea(way.LinkedArea(), item, useTween, own)) return true;
    }
  } else if (TriggerActionOnArea(linkedArea, item, useTween, target)) {
    return true;
  }
  return fallbackArea && fallbackArea->TriggerAction(item, useTween, target);
}

bool ActionAreaLink::TriggerActionOnArea(ActionArea* area, ItemDraggable* item, bool useTween,
                                         std::optional<Vec2> desiredPosition) {
  return area && area->TriggerAction(item, useTween, desiredPosition);
}

std::optional<Vec2> ActionAreaLink::GetLinkTargetPosition(Vec2 itemDraggablePosition,
                                                          const ActionAreaLinkRepositionSettings& settings) {
  switch (settings.repositionMode) {
    case ActionAreaLinkRepositionMode::ToEdge: return GetDesiredPositionToEdge(itemDraggablePosition, settings.repositionAlignment);
    case ActionAreaLinkRepositionMode::ToInside: return GetDesiredPositionToInside(itemDraggablePosition);
    case ActionAreaLinkRepositionMode::ToInsideRandom: return GetDesiredPositionToInsideRandom();
    default: return {};
  }
}

// Changes one coordinate only and doesn't clamp the other. For a box from (0, 0) to (10, 4) and an
// item at (3, 2), Bottom gives (3, 0) and Right gives (10, 2). Without a collider, the position
// stays as it is.
Vec2 ActionAreaLink::GetDesiredPositionToEdge(Vec2 itemDraggablePosition, ActionAreaLinkRepositionAlignment alignment) const {
  if (!areaCollider) return itemDraggablePosition;
  const Bounds box = areaCollider->WorldBounds();
  switch (alignment) {
    case ActionAreaLinkRepositionAlignment::Bottom: return {itemDraggablePosition.x, box.min.y};
    case ActionAreaLinkRepositionAlignment::Top: return {itemDraggablePosition.x, box.max.y};
    case ActionAreaLinkRepositionAlignment::Left: return {box.min.x, itemDraggablePosition.y};
    case ActionAreaLinkRepositionAlignment::Right: return {box.max.x, itemDraggablePosition.y};
  }
  return itemDraggablePosition;
}

Vec2 ActionAreaLink::GetDesiredPositionToInside(Vec2 itemDraggablePosition) const {
  // A polygon's bounding box can include spots outside its outline, so polygons get a search of
  // their own.
  if (auto* polygon = dynamic_cast<PolygonCollider2D*>(areaCollider.Get()))
    return OstrelUtils::FindClosestToPolygonCollider2d(*polygon, itemDraggablePosition);
  return GetClampPositionInArea(areaCollider, itemDraggablePosition);
}

Vec2 ActionAreaLink::GetDesiredPositionToInsideRandom() const { return OstrelUtils::GetRandomPointInBounds(areaCollider, Position()); }

void ActionAreaLinkDeepSea::Initialize() {
  ActionAreaLink::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &ActionAreaLinkDeepSea::OnScenePreparingSave);
}

bool ActionAreaLinkDeepSea::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // Links with several targets hand the item over at once, without the move below.
  if (isMultiLinking) return ActionAreaLink::TriggerAction(item, useTween, desiredPosition);
  if (!item || !linkedArea || item->IsBlot() || !CanItemTriggerArea(item, false)) return false;
  const Vec2 from = item->Position().XY();
  // Boats and the like skip the move and are handed over where they were dropped, so that they
  // aren't pulled under first.
  if (linkedArea->IsWater() && ActionAreaDivingBase::CarriesFriends(*item)) return TriggerActionOnArea(linkedArea, item, useTween, from);
  // With the mode None there is no target, so the item's own position is used. Either way the
  // result is clamped to the linked area's collider.
  const Vec2 target = GetClampPositionInLinkArea(linkedArea->AreaCollider(), GetLinkTargetPosition(from, repositionSettings).value_or(from));
  SortInArea(item, target);
  // This has to come before the new entry is added to `ways`, because it erases all entries of the
  // item.
  OnItemGrabbed(item);  // ends an earlier movement of the item
  item->OnItemDragStart.AddOnce(this, &ActionAreaLinkDeepSea::OnItemGrabbed);
  auto move = tween::Move(&item->Owner(), Vec3(target), ItemTweener::GetMoveTime(item->Density(), from, target));
  // The link or the item may be gone by the time the move ends, so both are held as Refs and
  // checked. The entry and the drag listener are removed before the item is handed over.
  move.OnComplete([link = Ref<ActionAreaLinkDeepSea>(this), item = Ref<ItemDraggable>(item), useTween, target] {
    if (!link || !item) return;
    link->OnItemGrabbed(item);
    link->DelayAttachArea(item, useTween, target);
    // If the linked area refuses the item, any area except an ActionAreaLinkDeepSea may take it.
    if (!item->HoldingArea()) item->TryToAttach({&ActionAreaLinkDeepSea::Info()});
  });
  ways.push_back({item, move});
  return true;
}

void ActionAreaLinkDeepSea::OnItemGrabbed(ItemDraggable* item) {
  item->OnItemDragStart.Remove(this, &ActionAreaLinkDeepSea::OnItemGrabbed);
  // Loops over a copy, so that changes to `ways` during Kill() can't upset the loop. The line
  // below also clears entries whose item no longer exists.
  for (auto& way : std::vector(ways)) if (way.item == item) way.move.Kill();
  std::erase_if(ways, [&](auto& way) { return !way.item || way.item == item; });
}

void ActionAreaLinkDeepSea::OnScenePreparingSave() {
  // Completing a move hands its item over at once, so that it isn't saved halfway. The copy is
  // needed because the completion callback erases from `ways`.
  for (auto& way : std::vector(ways)) way.move.Complete();
}

}  // namespace QX::Vesk::Core
