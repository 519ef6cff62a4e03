#pragma once
#include <vector>

#include "engine/math/Shapes.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Lurra {

class PetResortHotelRoomAreaSlot;
class PetResortHotelRoomBase;

/// What is free for a room between the others: there it covers none of them, nor a pet on a roof. Rooms that are on their way
/// count where they will stand.
class HotelPlan {
 public:
  explicit HotelPlan(PetResortHotelRoomBase& newcomer);
  /// For the newcomer with all that hangs on it. What would overlap the tower that it joins falls off by itself.
  bool IsFree(Vec2 foot, const PetResortHotelRoomBase* joined = nullptr) const;
  /// The nearest free spot on that stretch of ground; without any, the wanted one.
  Vec2 Beside(Vec2 wanted, const Bounds& ground) const;
  /// The nearest side of another room where it fits, if there is one nearer than that; else null.
  PetResortHotelRoomAreaSlot* SlotNearTo(Vec2 spot, float shortest) const;

  /// The room and all that hang on it, each once.
  static std::vector<PetResortHotelRoomBase*> RoomsOf(PetResortHotelRoomBase& room);
  /// Where it stands once it has landed.
  static Vec2 RestOf(const PetResortHotelRoomBase& room);
  /// Whether a finger gets at a room that stands there.
  static bool IsInReach(Vec2 foot);
  /// Whether a child sees now that it comes to rest there.
  static bool IsInView(Vec2 foot);

 private:
  struct Body {
    PetResortHotelRoomBase* room;
    Bounds box;
  };
  PetResortHotelRoomBase& newcomer;
  Vec2 from;
  std::vector<Body> own, others;
};

/// The ground that rooms stand on. One that is let go before others comes to rest where it is free: beside them, on a tower,
/// or where it was.
class PetResortHotelGround : public ActionAreaAttach {
  NAMED(PetResortHotelGround, ActionAreaAttach, "QX.Vesk.Lurra.PetResortHotelGround")
 public:
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) override;
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  /// Where a room of its own stands once it has landed.
  Vec2 TargetOf(const ItemDraggable& room) const;

 private:
  bool isRestoring = false;  ///< then things go where they were
};

}  // namespace QX::Vesk::Lurra
