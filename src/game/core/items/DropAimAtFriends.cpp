// The parts of DropAim that concern friends: things that are dropped on friends, and friends who are dropped on seats and floors.
#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/Seen.h"
#include "game/core/items/areas/ActionAreaBathSeat.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

// Measures of friends. All but `Chin` are in units.
constexpr float Chin = 0.82f;   // height of the chin, as a share of the eyes' height
constexpr float Brow = 0.4f;    // from the eyes up to the brow
constexpr float Crown = 1;      // units from a young friend's eyes up to the top of his head
constexpr float Neck = 1.1f;    // from the eyes down to the lower end of a necklace
constexpr float Girth = 0.45f;  // half the width of a body
constexpr float BetweenSeats = 1.2f;  // half the distance between two seats in a car
constexpr Vec2 Soles{0, 0.2f};  // tolerance at the feet, as a friend is seldom held exactly on a scooter's board

/// True if the spot is between the area's left and right ends, at any height.
bool IsInLine(const ActionArea& area, Vec2 spot) {
  const Bounds box = area.AreaCollider()->WorldBounds();
  return spot.x >= box.min.x && spot.x <= box.max.x;
}

std::pair<int, int> DepthOf(ActionArea* area) { return {area->GetSortingLayerValue(), area->GetOrderInLayer()}; }

}  // namespace

/// Returns the finger's position if it holds the friend by the head. Then the finger, not the feet, shows the target.
std::optional<Vec2> DropAim::FingerOnHead(const Animal& guest) {
  const auto finger = Seen::FingerOn(guest);
  // The eyes' height at normal size. A carried friend is drawn larger, which moves his face up, away from the finger.
  const float eyes = (guest.FacePosition().y - guest.Position().y) / guest.Component::Owner().WorldScale().y;
  return finger && finger->y - guest.Position().y > Chin * eyes ? finger : std::nullopt;
}

/// True if a thing is let go where it lay before. It then stays there, whatever is close by.
bool DropAim::IsPutBack() const {
  const ActionArea* home = item.stateAtTouch.holder;
  return home && !item.stateAtTouch.moves && !home->IsMadeFor(item) && !home->Transform().GetAbove<Animal>() &&
         Distance(home->Transform().ToWorld(item.stateAtTouch.position).XY(), item.Position().XY()) < SameSpot;
}

/// True if food isn't meant for this mouth, but for a thing in front of it: ice cream for a cone, for example.
bool DropAim::IsItemForThingBefore(const ActionArea& mouth) const {
  if (!IsDroppedInto(underFoot)) return false;
  if (!underFoot->IsSlot()) return mouth.AreaCollider() && mouth.AreaCollider()->WorldBounds().min.y > foot.y;
  return Distance(ActionArea::GetClampPositionInArea(underFoot->AreaCollider(), foot), foot) < Distance(mouth.Position().XY(), foot);
}

