#pragma once
#include "devtools/RandomRounds.h"
#include "engine/math/Quaternion.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Taps, long presses, small slips and many quick taps on things. Nothing that lay still may lie elsewhere, be larger or
/// turned afterwards, and what is tapped on its way (a ride, a bounce, a fall) goes on.
class RandomTaps : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  bool IsOver() override;
  void End() override;
  /// A thing at rest, and how.
  struct Lying {
    Ref<ItemDraggable> thing;
    Ref<ActionAreaAttach> holder;
    Vec3 at;  ///< in its holder, which may itself swim or ride
    Vec3 size;
    Quaternion turn;
    bool wrapped;
  };
  static std::vector<Lying> ThingsAtRest();
  /// Only what lay still for a moment: swimmers and pets go about by themselves.
  bool HaveWatched();
  std::optional<Way> TapOn(ItemDraggable& thing, Vec2 point);
  std::optional<Way> TapTraveller();
  /// Puts a thing or friend somewhere else. Many a place takes them for a ride.
  void SendOff(ItemDraggable& thing);
  bool HasTravelledOn();
  void CheckTheRest();
  std::vector<Lying> before;
  int stepsWatched = 0;
  std::string tapped;

  Ref<ItemDraggable> traveller;
  Ref<ActionAreaAttach> vehicle;
  std::optional<Vec3> travellerAt;  ///< as the finger was lifted
  int stepsToTravel = 0, stepsToSettle = 0;
};

}  // namespace QX::Vesk::Core
