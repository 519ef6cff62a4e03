/*
 * Empties a slot for a new thing and brings the old one to its next place. MakeRoomFor runs before
 * the attach slot takes the new thing, and RedirectCurrentItem then chooses a way out for the old
 * one. Until the tween ends, fallingItems keeps the thing, its tween and the area that it heads
 * for. Landing and grabbing both end the entry through ForgetFalling. Saving the scene or
 * destroying the area lands whatever is still on its way.
 */
#include "game/core/items/ActionAreaSwap.h"

#include <algorithm>

#include "game/core/items/ActionAreaRejectSwapItem.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Core {
namespace {

constexpr float WayTime = 0.5f;
constexpr float FallJump = 2;
constexpr float HopHeight = 3, HopTime = 0.2f;  // height of a hop in units; seconds for each way, up and down

}  // namespace

void ActionAreaSwap::SwappingAreaSetting::Describe(Description& d) {
  d("swapArea", swapArea)("targetPositionInArea", targetPositionInArea)("useJump", useJump);
}

void ActionAreaSwap::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("swappingAreas", swappingAreas)("backupFallingPoint", backupFallingPoint)("fallingPointUseJump", fallingPointUseJump);
}

void ActionAreaSwap::Initialize() {
  ActionAreaAttachSlot::Initialize();
  maxItems = -1;  // with a limit, the area would be full and refuse the new thing before the old one is pushed out
  ignoreList.clear();
  InitializeIgnoredAreaList();
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &ActionAreaSwap::OnScenePrepareSaving);
}

void ActionAreaSwap::InitializeIgnoredAreaList() {
  // ActionAreaSwap includes its derived classes, such as hands, heads and faces.
  ignoreList = {&ActionAreaSwap::Info(), &ActionAreaWear::Info(), &ActionAreaRejectSwapItem::Info()};
}

// An occupant can be pushed out whenever there is a falling point, so the slot then counts as
// free.
bool ActionAreaSwap::IsSlotTaken() { return !backupFallingPoint && ActionAreaAttachSlot::IsSlotTaken(); }

bool ActionAreaSwap::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // Tested before making room, so that a refused thing doesn't push out the occupant.
  if (!item || !WouldTake(item)) return false;
  MakeRoomFor(item);
  return ActionAreaAttachSlot::TriggerAction(item, useTween, desiredPosition);
}

bool ActionAreaSwap::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  if (item && CanItemTriggerArea(item, true)) MakeRoomFor(item);
  return ActionAreaAttachSlot::ForceTriggerAction(item, desiredPosition);
}

void ActionAreaSwap::MakeRoomFor(const ItemDraggable* item) {
  const auto held = PossessedObjects();
  auto* occupant = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  // A thing that is put back into its own slot must not push itself out.
  if (occupant && occupant != item) RedirectCurrentItem(occupant);
}

// Pushing things out

ActionAreaSwap::FallingItem& ActionAreaSwap::Falling(ItemDraggable* item) {
  std::erase_if(fallingItems, [](auto& falling) { return !falling.item; });
  auto known = std::ranges::find(fallingItems, item, [](auto& falling) { return falling.item.Get(); });
  if (known != fallingItems.end()) return *known;
  fallingItems.push_back({item, {}, {}});
  // The reference points into the vector and may dangle after the next push or erase. Use it
  // within one statement or copy the entry.
  return fallingItems.back();
}

void ActionAreaSwap::RedirectCurrentItem(ItemDraggable* item) {
  InterruptAction(item);
  // A swap area might accept the thing while full and push out its own occupant, so it must be
  // empty to count as free. Other areas decide through CanItemTriggerArea. The first match wins,
  // so the order of swappingAreas is a preference.
  auto free = std::ranges::find_if(swappingAreas, [&](auto& setting) {
    ActionAreaAttach* area = setting.swapArea;
    if (!area) return false;
    return area->GetClass().IsKindOf(ActionAreaSwap::Info()) ? area->PossessedObjects().empty()
                                                            : area->CanItemTriggerArea(item, false);
  });
  item->OnItemDragStart.AddOnce(this, &ActionAreaSwap::OnFallingItemGrabbed);
  // Stops an earlier flight, if there is one, before a new tween moves the same object.
  Falling(item).tween.Kill();
  Sequence way = free != swappingAreas.end() ? TweenSwap(item, *free) : TweenFallDown(item);
  way.Join(ItemTweener::ScaleDownItemDraggable(item));
  // The weak links let the callback do nothing if the area or the thing is gone when the tween
  // ends.
  way.OnComplete([swap = Ref<ActionAreaSwap>(this), item = Ref<ItemDraggable>(item)] {
    if (swap && item) swap->OnFellDown(item);
  });
  Falling(item).tween = way;
}

