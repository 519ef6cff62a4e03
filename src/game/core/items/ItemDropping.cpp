// The parts of ItemDraggable that deal with areas.
#include <algorithm>
#include <utility>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

using AreaRaycaster = SortedRaycaster<ActionArea>;

}  // namespace

// An empty list ignores no area, and null entries in it are skipped.
bool ItemDraggable::IsAreaIgnored(const ActionArea* area, const AreaKinds& ignoredAreaTypes) {
  return std::ranges::any_of(ignoredAreaTypes, [&](auto* kind) { return kind && area->GetClass().IsKindOf(*kind); });
}

// A thing that can't cook is refused in one case: the area belongs to an ItemDraggable whose
// effectManager is cooking right now. An owner of another type, or one without an effectManager,
// is no obstacle.
bool ItemDraggable::AcceptedForCooking(const ActionArea* area) const {
  if (canCook) return true;
  auto* holder = dynamic_cast<ItemDraggable*>(area->Owner());
  return !holder || !holder->effectManager || !holder->effectManager->IsCooking();
}

// An area below this thing must be refused. Otherwise the parents could form a circle, and the
// walk up the parents in OnItemAttachedToOwnedArea would not end.
bool ItemDraggable::MayEnter(ActionArea* area, const AreaKinds& ignoredAreaTypes) const {
  return !IsOwnSlot(area) && !IsParentOf(&area->Transform()) && !IsAreaIgnored(area, ignoredAreaTypes) &&
         AcceptedForCooking(area) && (area->IsThere() || !IsBlot());  // no stains in disabled areas, such as closed drawers
}

Vec2 ItemDraggable::DropPoint() const { return (raycastTransform ? *raycastTransform : Owner()).Position().XY(); }

// Returns a member buffer that the next call overwrites, so copy the points to keep them longer.
// It holds at least one point: if the list is switched off, empty or full of nulls, DropPoint
// takes its place.
const std::vector<Vec2>& ItemDraggable::DropPoints(Vec2 offset) {
  raycastOrigins.clear();
  if (raycastMultipleTransforms)
    for (SceneObject* point : raycastTransforms)
      if (point) raycastOrigins.push_back(point->Position().XY() + offset);
  if (raycastOrigins.empty()) raycastOrigins.push_back(DropPoint() + offset);
  return raycastOrigins;
}

void ItemDraggable::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  const DropAim aim(*this, ignoredAreaTypes, desiredPosition);
  // The order of the targets matters, as the first area whose TriggerAction returns true ends the
  // search.
  for (auto& [area, point] : aim.Targets())
    if (area->TriggerAction(this, useTween, point)) return;
  // No area takes the thing. It may have been disabled with its last area, and must be enabled to be picked up again.
  if (!parent && currentState != ObjectState::Active) ToggleObject(ObjectState::Active, true);
}

ActionArea* ItemDraggable::GetTargetAreaAtPosition(Vec2 position, const AreaKinds& ignoredAreaTypes) {
  return DropAim(*this, ignoredAreaTypes, position).FindTaker();
}

void ItemDraggable::TriggerHooverAreas() {
  // For a thing with a home `meant` stays null, so the loop below passes over each area that
  // reaches or opens and would take the thing.
  auto* meant = HasHome() ? nullptr : DropAim::FindAreaReachingFor(*this);
  std::vector<ActionArea*> areas;
  AreaRaycaster::RaycastForwardUnsorted(DropPoint(), raycastMask, areas);
  // `meant`: the hand, mouth or bin that would get the thing if it were dropped now. Others that would take it must not react.
  if (meant && !std::ranges::count(areas, meant)) meant->OnItemHovering(this);
  for (auto* area : areas) {
    if (IsOwnSlot(area) || IsParentOf(&area->Transform()) || !area->CanItemTriggerHooverArea(this)) continue;
    if (area != meant && area->ReachesOrOpens() && area->WouldTake(this)) continue;
    area->OnItemHovering(this);
    if (!IsWrapped()) OnHoveringOverArea(area);
  }
}

// The position at touch is stored relative to the holder and converted now, so it still fits if
// the holder has moved since. Returns false without a holder, or if the holder refuses the thing.
bool ItemDraggable::GoBack() {
  ActionAreaAttach* home = stateAtTouch.holder;
  return home && home->ForceTriggerAction(this, home->Transform().ToWorld(stateAtTouch.position).XY());
}

