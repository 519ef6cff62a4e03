/*
 * Moves each water jet through a cycle of stopped, start, loop and end. A tap on the fountain goes
 * to the nearest jet, which rises if it is stopped and sinks if it is looping; while it rises or
 * sinks, the tap does nothing. The handlers for the end of an animation take the jet to its next
 * state.
 */
#include "game/content/Quorra/Floor1/QuorraFloor1Fountain.h"

#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void QuorraFloor1FountainWater::Describe(Description& d) {
  Component::Describe(d);
  d("waterState", waterState)("startAnimaton", startAnimaton)("loopAnimation", loopAnimation)("endAnimation", endAnimation);
  d("Play", &QuorraFloor1FountainWater::Play)("Stop", &QuorraFloor1FountainWater::Stop);
  d("PlayStartAnimationEnd", &QuorraFloor1FountainWater::PlayStartAnimationEnd);
  d("PlayEndAnimationEnd", &QuorraFloor1FountainWater::PlayEndAnimationEnd);
}

void QuorraFloor1FountainWater::Show(OstrelSVGAnimator* animation) {
  // All three animations must be set, as each is switched on or off here.
  for (OstrelSVGAnimator* each : {startAnimaton.Get(), loopAnimation.Get(), endAnimation.Get()})
    each->Owner().SetActive(each == animation);
  if (animation) animation->Restart();
}

void QuorraFloor1FountainWater::Play() {
  waterState = FountainWaterState::start;
  Show(startAnimaton);
  // -1 means that no sound was started. The test keeps a second Play() from overwriting the ID
  // that Stop() needs.
  if (soundID == -1) soundID = PlaceSounds::Play("General_WaterFountain", Owner());
}

void QuorraFloor1FountainWater::PlayStartAnimationEnd() {
  waterState = FountainWaterState::loop;
  Show(loopAnimation);
}

void QuorraFloor1FountainWater::Stop() {
  waterState = FountainWaterState::end;
  Show(endAnimation);
  PlaceSounds::Stop(soundID);
  soundID = -1;
}

void QuorraFloor1FountainWater::PlayEndAnimationEnd() { waterState = FountainWaterState::stopped; }

void QuorraFloor1FountainWater::SetState(FountainWaterState state) {
  switch (state) {
    case FountainWaterState::start: return Play();
    case FountainWaterState::loop: return PlayStartAnimationEnd();
    case FountainWaterState::end: return Stop();
    case FountainWaterState::stopped: break;
  }
  // Only `stopped` gets here, as the other states return from functions that set `waterState`
  // themselves.
  waterState = state;
  Show(nullptr);
}

void QuorraFloor1Fountain::Describe(Description& d) {
  Component::Describe(d);
  d("waters", waters)("OnTouch", &QuorraFloor1Fountain::OnTouch);
}

void QuorraFloor1Fountain::OnTouch(QXRaycastHit hit) {
  if (waters.empty()) return;
  // With jets at distances 4 and 2.5, `best` goes from 1000 to 4 to 2.5. In a tie, the earlier jet
  // stays chosen.
  float best = 1000;
  QuorraFloor1FountainWater* nearest = waters.front();
  for (QuorraFloor1FountainWater* water : waters)
    if (const float far = Distance(water->Position().XY(), hit.worldPosition.XY()); far < best) {
      best = far;
      nearest = water;
    }
  if (nearest->waterState == FountainWaterState::stopped) nearest->Play();
  else if (nearest->waterState == FountainWaterState::loop) nearest->Stop();
}

}  // namespace QX::Vesk::Quorra
