#pragma once
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// The steps of an escalator. They move while somebody rides, and begin anew whenever they have gone on by one.
class EscalatorSteps : public Component {
  DESCRIBED(EscalatorSteps, Component, "QX.Vesk.Quorra.EscalatorSteps")
 public:
  void Run(bool up, float seconds);  ///< from now on
  void Show() { Run(true, 1.5f); }    ///< what it does, for whoever taps it
  void Update() override;

 private:
  Vec2 step{0.45f, 0.6f};   ///< from one to the next
  float speed = 3;          ///< steps a second
  Vec3 home;                // where it was before the first ride
  bool moved = false, up = true;
  float shift = 0, timeLeft = 0;  // steps, seconds
};

}  // namespace QX::Vesk::Quorra
