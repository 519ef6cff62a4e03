#include "game/core/items/DropReach.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/food/ICookingArea.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Reach = 0.75f;       // so far a thing may be moved by this
constexpr float Halfway = 0.75f;     // rising looks odder than falling: it must be so much shorter
constexpr float FromFloor = 0.3f;    // but nobody means the floor behind the furniture
constexpr float FromWater = 0.6f;    // things that float anywhere seldom mean to
constexpr float OnPlate = 0.2f;      // what stands on a table comes before the table
constexpr float IntoHand = 0.15f;    // so near to a friend's hand or crown it is for him, whatever he stands before
constexpr float SeatReach = 0.42f;   // for faces: who stands before a sofa isn't much lower than who sits there
constexpr float PillowReach = 0.6f;
constexpr Vec2 Around{0.5f, 2.4f};   // where the areas may lie that reach this spot: hooks are high above hems

std::vector<ActionArea*> AreasIn(Vec2 middle, Vec2 size) {
  std::vector<ActionArea*> areas;
  for (auto* collider : Physics2D::BoxQueryAll(middle, size, 0, LayerMask::Of({"Area"})))
    if (auto* area = collider->Get<ActionArea>(); area && !std::ranges::count(areas, area)) areas.push_back(area);
  return areas;
}

std::pair<int, int> DepthOf(ActionArea& area) { return {area.GetSortingLayerValue(), area.GetOrderInLayer()}; }

ItemDraggable* Carried(const ActionArea& area) { return dynamic_cast<ItemDraggable*>(area.Owner()); }

bool IsOnFriend(const ActionArea& area) { return area.Transform().GetAbove<Animal>(); }

bool IsWorn(const ItemDraggable& item) { return dynamic_cast<const ItemHat*>(&item) || dynamic_cast<const ItemGlasses*>(&item); }

bool IsSeat(const ActionArea& area) { return area.AnimalPose() == AnimalPose::Sit || area.AnimalPose() == AnimalPose::Sleep; }

/// Stairs, slides and rides: what passes doesn't mean them. Hooks, stoves and all that is carried about only hold.
bool TakesAway(const ActionArea& area) {
  const bool holds = Carried(area) || dynamic_cast<const ActionAreaAttachSlot*>(&area) || dynamic_cast<const ICookingArea*>(&area);
  return !holds && !area.AcceptsStains();
}

bool IsWater(const ActionArea& area) { return dynamic_cast<const ActionAreaDivingBase*>(&area); }

bool IsFloor(const ActionArea& area) {
  const auto* ground = dynamic_cast<const ActionAreaAttach*>(&area);
  return ground && ground->IsFloorArea();
}

/// A bucket, a basket or a toy box, seen from its front.
bool IsBehindFront(const ActionArea& area, Vec2 point) {
  const auto* holder = area.HidesLowerEnds() ? area.Owner() : nullptr;
  return holder && std::ranges::any_of(holder->Component::Owner().GetAllBelow<PictureRenderer>(), [&](auto* picture) {
    return picture->IsActive() && picture->Owner().template GetAbove<SaveableObject>() == holder && PictureMask::Hides(*picture, point);
  });
}

}  // namespace

bool DropReach::Competes(ActionArea* found) const {
  // A place for one thing is drawn as large as it should catch.
  const bool isWide = !dynamic_cast<ActionAreaAttachSlot*>(found) || IsOnFriend(*found) || IsSeat(*found);
  return isWide && dynamic_cast<ActionAreaAttach*>(found) && takes(found);
}

std::vector<ActionArea*> DropReach::Others(ActionArea* found) const {
  auto areas = AreasIn(letGo + Vec2{0, Around.y / 2 - 0.2f}, Around);
  std::erase_if(areas, [&](auto* area) {
    const bool holds = dynamic_cast<ActionAreaAttach*>(area) && !IsSeat(*area) && !IsWater(*area) && !TakesAway(*area);
    return area == found || !holds || !takes(area);
  });
  return areas;
}

float DropReach::WayTo(ActionArea& area) const {
  const Vec2 way = area.RestingPointOf(item, letGo) - letGo;
  const bool isRightHere = Carried(area) && !IsOnFriend(area) && std::abs(way.x) < 0.05f;
  return way.Length() - (isRightHere ? OnPlate : 0);
}

ActionArea* DropReach::NearerThan(ActionArea* found) const {
  if (IsBehindFront(*found, letGo)) return nullptr;
  const auto others = Others(found);
  if (IsSeat(*found) && found->AreaCollider()->Contains(letGo)) {  // he may stand before it, and not where he would sit
    if (!found->Owner() || letGo.y > found->Owner()->Position().y) return nullptr;
    const auto stands = std::ranges::find_if(others, [&](auto* area) { return IsFloor(*area) && area->AreaCollider()->Contains(letGo); });
    return stands == others.end() ? nullptr : *stands;
  }
  ActionArea* front = nullptr;
  for (auto* area : others)
    if (IsBehindFront(*area, letGo) && (!front || DepthOf(*area) > DepthOf(*front))) front = area;
  if (front && (IsFloor(*found) || DepthOf(*front) > DepthOf(*found))) return front;

  const float wayBack = WayTo(*found);
  if (IsOnFriend(*found) && (wayBack < IntoHand || IsWorn(item))) return nullptr;
  const float fall = letGo.y - found->RestingPointOf(item, letGo).y;
  const float fromOpen = IsWater(*found) ? FromWater : IsFloor(*found) && fall > 0.05f ? FromFloor : 0;
  const float limit = IsOnFriend(*found) ? wayBack / 2 : std::max(wayBack * Halfway, fromOpen);
  ActionArea* nearer = nullptr;
  float nearest = std::min(Reach, limit);
  for (auto* area : others) {
    // The floor behind a basket that is held over; but not that of the storey above a cupboard.
    const bool isBehind = IsFloor(*area) && area->RestingPointOf(item, letGo).y <= letGo.y && fall < Reach;
    if ((IsOnFriend(*area) && !IsWorn(item)) || isBehind || (IsFloor(*area) && IsOnFriend(*found))) continue;
    if (const float way = WayTo(*area); way < nearest) nearest = way, nearer = area;
  }
  return nearer;
}

ActionArea* DropReach::ForFriend() const {
  auto* animal = item.AsAnimal();
  if (!animal) return nullptr;
  const Vec2 face = animal->FacePosition();
  auto seats = AreasIn(face - Vec2{0, 1}, {2, 4});
  for (auto* area : seats)
    if (area->Invites(*animal) && takes(area)) return area;
  std::erase_if(seats, [&](auto* area) { return !IsSeat(*area) || !takes(area); });
  ActionArea* best = nullptr;
  float nearest = PillowReach;
  for (auto* seat : seats) {
    const float way = Distance(face, animal->FaceIn(*seat));
    if (way < (seat->AnimalPose() == AnimalPose::Sleep ? nearest : std::min(nearest, SeatReach))) nearest = way, best = seat;
  }
  // The car before the bench is meant by who is let go over it.
  const bool isBehind = best && std::ranges::any_of(seats, [&](auto* seat) {
    return seat->Owner() != best->Owner() && seat->AreaCollider()->Contains(letGo) && DepthOf(*seat) > DepthOf(*best);
  });
  return isBehind ? nullptr : best;
}

}  // namespace QX::Vesk::Core