/// Adds the parts of friends and pets where the thing belongs, such as the head for a hat, to `targets`.
void DropAim::AddMouthHeadOrBody() {
  const bool isPutDown = underFoot && underFoot->OnlyHolds() && FallTo(*underFoot) < Touching && !dynamic_cast<ItemDraggable*>(underFoot->Owner());
  auto spots = points;
  spots.push_back(middle);
  Bounds box;
  for (const Vec2 spot : spots) box.Add(Vec3(spot));
  auto parts = TakersIn(box.Center().XY(), box.Size().XY() + Vec2{Thread, Thread});
  std::ranges::stable_sort(parts, std::greater(), DepthOf);
  std::ranges::stable_partition(parts, [&](auto* part) { return part->Owner() == before; });
  for (auto* part : parts) {
    if (!part->IsMadeFor(item) || (part->ReachesOrOpens() && IsItemForThingBefore(*part))) continue;
    // If the thing is put on a counter, leaves out mouths above it that it doesn't cover, and heads and bodies if no friend
    // (`before`) is behind it.
    if (isPutDown && (part->ReachesOrOpens() ? part->Position().y > foot.y + Touching / 2 && !Contains(*part, middle) : !before)) continue;
    const auto* owner = part->Owner();
    const auto isSeenAt = [&](Vec2 spot) { return glance.IsDrawn(owner, spot) && !glance.IsCovered(owner, spot); };
    // Leaves out parts of friends and pets behind `before`, the frontmost friend, unless the part can be seen.
    if (before && owner != before && !glance.IsBefore(owner, before) && !isSeenAt(part->Position().XY())) continue;
    const bool isSeen = std::ranges::any_of(spots, isSeenAt) || (Contains(*part, foot) && isSeenAt(part->Position().XY()));
    // Mouths (ReachesOrOpens() is true) may be hidden by furniture, such as the foam in a tub.
    const bool isFree = part->ReachesOrOpens() || std::ranges::any_of(spots, [&](Vec2 spot) { return !glance.IsBehindFurniture(owner, spot); });
    if (isSeen || (isFree && !IsHidden(*part))) Add(part);
  }
  if (isPutDown) return;
  AddPartBelow();
  // A pet takes the things that are made for it, such as a ball, wherever on the pet they are let go.
  if (pet)
    for (auto* part : pet->GetSaveableAreas())
      if (part->IsThere() && part->IsMadeFor(item) && Takes(*part) && !IsHidden(*part)) Add(part);
}

/// Adds the mouth or head to `targets` if the thing was dropped slightly too high: a meal at the eyes, or a hat on tall hair.
void DropAim::AddPartBelow() {
  const auto* eater = before ? before : glance.FriendAt(foot - Vec2{0, SameSpot});
  const float above = eater ? foot.y - eater->FacePosition().y : 0, way = std::max(2 * SameSpot, above + SameSpot);
  if (eater && above < (eater->IsChildAnimal() ? Crown : Brow))
    for (auto* part : TakersIn(foot - Vec2{0, way / 2}, {Thread, way}))
      if (part->ReachesOrOpens() && part->IsMadeFor(item) && part->Owner() == eater && !IsItemForThingBefore(*part)) return Add(part);
  const float lowest = ThingAs<const IAdornsHead>(&item) ? -Neck : 0;
  for (const Vec2 spot : {middle, foot, foot - Vec2{0, SameSpot}}) {
    const auto* friendThere = glance.FriendAt(spot);
    auto* head = friendThere ? friendThere->HatArea() : nullptr;
    if (head && head->IsThere() && head->IsMadeFor(item) && foot.y > friendThere->FacePosition().y + lowest && Takes(*head)) return Add(head);
  }
}

/// Adds a hand of the friend behind the thing to `targets`. If nobody is behind it, the thing must touch a friend's hand. Adds none
/// if the thing is dropped on something in front of the friend.
void DropAim::AddHand() {
  if (before) {
    if (underFoot && underFoot != before->HoldingArea()) return;
    if (auto* head = before->HatArea(); head && head->IsThere() && Contains(*head, foot) && Takes(*head) && !IsHidden(*head)) Add(head);
    return Add(HandOf(*before));
  }
  if (IsDroppedInto(underFoot)) return;  // the thing goes onto another one, such as a cube onto a tower beside a friend
  auto hands = TakersIn(middle, {2 * Reach, 2 * Reach + 2 * std::abs(middle.y - foot.y)});
  std::ranges::stable_sort(hands, std::greater(), DepthOf);
  for (auto* area : hands) {
    if (!area->IsAnimalHand() || IsHidden(*area)) continue;
    for (const Vec2 spot : {middle, foot})
      for (const Vec2 at : {spot, spot + static_cast<ActionAreaAnimalHandSlot*>(area)->Swing()})
        if (Contains(*area, at) && (!underFoot || Distance(area->Position().XY(), at) < FallTo(*underFoot)))
          return Add(HandOf(*area->Transform().GetAbove<Animal>()));
  }
}

