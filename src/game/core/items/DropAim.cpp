#include "game/core/items/DropAim.h"

#include <algorithm>
#include <utility>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/IHasOpening.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/items/areas/ActionAreaLink.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"
#include "game/core/world/AnimalDockButton.h"

namespace QX::Vesk::Core {
namespace {

using AreaRaycaster = SortedRaycaster<ActionArea>;

constexpr float Rising = 1.33f;  // upward distances are multiplied by this, as rising looks odder than falling
constexpr float Column = 10;     // height of the search box around a thing's lower end, in units: a coat's hook is far above its hem

/// True if `area` belongs to something that stands on `ground`, or on another area of the same furniture.
bool StandsOn(const ActionArea& area, const ActionArea& ground) {
  const auto* piece = ground.Owner() == LocalSceneManager::Find() ? nullptr : ground.Owner();
  return area.Transform().IsBelow(&ground.Transform()) ||
         (piece && piece != area.Owner() && area.Transform().IsBelow(&piece->Component::Owner()));
}

bool IsOnFriend(const ActionArea& area) { return area.Transform().GetAbove<Animal>(); }

/// Returns the dock's area if the item is dropped in front of the open or moving dock. Null otherwise.
AnimalDockArea* DockBehind(ItemDraggable& item, Vec2 foot) {
  const auto* place = LocalSceneManager::Find();
  const auto* dock = place ? place->AnimalDock() : nullptr;
  if (!dock || !(dock->IsOpen() || dock->IsAnimating()) || foot.y >= PlaceEdges::View().min.y) return nullptr;
  const bool isCarried = item.GetSortingLayerValue() > SortingLayers::Find(SortedRendererStaticValues::SortingLayerDock);
  return isCarried || PlaceEdges::IsInDock(item.Component::Owner()) ? dock->DockArea() : nullptr;
}

bool IsOnDockButton(Vec2 foot) {
  const auto* place = LocalSceneManager::Find();
  const auto* dock = place ? place->AnimalDock() : nullptr;
  const auto* house = dock && dock->DockButton() ? dock->DockButton()->Get<Collider2D>() : nullptr;
  return house && house->Contains(foot);
}

/// Returns the middle of the item. A balloon's string doesn't count.
Vec2 BodyOf(const ItemDraggable& item, Vec2 middle) {
  if (!item.FloatsInSky() || !item.EffectManager()) return middle;
  const Bounds own = item.EffectManager()->ItemBounds();
  const bool isOnString = own.min.y < -own.max.y;  // the string below the origin is longer than the balloon is high
  return isOnString ? item.Component::Owner().ToWorld({own.Center().x, own.max.y / 2}).XY() : middle;
}

}  // namespace

DropAim::DropAim(ItemDraggable& item, AreaKinds ignored, std::optional<Vec2> point)
    : item(item), ignored(std::move(ignored)), foot(PlaceEdges::Within(point.value_or(item.DropPoint()))),
      middle(Seen::MiddleOf(item)), body(BodyOf(item, middle)), points(point ? std::vector{foot} : item.DropPoints(foot - item.DropPoint())),
      dock(DockBehind(item, foot)), isOnDockButton(IsOnDockButton(foot)), view(dock ? PlaceEdges::View() : PlaceEdges::ViewContaining(foot)) {
  List(!point);
}

/// Lists the targets in the order that docs/drops.md explains. `byItsLooks` is true if the pictures around the item matter.
void DropAim::List(bool byItsLooks) {
  if (byItsLooks && item.AsAnimal()) FindGround();
  const auto found = Search();
  if (byItsLooks) {
    Look();
    if (auto* guest = item.AsAnimal()) {
      if (dock) AddDockButton();
      if (dock && middle.y < view.min.y && Takes(*dock)) Add(dock);
      AddDoors(*guest);
      AddSeats(*guest);
      AddDockButton();
      AddSlidesAndBoats(*guest);
      AddFloorAboveFeet();
    } else if (isPutBack) {
      Add(item.stateAtTouch.holder);
    } else {
      AddMouthHeadOrBody();
      AddHand();
      AddFloorBeforeChair();
    }
    if (underFoot) AddPieceUnderFoot();
    else AddNearest(found);
    for (auto& target : found)
      if (!IsHidden(*target.area)) Add(target);
  }
  for (auto& target : found) Add(target);  // adds the remaining areas: the hidden ones, or all if `byItsLooks` is false
}

/// Adds the dock's button, a small house, to `targets` if the button takes this friend.
void DropAim::AddDockButton() {
  for (auto* area : TakersIn(middle, ArmSpan))
    if (dynamic_cast<AnimalDockDoor*>(area)) Add(area);
}

void DropAim::Look() {
  glance = Glance(item, foot);
  isPutBack = IsPutBack();
  if (const auto* guest = item.AsAnimal()) {
    if (const auto finger = FingerOnHead(*guest)) pointer = *finger + lift;
  } else if (!isPutBack) {
    NoteFriendOrPetBehind();
  }
  underFoot = Opening();
  if (!underFoot) underFoot = PotBehindIt();
  if (!underFoot) underFoot = PieceUnderFoot();
}

void DropAim::NoteFriendOrPetBehind() {
  for (const Vec2 spot : {body, middle, foot})
    if (auto* one = glance.FriendAt(spot); one && !(isOnDockButton && AnimalDock::Holds(one))) {
      before = one;
      return;
    }
  if (!(pet = glance.PetAt(middle))) pet = glance.PetAt(foot);
}

/// Returns the areas at the item's drop points, from front to back, then those below the item, then those above it. Areas outside
/// the view come last.
std::vector<DropAim::Target> DropAim::Search() const {
  std::vector<Target> found, outOfView;
  std::vector<ActionArea*> areas;
  std::vector<Hit2D> hits;
  const auto collect = [&](bool isAtPoint) {
    for (size_t i = 0; i < areas.size(); ++i) {
      const Vec2 at = hits[i].point;
      const bool isOut = !view.Empty() && (at.y > view.max.y || (!isAtPoint && at.y < view.min.y) || IsOutOfPlay(*areas[i]));
      if (item.MayEnter(areas[i], ignored) && !areas[i]->OnlyWatches()) (isOut ? outOfView : found).push_back({areas[i], at});
    }
  };
  AreaRaycaster::RaycastForwardSorted(points, item.raycastMask, areas, hits);
  collect(true);
  for (auto* cast : {&AreaRaycaster::RaycastDownUnsorted, &AreaRaycaster::RaycastUpUnsorted}) {
    cast(foot, item.raycastMask, areas, hits);
    collect(false);
  }
  found.insert(found.end(), outOfView.begin(), outOfView.end());
  return found;
}

bool DropAim::IsOutOfPlay(const ActionArea& area) const {
  if (isOnDockButton && AnimalDock::Holds(area.Transform().GetAbove<Animal>())) return true;
  return dock && area.AreaCollider() && area.AreaCollider()->WorldBounds().max.y < view.min.y && !PlaceEdges::IsInDock(area.Transform());
}

bool DropAim::IsHidden(ActionArea& area) const {
  if (area.IsFloorArea() || area.IsAnimalDock()) return false;
  if (ground) return !IsDrawnAtFeet(area);
  if (WouldVanishIn(area) || (isPutBack && IsOnFriend(area))) return true;
  // The pet behind the item hides the areas behind the pet, except its own and those of the furniture on which it is.
  if (pet && area.Owner() != pet->Parent() && !area.Transform().IsBelow(&pet->Component::Owner()) && !glance.IsBefore(area.Owner(), pet)) return true;
  if (!before || &area == before->HoldingArea()) return false;
  // The friend's hands count as hidden here, as AddHand adds the best one.
  if (area.Transform().IsBelow(&before->Component::Owner())) return area.IsAnimalHand() || WouldTakeHatOff(area);
  return !glance.IsBefore(area.Owner(), before);
}

/// True if the item could hardly be seen in this area, for example in a hand behind a counter.
bool DropAim::WouldVanishIn(ActionArea& area) const {
  if (area.IsAnimalHand()) return static_cast<ActionAreaAnimalHandSlot&>(area).WouldHide(item, glance);
  auto* holder = dynamic_cast<ItemDraggable*>(area.Owner());
  if (!holder || area.IsMadeFor(item)) return false;
  if (!holder->AsAnimal() && !glance.IsBehindFurniture(holder, Seen::MiddleOf(*holder))) return false;
  return glance.IsBehindFurniture(holder, area.RestingPointOf(item, foot) + middle - foot);
}

ActionArea* DropAim::FindTaker() const {
  for (auto& target : targets)
    for (auto* area : {target.area, target.area->FallbackArea()})
      if (area && area->WouldTake(&item)) return area;
  return nullptr;
}

ActionArea* DropAim::FindAreaReachingFor(ItemDraggable& item) {
  // Searches below a thing, as hands reach up for it, but above a friend's feet, as his head is held to the dock's button.
  const Vec2 middle = item.DropPoint() + Vec2{0, item.AsAnimal() ? 1.0f : -1.0f};
  const auto near = Physics2D::BoxQueryAll(middle, ArmSpan, 0, item.raycastMask);
  const bool isAnyNear = std::ranges::any_of(near, [&](Collider2D* collider) {
    auto* area = collider->Get<ActionArea>();
    return area && area->ReachesOrOpens() && area->WouldTake(&item);
  });
  auto* meant = isAnyNear ? DropAim(item).FindTaker() : nullptr;
  return meant && meant->ReachesOrOpens() ? meant : nullptr;
}

void DropAim::Add(const Target& target) {
  if (!std::ranges::count(targets, target.area, &Target::area)) targets.push_back(target);
}

void DropAim::Add(ActionArea* area) {
  if (area) Add({area, ActionArea::GetClampPositionInArea(area->AreaCollider(), foot)});
}

bool DropAim::Takes(ActionArea& area) const {
  return item.MayEnter(&area, ignored) && !IsOutOfPlay(area) && area.WouldTake(&item) &&
         (view.Empty() || area.RestingPointOf(item, foot).y <= view.max.y);
}

std::vector<ActionArea*> DropAim::TakersIn(Vec2 center, Vec2 size) const {
  std::vector<ActionArea*> areas;
  for (auto* collider : Physics2D::BoxQueryAll(center, size, 0, item.raycastMask))
    if (auto* area = collider->Get<ActionArea>(); area && !std::ranges::count(areas, area) && Takes(*area)) areas.push_back(area);
  return areas;
}

bool DropAim::Contains(const ActionArea& area, Vec2 point) { return area.AreaCollider() && area.AreaCollider()->Contains(point); }

// Furniture and things

/// True if the item is dropped into the area's owner, such as a basket, or right onto it, such as a plate.
bool DropAim::IsDroppedInto(const ActionArea* area) const {
  const auto* opening = dynamic_cast<const IHasOpening*>(area);
  return opening && dynamic_cast<ItemDraggable*>(area->Owner()) && opening->IsOpenAt(foot);
}

/// Returns the area of the basket, plate or the like into or onto which the item is dropped, or null. Prefers one close below the
/// item, then the frontmost.
ActionArea* DropAim::Opening() const {
  const auto areas = TakersIn(foot, {Thread, 2 * Reach});
  ActionArea* foremost = nullptr;
  for (auto& picture : glance.FrontToBack())
    for (auto* area : areas) {
      if (area->Owner() != picture.owner || !IsDroppedInto(area) || glance.IsCovered(picture.owner, foot) || IsHidden(*area)) continue;
      if (FallTo(*area) < RightOver) return area;
      if (!foremost) foremost = area;
    }
  return foremost;
}

/// Returns the area of the pot or basket behind the item's middle, or null. The item's foot may be outside the opening.
ActionArea* DropAim::PotBehindIt() const {
  const auto& pictures = glance.FrontToBack();
  const auto foremost = std::ranges::find_if(pictures, [&](auto& picture) { return picture.Hides(middle); });
  if (foremost == pictures.end()) return nullptr;
  for (auto* area : TakersIn(foot, {2 * Reach, 2 * Reach}))
    if (area->Owner() == foremost->owner && area->HidesLowerEnds() && WayTo(*area) < Reach && !IsHidden(*area)) return area;
  return nullptr;
}

void DropAim::AddPieceUnderFoot() {
  Add(TopmostOn(underFoot));
  Add(underFoot);
}

/// Adds the nearest area to `targets` if it is nearer than the first suitable one in `found`.
void DropAim::AddNearest(const std::vector<Target>& found) {
  const auto first = std::ranges::find_if(found, [&](auto& target) { return Takes(*target.area) && !IsHidden(*target.area); });
  if (first == found.end()) return;
  if (first->area->IsAnimalHand())
    if (auto* clothes = ClothesOf(*first->area->Transform().GetAbove<Animal>())) return Add(clothes);
  if (auto* nearest = NearestTo(*first->area); nearest != first->area) Add(nearest);
}

/// Returns the area of the frontmost furniture or thing that is drawn at the item's foot and takes the item. If there is none,
/// returns the nearest one within reach, or null.
ActionArea* DropAim::PieceUnderFoot() const {
  auto areas = TakersIn(foot, {2 * Reach, Column});
  std::erase_if(areas, [&](auto* area) {
    return area->Owner() == LocalSceneManager::Find() || dynamic_cast<Animal*>(area->Owner()) || IsHidden(*area);
  });
  ActionArea* best = nullptr;
  float shortest = Reach;
  for (auto& picture : glance.FrontToBack()) {
    ActionArea* own = nullptr;
    float way = Reach;
    for (auto* area : areas) {
      if (area->Owner() != picture.owner) continue;
      const bool isOver = (area->OnlyHolds() || area->IsWater()) && picture.renderer->WorldBounds().Contains(foot);
      const float there = isOver || Contains(*area, foot) ? WayTo(*area) : Reach;
      if (there < way || (own && there == way && area->IsSlot() && !own->IsSlot())) way = there, own = area;
    }
    if (own && picture.Hides(foot)) return NearestTo(*own);
    if (own && way < shortest && !(best && StandsOn(*best, *own))) shortest = way, best = own;
  }
  return best ? NearestTo(*best) : nullptr;
}

/// A thing that is dropped on a chair for friends would end up behind the chair. Adds the floor in front of it to `targets`.
void DropAim::AddFloorBeforeChair() {
  const auto& pictures = glance.FrontToBack();
  const auto foremost = std::ranges::find_if(pictures, [&](auto& picture) { return picture.Hides(foot); });
  if (before || foremost == pictures.end()) return;
  const auto areas = foremost->owner->GetSaveableAreas();
  const bool isSeat = std::ranges::any_of(areas, [&](auto* area) { return area->IsTriggeringPose() && Contains(*area, foot); });
  if (!isSeat || std::ranges::any_of(areas, [&](auto* area) { return Takes(*area); })) return;
  const auto leadsOn = [&](auto* area) { return area->Owner() == foremost->owner && dynamic_cast<const ActionAreaLink*>(area); };
  if (std::ranges::any_of(TakersIn(foot, {Thread, Thread}), leadsOn)) return;
  // Doesn't add the floor if another area is near, such as the table behind the chair.
  const auto isNearer = [&](auto* area) { return area->OnlyHolds() && !area->IsFloorArea() && !IsOnFriend(*area) && WayTo(*area) < Reach; };
  if (std::ranges::any_of(TakersIn(foot, {SameSpot, Column}), isNearer)) return;
  const SceneObject& chair = foremost->owner->Component::Owner();
  auto* floor = chair.Parent() ? chair.Parent()->GetAbove<ActionArea>() : nullptr;
  if (floor && floor->IsFloorArea() && !Contains(*floor, foot) && Takes(*floor))
    Add({floor, ActionArea::GetClampPositionInArea(floor->AreaCollider(), {foot.x, chair.Position().y - Touching})});
}

/// Returns the nearest area within `Reach` where things just lie, such as a shelf, or `found` if none is nearer.
ActionArea* DropAim::NearestTo(ActionArea& found) const {
  ActionArea* nearest = &found;
  float shortest = std::min(Reach, WayTo(found));
  for (auto* area : TakersIn(foot, {SameSpot, Column})) {
    if (!area->OnlyHolds() || area->IsTriggeringPose() || StandsOn(found, *area) || IsOnFriend(*area) || IsHidden(*area)) continue;
    if (const float way = WayTo(*area); way < shortest) shortest = way, nearest = area;
  }
  return nearest;
}

/// Returns the topmost area where the item would come to rest: `holder`, or the area of something on it, such as a plate.
ActionArea* DropAim::TopmostOn(ActionArea* holder) const {
  const Vec2 rest = holder->RestingPointOf(item, foot);
  for (auto* on : TakersIn(rest, {Thread, Thread}))
    if (on != holder && on->OnlyHolds() && on->Transform().IsBelow(&holder->Transform()) && !IsOnFriend(*on) && !IsHidden(*on))
      return TopmostOn(on);
  return holder;
}

/// Returns how far the item would have to move into this area, in units. An upward distance counts as longer.
float DropAim::FallTo(ActionArea& area) const {
  const Vec2 way = area.RestingPointOf(item, ActionArea::GetClampPositionInArea(area.AreaCollider(), foot)) - foot;
  return way.Length() * (way.y > 0 ? Rising : 1);
}

/// Returns how far the item must move into this area. 0 for a slot at the item's foot.
float DropAim::WayTo(ActionArea& area) const { return area.IsSlot() && Contains(area, foot) ? 0 : FallTo(area); }

}  // namespace QX::Vesk::Core
