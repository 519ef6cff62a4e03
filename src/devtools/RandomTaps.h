#pragma once
#include "devtools/RandomRounds.h"
#include "engine/math/Quaternion.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Tests taps, long presses, small slips and many quick taps on things. They must not change anything that lies still, nor end a
/// movement such as a ride.
class RandomTaps : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  bool IsOver() override;
  void End() override;
  /// A thing that lies still.
  struct Lying {
    Ref<ItemDraggable> thing;
    Ref<ActionAreaAttach> holder;
    Vec3 at;  ///< position relative to `holder`, which may move itself
    Vec3 size;
    Quaternion turn;
    bool wrapped;
  };
  static std::vector<Lying> ThingsAtRest();
  /// Call this in each step until it returns true. `before` then contains the things that have lain still for 20 steps.
  bool WatchThings();
  std::optional<Way> TapOn(ItemDraggable& thing, Vec2 point);
  std::optional<Way> TapTraveller();
  /// Drags the thing or friend to a random area. Some areas, such as slides, then move it.
  void CarryToRandomArea(ItemDraggable& thing);
  bool HasTravelledOn();
  void CheckNothingMoved();
  std::vector<Lying> before;
  int stepsWatched = 0;
  std::string tapped;

  Ref<ItemDraggable> traveller;
  Ref<ActionAreaAttach> vehicle;
  std::optional<Vec3> travellerAt;  ///< position of `traveller` when the finger was lifted
  int stepsToTravel = 0, stepsToSettle = 0;
};

}  // namespace QX::Vesk::Core
