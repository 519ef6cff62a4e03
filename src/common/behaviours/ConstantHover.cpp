/*
 * Moves the object along a sine wave around the height that Reset stored. Elapsed time alone sets
 * the height, so uneven steps don't add up to a drift.
 */
#include "common/behaviours/ConstantHover.h"

#include <cmath>

#include "engine/math/Random.h"
#include "engine/time/Time.h"

namespace QXCommon {

void ConstantHover::Describe(Description& d) {
  Component::Describe(d);
  d("startAtRandomDistance", startAtRandomDistance)("hoverDistance", hoverDistance)("timePerHover", timePerHover)("on", on);
  d("Toggle", &ConstantHover::Toggle);
}

void ConstantHover::Reset() {
  startTime = Time::Now() + (startAtRandomDistance ? Random::Range(0.0f, timePerHover) : 0);
  origY = Owner().LocalPosition().y;
}

void ConstantHover::Toggle(bool _on) {
  on = _on;
  // Moves the start forward by the length of the pause, so the wave goes on from the same phase.
  if (on) startTime = Time::Now() - lastTimeDelta;
}

void ConstantHover::Update() {
  if (!on || timePerHover == 0) return;
  lastTimeDelta = Time::Now() - startTime;
  const Vec3 at = Owner().LocalPosition();
  const double turns = lastTimeDelta / timePerHover;
  // With the default values the object is 0.3 above the middle after 0.25 seconds, and 0.3 below
  // it after 0.75.
  Owner().SetLocalPosition({at.x, origY + static_cast<float>(std::sin(turns * 2 * Pi)) * hoverDistance, at.z});
}

}  // namespace QXCommon
