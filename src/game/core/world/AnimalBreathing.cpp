/*
 * Drives the stretching from a phase that runs from 0 to 1 and starts over, with a gradual change
 * between the waking and the sleeping rhythm.
 */
#include "game/core/world/AnimalBreathing.h"

#include <cmath>

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/world/AnimalLimpManager.h"

namespace QX::Vesk::Core {

void AnimalBreathing::Describe(Description& d) {
  Component::Describe(d);
  d("depth", depth)("seconds", seconds)("foot", foot)("limpManager", limpManager);
}

void AnimalBreathing::OnEnable() {
  phase = Random::Value();  // friends don't all breathe in at the same time
  Stretch(1);
}

void AnimalBreathing::Update() {
  const bool asleep = limpManager && limpManager->CurrentPose() == AnimalPose::Sleep;
  sleep = Lerp(sleep, asleep ? 1.0f : 0.0f, 0.02f);
  // With the default of 3.2 seconds, a breath takes 4.8 seconds in full sleep.
  phase = std::fmod(phase + Time::Delta() / (seconds * (1 + 0.5f * sleep)), 1.0f);
  const float breath = 0.5f - 0.5f * std::cos(phase * 2 * Pi);
  Stretch(1 + (1 + sleep) * depth * breath);
}

void AnimalBreathing::Stretch(float height) {
  Owner().SetLocalScale({1, height, 1});
  // Scaling alone would move the lower end from foot to foot * height, so this shifts it back.
  Owner().SetLocalPosition({0, foot * (1 - height), 0});
}

}  // namespace QX::Vesk::Core