/// Returns the area for the friend's clothes if the thing is an outfit near his face or higher. Null otherwise, as an outfit that
/// is dropped lower goes into a hand.
ActionArea* DropAim::ClothesOf(const Animal& animal) const {
  auto* clothes = middle.y > animal.FacePosition().y - Brow ? animal.ClothesArea() : nullptr;
  return clothes && clothes->IsThere() && clothes->IsMadeFor(item) && Takes(*clothes) ? clothes : nullptr;
}

/// Returns the friend's area for clothes if the thing is an outfit near his face. Otherwise returns a hand: a free one,
/// else one with clothes that he has just taken off, else one that the thing touches. Null if there is none.
ActionArea* DropAim::HandOf(const Animal& animal) const {
  if (auto* clothes = ClothesOf(animal)) return clothes;
  std::vector<ActionAreaAnimalHandSlot*> hands{animal.LeftHandArea(), animal.RightHandArea()};
  std::erase_if(hands, [&](auto* hand) { return !hand || !hand->IsThere() || !Takes(*hand) || hand->WouldHide(item, glance); });
  // Measured from the shoulders: a hand that reaches for the thing moves, and might no longer be the nearer one.
  std::ranges::stable_sort(hands, {}, [&](auto* hand) { return Distance(hand->Transform().Parent()->Position().XY(), body); });
  const auto reaches = [&](auto* hand) { return body.y + hand->Swing().y > hand->AreaCollider()->WorldBounds().min.y; };
  for (auto* hand : hands) if (hand->CanAttach() && reaches(hand)) return hand;
  for (auto* hand : hands) if (hand->HoldsOldOutfit() && reaches(hand)) return hand;
  const auto below = std::ranges::find_if(hands, [&](auto* hand) { return Contains(*hand, body); });
  return below == hands.end() ? nullptr : *below;
}

/// True if a thing that isn't made for the head would replace the friend's hat, though it is held no higher than his face.
bool DropAim::WouldTakeHatOff(const ActionArea& area) const {
  return &area == before->HatArea() && !area.IsMadeFor(item) && !before->HatArea()->PossessedObjects().empty() &&
         foot.y < before->FacePosition().y + Brow;
}

/// True if the area's furniture is drawn at the friend's feet or just below them. Scooters and the like (LockedNormal) may also be
/// a little higher.
bool DropAim::IsDrawnAtFeet(const ActionArea& area) const {
  const float above = area.AnimalPose() == AnimalPose::LockedNormal ? 2 : 0;
  for (float way = -1; way <= above; way += 0.5f)
    if (glance.IsDrawn(area.Owner(), foot + way * Soles)) return true;
  return IsBetweenItsWheels(area.Owner());
}

/// True if the friend seems to stand between a wagon's wheels: the wagon is drawn behind his legs, and left and right of his feet.
bool DropAim::IsBetweenItsWheels(const SaveableObject* piece) const {
  if (!piece || foot.y <= piece->Position().y) return false;
  const auto isBeside = [&](float step) {
    for (float x = step; std::abs(x) < 2 * Reach; x += step)
      if (glance.IsDrawn(piece, {foot.x + x, foot.y})) return true;
    return false;
  };
  for (Vec2 spot = middle; spot.y > foot.y; spot = spot - Soles)
    if (glance.IsDrawn(piece, {foot.x, spot.y})) return isBeside(-Soles.y) && isBeside(Soles.y);
  return false;
}

/// Returns the nearest area, such as a seat or ladder, of the frontmost furniture at this spot that has one. Null if there is none.
ActionArea* DropAim::PartAt(Vec2 spot) const {
  const auto areas = TakersIn(spot, {ArmSpan.y, ArmSpan.y});
  for (auto& picture : glance.FrontToBack()) {
    if (picture.owner == LocalSceneManager::Find() || !picture.Hides(spot)) continue;
    ActionArea* nearest = nullptr;
    float shortest = ArmSpan.y / 2;
    for (auto* area : areas) {
      const float way = Distance(ActionArea::GetClampPositionInArea(area->AreaCollider(), spot), spot);
      if (area->Owner() == picture.owner && !area->IsWater() && way < shortest) shortest = way, nearest = area;
    }
    if (nearest) return nearest;
  }
  return nullptr;
}

