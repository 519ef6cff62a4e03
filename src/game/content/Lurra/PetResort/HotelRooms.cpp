/*
 * Joins rooms into towers, takes them apart again, and places friends and things on floors. When a
 * finger takes a room, OnTaken notes its position and has Hotel close the gap; when it is let go,
 * TryToAttach asks Hotel for a spot first. An area that takes the room leads to OnAttachedToArea,
 * which renews parentArea and the room lists, and OnOnItemPositioned then uses these lists to drop
 * rooms that overlap. Slots decide which rooms fit, and ordinary rooms switch off the side that
 * faces their neighbour.
 */
#include "game/content/Lurra/PetResort/HotelRooms.h"

#include <algorithm>
#include <cmath>

#include "engine/physics/Collider2D.h"
#include "game/content/Lurra/PetResort/Hotel.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/helpers/SoundHelpers.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float RoomWidth = 4;      // least distance of two rooms in a tower, in units
constexpr float SideBySide = 0.33f;  // least distance of two friends, as a share of their total width
// Distance between the spots that RestingPointOf tries, in units.
constexpr float Step = 0.1f;
constexpr float Frame = 0.1f;        // how far friends and things may cover a wall, in units
constexpr float MostShared = 1;      // if two rooms overlap by more than this when the place opens, one moves; in units

// Returns the smaller of the overlaps in x and y, negative if the boxes are apart. Boxes from 0 to
// 4 and from 3 to 7 in x, both from 0 to 3 in y, share min(1, 3) = 1, which is not yet more than
// MostShared.
float Shared(const Bounds& a, const Bounds& b) {
  return std::min(std::min(a.max.x, b.max.x) - std::max(a.min.x, b.min.x), std::min(a.max.y, b.max.y) - std::max(a.min.y, b.min.y));
}

}  // namespace

// Floors

Vec2 PetResortHotelFloor::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const Vec2 spot = ActionAreaAttachRedirect::RestingPointOf(item, letGo);
  if (!item.EffectManager()) return spot;
  const Bounds walls = AreaCollider()->WorldBounds(), own = item.EffectManager()->ItemBounds();
  // These are limits for the item's position, not for its edges. With walls from 0 to 4 and an
  // item that reaches 1 to each side, they are 0.9 and 3.1. An item that is too wide gets left >=
  // right and stands in the middle.
  const float left = walls.min.x - own.min.x - Frame, right = walls.max.x - own.max.x + Frame;
  const float wanted = left < right ? Clamp(spot.x, left, right) : (left + right) / 2;
  if (IsRestoring()) return {wanted, spot.y};  // friends and things from a save keep their spots
  // The item keeps clear of everything on the floor. A friend also keeps clear of pets on boards, which would hide the friend's face.
  const auto isInTheWay = [&](ItemDraggable* other) {
    return Holds(other) || (item.AsAnimal() && !dynamic_cast<PetResortHotelRoomBase*>(other));
  };
  // Half of the total width would mean that two items just touch. The smaller share lets them
  // overlap a little: widths of 2 and 1 need 0.99 units between their positions.
  const auto isFree = [&](float x) {
    return std::ranges::none_of(ThingsOn(*dynamic_cast<ItemDraggable*>(Owner())), [&](auto* other) {
      return other != &item && isInTheWay(other) && other->EffectManager() &&
             std::abs(other->Position().x - x) < SideBySide * (other->EffectManager()->ItemBounds().Size().x + own.Size().x);
    });
  };
  // Tries spots outward from the wanted one, the left one first at equal distance, and takes the
  // first free one within the walls. If the floor is full, the item stands at the wanted spot in
  // spite of its neighbours.
  for (float way = 0; way < right - left; way += Step)
    for (const float x : {wanted - way, wanted + way})
      if (x >= left && x <= right && isFree(x)) return {x, spot.y};
  return {wanted, spot.y};
}

// Sides of rooms

void PetResortHotelRoomAreaSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("directionType", directionType);
}

void PetResortHotelRoomAreaSlot::Initialize() {
  ActionAreaAttachSlot::Initialize();
  // Kept because a pool moves the attach point to suit its halves. OnActionInterrupted puts it
  // back, or else the next room here would be attached off centre.
  originalAtttachLocalposition = slotAttachPoint->LocalPosition();
}

void PetResortHotelRoomAreaSlot::SetSlotAttachPoint(Vec3 position) { slotAttachPoint->SetLocalPosition(position); }

void PetResortHotelRoomAreaSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  SetSlotAttachPoint(originalAtttachLocalposition);
}

bool PetResortHotelRoomAreaSlot::IsOffered() const { return Transform().ActiveSelf(); }

Vec2 PetResortHotelRoomAreaSlot::PointOfRoom() const { return slotAttachPoint->Position().XY(); }

bool PetResortHotelRoomAreaSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  if (!ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus)) return false;
  if (auto* room = dynamic_cast<PetResortHotelRoomBase*>(item)) {
    // Both values are flags, so one common bit is enough. A room with Top and Right (1 + 8 = 9)
    // fits a Right side, as 9 & 8 = 8, but not a Left side, as 9 & 4 = 0. Items that aren't rooms
    // skip this test.
    const int common = static_cast<int>(room->AttachDirectionType()) & static_cast<int>(directionType);
    if (common == 0) return false;
  }
  auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item);
  // At a right side, the newcomer's left side faces the carrier, so nothing may be attached there.
  // At a left side, it's the newcomer's right side.
  if (room && directionType == DirectionTypeEnum::Right) return !room->GetLeftAreaHaveChild();
  if (room && directionType == DirectionTypeEnum::Left) return !room->GetRightAreaHaveChild();
  return true;
}

// All rooms

AreaKinds PetResortHotelRoomBase::RoomAreaKinds() { return {&PetResortHotelRoomAreaSlot::Info()}; }

void PetResortHotelRoomBase::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("attachDirection", attachDirection);
}

void PetResortHotelRoomBase::Initialize() {
  ItemDraggable::Initialize();
  if (EffectManager()) EffectManager()->SetCanWrap(false);  // too large for a parcel
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &PetResortHotelRoomBase::OnSceneInitialized);
}

void PetResortHotelRoomBase::OnSceneInitialized() {
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  // This check runs once for each time the place opens, so the room unsubscribes before doing
  // anything else.
  place->OnSceneInitialized.Remove(this, &PetResortHotelRoomBase::OnSceneInitialized);
  // A room that a finger carried when the program was closed is back at its old spot. If others are there now, one moves.
  const Bounds mine = Get<Collider2D>()->WorldBounds();
  // Only rooms that an area holds are compared, both this one and the others.
  const bool isBehind = HoldingArea() && std::ranges::any_of(place->ActiveItems(), [&](auto& item) {
    auto* other = dynamic_cast<PetResortHotelRoomBase*>(item.Get());
    return other && other != this && other->HoldingArea() && Shared(mine, other->Get<Collider2D>()->WorldBounds()) > MostShared;
  });
  if (isBehind) Hotel(*this).PutDown(Position().XY());
}

// Climbs from holder to holder until the parent is no room. A room that no other room carries
// returns itself.
PetResortHotelRoomBase* PetResortHotelRoomBase::GetParentRoot() {
  auto* room = this;
  while (auto* above = dynamic_cast<PetResortHotelRoomBase*>(room->Parent())) room = above;
  return room;
}

// Areas that belong to an item take a room only if they are exactly of the slot class, so a room
// can't end up on a floor or board inside another one. Areas of the place itself are left to the
// base class.
bool PetResortHotelRoomBase::CanAttachArea(ActionArea* area) {
  const bool isThings = area->Transform().GetAbove<ItemDraggable>();
  return (!isThings || &area->GetClass() == &PetResortHotelRoomAreaSlot::Info()) && ItemDraggable::CanAttachArea(area);
}

void PetResortHotelRoomBase::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // Null if the room is on the ground or on a bough, as these areas are no slots.
  parentArea = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
  GetRoomList();
}

// Without `parentArea`, CheckRoomPosition can't drop the room while a finger carries it.
void PetResortHotelRoomBase::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  if (parentArea == area) parentArea = nullptr;
}

// Splits the tower into what this room carries and the rest. If A carries B and B carries C, B
// gets {B, C} as roomChildList and {A} as roomBaseList. Without a room above, both lists stay
// empty and CheckRoomPosition has nothing to do.
void PetResortHotelRoomBase::GetRoomList() {
  roomBaseList.clear();
  roomChildList.clear();
  auto* above = dynamic_cast<PetResortHotelRoomBase*>(Parent());
  if (!above) return;
  root = above->GetParentRoot();
  const auto mine = Hotel::RoomsOf(*this);
  roomChildList.assign(mine.begin(), mine.end());
  for (auto* room : Hotel::RoomsOf(*root))
    if (!std::ranges::count(mine, room)) roomBaseList.push_back(room);
}

void PetResortHotelRoomBase::OnOnItemPositioned(ActionArea* area) {
  ItemDraggable::OnOnItemPositioned(area);
  // SilenceLanding is meant for one landing, so its effect ends when the room has arrived.
  makesWay = false;
  if (!VeskLoader::IsLoading()) CheckRoomPosition();
}

void PetResortHotelRoomBase::OnTaken() {
  ItemDraggable::OnTaken();
  // Entries of an earlier pick-up must go before CloseGap runs. What is remembered from here on
  // stays until TryToAttach ends.
  moved.clear();
  makesWay = false;
  Remember({this, Position().XY(), Position().XY()});
  Hotel(*this).CloseGap();
}

// Each step runs only if the one before found no spot: the hotel's plan, then the way back, then
// the ordinary search of ItemDraggable. `ignoredAreaTypes` therefore matters in the last step
// only.
void PetResortHotelRoomBase::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  if (!Hotel(*this).PutDown(desiredPosition.value_or(Position().XY())) && !GoBack()) ItemDraggable::TryToAttach(ignoredAreaTypes, desiredPosition, useTween);
  moved.clear();
}

