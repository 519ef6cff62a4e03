/*
 * Reacts to events wired in scene files: one component reverses an animation and plays it again
 * after a random pause, one raises two events in turn, and one swaps the frames of an animation by
 * name.
 */
#include "game/content/Quorra/Shared/AnimationUtilities.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float ShortestPause = 1, LongestPause = 6;

}  // namespace

void DelayedAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("anim", anim)("CallNext", &DelayedAnimation::CallNext)("Next", &DelayedAnimation::Next);
}

void DelayedAnimation::CallNext() {
  InvokeExtensions::Invoke(this, [this] { Next(); }, Random::Range(ShortestPause, LongestPause));
}

void DelayedAnimation::Next() {
  if (!anim) return;
  anim->direction = !anim->direction;
  anim->Play();
}

void ObjectListToggle::Describe(Description& d) {
  Component::Describe(d);
  d("OnToggleEventOn", OnToggleEventOn)("OnToggleEventOff", OnToggleEventOff)("State", State)("ToggleList", &ObjectListToggle::ToggleList);
}

void ObjectListToggle::ToggleList() {
  // State changes before the choice, so with the default of true, the first call raises
  // OnToggleEventOff.
  State = !State;
  (State ? OnToggleEventOn : OnToggleEventOff)();
}

void SVGAnimatorExtension::SVGAniamtion::Describe(Description& d) { d("name", name)("frames", frames); }

void SVGAnimatorExtension::Describe(Description& d) {
  OstrelSVGAnimator::Describe(d);
  d("Animations", Animations);
}

// An unknown name or an empty series leaves the current frames as they are. If a name is listed
// twice, the first entry counts.
void SVGAnimatorExtension::Play(const std::string& name) {
  const auto set = std::ranges::find(Animations, name, &SVGAniamtion::name);
  if (set == Animations.end() || set->frames.empty()) return;
  SetFrames(set->frames);
  Restart();
}

}  // namespace QX::Vesk::Quorra
