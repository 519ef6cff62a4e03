/*
 * Drives the bulbs of the wheel in timed steps. SetLightState chooses the state and the time
 * between changes; UpdateLogic adds up the time and calls the method for that state. Each change
 * sets a bulb's lit and dark pictures to opposite values. `currentLightIndex` is the lit bulb
 * while the light runs round, but a mere counter while the bulbs flash.
 */
#include "game/content/Quorra/Arcade/ArcadeWheelLights.h"

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/content/Quorra/Arcade/ArcadeWheelOfFortunue.h"
#include "game/content/Quorra/Arcade/PlayByItself.h"

namespace QX::Vesk::Quorra {

void ArcadeWheelAnimation::Describe(Description& d) { Component::Describe(d); }

void ArcadeWheelAnimation::UpdateLogic(float deltaTime) {
  addTime += deltaTime;
  if (addTime < intervalTime) return;
  // Time beyond the interval is dropped, so a long frame causes one change and not several.
  addTime = 0;
  switch (lightState) {
    case LightStateEnum::Idle: return OnDarkState();
    case LightStateEnum::Running: return OnLightState();
    case LightStateEnum::SlowDown: return OnSlowState();
    case LightStateEnum::Finished: return OnResultState();
  }
}

void ArcadeWheelLightAnimation::Describe(Description& d) {
  ArcadeWheelAnimation::Describe(d);
  d("parent", parent)("lightRenderer", lightRenderer)("darkRenderer", darkRenderer)("lightingSound", lightingSound);
}

void ArcadeWheelLightAnimation::Awake() {
  lightState = LightStateEnum::Idle;
  OnDarkState();
  intervalTime = DARK_INTERVAL_TIME;
  OnDarkState();
}

void ArcadeWheelLightAnimation::SetLightState(LightStateEnum state) {
  lightState = state;
  switch (state) {
    case LightStateEnum::Idle: intervalTime = DARK_INTERVAL_TIME; break;
    // Bulbs left lit by the twinkling aren't cleared here; OnLightState puts them out as it passes
    // them in its first round.
    case LightStateEnum::Running: intervalTime = LIGHT_INTERVAL_TIME; currentLightIndex = 0; break;
    case LightStateEnum::SlowDown: intervalTime = SLOW_INTERVAL_TIME; break;
    case LightStateEnum::Finished: intervalTime = RESULT_INTERVAL_TIME; break;
  }
}

void ArcadeWheelLightAnimation::OnDarkState() {
  const int bulb = Random::Range(0, Count());
  const bool lit = Random::Range(0, 2) == 1;
  ChangeLightSVG(bulb, lit);
  ChangeDarkSVG(bulb, !lit);
}

void ArcadeWheelLightAnimation::OnLightState() {
  ChangeLightSVG(currentLightIndex, false);
  ChangeDarkSVG(currentLightIndex, true);
  if (++currentLightIndex >= Count()) currentLightIndex = 0;
  ChangeLightSVG(currentLightIndex, true);
  ChangeDarkSVG(currentLightIndex, false);
}

void ArcadeWheelLightAnimation::OnSlowState() {
  OnLightState();
  // Each change lengthens the wait by the time of one frame: with frames of 0.05 s it goes 0.4,
  // 0.45, 0.5.
  intervalTime += Time::Delta();
}

void ArcadeWheelLightAnimation::OnResultState() {
  const bool lit = ++currentLightIndex % 2 == 0;
  // Index -1 reaches all bulbs in ChangeSVG and also keeps ChangeLightSVG from playing a sound.
  ChangeLightSVG(-1, lit);
  ChangeDarkSVG(-1, !lit);
}

void ArcadeWheelLightAnimation::ChangeLightSVG(int index, bool enable) {
  ChangeSVG(lightRenderer, index, enable);
  // A sound needs a single bulb that is being lit during a game. Without a `parent` the bulbs stay
  // silent.
  if (!enable || index < 0 || index >= static_cast<int>(lightingSound.size()) || !parent || !parent->IsRunning()) return;
  auto& sound = lightingSound[index];
  if (sound && !sound->audioClips.empty()) PlayByItself(sound->audioClips.front()->Name(), Owner());
}

void ArcadeWheelLightAnimation::ChangeDarkSVG(int index, bool enable) { ChangeSVG(darkRenderer, index, enable); }

void ArcadeWheelLightAnimation::ChangeSVG(const std::vector<Ref<PictureRenderer>>& array, int index, bool enable) {
  if (index >= 0 && index < static_cast<int>(array.size())) return array[index]->SetEnabled(enable);
  for (auto& renderer : array) renderer->SetEnabled(enable);
}

}  // namespace QX::Vesk::Quorra
