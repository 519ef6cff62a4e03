/*
 * Applies the calls made on a tween handle, and the functions for all tweens of a target, to the
 * shared states that TweenEngine plays. Setters go through Set, which ignores an empty handle or
 * an ended tween and hands back the same handle for chaining. Calls that move or end a tween keep
 * their own pointer to its state, since callbacks run meanwhile. The target functions walk a copy
 * of the running list, and Each goes down into sequences.
 */
#include "engine/time/Tween.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/time/TweenEngine.h"

namespace engine {
namespace {

// Complete and Kill test only `over` instead of this, so they still reach a tween whose target is
// gone.
bool Active(const std::shared_ptr<TweenState>& t) { return t && !t->over && !t->complete && !t->Gone(); }

template <class F> Tween Set(const Tween& tween, F&& f) {
  if (const auto& t = TweenEngine::StateOf(tween); t && !t->over) f(*t);
  return tween;
}

template <class F> Tween SetLength(const Tween& tween, F&& f) {
  return Set(tween, [&](TweenState& t) {
    if (t.sequence) Log::Warning("a tween's delay and loops must be set before the tween is added to a sequence");
    else f(t);
  });
}

template <class F> Tween SetCall(const Tween& tween, F&& f) {
  return Set(tween, [&](TweenState& t) {
    if (!t.calls) t.calls = std::make_unique<TweenCalls>();
    // TweenEngine::Call compares this counter to learn whether callbacks were set while one was
    // running.
    ++t.calls->changes;
    f(*t.calls);
  });
}

Tween SetCall(const Tween& tween, TweenCalls::Kind kind, std::function<void()> call) {
  return SetCall(tween, [&](TweenCalls& calls) { calls.on[kind] = std::move(call); });
}

void CompleteOne(TweenState& t) {
  TweenEngine::Complete(t, TweenEngine::Hear::Once);
  // A tween of its own is already over after Complete. Within a sequence, Finish only marks it
  // complete, so End must take it out, which also ends the sequence if no other tweens are left.
  if (t.sequence) TweenEngine::End(t, true);
}

/// Calls `f` for all tweens of the target, and returns their number. If a sequence has no tweens of other targets, `f` is called once,
/// for the whole sequence.
template <class F> int Each(const std::shared_ptr<TweenState>& t, const void* target, F&& f) {
  if (t->over) return 0;
  const auto share = TweenEngine::ShareOf(*t, target);
  // If a sequence has two tweens of this target and one of another, its share is `Some`: `f` gets
  // the two parts and the result is 2. Without the third tween the share is `All`: `f` gets the
  // sequence and the result is 1.
  if (share == TweenEngine::Share::All) return f(*t), 1;
  if (share != TweenEngine::Share::Some) return 0;
  int met = 0;
  const auto parts = t->timeline->parts;  // a copy, as `f` may change the sequence
  for (auto& part : parts) if (part.tween) met += Each(part.tween, target, f);
  return met;
}

template <class F> int EachRunning(const void* target, F&& f) {
  int met = 0;
  // Null must be ruled out here, as ShareOf would take it as equal to the id of each tween that
  // has none.
  if (target) for (auto& t : TweenEngine::Running()) met += Each(t, target, f);
  return met;
}

}  // namespace

Tween Tween::SetEase(Ease ease) {
  // The curve must go, because the engine prefers it to `ease` whenever there is one.
  return Set(*this, [&](TweenState& t) { t.ease = ease, t.curve = nullptr; });
}
Tween Tween::SetEase(Curve curve) {
  return Set(*this, [&](TweenState& t) { t.curve = std::make_unique<Curve>(std::move(curve)); });
}
Tween Tween::SetDelay(float seconds) {
  return SetLength(*this, [&](TweenState& t) { t.delay = std::max(0.0f, seconds); });
}
Tween Tween::SetLoops(int count, LoopKind kind) {
  // -5 becomes -1 (endless), and 0 becomes 1.
  return SetLength(*this, [&](TweenState& t) { t.loops = count < 0 ? -1 : std::max(1, count), t.loopKind = kind; });
}
Tween Tween::SetRelative() { return Set(*this, [](TweenState& t) { t.relative = true; }); }
Tween Tween::SetReversed() { return Set(*this, [](TweenState& t) { t.from = true; }); }
Tween Tween::SetRealTime() { return Set(*this, [](TweenState& t) { t.realTime = true; }); }
Tween Tween::SetTarget(Object* target) { return Set(*this, [&](TweenState& t) { t.SetTarget(target); }); }
Tween Tween::SetId(const void* id) { return Set(*this, [&](TweenState& t) { t.id = id; }); }

Tween Tween::OnStart(std::function<void()> f) { return SetCall(*this, TweenCalls::Start, std::move(f)); }
Tween Tween::OnUpdate(std::function<void()> f) { return SetCall(*this, TweenCalls::Update, std::move(f)); }
Tween Tween::OnStepComplete(std::function<void()> f) { return SetCall(*this, TweenCalls::StepComplete, std::move(f)); }
Tween Tween::OnComplete(std::function<void()> f) { return SetCall(*this, TweenCalls::Complete, std::move(f)); }
Tween Tween::OnKill(std::function<void()> f) { return SetCall(*this, TweenCalls::Kill, std::move(f)); }
Tween Tween::OnWaypoint(std::function<void(int)> f) {
  return SetCall(*this, [&](TweenCalls& calls) { calls.waypoint = std::move(f); });
}

void Tween::Play() {
  // Update only looks at the flag of tweens outside sequences, so it has to be set at the root.
  if (Active(state)) state->Root().paused = false;
}
void Tween::Pause() {
  if (Active(state)) state->Root().paused = true;
}
void Tween::Restart() {
  if (!Active(state) || state->sequence) return;
  const auto t = state;  // a copy, as a callback may change this handle
  t->paused = false;
  TweenEngine::Rewind(*t, true);
}
void Tween::Complete() {
  if (const auto t = state; t && !t->over) CompleteOne(*t);
}
void Tween::Kill(bool complete) {
  const auto t = state;
  if (!t || t->over) return;
  if (complete) TweenEngine::Complete(*t, TweenEngine::Hear::Once);
  TweenEngine::End(*t, true);
}
void Tween::GoTo(float seconds, bool play) {
  const auto t = state;
  if (!Active(t) || t->sequence) return;
  t->paused = !play;
  // With a delay of 1, GoTo(0.5f) moves to time 1.5. `paused` is set before, so a callback on the
  // way can still change it.
  TweenEngine::MoveTo(*t, t->delay + std::max(0.0f, seconds), TweenEngine::Hear::All);
}
bool Tween::IsActive() const { return Active(state); }
bool Tween::IsPlaying() const { return Active(state) && !state->Root().paused; }
bool Tween::IsComplete() const { return state && state->complete; }
float Tween::Duration() const { return state ? static_cast<float>(state->duration) : 0; }

namespace tween {

Tween Delayed(float seconds, std::function<void()> f) {
  return TweenEngine::Add(seconds, nullptr).OnComplete(std::move(f));
}

int Kill(const void* target, bool complete) {
  return EachRunning(target, [&](TweenState& t) {
    if (complete) TweenEngine::Complete(t, TweenEngine::Hear::Once);
    TweenEngine::End(t, true);
  });
}
int Complete(const void* target) { return EachRunning(target, &CompleteOne); }
int Pause(const void* target) {
  // This also stops a sequence's tweens of other targets, as they share the root.
  return EachRunning(target, [](TweenState& t) { t.Root().paused = true; });
}
int Play(const void* target) {
  return EachRunning(target, [](TweenState& t) { t.Root().paused = false; });
}
bool IsTweening(const void* target) {
  return EachRunning(target, [](TweenState&) {}) > 0;
}

int KillAll(bool complete) {
  // Tweens that callbacks start meanwhile aren't in this copy, so they live on and aren't counted.
  const auto running = TweenEngine::Running();
  for (auto& t : running) {
    if (complete) TweenEngine::Complete(*t, TweenEngine::Hear::Once);
    TweenEngine::End(*t, true);
  }
  return static_cast<int>(running.size());
}
int CompleteAll() {
  int met = 0;
  for (auto& t : TweenEngine::Running()) {
    // A callback of an earlier tween in the list may have ended this one.
    if (t->over || t->Endless()) continue;
    TweenEngine::Complete(*t, TweenEngine::Hear::TweensOnly);
    ++met;
  }
  return met;
}

}  // namespace tween
}  // namespace engine
