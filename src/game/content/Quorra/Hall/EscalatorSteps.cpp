/*
 * Shifts a picture along `step` for a set time after Run(), and wraps the shift so that the stairs
 * seem endless.
 */
#include "game/content/Quorra/Hall/EscalatorSteps.h"

#include <cmath>

#include "engine/time/Time.h"

namespace QX::Vesk::Quorra {

void EscalatorSteps::Describe(Description& d) {
  Component::Describe(d);
  d("step", step)("speed", speed)("Show", &EscalatorSteps::Show);
}

void EscalatorSteps::Run(bool upwards, float seconds) {
  // Later rides may begin with the picture shifted, so only the first one records `home`.
  if (!moved) home = Owner().LocalPosition();
  moved = true;
  up = upwards;
  timeLeft = seconds;
}

void EscalatorSteps::Update() {
  if (timeLeft <= 0) return;
  timeLeft -= Time::Delta();
  shift += (up ? speed : -speed) * Time::Delta();
  // Keeps the fraction in both directions: 1.05 becomes 0.05, and -0.05 becomes 0.95.
  shift -= std::floor(shift);
  Owner().SetLocalPosition(home + Vec3(step * shift));
}

}  // namespace QX::Vesk::Quorra
