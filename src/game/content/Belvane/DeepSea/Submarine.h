#pragma once
#include <optional>

#include "game/content/Prelude.h"
#include "game/core/items/kinds/RockingToy.h"

namespace QX::Vesk::Belvane {

/// Cruises to and fro. Steered, it hurries to the farther end of its way.
class Submarine : public Component {
  DESCRIBED(Submarine, Component, "QX.Vesk.Belvane.Submarine")
 public:
  void Play() { runs = true; }
  void Pause() { runs = false; }
  void Steer();
  bool IsOnTheRight() const { return at > 0.5f; }
  void Update() override;

 private:
  Vec3 way;                       ///< from where it stands in the scene
  float cruising = 7, hurry = 2;  ///< seconds from end to end
  std::optional<Vec3> start;
  bool runs = false, isSteered = false;
  float at = 0, speed = 0, heading = 1;  // in ways; 1: right, -1: left
};

/// Its wheel: a tap turns it, and with it the submarine.
class DeepSeaRudder : public RockingToy {
  NAMED(DeepSeaRudder, RockingToy, "QX.Vesk.Belvane.DeepSeaRudder")
 protected:
  void AnswerTap() override;
};

}  // namespace QX::Vesk::Belvane
