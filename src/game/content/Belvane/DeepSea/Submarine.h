#pragma once
#include <optional>

#include "game/content/Prelude.h"
#include "game/core/items/kinds/RockingToy.h"

namespace QX::Vesk::Belvane {

/// Cruises to and fro, also while the child is elsewhere: whoever comes back finds it where it would be by now. Steered, it hurries
/// to the farther end of its way.
class Submarine : public Component {
  DESCRIBED(Submarine, Component, "QX.Vesk.Belvane.Submarine")
 public:
  void Play() { runs = true; }
  void Pause() { runs = false; }
  void Steer();
  bool IsOnTheRight() const { return At() > 0.5f; }
  void Update() override;

 private:
  float At() const;               // 0 to 1
  Vec3 way;                       ///< from where it stands in the scene
  float cruising = 7, hurry = 2;  ///< seconds from end to end
  std::optional<Vec3> start;
  bool runs = false;
  float ways = 0, speed = 0;      // ways that it has gone: at even numbers it is at the left end, at odd ones at the right
  float hurriesTo = 0;            // the end to which it has been steered
};

/// Its wheel: a tap turns it, and with it the submarine.
class DeepSeaRudder : public RockingToy {
  NAMED(DeepSeaRudder, RockingToy, "QX.Vesk.Belvane.DeepSeaRudder")
 protected:
  void AnswerTap() override;
};

}  // namespace QX::Vesk::Belvane
