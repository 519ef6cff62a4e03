#pragma once
#include "game/content/Lurra/PetResort/HotelPlan.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Lurra {

class PetResortHotelRoomBase;

/// Rearranges the hotel when a room is picked up or put down. Create a new object each time.
class Hotel {
 public:
  using Room = PetResortHotelRoomBase;
  explicit Hotel(Room& taken);
  /// Lets rooms that were attached to the picked-up room drop to the nearest free spot.
  void CloseGap();
  /// Puts the dropped room as near to the spot as possible. Returns false if it fits nowhere.
  bool PutDown(Vec2 spot);

  /// Returns the room and all that are attached to it, directly or indirectly.
  static std::vector<Room*> RoomsOf(Room& room);
  /// Returns where the room stands, or will stand once it has landed.
  static Vec2 FinalPositionOf(const Room& room);

 private:
  void AddBough(ActionAreaAttach& bough);
  void Add(Room& room, Vec2 foot);
  int IndexOfHolder(const Room& room) const;
  void ApplyPlan();
  ActionAreaAttach& HolderOf(int index) const;

  Room& taken;
  HotelPlan plan;
  struct Body {
    Room* room;                             // null: a tree's bough for hanging rooms
    std::vector<ActionAreaAttach*> sides;   // for attached rooms, ordered as in the plan
  };
  std::vector<Body> bodies;                 // one for each box of the plan
  std::vector<ActionAreaAttach*> grounds;   // one for each lawn of the plan
};

/// The ground of the hotel. Rooms stand exactly where they were put.
class PetResortHotelGround : public ActionAreaAttach {
  NAMED(PetResortHotelGround, ActionAreaAttach, "QX.Vesk.Lurra.PetResortHotelGround")
 public:
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  /// Returns where a room on this ground stands, or will stand once it has landed.
  Vec2 TargetOf(const ItemDraggable& room) const;
};

}  // namespace QX::Vesk::Lurra