Sequence ActionAreaSwap::TweenSwap(ItemDraggable* item, const SwappingAreaSetting& setting) {
  auto& object = item->Owner();
  auto& holder = setting.swapArea->Transform();
  // The parent changes first, because the goal and LocalPosition below must both be in the
  // holder's space. With no target and no slot, the goal stays at the holder's origin.
  object.SetParent(&holder);
  Falling(item).redirection = setting.swapArea;
  Vec3 goal;
  if (setting.targetPositionInArea) goal = holder.ToLocal(setting.targetPositionInArea->Position());
  else if (setting.swapArea->IsSlot()) goal = holder.ToLocal(Vec3(setting.swapArea->RestingPointOf(*item, {})));
  // The move is relative, so the hop can add its own height at the same time.
  auto way = Sequence::Create().Append(tween::MoveLocalBy(&object, goal - object.LocalPosition(), WayTime));
  if (setting.useJump) way.Join(GetJumpTween(item));
  return way;
}

// Rises 3 units and sinks 3 again, so it adds nothing to the final position. Its 0.4 seconds fit
// within the 0.5 of WayTime.
Sequence ActionAreaSwap::GetJumpTween(ItemDraggable* item) {
  return Sequence::Create()
      .Append(tween::MoveBy(&item->Owner(), {0, HopHeight}, HopTime))
      .Append(tween::MoveBy(&item->Owner(), {0, -HopHeight}, HopTime));
}

Sequence ActionAreaSwap::TweenFallDown(ItemDraggable* item) {
  auto& object = item->Owner();
  Vec3 goal = object.Position();
  // Only the height changes: a thing at (4, 6) with a falling point at y = 1 heads for (4, 1).
  // Without a falling point it lands where it is.
  if (backupFallingPoint) goal.y = backupFallingPoint->Position().y;
  auto* landing = item->GetTargetAreaAtPosition(goal.XY(), ignoreList);
  if (auto* holds = dynamic_cast<ActionAreaAttach*>(landing)) {
    Falling(item).redirection = holds;
    // Sorts the item by its resting point. `goal` may be far lower if a friend in the dock drops the item.
    holds->SortInArea(item, holds->RestingPointOf(*item, goal.XY()));
  }
  if (landing) object.SetParent(&landing->Transform());
  else item->LeaveParent();
  if (fallingPointUseJump) return Sequence::Create().Append(tween::Jump(&object, goal, FallJump, 1, WayTime));
  return Sequence::Create().Append(tween::Move(&object, goal, WayTime));
}

// Landing

ActionAreaAttach* ActionAreaSwap::ForgetFalling(ItemDraggable* item) {
  item->OnItemDragStart.Remove(this, &ActionAreaSwap::OnFallingItemGrabbed);
  // Must be a copy, as the next line erases the entry.
  auto falling = Falling(item);
  std::erase_if(fallingItems, [&](auto& f) { return f.item == item; });
  falling.tween.Kill();
  // Undoes the sorting in TweenFallDown, as the area doesn't hold the thing yet.
  if (falling.redirection) falling.redirection->RemoveItemFromPossessedSortingData(item);
  return falling.redirection;
}

void ActionAreaSwap::OnFallingItemGrabbed(ItemDraggable* item) { ForgetFalling(item); }

// Tries the area chosen at the start of the fall. If that is gone, inactive or refuses, the thing
// looks for another place with the same kinds of areas left out.
void ActionAreaSwap::OnFellDown(ItemDraggable* item) {
  auto* area = ForgetFalling(item);
  // The area may be inactive by now, such as that of a plate that was used up.
  const bool isThere = area && area->Transform().IsActive() && !VeskLoader::IsLoading();
  if (!isThere || !area->TriggerAction(item, true)) item->TryToAttach(ignoreList);
  // Restores full size, even if the scaling tween was cut short.
  item->Owner().SetLocalScale({1, 1, 1});
}

void ActionAreaSwap::HandleCurrentFallingItems() {
  // Takes the front entry each time instead of iterating, as landing erases entries from the list.
  // The erase below also drops entries whose thing is gone, so each pass makes progress.
  while (!fallingItems.empty()) {
    auto falling = fallingItems.front();
    falling.tween.Kill(true);
    // Kill(true) normally calls OnFellDown, which removes the thing from the list. If the tween had already been killed, these
    // lines do both.
    const bool inTheAir = std::erase_if(fallingItems, [&](auto& f) { return !f.item || f.item == falling.item; }) > 0;
    if (inTheAir && falling.item && falling.item->Owner().IsActive() && !falling.item->Parent()) OnFellDown(falling.item);
  }
}

void ActionAreaSwap::OnDestroy() {
  // Must come first: the landing callbacks need this area to exist still.
  HandleCurrentFallingItems();
  ActionAreaAttachSlot::OnDestroy();
}

}  // namespace QX::Vesk::Core
