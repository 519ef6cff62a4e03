/*
 * Turns the rooms in the scene into a plan of plain boxes, lets the plan find new spots, and then
 * moves the real rooms there. The constructor collects lawns, boughs and all attached rooms except
 * the taken one. CloseGap or PutDown then runs the search, and ApplyPlan carries out a successful
 * result. Indices link the two sides: `bodies` must match `plan.boxes`, the sides of a body those
 * of its box, and `grounds` must match `plan.lawns`.
 */
#include "game/content/Lurra/PetResort/Hotel.h"

#include <algorithm>
#include <iterator>

#include "engine/physics/Collider2D.h"
#include "game/content/Lurra/PetResort/HotelRooms.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float PetHeight = 1;    // height of a pet on a roof, in units
constexpr float GlideTime = 0.4f;
// Old spot of a room that has none. It is far away, so that a drop doesn't count as a return.
constexpr Vec2 Nowhere{0, -1000};
constexpr auto Bough = static_cast<DirectionTypeEnum>(16);  // flag for a tree's bough, to which hanging rooms can be attached

// For a room from y 0 to 3, a pet at 2.8 is above 2.5 and raises the top to 3.8. Attached rooms
// don't count, as they have boxes of their own.
Vec2 SizeOf(const Hotel::Room& room) {
  const Bounds box = room.Get<Collider2D>()->WorldBounds();
  float top = box.max.y;
  for (auto* thing : ThingsOn(room))
    if (!dynamic_cast<Hotel::Room*>(thing) && thing->Position().y > box.max.y - PetHeight / 2) top = thing->Position().y + PetHeight;
  return {box.Size().x, top - room.Position().y};
}

}  // namespace

Hotel::Hotel(Room& taken) : taken(taken) {
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  plan.view = PlaceEdges::View();
  plan.place = PlaceEdges::Place();
  for (auto* ground : place->Component::Owner().GetAllBelow<PetResortHotelGround>()) {
    const Bounds box = ground->AreaCollider()->WorldBounds();
    grounds.push_back(ground);
    plan.lawns.push_back({box.min.x, box.max.x, box.Center().y});
  }
  for (auto* bough : place->Component::Owner().GetAllBelow<PetResortHotelRoomArea>()) AddBough(*bough);
  std::vector<Room*> rooms;
  for (auto& item : place->ActiveItems())
    if (auto* room = dynamic_cast<Room*>(item.Get()); room && room != &taken && room->HoldingArea()) rooms.push_back(room);
  // Rooms may still be gliding, so the plan uses the spots where they will land.
  for (auto* room : rooms) Add(*room, FinalPositionOf(*room));
  // Needs all bodies, since a room can come before its holder in the list. Boughs keep the holder
  // they got in AddBough.
  for (size_t i = 0; i < bodies.size(); ++i)
    if (bodies[i].room) plan.boxes[i].holder = IndexOfHolder(*bodies[i].room);
}

// A bough is a box without size, so it is never in the way of a room. Ground as its holder keeps
// it from counting as loose.
void Hotel::AddBough(ActionAreaAttach& bough) {
  const Vec2 at = bough.Transform().Position().XY();
  plan.boxes.push_back({.foot = at, .stood = at, .sides = {{Bough, {}}}, .holder = HotelPlan::Ground});
  bodies.push_back({nullptr, {&bough}});
}

void Hotel::Add(Room& room, Vec2 foot) {
  HotelPlan::Box box{.foot = foot, .stood = taken.OldPositionOf(room).value_or(foot), .size = SizeOf(room), .hangsOn = room.AttachDirectionType(), .grips = room.Grips()};
  Body body{&room, {}};
  // The side of a bough has only the Bough flag, so a room that attaches by Bottom needs this flag
  // too.
  if (box.hangsOn == DirectionTypeEnum::Bottom) box.hangsOn = static_cast<DirectionTypeEnum>(static_cast<int>(box.hangsOn) | static_cast<int>(Bough));
  for (auto* area : room.GetSaveableAreas()) {
    auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
    // Pets on the roof make the box higher. No room fits above them.
    const bool isPets = slot && slot->DirectionType() == DirectionTypeEnum::Top && box.size.y > room.Get<Collider2D>()->WorldBounds().Size().y + PetHeight / 4;
    if (!slot || isPets || !slot->IsOffered()) continue;
    // The offset uses the current positions of both slot and room, so it is right even while the
    // room glides.
    box.sides.push_back({slot->DirectionType(), slot->Transform().Position().XY() - room.Position().XY()});
    body.sides.push_back(slot);
  }
  plan.boxes.push_back(std::move(box));
  bodies.push_back(std::move(body));
}

// The room must have a holding area. Comparing owners also finds a holder whose slot was left out
// of its sides. Rooms on the taken room get Nothing until PutDown adds it, so CloseGap has to find
// them a new holder.
int Hotel::IndexOfHolder(const Room& room) const {
  const auto* area = room.HoldingArea();
  if (std::ranges::count(grounds, area)) return HotelPlan::Ground;
  const auto* owner = dynamic_cast<Room*>(area->Owner());
  const auto holder = std::ranges::find_if(bodies, [&](auto& body) { return owner ? body.room == owner : std::ranges::count(body.sides, area) > 0; });
  return holder == bodies.end() ? HotelPlan::Nothing : static_cast<int>(holder - bodies.begin());
}

