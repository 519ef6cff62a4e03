/*
 * Runs a state machine on its object. Update passes the time step to Evaluate, which first changes
 * the state by the rules, then advances the state's clip, applies it and makes the calls that are
 * due. Parameters are only stored when they are set and take effect when Evaluate next checks the
 * rules. The state is kept as a name and looked up when needed; if the machine has no such state,
 * nothing is animated.
 */
#include <algorithm>

#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"
#include "engine/time/Time.h"

namespace engine {

const EnumInfo& EnumOf(StateMachine::Test) {
  static const EnumInfo info("Test", {{"Is", 0}, {"IsNot", 1}, {"Above", 2}, {"Below", 3}, {"Triggered", 4}});
  return info;
}
void StateMachine::Rule::Describe(Description& d) {
  d("from", from)("to", to)("parameter", parameter)("test", test)("value", value);
}
void StateMachine::State::Describe(Description& d) { d("name", name)("clip", clip)("speed", speed); }
void StateMachine::Describe(Description& d) {
  DataAsset::Describe(d);
  d("states", states)("rules", rules);
}

void Animator::Describe(Description& d) {
  Component::Describe(d);
  d("machine", machine)("SetTrigger", &Animator::SetTrigger);
}

void Animator::SetNumber(std::string_view name, float value) { parameters.insert_or_assign(std::string(name), value); }
void Animator::SetTrigger(std::string_view name) { SetNumber(name, 1); }
// A parameter that was not set reads as 0, so a rule that tests for 0 holds from the beginning.
float Animator::Number(std::string_view name) const {
  auto at = parameters.find(name);
  return at == parameters.end() ? 0 : at->second;
}

// The pointer leads into `machine->states` and is valid only while that list stays unchanged.
const StateMachine::State* Animator::Current() const {
  if (!machine) return nullptr;
  auto at = std::ranges::find(machine->states, state, &StateMachine::State::name);
  return at == machine->states.end() ? nullptr : &*at;
}

void Animator::Play(std::string_view to, float normalizedTime) {
  if (!machine || std::ranges::find(machine->states, to, &StateMachine::State::name) == machine->states.end())
    return Log::Once(Log::Level::Warning, Path() + ": the state machine has no state " + std::string(to));
  state = to;
  const auto* now = Current();
  // A normalizedTime of 0.5 in a clip of 3 seconds starts at 1.5.
  time = now->clip ? normalizedTime * now->clip->length : 0;
}

void Animator::Start() {
  // Does nothing once a state is set, which lets Evaluate call it in every step.
  if (state.empty() && machine && !machine->states.empty()) Play(machine->states.front().name);
}
void Animator::Update() { Evaluate(Time::Delta()); }

/// Changes the state as long as a rule applies. The number of changes is limited, as the rules may go round in circles.
void Animator::FollowRules() {
  for (size_t changes = 0; changes < machine->states.size(); ++changes) {
    const auto* now = Current();
    auto holds = [&](const StateMachine::Rule& r) {
      using Test = StateMachine::Test;
      if (!r.from.empty() && r.from != state) return false;
      // A state without a clip counts as over at once. A looping clip counts as over after its
      // first round, as its time runs on.
      if (r.parameter.empty()) return r.to != state && (!now || !now->clip || now->clip->IsOver(time, now->speed));
      const float value = Number(r.parameter);
      // A trigger may restart the present state. This happens once per trigger, as the parameter
      // is set back to 0 below.
      if (r.test == Test::Triggered) return value != 0;
      if (r.from.empty() && r.to == state) return false;  // otherwise the state would restart in each step
      return r.test == Test::Is      ? value == r.value
             : r.test == Test::IsNot ? value != r.value
             : r.test == Test::Above ? value > r.value
                                     : value < r.value;
    };
    // If several rules hold, the first in the list wins.
    auto rule = std::ranges::find_if(machine->rules, holds);
    if (rule == machine->rules.end()) return;
    if (rule->test == StateMachine::Test::Triggered && !rule->parameter.empty()) SetNumber(rule->parameter, 0);
    Play(rule->to);
  }
}

void Animator::Evaluate(float seconds) {
  if (!machine) return;
  Start();  // the component may not have started yet
  FollowRules();
  const auto* now = Current();
  if (!now || !now->clip) return;
  // This copy keeps the clip alive while its calls run, even if one of them replaces the machine.
  const auto clip = now->clip;
  const float from = time;
  time += seconds * now->speed;
  // Must come before the time is shortened or limited, as CallsBetween needs the whole span of
  // this step.
  const auto calls = clip->CallsBetween(from, time);
  const bool rounds = clip->wrap == WrapMode::Loop || clip->wrap == WrapMode::PingPong;
  // A clip that doesn't loop rests exactly at its end, so the calls there aren't found again in
  // the next step.
  if (rounds) time = clip->SubtractRounds(time);
  else if (clip->IsOver(time, now->speed)) time = now->speed < 0 ? 0 : clip->length;
  clip->Apply(Owner(), time);
  for (auto* call : calls) clip->Make(*call, Owner());  // calls come last, as they may change the state
}

}  // namespace engine
