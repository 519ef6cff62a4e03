#include "game/content/Lurra/PetResort/HotelPlan.h"

#include <algorithm>
#include <cmath>
#include <iterator>

#include "engine/physics/Collider2D.h"
#include "game/content/Lurra/PetResort/HotelRooms.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Lurra {
namespace {

using Room = PetResortHotelRoomBase;

constexpr float Gap = 0.1f;       // between two towers
constexpr float Touching = 0.2f;  // so much two frames may overlap
constexpr float InReach = 1;      // so much of a room must be seen
constexpr float PetHeight = 1;    // on a roof
constexpr float Anywhere = 1e6f;
constexpr float Sideways = 0.5f;  // a room rather stands on another one than hangs at its side
constexpr float OutOfSight = 10;  // or with its upper end above the view

Bounds BoxOf(const Room& room) {
  Bounds box = room.Get<Collider2D>()->WorldBounds();
  for (auto* thing : ThingsOn(room))
    if (!dynamic_cast<Room*>(thing) && thing->Position().y > box.max.y - PetHeight / 2) box.max.y = thing->Position().y + PetHeight;
  return box;
}

Bounds Moved(const Bounds& box, Vec2 way) { return {box.min + Vec3(way), box.max + Vec3(way)}; }
Bounds BoxAtRest(const Room& room) { return Moved(BoxOf(room), HotelPlan::RestOf(room) - room.Position().XY()); }

bool Covers(const Bounds& one, const Bounds& other) {
  return one.min.x < other.max.x - Touching && other.min.x < one.max.x - Touching && one.min.y < other.max.y - Touching &&
         other.min.y < one.max.y - Touching;
}

}  // namespace

HotelPlan::HotelPlan(Room& newcomer) : newcomer(newcomer), from(RestOf(newcomer)) {
  for (auto* room : RoomsOf(newcomer)) own.push_back({room, BoxAtRest(*room)});
  const auto* place = LocalSceneManager::Find();
  if (!place) return;
  for (auto& item : place->ActiveItems())
    if (auto* room = dynamic_cast<Room*>(item.Get()); room && !std::ranges::count(own, room, &Body::room))
      others.push_back({room, BoxAtRest(*room)});
}

std::vector<Room*> HotelPlan::RoomsOf(Room& room) {
  std::vector<Room*> rooms{&room};
  for (auto* item : ThingsOn(room))
    if (auto* next = dynamic_cast<Room*>(item)) std::ranges::copy(RoomsOf(*next), std::back_inserter(rooms));
  return rooms;
}

Vec2 HotelPlan::RestOf(const Room& room) {
  auto* area = room.HoldingArea();
  if (auto* ground = dynamic_cast<PetResortHotelGround*>(area)) return ground->TargetOf(room);
  auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
  return slot ? slot->RestOf(room) : room.Position().XY();
}

bool HotelPlan::IsInReach(Vec2 foot) {
  const Bounds place = PlaceEdges::Place();
  return place.Empty() || (foot.x > place.min.x + InReach && foot.x < place.max.x - InReach && foot.y > place.min.y - InReach &&
                           foot.y < place.max.y - InReach);
}

bool HotelPlan::IsInView(Vec2 foot) {
  const Bounds view = PlaceEdges::View();
  return view.Empty() || (foot.x > view.min.x && foot.x < view.max.x);
}

bool HotelPlan::IsFree(Vec2 foot, const Room* joined) const {
  const Vec2 way = foot - from;
  return std::ranges::all_of(own, [&](auto& mine) {
    const Bounds box = Moved(mine.box, way);
    return IsInReach(Vec2{box.Center().x, box.min.y}) && std::ranges::none_of(others, [&](auto& other) {
      const bool fallsOff = joined && mine.room != &newcomer && other.room->GetParentRoot() == joined;
      return !fallsOff && Covers(box, other.box);
    });
  });
}

Vec2 HotelPlan::Beside(Vec2 wanted, const Bounds& ground) const {
  std::vector<float> spots{wanted.x};
  for (auto& mine : own)
    for (auto& other : others) {
      spots.push_back(from.x + other.box.min.x - Gap - mine.box.max.x);
      spots.push_back(from.x + other.box.max.x + Gap - mine.box.min.x);
    }
  std::ranges::sort(spots, {}, [&](float x) { return std::abs(x - wanted.x); });
  for (const float x : spots) {
    const Vec2 spot{x, wanted.y};
    if (x >= ground.min.x && x <= ground.max.x && PlaceEdges::Within(newcomer, spot, {}) == spot && IsFree(spot)) return spot;
  }
  return wanted;
}

PetResortHotelRoomAreaSlot* HotelPlan::SlotNearTo(Vec2 spot, float shortest) const {
  PetResortHotelRoomAreaSlot* nearest = nullptr;
  const float highest = PlaceEdges::Place().max.y + Touching, height = own.front().box.max.y - from.y;
  for (auto& other : others)
    for (auto* area : other.room->GetSaveableAreas()) {
      auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
      if (!slot || !slot->IsThere() || !slot->WouldTake(&newcomer)) continue;
      const Vec2 there = slot->RestOf(newcomer);
      const float way = Distance(there, spot) + (slot->DirectionType() == DirectionTypeEnum::Top ? 0 : Sideways) +
                        (there.y + height > highest ? OutOfSight : 0);
      if (way < shortest && IsFree(there)) nearest = slot, shortest = way;
    }
  return nearest;
}

// The ground

bool PetResortHotelGround::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (auto* room = dynamic_cast<Room*>(item); room && CanItemTriggerArea(room, false)) {
    const HotelPlan plan(*room);
    const Vec2 wanted = GetItemTargetPosition(room->Position().XY(), desiredPosition), beside = RestingPointOf(*room, wanted);
    const bool isFree = plan.IsFree(beside);
    // A roof that must give way looks for the next tower, and doesn't wander off over the lawn.
    const bool isRoof = room->AttachDirectionType() == DirectionTypeEnum::Top;
    auto* slot = plan.SlotNearTo(room->Position().XY(), isFree && (!isRoof || beside == wanted) ? Distance(beside, wanted) : Anywhere);
    if ((slot || isFree) && !HotelPlan::IsInView(slot ? slot->RestOf(*room) : beside) && room->GoBack()) return true;
    if (slot ? slot->TriggerAction(room, useTween, {}) : !isFree && OfferToFallback(room, useTween, desiredPosition)) return true;
  }
  return ActionAreaAttach::TriggerAction(item, useTween, desiredPosition);
}

bool PetResortHotelGround::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  Busy busy(isRestoring);
  return ActionAreaAttach::ForceTriggerAction(item, desiredPosition);
}

Vec2 PetResortHotelGround::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const Vec2 wanted = ActionAreaAttach::RestingPointOf(item, letGo);
  auto* room = dynamic_cast<Room*>(&item);
  return room && !isRestoring ? HotelPlan(*room).Beside(wanted, AreaCollider()->WorldBounds()) : wanted;
}

Vec2 PetResortHotelGround::TargetOf(const ItemDraggable& room) const {
  const auto known = std::ranges::find_if(sortedObjectList, [&](auto& entry) { return dynamic_cast<ItemDraggable*>(entry.sortingProxy.Get()) == &room; });
  return IsPlacing(&room) && known != sortedObjectList.end() ? Transform().ToWorld(Vec3(known->at)).XY() : room.Position().XY();
}

}  // namespace QX::Vesk::Lurra