void Hotel::CloseGap() {
  const auto before = plan.boxes;
  if (plan.Settle()) ApplyPlan();
  // Also remembers rooms that kept their spot. If Settle fails, the plan has its old boxes again,
  // so both positions are the same.
  for (size_t i = 0; i < before.size(); ++i)
    if (auto* room = bodies[i].room) taken.Remember({room, before[i].foot, plan.boxes[i].foot});
}

bool Hotel::PutDown(Vec2 spot) {
  Add(taken, taken.Position().XY());
  // Add has used the drop position as the old one, which would make staying there look like a
  // return.
  if (!taken.OldPositionOf(taken)) plan.boxes.back().stood = Nowhere;
  const int index = static_cast<int>(bodies.size()) - 1;
  for (int i = 0; i < index; ++i)  // rooms that are still attached to the dropped room can stay attached
    if (bodies[i].room && bodies[i].room->Parent() == &taken) plan.boxes[i].holder = index;
  bool isPlaced = plan.PutDown(index, spot);
  if (!isPlaced) {  // looks for a spot out of view
    // With an empty view, no spot counts as hidden. The failed try has restored the boxes, so this
    // one starts from the same state.
    plan.view = {};
    isPlaced = plan.PutDown(index, spot);
    if (isPlaced) LocalSceneManager::Show(plan.boxes[index].foot);
  }
  if (isPlaced) ApplyPlan();
  return isPlaced;
}

/// Moves all rooms as planned, all in the same time. Otherwise, a room that keeps its spot would shake if a moving room now
/// carries it.
void Hotel::ApplyPlan() {
  const auto movers = plan.BoxesToMove();
  // Ends the old attachments of all movers before the first of them gets a new holder.
  for (const int i : movers)
    if (auto* area = bodies[i].room->HoldingArea()) area->InterruptAction(bodies[i].room);
  // The plan lists holders before the rooms they carry, so each holder is attached first.
  for (const int i : movers) {
    auto* room = bodies[i].room;
    auto& box = plan.boxes[i];
    auto* holder = &HolderOf(i);
    const Vec2 spot = box.foot;
    // This gives the grip that the plan used: with the holder at x 10, its side at 2 and the spot
    // at 13, it is 1. Ground has no sides, so it is skipped.
    if (box.holder >= 0) room->ChooseGrip(spot.x - plan.boxes[box.holder].foot.x - plan.boxes[box.holder].sides[plan.SideOf(i)].at.x);
    holder->OnActionTriggered(room);
    holder->PositionItem(room, true, spot);
    // A single mover keeps the movement that PositionItem gave it, as no other room has to keep
    // pace.
    if (movers.size() == 1) continue;
    const Vec2 goal = holder->ItemHolder()->ToLocal(Vec3(holder->RestingPointOf(*room, spot))).XY();
    const auto arrive = [holder = Ref(holder)](ItemDraggable* arrived) { if (holder) holder->OnItemPositioned(arrived); };
    if (room == &taken) {
      holder->SetPlacementTween(room, ItemTweener::MoveItemDraggable(room, goal, true, arrive, GlideTime));
    } else {  // silently, so that only the dropped room is heard
      room->SilenceLanding();
      holder->SetPlacementTween(room, tween::MoveLocal(&room->Component::Owner(), goal, GlideTime).SetEase(Ease::InOutSine)
                                      .OnComplete([arrive, room = Ref(room)] { if (room) arrive(room); }));
    }
  }
}

// The box must have a holder from a successful plan, or the indices here would be invalid.
ActionAreaAttach& Hotel::HolderOf(int index) const {
  const auto& box = plan.boxes[index];
  return box.holder == HotelPlan::Ground ? *grounds[plan.LawnAt(box.foot)] : *bodies[box.holder].sides[plan.SideOf(index)];
}

std::vector<Hotel::Room*> Hotel::RoomsOf(Room& room) {
  std::vector<Room*> rooms{&room};
  for (auto* item : ThingsOn(room))
    if (auto* next = dynamic_cast<Room*>(item)) std::ranges::copy(RoomsOf(*next), std::back_inserter(rooms));
  return rooms;
}

Vec2 Hotel::FinalPositionOf(const Room& room) {
  auto* area = room.HoldingArea();
  if (auto* ground = dynamic_cast<PetResortHotelGround*>(area)) return ground->TargetOf(room);
  auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
  auto* holder = slot ? dynamic_cast<Room*>(slot->Owner()) : nullptr;
  // Adds the way that the holder still has to go: if it glides from x 3 to 5 and the slot's point
  // is at 4, the result is 6. The recursion ends at a room that isn't in another room's slot.
  return holder ? slot->PointOfRoom() + FinalPositionOf(*holder) - holder->Position().XY() : room.Position().XY();
}

// Ground

void PetResortHotelGround::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  TakeUnder(item, ItemHolder());
  SettleAt(item, GetItemTargetPosition(item->Position().XY(), desiredPosition), useTween);
}

// The entry's position is local to the ground, so it is converted. It counts only while the room
// is being placed; otherwise the current position is the answer.
Vec2 PetResortHotelGround::TargetOf(const ItemDraggable& room) const {
  const auto known = std::ranges::find_if(sortedObjectList, [&](auto& entry) { return dynamic_cast<ItemDraggable*>(entry.sortingProxy.Get()) == &room; });
  return IsPlacing(&room) && known != sortedObjectList.end() ? Transform().ToWorld(Vec3(known->at)).XY() : room.Position().XY();
}

}  // namespace QX::Vesk::Lurra
