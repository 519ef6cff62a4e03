/*
 * Plays animation clips on the component's object, with a time, weight and order in each clip's
 * state. Play, CrossFade, Queue and Stop only change the states and the queue; Update then
 * advances the times, applies the clips through Sample and makes the clips' calls last. During a
 * fade, one state's weight grows to 1 while the others run on, and then they end. States are held
 * by pointer, so a State* stays valid when the list grows.
 */
#include <algorithm>

#include "engine/data/Log.h"
#include "engine/drawing/Animation.h"
#include "engine/time/Time.h"

namespace engine {

void ClipPlayer::Describe(Description& d) {
  Component::Describe(d);
  d("clips", clips)("playOnStart", playOnStart);
  d("Play", &ClipPlayer::Play)("Queue", &ClipPlayer::Queue)("Stop", &ClipPlayer::Stop);
}

void ClipPlayer::Awake() { AddMissingClips(); }
void ClipPlayer::Start() {
  if (playOnStart && !IsPlaying()) Play();
}

/// Adds a state for each new clip in `clips`. Called before each use, as that list may change at any time.
void ClipPlayer::AddMissingClips() {
  for (auto& c : clips)
    if (c && std::ranges::none_of(states, [&](auto& s) { return s->clip == c; })) AddClip(c, c->Name());
}

void ClipPlayer::AddClip(std::shared_ptr<AnimationClip> clip, std::string name) {
  if (!clip) return;
  // A name that is already in use keeps its state, with its time and weight, and only gets the new
  // clip.
  auto at = std::ranges::find(states, name, &State::name);
  if (at == states.end()) at = states.insert(at, std::make_unique<State>());
  (*at)->clip = std::move(clip);
  (*at)->name = std::move(name);
}

ClipPlayer::State* ClipPlayer::Find(std::string_view name) {
  AddMissingClips();
  for (auto& s : states) if (name.empty() || s->name == name) return s.get();
  // Only if no full name fits is the part after the last slash compared, so Run finds Hero/Run.
  for (auto& s : states)
    if (std::string_view(s->name).substr(s->name.find_last_of('/') + 1) == name) return s.get();
  return nullptr;
}

std::vector<ClipPlayer::State*> ClipPlayer::States() {
  AddMissingClips();
  std::vector<State*> all;
  for (auto& s : states) all.push_back(s.get());
  return all;
}

void ClipPlayer::Begin(State& state) {
  state.enabled = true;
  state.weight = 1;
  state.order = ++started;
}

void ClipPlayer::End(State& state) {
  state.enabled = false;
  state.time = 0;
  state.weight = 1;
}

void ClipPlayer::EndOthers(const State& but) {
  for (auto& s : states) if (s.get() != &but) End(*s);
  fading = nullptr;
}

bool ClipPlayer::Play(std::string_view name) {
  State* state = Find(name);
  if (!state) return false;
  queue.clear();
  // The chosen state keeps its time, so playing a clip that already runs continues it instead of
  // starting it again.
  EndOthers(*state);
  Begin(*state);
  return true;
}

void ClipPlayer::CrossFade(std::string_view name, float seconds) {
  State* state = Find(name);
  if (!state) return Log::Warning(Path() + ": no clip " + std::string(name) + " to fade to");
  if (seconds <= 0) {
    Play(name);
    return;
  }
  queue.clear();
  if (fading == state) return;
  // A clip that is already playing fades on from its present weight instead of dropping to 0.
  const float weight = state->enabled ? state->weight : 0;
  Begin(*state);
  state->weight = weight;
  fading = state;
  fadeSpeed = 1 / seconds;
}

void ClipPlayer::Queue(std::string_view name) {
  State* state = Find(name);
  if (!state) return Log::Warning(Path() + ": no clip " + std::string(name) + " to queue");
  if (IsPlaying()) queue.push_back(state->name);
  else Begin(*state);
}

void ClipPlayer::Stop() {
  queue.clear();
  fading = nullptr;
  for (auto& s : states) End(*s);
}

bool ClipPlayer::IsPlaying(std::string_view name) const {
  if (name.empty()) return std::ranges::any_of(states, &State::enabled);
  const State* state = const_cast<ClipPlayer*>(this)->Find(name);
  return state && state->enabled;
}

void ClipPlayer::Sample() {
  std::vector<State*> now;
  for (auto& s : states) if (s->enabled) now.push_back(s.get());
  std::ranges::sort(now, {}, &State::order);
  for (auto* s : now) s->clip->Apply(Owner(), s->time, s->weight);
}

void ClipPlayer::Fade(float seconds) {
  if (!fading) return;
  fading->weight += seconds * fadeSpeed;
  if (fading->weight < 1 - 1e-4f) return;  // the sum of many steps isn't exact
  fading->weight = 1;
  EndOthers(*fading);
}

void ClipPlayer::Update() {
  AddMissingClips();
  Fade(Time::Delta());
  // Holding the clip keeps it alive until its calls are made, even if one of them drops it from
  // the player.
  struct Due { std::shared_ptr<AnimationClip> clip; const AnimationClip::Call* call; };
  std::vector<Due> due;
  std::vector<State*> over;
  for (auto& s : states) {
    if (!s->enabled) continue;
    const float from = s->time;
    s->time += Time::Delta() * s->speed;
    // Comes before the time is wrapped, while `from` and the new time still form one unbroken
    // span.
    for (auto* call : s->clip->CallsBetween(from, s->time)) due.push_back({s->clip, call});
    const WrapMode wrap = s->clip->wrap;
    if (wrap == WrapMode::Loop || wrap == WrapMode::PingPong) {
      s->time = s->clip->SubtractRounds(s->time);
    } else if (s->speed != 0 && s->clip->IsOver(s->time, s->speed)) {
      s->time = s->speed < 0 ? 0 : s->Length();
      // Other clips that don't repeat stay enabled at their end, so they are still applied and
      // keep the queue waiting.
      if (wrap == WrapMode::Once) over.push_back(s.get());
    }
  }
  Sample();
  // Ends clips only after Sample, so that their final pose is applied before their time returns to
  // 0.
  for (auto* s : over) {
    if (s == fading) EndOthers(*s);
    End(*s);
  }
  if (!queue.empty() && !IsPlaying()) {
    Begin(*Find(queue.front()));
    queue.erase(queue.begin());
  }
  // The clips' calls come last, as they may play or stop clips, or destroy any object.
  for (auto& d : due) d.clip->Make(*d.call, Owner());
}

}  // namespace engine
