// What a drop means where friends take part: things that are held to them, and they themselves over seats and floors.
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

constexpr float Chin = 0.82f;   // of the height of the eyes
constexpr float Brow = 0.4f;    // above them
constexpr float Crown = 1;      // above a child's: her face is small, and a finger covers her whole head
constexpr float Neck = 1.1f;    // below them end pearls that are held to it
constexpr float Girth = 0.45f;  // half as wide as a body
constexpr float BetweenSeats = 1.2f;  // half the way from one to the next in a car
constexpr Vec2 Soles{0, 0.2f};  // boards are thin, and feet hang a little beside them

/// Above or below it, not beside.
bool IsInLine(const ActionArea& area, Vec2 spot) {
  const Bounds box = area.AreaCollider()->WorldBounds();
  return spot.x >= box.min.x && spot.x <= box.max.x;
}

std::pair<int, int> DepthOf(ActionArea* area) { return {area->GetSortingLayerValue(), area->GetOrderInLayer()}; }

}  // namespace

/// Who is held by the head hangs with his feet anywhere: the finger itself points at what is meant.
std::optional<Vec2> DropAim::PointerOn(const Animal& guest) {
  const auto finger = Seen::FingerOn(guest);
  // In the hand he has grown, and the finger is where it was: his face is higher above it now than when it took him.
  const float eyes = (guest.FacePosition().y - guest.Position().y) / guest.Component::Owner().WorldScale().y;
  return finger && finger->y - guest.Position().y > Chin * eyes ? finger : std::nullopt;
}

// Held to a friend

/// What is lifted and let go again where it lay belongs there, and not to whoever or whatever is close by.
bool DropAim::IsPutBack() const {
  const ActionArea* home = item.touchedAt.holder;
  return home && !item.touchedAt.moves && !home->IsMadeFor(item) && !home->Transform().GetAbove<Animal>() &&
         Distance(home->Transform().ToWorld(item.touchedAt.position).XY(), item.Position().XY()) < SameSpot;
}

/// A ball of ice cream is let go on its cone before somebody's mouth, and a tomato in a bowl below her chin.
bool DropAim::IsForThingBefore(const ActionArea& mouth) const {
  if (!IsIn(underFoot)) return false;
  if (!underFoot->IsSlot()) return mouth.AreaCollider() && mouth.AreaCollider()->WorldBounds().min.y > foot.y;
  return Distance(ActionArea::GetClampPositionInArea(underFoot->AreaCollider(), foot), foot) < Distance(mouth.Position().XY(), foot);
}

/// The mouth, head or body that the thing is made for, of friends and pets.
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
    if (!part->IsMadeFor(item) || (part->Beckons() && IsForThingBefore(*part))) continue;
    // A meal that is set on the counter, below the seller's mouth, isn't eaten, unless it hides that, as on a high chair's tray; nor is
    // a hat worn that is set on a shelf beside a head.
    if (isPutDown && (part->Beckons() ? part->Position().y > foot.y + Touching / 2 && !Contains(*part, middle) : !before)) continue;
    const auto* owner = part->Owner();
    const auto isSeenAt = [&](Vec2 spot) { return glance.IsDrawn(owner, spot) && !glance.IsCovered(owner, spot); };
    if (before && owner != before && !glance.IsBefore(owner, before) && !isSeenAt(part->Position().XY())) continue;  // the pet behind him isn't meant
    const bool isSeen = std::ranges::any_of(spots, isSeenAt) || (Contains(*part, foot) && isSeenAt(part->Position().XY()));
    // A child in the tub is fed though the foam is up to his nose.
    const bool isFree = part->Beckons() || std::ranges::any_of(spots, [&](Vec2 spot) { return !glance.IsBehindFurniture(owner, spot); });
    if (isSeen || (isFree && !IsHidden(*part))) Add(part);
  }
  if (isPutDown) return;
  AddPartBelow();
  // A dog takes his ball and his bone, wherever on him they are let go.
  if (pet)
    for (auto* part : pet->GetSaveableAreas())
      if (part->IsThere() && part->IsMadeFor(item) && Takes(*part) && !IsHidden(*part)) Add(part);
}

/// A hat that is let go on top of tall hair, or right over it, comes down on the head; a meal on the face is for the mouth, and
/// so is one on a child's head.
void DropAim::AddPartBelow() {
  const auto* eater = before ? before : glance.FriendAt(foot - Vec2{0, SameSpot});
  const float above = eater ? foot.y - eater->FacePosition().y : 0, way = std::max(2 * SameSpot, above + SameSpot);
  if (eater && above < (eater->IsChildAnimal() ? Crown : Brow))
    for (auto* part : TakersIn(foot - Vec2{0, way / 2}, {Thread, way}))
      if (part->Beckons() && part->IsMadeFor(item) && part->Owner() == eater && !IsForThingBefore(*part)) return Add(part);
  const float lowest = dynamic_cast<const IAdornsHead*>(&item) ? -Neck : 0;
  for (const Vec2 spot : {middle, foot, foot - Vec2{0, SameSpot}}) {
    const auto* friendThere = glance.FriendAt(spot);
    auto* head = friendThere ? friendThere->HatArea() : nullptr;
    if (head && head->IsThere() && head->IsMadeFor(item) && foot.y > friendThere->FacePosition().y + lowest && Takes(*head)) return Add(head);
  }
}

