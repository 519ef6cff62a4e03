#include "engine/time/TweenEngine.h"

#include <algorithm>
#include <utility>

#include "engine/time/Time.h"

namespace engine {
namespace {

// All tweens, in the order of their creation. Update removes those that are over or were added to a sequence.
std::vector<std::shared_ptr<TweenState>>& All() {
  static auto& all = *new std::vector<std::shared_ptr<TweenState>>;  // never destroyed, as static objects may still use it
  return all;
}

/// Deletes the contents of an ended tween. Otherwise, a callback that holds a handle of its own tween would keep both in memory.
void Release(TweenState& t) {
  const auto calls = std::move(t.calls);
  const auto motion = std::move(t.motion);
  const auto timeline = std::move(t.timeline);
  t.sequence = nullptr;
  if (timeline)
    for (auto& part : timeline->parts) if (part.tween) Release(*part.tween);
}

bool HasTweens(const TweenState& sequence) {
  return std::ranges::any_of(sequence.timeline->parts, [](const Timeline::Part& part) {
    return part.tween && !part.tween->over && !part.tween->Gone() && (!part.tween->timeline || HasTweens(*part.tween));
  });
}

void MarkOver(TweenState& t) {
  t.over = true;
  ++t.moves;
  if (t.timeline)
    for (auto& part : t.timeline->parts) if (part.tween) MarkOver(*part.tween);
}

}  // namespace

Tween TweenEngine::Add(double seconds, std::unique_ptr<Motion> motion, Ease ease) {
  auto t = std::make_shared<TweenState>();
  t->duration = seconds > 0 ? seconds : 0;
  t->ease = ease;
  t->motion = std::move(motion);
  if (t->motion && t->motion->object) t->SetTarget(t->motion->object);
  All().push_back(t);
  return Tween(std::move(t));
}

std::vector<std::shared_ptr<TweenState>> TweenEngine::Running() {
  std::vector<std::shared_ptr<TweenState>> running;
  for (auto& t : All()) if (!t->over && !t->sequence) running.push_back(t);
  return running;
}

void TweenEngine::Update() {
  auto& all = All();
  const float scaled = Time::Delta(), real = Time::RealDelta();
  for (size_t i = 0, n = all.size(); i < n; ++i) {  // tweens that callbacks create wait for the next step
    TweenState& t = *all[i];
    if (t.over || t.paused || t.sequence) continue;
    const float passed = t.realTime ? real : scaled;
    if (passed > 0) MoveTo(t, t.time + passed, Hear::All);
  }
  std::vector<std::shared_ptr<TweenState>> ended;  // released last, as destructors may create new tweens
  std::erase_if(all, [&](auto& t) {
    if (t->over) ended.push_back(t);
    return t->over || t->sequence;
  });
  for (auto& t : ended) Release(*t);
}

void TweenEngine::Reset() {
  const auto all = std::exchange(All(), {});
  for (auto& t : all) MarkOver(*t);
  for (auto& t : all) Release(*t);
}

void TweenEngine::Complete(TweenState& t, Hear hear) {
  if (!t.over && !t.complete && !t.Endless()) MoveTo(t, t.Length(), hear);
}

void TweenEngine::Finish(TweenState& t, Hear hear) {
  t.complete = true;
  if (t.sequence) return Call(t, TweenCalls::Complete, hear);
  MarkOver(t);
  Call(t, TweenCalls::Complete, hear);
  CallKill(t, hear);
}

void TweenEngine::End(TweenState& t, bool callKill) {
  if (t.over) return;
  MarkOver(t);
  CallKill(t, callKill ? Hear::All : Hear::Nothing);
  TweenState* sequence = t.sequence;
  if (!sequence || sequence->over) return;
  if (!HasTweens(*sequence)) End(*sequence, callKill);
}

void TweenEngine::CallKill(TweenState& t, Hear hear) {
  if (t.timeline)
    for (size_t i = 0; i < t.timeline->parts.size(); ++i)
      if (const auto part = t.timeline->parts[i].tween) CallKill(*part, hear);
  Call(t, TweenCalls::Kill, hear);
  if (t.calls) t.calls->on[TweenCalls::Kill] = nullptr;  // is called only once
}

TweenEngine::Share TweenEngine::ShareOf(const TweenState& t, const void* target) {
  if (t.id == target || (t.address == target && !t.target.Freed())) return Share::All;
  if (!t.timeline) return t.id || t.address ? Share::None : Share::Free;
  bool mine = false, others = false;
  for (auto& part : t.timeline->parts) {
    if (!part.tween || part.tween->over) continue;
    const Share share = ShareOf(*part.tween, target);
    mine |= share == Share::All || share == Share::Some;
    others |= share == Share::None || share == Share::Some;
  }
  return mine ? others ? Share::Some : Share::All : others ? Share::None : Share::Free;
}

}  // namespace engine
