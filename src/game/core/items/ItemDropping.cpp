// How a draggable item meets areas: the drop, hovering, being held, and what stands on it.
#include <algorithm>
#include <utility>

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

using AreaRaycaster = SortedRaycaster<ActionArea>;

/// What lies there, frontmost first. But food held to a mouth comes to whoever sits there before it comes to the table
/// and all that stands on it: those catch things far above themselves, where the faces are.
void FindAreas(ItemDraggable& item, std::span<const Vec2> origins, std::vector<ActionArea*>& areas, std::vector<Hit2D>& hits, LayerMask mask) {
  AreaRaycaster::RaycastForwardSorted(origins, mask, areas, hits);
  const auto isMouth = [](auto* area) { return dynamic_cast<ActionAreaAnimalMouth*>(area); };
  const auto behindMouths = std::ranges::find_if(areas.rbegin(), areas.rend(), isMouth).base() - areas.begin();
  if (behindMouths < 2 || !ActionAreaAnimalMouth::ContainsConsumables(&item)) return;
  for (std::ptrdiff_t i = 0, front = 0; i < behindMouths; ++i) {
    if (!areas[size_t(i)]->Transform().GetAbove<Animal>()) continue;
    std::rotate(areas.begin() + front, areas.begin() + i, areas.begin() + i + 1);
    std::rotate(hits.begin() + front, hits.begin() + i, hits.begin() + i + 1);
    ++front;
  }
}

}  // namespace

bool ItemDraggable::IsAreaIgnored(const ActionArea* area, const AreaKinds& ignoredAreaTypes) {
  return std::ranges::any_of(ignoredAreaTypes, [&](auto* kind) { return kind && area->GetClass().IsKindOf(*kind); });
}

bool ItemDraggable::AcceptedForCooking(const ActionArea* area) const {
  if (canCook) return true;
  auto* holder = dynamic_cast<ItemDraggable*>(area->Owner());
  return !holder || !holder->effectManager || !holder->effectManager->IsCooking();
}

bool ItemDraggable::MayEnter(ActionArea* area, const AreaKinds& ignoredAreaTypes) const {
  return !IsOwnSlot(area) && !IsParentOf(&area->Transform()) && !IsAreaIgnored(area, ignoredAreaTypes) &&
         AcceptedForCooking(area);
}

Vec2 ItemDraggable::DropPoint() const { return (raycastTransform ? *raycastTransform : Owner()).Position().XY(); }

const std::vector<Vec2>& ItemDraggable::DropPoints(Vec2 offset) {
  raycastOrigins.clear();
  if (raycastMultipleTransforms)
    for (SceneObject* point : raycastTransforms)
      if (point) raycastOrigins.push_back(point->Position().XY() + offset);
  if (raycastOrigins.empty()) raycastOrigins.push_back(DropPoint() + offset);
  return raycastOrigins;
}

void ItemDraggable::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  const Vec2 origin = PlaceEdges::Within(desiredPosition.value_or(DropPoint()));
  // What is let go in view comes to rest there, and not a storey higher or lower.
  const Bounds view = PlaceEdges::View();
  const bool isInView = !view.Empty() && origin.y < view.max.y && origin.y > view.min.y - CameraController::DockDepth &&
                        origin.x > view.min.x && origin.x < view.max.x;
  const auto isTooHigh = [&](const Hit2D& hit) { return isInView && hit.point.y > view.max.y; };
  const auto isOutOfView = [&](const Hit2D& hit) { return isTooHigh(hit) || (isInView && hit.point.y < view.min.y); };

  DropAim aim(*this, origin, [&](ActionArea* area) {
    return MayEnter(area, ignoredAreaTypes) && area->CanItemTriggerArea(this, false) &&
           !(isInView && area->RestingPointOf(*this, origin).y > view.max.y);
  });
  const bool isByHand = !desiredPosition;  // who names a point means that
  if (isByHand && aim.Give(useTween)) return;
  bool hasReached = false;
  const auto reachNearer = [&](ActionArea* found) {
    if (!isByHand || hasReached || !dynamic_cast<ActionAreaAttach*>(found) || !found->CanItemTriggerArea(this, false)) return false;
    hasReached = true;
    auto* nearer = aim.NearerThan(found);
    return nearer && nearer->TriggerAction(this, useTween, ActionArea::GetClampPositionInArea(nearer->AreaCollider(), origin));
  };
  std::vector<ActionArea*> areas;
  std::vector<Hit2D> hits;
  const auto offer = [&](auto&& isMeant) {
    for (size_t i = 0; i < areas.size(); ++i)
      if (isMeant(hits[i]) && MayEnter(areas[i], ignoredAreaTypes) && !aim.IsBehindFriend(*areas[i]) &&
          (reachNearer(areas[i]) || areas[i]->TriggerAction(this, useTween, hits[i].point))) return true;
    return false;
  };
  FindAreas(*this, desiredPosition ? std::span(&origin, 1) : std::span(DropPoints(origin - DropPoint())), areas, hits, raycastMask);
  if (offer([&](auto& hit) { return !isTooHigh(hit); })) return;
  for (const bool outOfView : {false, true})
    for (auto* cast : {&AreaRaycaster::RaycastDownUnsorted, &AreaRaycaster::RaycastUpUnsorted}) {
      cast(origin, raycastMask, areas, hits);
      if (offer([&](auto& hit) { return isOutOfView(hit) == outOfView; })) return;
    }
  if (aim.IsBeforeFriend()) return TryToAttach(ignoredAreaTypes, origin, useTween);  // better behind him than nowhere
  // Where it comes from may have been switched off, and it with it. On its own it must stay within reach.
  if (!parent && currentState != ObjectState::Active) ToggleObject(ObjectState::Active, true);
}