/// Returns the floor at the friend's feet, or else a higher one that his body is on. Null if he is in the air.
ActionArea* DropAim::FloorAtFeet() const {
  auto floors = TakersIn((foot + middle) / 2, {Thread, std::abs(middle.y - foot.y)});
  std::erase_if(floors, [](auto* area) { return !area->IsFloorArea(); });
  const auto underFeet = std::ranges::find_if(floors, [&](auto* floor) { return Contains(*floor, foot); });
  return underFeet != floors.end() ? *underFeet : floors.empty() ? nullptr : floors.front();
}

bool DropAim::Stands() const { return ground && Contains(*ground, foot); }

/// Finds the floor at a friend's feet. If they are only slightly below it, the drop counts as if he was held higher and stood on it.
void DropAim::FindGround() {
  ground = FloorAtFeet();
  if (!ground || Stands()) return;
  const Vec2 way = ActionArea::GetClampPositionInArea(ground->AreaCollider(), foot) + Vec2{0, Thread} - foot;
  if (way.Length() >= SameSpot) return;
  lift = way;
  foot = foot + lift;
  middle = middle + lift;
  points = {foot};
}

void DropAim::AddDoors(const Animal& guest) {
  for (auto* area : TakersIn(middle, ArmSpan))
    if (area->Invites(guest)) Add(area);
}

/// True if the finger is on the seat, bed or bath itself, or would be on the friend once he sits or lies there.
bool DropAim::IsPointedAt(ActionArea& seat, Animal& guest) const {
  if (!pointer) return false;
  const auto* piece = seat.Owner();
  const bool isWhole = seat.AnimalPose() == AnimalPose::Sleep || (seat.AnimalPose() == AnimalPose::Sit && dynamic_cast<const ItemDraggable*>(piece));
  const auto isUnderFinger = [&](auto& picture) { return picture.owner == piece && picture.renderer->WorldBounds().Contains(*pointer); };
  // Tests the whole box of the picture, as the finger may be between a cot's bars.
  if (isWhole && std::ranges::any_of(glance.FrontToBack(), isUnderFinger)) return true;
  const float outside = Distance(ActionArea::GetClampPositionInArea(seat.AreaCollider(), *pointer), *pointer);
  if (outside < (dynamic_cast<const ActionAreaBathSeat*>(&seat) ? Girth : Thread) && glance.IsDrawn(piece, *pointer)) return true;
  Bounds body;
  for (const Vec2 end : {guest.FaceIn(seat), seat.RestingPointOf(guest, foot)}) body.Add(Vec3(end));
  const Vec2 way = *pointer - Vec2{Clamp(pointer->x, body.min.x, body.max.x), Clamp(pointer->y, body.min.y, body.max.y)};
  if (way.Length() < (glance.IsDrawn(piece, *pointer) ? Reach : Girth)) return true;
  // A finger between two seats of a bench points at both.
  return std::abs(way.x) < BetweenSeats && std::abs(way.y) < Girth && glance.IsDrawn(piece, {pointer->x, seat.Position().y - Touching});
}

