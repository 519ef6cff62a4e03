#pragma once
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// The moving steps of an escalator. Their picture moves by one step and jumps back, again and again.
class EscalatorSteps : public Component {
  DESCRIBED(EscalatorSteps, Component, "QX.Vesk.Quorra.EscalatorSteps")
 public:
  void Run(bool up, float seconds);
  void Show() { Run(true, 1.5f); }    ///< called when a child taps the escalator
  void Update() override;

 private:
  Vec2 step{0.45f, 0.6f};   ///< from one step to the next, in units
  float speed = 3;          ///< steps per second
  Vec3 home;                // local position before the first ride
  bool moved = false, up = true;
  float shift = 0, timeLeft = 0;  // `shift`: how far the picture has moved, from 0 to 1 step; `timeLeft`: seconds until it stops
};

}  // namespace QX::Vesk::Quorra