ActionArea* ItemDraggable::GetTargetAreaAtPosition(Vec2 position, const AreaKinds& ignoredAreaTypes) {
  const Vec2 offset = position - Position().XY();
  std::vector<ActionArea*> areas;
  std::vector<Hit2D> hits;
  auto find = [&]() -> ActionArea* {
    for (auto* area : areas) {
      if (!MayEnter(area, ignoredAreaTypes)) continue;
      if (area->CanItemTriggerArea(this, false)) return area;
      if (auto* fallback = area->FallbackArea(); fallback && fallback->CanItemTriggerArea(this, false)) return fallback;
    }
    return nullptr;
  };
  FindAreas(*this, DropPoints(offset), areas, hits, raycastMask);
  if (auto* area = find()) return area;
  AreaRaycaster::RaycastDownUnsorted(DropPoint() + offset, raycastMask, areas, hits);
  return find();
}

void ItemDraggable::TriggerHooverAreas() {
  std::vector<ActionArea*> areas;
  AreaRaycaster::RaycastForwardUnsorted(DropPoint(), raycastMask, areas);
  for (auto* area : areas) {
    if (IsOwnSlot(area) || IsParentOf(&area->Transform()) || !area->CanItemTriggerHooverArea(this)) continue;
    area->OnItemHovering(this);
    if (!IsWrapped()) OnHoveringOverArea(area);
  }
  // A friend reaches for what is held before him, as it will be his.
  std::vector<Hit2D> hits;
  const Vec2 middle = Seen::MiddleOf(*this);
  AreaRaycaster::RaycastForwardSorted(middle, raycastMask, areas, hits);
  for (auto* area : areas)
    if (auto* holder = area->Transform().GetAbove<Animal>(); holder && holder != AsAnimal()) {
      if (auto* hand = holder->HandFor(*this, middle)) hand->OnItemHovering(this);
      return;
    }
}

// Being held

void ItemDraggable::OnAttachedToArea(ActionArea* area) {
  parent = area->Owner();
  if (!area->IsAnimalHand()) return;
  auto* holder = dynamic_cast<ItemDraggable*>(area->Owner());
  HandleOnAttachedToAnimalHand(holder ? holder->AsAnimal() : nullptr);
}

void ItemDraggable::OnDetachedFromArea(ActionArea* area) {
  if (parent == area->Owner()) parent = nullptr;
  if (area->IsAnimalHand()) HandleOnDetachedFromAnimalHand();
}

ActionAreaAttach* ItemDraggable::HoldingArea() const {
  if (parent)
    for (auto* area : parent->GetSaveableAreas())
      if (area->Holds(this)) return area;
  return nullptr;
}

Vec3 ItemDraggable::GetAnimalAttachOffset(AnimalHandSide handSide) {
  SceneObject* hand = Owner().Parent();
  if (!hand) return Position();
  auto point = std::ranges::find_if(animalAttachPoints, [&](auto& p) { return p.attachPoint && HasFlags(p.handside, handSide); });
  if (IsWrapped() || point == animalAttachPoints.end()) return hand->Position();
  const Vec3 withinItem = Owner().ToLocal(point->attachPoint->Position());
  return hand->ToWorld(-(Owner().LocalRotation() * withinItem));
}

// What stands on it

int ItemDraggable::GetStackingDepth() const {
  int deepest = 0;
  for (auto* item : ThingsOn(*this)) deepest = std::max(deepest, item->GetStackingDepth());
  return 1 + deepest;
}

void ItemDraggable::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemBase::OnItemAttachedToOwnedArea(area, item);
  ToggleCookingOnItem(item, effectManager && effectManager->IsCooking());
}

void ItemDraggable::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemBase::OnItemDetachedFromOwnedArea(area, item);
  ToggleCookingOnItem(item, false);
}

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
