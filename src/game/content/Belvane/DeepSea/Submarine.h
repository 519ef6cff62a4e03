#pragma once
#include <optional>

#include "game/content/Prelude.h"
#include "game/core/items/kinds/RockingToy.h"

namespace QX::Vesk::Belvane {

/// Moves a submarine to and fro, seemingly also while the place is closed. SendOffOrBack starts a trip along the place and back,
/// or turns the submarine round.
class Submarine : public Component {
  DESCRIBED(Submarine, Component, "QX.Vesk.Belvane.Submarine")
 public:
  void Play() { runs = true; }
  void Pause() { runs = false; }
  void SendOffOrBack();
  bool DrivesOff() const { return drivesOff; }
  void Update() override;

 private:
  void Drive();
  void TakeTheViewAlong();

  Vec3 way, trip;                  ///< movements in units: `way` is repeated all the time, `trip` is added after a tap
  float cruising = 7, trips = 10;  ///< seconds for `way`, and for `trip`
  std::optional<Vec3> start;
  bool runs = false, drivesOff = false, leadsTheView = false;
  float ways = 0;  // how often `way` was covered: 1 at the other end, 2 at the start again
  float driven = 0, speed = 0;     // share of `trip` that is covered, and its change in a second
};

/// The submarine's steering wheel. A tap starts a trip, or turns the submarine round.
class DeepSeaRudder : public RockingToy {
  NAMED(DeepSeaRudder, RockingToy, "QX.Vesk.Belvane.DeepSeaRudder")
 protected:
  void AnswerTap() override;
};

}  // namespace QX::Vesk::Belvane