/// His hand for his body, and any free hand for what is right on it. What stands before him comes first, but not the stage or the
/// boat that he stands on himself.
void DropAim::AddHand() {
  if (before) {
    if (underFoot && underFoot != before->HoldingArea()) return;
    if (auto* head = before->HatArea(); head && head->IsThere() && Contains(*head, foot) && Takes(*head) && !IsHidden(*head)) Add(head);
    return Add(HandOf(*before));
  }
  if (IsIn(underFoot)) return;  // a tower grows beside a friend, too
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

/// A dress that is held beside the head is to be worn, and not for the hand below.
ActionArea* DropAim::ClothesOf(const Animal& animal) const {
  auto* clothes = middle.y > animal.FacePosition().y - Brow ? animal.ClothesArea() : nullptr;
  return clothes && clothes->IsThere() && clothes->IsMadeFor(item) && Takes(*clothes) ? clothes : nullptr;
}

/// From the face down to the hands: the nearer free one, or a full one that the thing is right over. Null when there is none.
ActionArea* DropAim::HandOf(const Animal& animal) const {
  if (auto* clothes = ClothesOf(animal)) return clothes;
  std::vector<ActionAreaAnimalHandSlot*> hands{animal.LeftHandArea(), animal.RightHandArea()};
  std::erase_if(hands, [&](auto* hand) { return !hand || !hand->IsThere() || !Takes(*hand) || hand->WouldHide(item, glance); });
  // By the shoulders: the hand that reaches swings away, and would no longer be the nearer one.
  std::ranges::stable_sort(hands, {}, [&](auto* hand) { return Distance(hand->Transform().Parent()->Position().XY(), body); });
  const auto reaches = [&](auto* hand) { return body.y + hand->Swing().y > hand->AreaCollider()->WorldBounds().min.y; };
  for (auto* hand : hands) if (hand->CanAttach() && reaches(hand)) return hand;
  for (auto* hand : hands) if (hand->HoldsOldOutfit() && reaches(hand)) return hand;
  const auto below = std::ranges::find_if(hands, [&](auto* hand) { return Contains(*hand, body); });
  return below == hands.end() ? nullptr : *below;
}

/// A trumpet that is held to the face is to be played: it pushes the hat off only from above.
bool DropAim::WouldTakeHatOff(const ActionArea& area) const {
  return &area == before->HatArea() && !area.IsMadeFor(item) && !before->HatArea()->PossessedObjects().empty() &&
         foot.y < before->FacePosition().y + Brow;
}

// A friend who is carried

/// Who has ground under his feet is meant for nothing else, unless he is seen over it. Onto a scooter's thin board steps whoever
/// is held right above it.
bool DropAim::IsSeenOver(const ActionArea& area) const {
  const float above = area.AnimalPose() == AnimalPose::LockedNormal ? 2 : 0;
  for (float way = -1; way <= above; way += 0.5f)
    if (glance.IsDrawn(area.Owner(), foot + way * Soles)) return true;
  return IsBetweenItsWheels(area.Owner());
}

/// Higher up than the piece's own foot he would stand behind it: it is drawn behind his legs, and on both sides of them.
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

/// Of the foremost piece that is seen there, the nearest seat, slide or ladder.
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

/// The floor under his feet, or else one that he is held too low for, by the middle or by his ears. Null in the air.
ActionArea* DropAim::FloorAtFeet() const {
  const Vec2 top{middle.x, pointer ? std::max(middle.y, pointer->y) : middle.y};
  auto floors = TakersIn((foot + top) / 2, {Thread, std::abs(top.y - foot.y)});
  std::erase_if(floors, [](auto* area) { return !area->IsFloorArea(); });
  const auto underFeet = std::ranges::find_if(floors, [&](auto* floor) { return Contains(*floor, foot); });
  return underFeet != floors.end() ? *underFeet : floors.empty() ? nullptr : floors.front();
}

bool DropAim::Stands() const { return ground && Contains(*ground, foot); }

void DropAim::AddDoors(const Animal& guest) {
  for (auto* area : TakersIn(middle, ArmSpan))
    if (area->Invites(guest)) Add(area);
}

/// Whether the finger is on the bed, the bath, the bench or the trolley itself, or he would come to be under it there, as he sits or lies.
bool DropAim::IsPointedAt(ActionArea& seat, Animal& guest) const {
  if (!pointer) return false;
  const auto* piece = seat.Owner();
  const bool isWhole = seat.AnimalPose() == AnimalPose::Sleep || (seat.AnimalPose() == AnimalPose::Sit && dynamic_cast<const ItemDraggable*>(piece));
  const auto isUnderFinger = [&](auto& picture) { return picture.owner == piece && picture.renderer->WorldBounds().Contains(*pointer); };
  if (isWhole && std::ranges::any_of(glance.FrontToBack(), isUnderFinger)) return true;  // between the bars of a cot, too
  const float outside = Distance(ActionArea::GetClampPositionInArea(seat.AreaCollider(), *pointer), *pointer);
  if (outside < (dynamic_cast<const ActionAreaBathSeat*>(&seat) ? Girth : Thread) && glance.IsDrawn(piece, *pointer)) return true;
  Bounds body;
  for (const Vec2 end : {guest.FaceIn(seat), seat.RestingPointOf(guest, foot)}) body.Add(Vec3(end));
  const Vec2 way = *pointer - Vec2{Clamp(pointer->x, body.min.x, body.max.x), Clamp(pointer->y, body.min.y, body.max.y)};
  if (way.Length() < (glance.IsDrawn(piece, *pointer) ? Reach : Girth)) return true;
  // On a bench one points at its middle, and that is between two seats: what counts is the board below the finger.
  return std::abs(way.x) < BetweenSeats && std::abs(way.y) < Girth && glance.IsDrawn(piece, {pointer->x, seat.Position().y - Touching});
}

/// The seat, bed or bath that the finger points at, that is at his face, or that he is seen over.
void DropAim::AddSeats(Animal& guest) {
  // In the hand he has grown: his face counts where it is seen, and where it is in his own size.
  const Vec2 feet = guest.Position().XY(), face = guest.FacePosition(), ownFace = feet + (face - feet) / guest.Component::Owner().WorldScale().y;
  auto seats = TakersIn(middle, ArmSpan);
  std::erase_if(seats, [&](auto* area) {
    if (area->AnimalPose() == AnimalPose::Sit || area->AnimalPose() == AnimalPose::Sleep) return false;
    // Into a bath or onto a stage one is put from the floor before it, or by the finger; in the air the ski run's start is no seat.
    const bool isShown = area->IsSlot() || area->AnimalPose() == AnimalPose::Normal;
    return !area->IsTriggeringPose() || area->IsWater() || !(Stands() || (isShown && IsPointedAt(*area, guest)));
  });
  const auto wayOfFace = [&](ActionArea* seat) {
    const Vec2 there = guest.FaceIn(*seat);
    return std::min(Distance(face, there), Distance(ownFace, there));
  };
  std::ranges::stable_sort(seats, {}, wayOfFace);
  const auto isAtFace = [&](ActionArea* seat) {
    // Who stands before a sofa isn't much lower than who sits there.
    if (seat->AnimalPose() == AnimalPose::Sit) return wayOfFace(seat) < SameSpot;
    // Whoever just stands before a bed has its pillow behind his face, but not the bed behind his tummy.
    return wayOfFace(seat) < Reach && (!Stands() || glance.IsDrawn(seat->Owner(), middle));
  };
  const auto isMeant = [&](ActionArea* seat) { return IsPointedAt(*seat, guest) || isAtFace(seat) || (Contains(*seat, foot) && !IsHidden(*seat)); };
  // Who is let go where he sat sits down again. For all others the car before the bench comes first.
  for (auto* seat : seats)  // by his feet, too: in the hand he has grown, and his face is higher
    if (seat == item.touchedAt.holder && (isAtFace(seat) || Distance(seat->RestingPointOf(guest, foot), foot) < SameSpot)) Add(seat);
  for (auto& picture : glance.FrontToBack())
    for (auto* seat : seats)
      if (seat->Owner() == picture.owner && isMeant(seat)) Add(seat);
  // A trampoline is as large as the finger that shows it.
  for (auto* toy : pointer ? TakersIn(*pointer, {Thread, Thread}) : std::vector<ActionArea*>())
    if (toy->IsSlot() && !toy->OnlyHolds() && glance.IsDrawn(toy->Owner(), *pointer)) Add(toy);
  // Where somebody sits already, the next one in the row is meant.
  for (auto* collider : Physics2D::BoxQueryAll(middle, ArmSpan, 0, item.raycastMask)) {
    auto* taken = collider->Get<ActionAreaAttach>();
    if (!taken || taken->AnimalPose() != AnimalPose::Sit || taken->PossessedObjects().empty()) continue;
    if (Stands() ? !IsPointedAt(*taken, guest) : !isMeant(taken)) continue;
    for (auto* seat : seats)
      if (&seat->GetClass() == &taken->GetClass() && std::abs(seat->Position().y - taken->Position().y) < Touching) Add(seat);
  }
}

/// In the air and in water nobody just stands before things.
void DropAim::AddSlidesAndBoats(const Animal& guest) {
  if (ground && !Stands() && pointer) Add(PartAt(guest.FacePosition()));
  const bool isLifted = !ground && std::ranges::none_of(TakersIn(foot - Vec2{0, Reach / 2}, {Thread, Reach}), &ActionArea::IsFloorArea);
  if (!isLifted && !(ground && ground->IsWater())) return;
  for (const Vec2 spot : {foot, (foot + middle) / 2, middle})
    if (auto* part = PartAt(spot); part && (isLifted || IsInLine(*part, spot))) Add(part);  // beside a boat he swims
  if (isLifted) Add(PartAt(guest.FacePosition()));
}

void DropAim::AddFloorAboveFeet() {
  if (!Stands()) Add(ground);
}

}  // namespace QX::Vesk::Core