// A wrapped thing gets its parent but no OnAttachedToArea. `knowsArea` records whether that call
// was made, so that LeaveArea makes the matching one even if the wrapping has changed in between.
void ItemDraggable::EnterArea(ActionArea* area) {
  parent = area->Owner();
  if (IsWrapped()) return;
  knowsArea = true;
  OnAttachedToArea(area);
}

void ItemDraggable::LeaveArea(ActionArea* area) {
  // The parent is cleared only if it is still this area's owner, since the thing may already have
  // entered an area of another owner.
  if (parent == area->Owner()) parent = nullptr;
  if (std::exchange(knowsArea, false)) OnDetachedFromArea(area);
}

void ItemDraggable::OnAttachedToArea(ActionArea* area) {
  if (!area->IsAnimalHand()) return;
  auto* holder = dynamic_cast<ItemDraggable*>(area->Owner());
  HandleOnAttachedToAnimalHand(holder ? holder->AsAnimal() : nullptr);
}

void ItemDraggable::OnDetachedFromArea(ActionArea* area) {
  if (area->IsAnimalHand()) HandleOnDetachedFromAnimalHand();
}

ActionAreaAttach* ItemDraggable::HoldingArea() const {
  if (parent)
    for (auto* area : parent->GetSaveableAreas())
      if (area->Holds(this)) return area;
  return nullptr;
}

// Returns the world position for the thing's origin at which its attach point lies on the hand's
// origin. A point marked Left and Right (3) serves either hand, as 3 & 1 is 1 and 3 & 2 is 2. The
// first match wins. Wrapped things, and those without a match, get the hand's origin.
Vec3 ItemDraggable::GetAnimalAttachOffset(AnimalHandSide handSide) {
  const SceneObject* hand = Owner().Parent();  // null: local positions are world positions
  const auto inWorld = [&](Vec3 at) { return hand ? hand->ToWorld(at) : at; };
  auto point = std::ranges::find_if(animalAttachPoints, [&](auto& p) { return p.attachPoint && HasFlags(p.handside, handSide); });
  if (IsWrapped() || point == animalAttachPoints.end()) return inWorld({});
  const Vec3 withinItem = Owner().ToLocal(point->attachPoint->Position());
  // Example at scale 1: a point at (0, 2, 0) in a thing turned by 90 degrees about z lies at (-2,
  // 0, 0) from its origin, so the thing must move to (2, 0, 0).
  return inWorld(-(Owner().LocalRotation() * withinItem));
}

// Counts this thing too: with nothing on it the depth is 1, and with stacks of depth 1 and 2 side
// by side on it, 3.
int ItemDraggable::GetStackingDepth() const {
  int deepest = 0;
  for (auto* item : ThingsOn(*this)) deepest = std::max(deepest, item->GetStackingDepth());
  return 1 + deepest;
}

void ItemDraggable::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemBase::OnItemAttachedToOwnedArea(area, item);
  // A thing that is put into a friend's basket counts as given to him.
  for (auto* holder = dynamic_cast<ItemDraggable*>(parent.Get()); holder; holder = dynamic_cast<ItemDraggable*>(holder->Parent()))
    if (auto* one = holder->AsAnimal()) one->TrackUsage();
  // Passes on the present state in both directions: a thing put into a holder that isn't cooking
  // stops cooking.
  ToggleCookingOnItem(item, effectManager && effectManager->IsCooking());
}

void ItemDraggable::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemBase::OnItemDetachedFromOwnedArea(area, item);
  ToggleCookingOnItem(item, false);
}

// Calls itself through ToggleCookingAttachedItemChildren until the whole stack is done. A thing
// without effects is skipped, but those on it are still reached.
void ItemDraggable::ToggleCookingOnItem(ItemDraggable* item, bool canCook) {
  if (!item) return;
  if (auto* effects = item->effectManager.Get()) {
    if (canCook) effects->StartCookingEffect(true);
    else effects->StopCookingEffect();
  }
  ToggleCookingAttachedItemChildren(item, canCook);
}

void ItemDraggable::ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook) {
  for (auto* onTop : ThingsOn(*item)) ToggleCookingOnItem(onTop, canCook);
}

}  // namespace QX::Vesk::Core