/// Adds the seats, beds and baths that the child may mean. The section "Seats" in docs/drops.md lists the conditions.
void DropAim::AddSeats(Animal& guest) {
  // A carried friend is drawn larger. `face` is where his face is drawn, `ownFace` where it would be at normal size.
  const Vec2 feet = guest.Position().XY() + lift, face = guest.FacePosition() + lift, ownFace = feet + (face - feet) / guest.Component::Owner().WorldScale().y;
  auto seats = TakersIn(middle, ArmSpan);
  std::erase_if(seats, [&](auto* area) {
    if (area->AnimalPose() == AnimalPose::Sit || area->AnimalPose() == AnimalPose::Sleep) return false;
    // Removes areas where friends stand, such as fountains, unless the dragged friend stands on the floor or the finger points
    // there.
    const bool isShown = area->IsSlot() || area->AnimalPose() == AnimalPose::Normal;
    return !area->IsTriggeringPose() || area->IsWater() || !(Stands() || (isShown && IsPointedAt(*area, guest)));
  });
  const auto wayOfFace = [&](ActionArea* seat) {
    const Vec2 there = guest.FaceIn(*seat);
    return std::min(Distance(face, there), Distance(ownFace, there));
  };
  std::ranges::stable_sort(seats, {}, wayOfFace);
  const auto isAtFace = [&](ActionArea* seat) {
    // The distance must be small: a friend who stands in front of a sofa has his face almost where it would be if he sat.
    if (seat->AnimalPose() == AnimalPose::Sit) return wayOfFace(seat) < SameSpot;
    // Other seats are mostly beds. If the friend stands on the floor, the bed must also be drawn behind his belly.
    return wayOfFace(seat) < Reach && (!Stands() || glance.IsDrawn(seat->Owner(), middle));
  };
  const auto isMeant = [&](ActionArea* seat) { return IsPointedAt(*seat, guest) || isAtFace(seat) || (Contains(*seat, foot) && !IsHidden(*seat)); };
  // The seat that the friend was taken from comes first if his face or feet are still there. The other seats are added from front
  // to back.
  for (auto* seat : seats)
    if (seat == item.stateAtTouch.holder && (isAtFace(seat) || Distance(seat->RestingPointOf(guest, foot), foot) < SameSpot)) Add(seat);
  for (auto& picture : glance.FrontToBack())
    for (auto* seat : seats)
      if (seat->Owner() == picture.owner && isMeant(seat)) Add(seat);
  // A toy for one friend, such as a trampoline, is a target if the finger is on it.
  for (auto* toy : pointer ? TakersIn(*pointer, {Thread, Thread}) : std::vector<ActionArea*>())
    if (toy->IsSlot() && !toy->OnlyHolds() && glance.IsDrawn(toy->Owner(), *pointer)) Add(toy);
  // If the child means an occupied seat, adds the free seats in the same row.
  for (auto* collider : Physics2D::BoxQueryAll(middle, ArmSpan, 0, item.raycastMask)) {
    auto* taken = collider->Get<ActionAreaAttach>();
    if (!taken || taken->AnimalPose() != AnimalPose::Sit || taken->PossessedObjects().empty()) continue;
    if (Stands() ? !IsPointedAt(*taken, guest) : !isMeant(taken)) continue;
    for (auto* seat : seats)
      if (&seat->GetClass() == &taken->GetClass() && std::abs(seat->Position().y - taken->Position().y) < Touching) Add(seat);
  }
}

/// Adds slides, boats and ladders behind a friend in the air or in water. If a finger holds his head so low that his feet are
/// far below the floor, adds an area of the furniture behind his face.
void DropAim::AddSlidesAndBoats(const Animal& guest) {
  if (ground && !Stands() && pointer) Add(PartAt(guest.FacePosition()));
  const bool isLifted = !ground && std::ranges::none_of(TakersIn(foot - Vec2{0, Reach / 2}, {Thread, Reach}), &ActionArea::IsFloorArea);
  if (!isLifted && !(ground && ground->IsWater())) return;
  for (const Vec2 spot : {foot, (foot + middle) / 2, middle})
    // In water, the spot must be between the boat's ends: a friend beside the boat just swims.
    if (auto* part = PartAt(spot); part && (isLifted || IsInLine(*part, spot))) Add(part);
  if (isLifted) Add(PartAt(guest.FacePosition()));
}

void DropAim::AddFloorAboveFeet() {
  if (!Stands()) Add(ground);
}

}  // namespace QX::Vesk::Core
