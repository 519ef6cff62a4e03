/*
 * Changes the speed or position of the animation states in a ClipPlayer. The methods that set a
 * position start the player first, write the new values to its states and then call Sample, so
 * that the pose changes at once. Some of them stop the player afterwards, while those with AndPlay
 * in their name leave it running.
 */
#include "common/behaviours/AnimationHelper.h"

#include "engine/drawing/Animation.h"

namespace QXCommon {

void AnimationHelper::SetPlaySpeed(ClipPlayer& animation, float speed) {
  for (auto* state : animation.States()) state->speed = speed;
}

void AnimationHelper::SetPlaySpeed(ClipPlayer& animation, float speed, std::string_view animationName, bool notAnimationName) {
  const auto* named = animation.Find(animationName);
  // With notAnimationName false, only the named state changes. With true, every other state does.
  for (auto* state : animation.States()) if ((state == named) != notAnimationName) state->speed = speed;
}

void AnimationHelper::SetToTime(ClipPlayer& animation, float time) {
  if (!animation.IsPlaying()) animation.Play();
  for (auto* state : animation.States()) state->time = time;
  animation.Sample();
  animation.Stop();
}

void AnimationHelper::SetToPercentage(ClipPlayer& animation, float percentage) {
  if (!animation.IsPlaying()) animation.Play();
  for (auto* state : animation.States()) state->SetNormalizedTime(percentage);
  animation.Sample();
  animation.Stop();
}

void AnimationHelper::SetToPercentageAndPlay(ClipPlayer& animation, float percentage, float speed) {
  animation.Play();
  for (auto* state : animation.States()) {
    state->SetNormalizedTime(percentage);
    state->speed = speed;
  }
  animation.Sample();
}

void AnimationHelper::SetToTimeAndPlay(ClipPlayer& animation, float time) {
  animation.Play();
  for (auto* state : animation.States()) {
    state->time = time;
    // Replaces any speed set earlier through SetPlaySpeed.
    state->speed = 1;
  }
  animation.Sample();
}

}  // namespace QXCommon
