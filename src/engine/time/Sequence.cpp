/*
 * Builds a sequence, which is a tween whose timeline holds other tweens and callbacks, sorted by
 * start time. Take claims a tween, then Put or Shift places it and keeps the duration equal to the
 * end of the timeline, where the next Append goes. Calls on a sequence that is over change
 * nothing, and each returns the sequence so that calls can be chained.
 */
#include <algorithm>

#include "engine/data/Log.h"
#include "engine/time/TweenEngine.h"

namespace engine {
namespace {

/// Inserts a part by its start time. Parts with the same time keep the order in which they were added.
void Put(TweenState& sequence, Timeline::Part part) {
  auto& parts = sequence.timeline->parts;
  // A part that ends earlier changes nothing: with a duration of 2, a part of 1 second at 0.5
  // leaves it at 2. The part is measured before it is moved from below.
  sequence.duration = std::max(sequence.duration, part.at + part.Length());
  const auto place = std::ranges::upper_bound(parts, part.at, {}, &Timeline::Part::at);
  parts.insert(place, std::move(part));
}

/// Makes the tween a part of the sequence. Returns false if the tween is over, or in a sequence already.
bool Take(TweenState& sequence, const std::shared_ptr<TweenState>& t) {
  if (!t || t->over || sequence.over) return false;
  // The second check keeps a sequence from becoming a part of itself, directly or through the
  // sequences around it.
  if (t->sequence || t.get() == &sequence.Root()) {
    Log::Warning("a tween can be in one sequence only");
    return false;
  }
  if (t->Endless()) {
    Log::Warning("an endless tween plays only once in a sequence. Loop the sequence instead");
    t->loops = 1;
  }
  if (t->begun) TweenEngine::Rewind(*t, true);
  t->sequence = &sequence;
  return true;
}

void Shift(TweenState& sequence, double by) {
  for (auto& part : sequence.timeline->parts) part.at += by;
  sequence.timeline->joinAt += by;
  sequence.duration += by;
}

}  // namespace

Sequence Sequence::Create() {
  Sequence sequence(TweenEngine::StateOf(TweenEngine::Add(0, nullptr, Ease::Linear)));
  sequence.state->timeline = std::make_unique<Timeline>();
  return sequence;
}

Sequence Sequence::Append(Tween t) {
  if (!state || !Take(*state, TweenEngine::StateOf(t))) return *this;
  // Stored before Put extends the duration. If 3 seconds are appended to 2, the part and a
  // following Join both start at 2, and the duration becomes 5.
  state->timeline->joinAt = state->duration;
  Put(*state, {state->duration, TweenEngine::StateOf(t)});
  return *this;
}

Sequence Sequence::Join(Tween t) {
  if (state && Take(*state, TweenEngine::StateOf(t)))
    Put(*state, {state->timeline->joinAt, TweenEngine::StateOf(t)});
  return *this;
}

Sequence Sequence::Prepend(Tween t) {
  if (!state || !Take(*state, TweenEngine::StateOf(t))) return *this;
  const auto& first = TweenEngine::StateOf(t);
  Shift(*state, first->Length());
  // Goes in front without a search. Put would place a tween of length 0 behind other parts that
  // start at 0.
  state->timeline->parts.insert(state->timeline->parts.begin(), {0, first});
  return *this;
}

Sequence Sequence::Insert(float at, Tween t) {
  if (state && Take(*state, TweenEngine::StateOf(t)))
    Put(*state, {std::max(0.0f, at), TweenEngine::StateOf(t)});
  return *this;
}

Sequence Sequence::AppendInterval(float seconds) {
  // A pause has no part, it only moves the end. `joinAt` stays, so Join still starts with the
  // tween appended last.
  if (state && !state->over) state->duration += std::max(0.0f, seconds);
  return *this;
}

Sequence Sequence::PrependInterval(float seconds) {
  if (state && !state->over) Shift(*state, std::max(0.0f, seconds));
  return *this;
}

Sequence Sequence::AppendCallback(std::function<void()> f) {
  if (state && !state->over) Put(*state, {state->duration, nullptr, std::move(f)});
  return *this;
}

Sequence Sequence::InsertCallback(float at, std::function<void()> f) {
  if (state && !state->over) Put(*state, {std::max(0.0f, at), nullptr, std::move(f)});
  return *this;
}

}  // namespace engine
