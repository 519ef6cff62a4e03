#pragma once
#include <optional>

#include "game/content/Prelude.h"
#include "game/core/items/kinds/RockingToy.h"

namespace QX::Vesk::Belvane {

/// Cruises to and fro, also while the child is elsewhere: whoever comes back finds it where it would be by now. Steered, it drives
/// off along the place and comes home again; steered on its way, it turns round.
class Submarine : public Component {
  DESCRIBED(Submarine, Component, "QX.Vesk.Belvane.Submarine")
 public:
  void Play() { runs = true; }
  void Pause() { runs = false; }
  void Steer();
  bool DrivesOff() const { return drivesOff; }
  void Update() override;

 private:
  void Drive();
  void TakeTheViewAlong();

  Vec3 way, trip;                  ///< from where it stands in the scene: cruising, and steered
  float cruising = 7, trips = 10;  ///< seconds from end to end
  std::optional<Vec3> start;
  bool runs = false, drivesOff = false, leadsTheView = false;
  float ways = 0;                  // that it has cruised: at even numbers it is at the left end, at odd ones at the right
  float driven = 0, speed = 0;     // parts of the trip, and those a second
};

/// Its wheel: a tap turns it, and with it the submarine.
class DeepSeaRudder : public RockingToy {
  NAMED(DeepSeaRudder, RockingToy, "QX.Vesk.Belvane.DeepSeaRudder")
 protected:
  void AnswerTap() override;
};

}  // namespace QX::Vesk::Belvane
