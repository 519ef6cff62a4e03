#pragma once
#include "game/content/Lurra/PetResort/HotelPlan.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Lurra {

class PetResortHotelRoomBase;

/// The rooms of the place, each where it will stand once it has landed, without those that fingers hold. It lives for one move.
class Hotel {
 public:
  using Room = PetResortHotelRoomBase;
  explicit Hotel(Room& taken);
  /// What hung on the taken room drops to the nearest free spot.
  void CloseGap();
  /// The taken room comes to rest there, or as near as it can. False when there is no room at all.
  bool PutDown(Vec2 spot);

  /// The room and all that hang on it, each once.
  static std::vector<Room*> RoomsOf(Room& room);
  /// Where it stands once it has landed.
  static Vec2 RestOf(const Room& room);

 private:
  void AddBough(ActionAreaAttach& bough);
  void Add(Room& room, Vec2 foot);
  int IndexOfHolder(const Room& room) const;
  void CarryOut();
  ActionAreaAttach& HolderOf(int index) const;

  Room& taken;
  HotelPlan plan;
  struct Body {
    Room* room;                             // null for a bough
    std::vector<ActionAreaAttach*> sides;   // as in the plan
  };
  std::vector<Body> bodies;                 // one for each box of the plan
  std::vector<ActionAreaAttach*> grounds;   // … and each lawn
};

/// The ground that rooms stand on, exactly where they were put.
class PetResortHotelGround : public ActionAreaAttach {
  NAMED(PetResortHotelGround, ActionAreaAttach, "QX.Vesk.Lurra.PetResortHotelGround")
 public:
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  /// Where a room of its own stands once it has landed.
  Vec2 TargetOf(const ItemDraggable& room) const;
};

}  // namespace QX::Vesk::Lurra