std::optional<Vec2> PetResortHotelRoomBase::OldPositionOf(const PetResortHotelRoomBase& room) const {
  const auto found = std::ranges::find(moved, &room, [](auto& other) { return other.room.Get(); });
  // Rooms carried by this one move with the finger, so their position proves nothing and they
  // count as known. Others must still be within 0.01 units of where they were sent: a room
  // remembered from (0, 0) to (4, 0) that is now bound for (8, 0) gives an empty result.
  const bool isKnown = found != moved.end() && (room.Owner().IsBelow(&Owner()) || Distance(found->to, Hotel::FinalPositionOf(room)) < 0.01f);
  return isKnown ? std::optional(found->from) : std::nullopt;
}

// Compares where the rooms will end up, as they may still be on their way. Final positions 3 units
// apart are closer than RoomWidth, so the room is dropped; at exactly 4, it stays. Only this room
// and those it carries can be dropped, not the rest of the tower.
void PetResortHotelRoomBase::CheckRoomPosition() {
  const auto mine = roomChildList, others = roomBaseList;  // copies, as InterruptArea changes the lists
  for (auto& room : mine) {
    const bool overlaps = room && std::ranges::any_of(others, [&](auto& other) {
      return other && Distance(Hotel::FinalPositionOf(*other), Hotel::FinalPositionOf(*room)) < RoomWidth;
    });
    if (overlaps) room->InterruptArea();
  }
}

void PetResortHotelRoomBase::InterruptArea() {
  // A room on the ground, on a bough or in a finger's grip has no slot to leave.
  if (!parentArea) return;
  // Puts the room beside its former holder in the hierarchy, so that it no longer moves along with
  // it.
  if (Parent()) Owner().SetParent(Parent()->Owner().Parent());
  parentArea->InterruptAction(this);
  TryToAttach(RoomAreaKinds());
}

void PetResortHotelRoomBase::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  // Called on the room that receives the item. Pets and friends make no attach sound, nor do rooms
  // that make way or are put back from a save.
  if (auto* room = dynamic_cast<PetResortHotelRoomBase*>(item); room && !room->makesWay && !VeskLoader::IsLoading()) PlayAttachSound();
}

void PetResortHotelRoomBase::PlayAttachSound() { ThingSounds::Play("PetResort_PetHouse_Attach", Owner()); }

void PetResortHotelRoomBase::Reset() {
  ItemDraggable::Reset();
  parentArea = nullptr;
  root = nullptr;
  roomBaseList.clear();
  roomChildList.clear();
  moved.clear();
}

// Neighbours

void PetResortHotelRoomNormal::Describe(Description& d) {
  PetResortHotelRoomBase::Describe(d);
  d("roomLeftSlotArea", roomLeftSlotArea)("roomRightSlotArea", roomRightSlotArea);
}

// Couples facing sides. If B is attached to the left of A, B's right side lies against A and is
// switched off until B leaves; the right side of A works the same way, mirrored. Each room may
// lack either slot.
void PetResortHotelRoomNormal::Initialize() {
  PetResortHotelRoomBase::Initialize();
  if (roomLeftSlotArea) {
    roomLeftSlotArea->OnItemAttached.AddOnce(this, &PetResortHotelRoomNormal::OnLeftAttached);
    roomLeftSlotArea->OnItemDetached.AddOnce(this, &PetResortHotelRoomNormal::OnLeftDetached);
  }
  if (roomRightSlotArea) {
    roomRightSlotArea->OnItemAttached.AddOnce(this, &PetResortHotelRoomNormal::OnRightAttached);
    roomRightSlotArea->OnItemDetached.AddOnce(this, &PetResortHotelRoomNormal::OnRightDetached);
  }
}

bool PetResortHotelRoomNormal::GetLeftAreaHaveChild() const { return FirstHeld(roomLeftSlotArea); }
bool PetResortHotelRoomNormal::GetRightAreaHaveChild() const { return FirstHeld(roomRightSlotArea); }
void PetResortHotelRoomNormal::SetLeftAreaState(bool bActive) {
  if (roomLeftSlotArea) roomLeftSlotArea->ToggleArea(bActive ? ObjectState::Active : ObjectState::InActive, false);
}
void PetResortHotelRoomNormal::SetRightAreaState(bool bActive) {
  if (roomRightSlotArea) roomRightSlotArea->ToggleArea(bActive ? ObjectState::Active : ObjectState::InActive, false);
}

void PetResortHotelRoomNormal::OnLeftAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetRightAreaState(false);
}
void PetResortHotelRoomNormal::OnLeftDetached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetRightAreaState(true);
}
void PetResortHotelRoomNormal::OnRightAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetLeftAreaState(false);
}
void PetResortHotelRoomNormal::OnRightDetached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetLeftAreaState(true);
}

void PetResortHotelRoomSpecial::Describe(Description& d) {
  PetResortHotelRoomNormal::Describe(d);
  d("roomType", roomType);
}

void PetResortHotelRoomSpecial::OnAttachedToArea(ActionArea* area) {
  // Must come first: it sets parentArea and the room lists, so TriggerAreaState already finds
  // those of the new attachment.
  PetResortHotelRoomNormal::OnAttachedToArea(area);
  TriggerAreaState(area);
}

}  // namespace QX::Vesk::Lurra
