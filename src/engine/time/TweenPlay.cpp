#include <algorithm>

#include "engine/time/TweenEngine.h"

namespace engine {
namespace {

constexpr double Close = 1e-5;  // tolerance in seconds, as the sum of the step lengths isn't exact

float Eased(const TweenState& t, float x) { return t.curve ? t.curve->At(x) : Apply(t.ease, x); }

bool Instant(const Timeline::Part& part) { return part.Length() == 0; }

}  // namespace

void TweenEngine::MoveTo(TweenState& t, double to, Hear hear) {
  // A tween ends if its target was destroyed. Only Complete(), which never uses Hear::All, still works until the target's memory is freed.
  if (hear == Hear::All ? t.Gone() : t.Freed()) return End(t, false);
  const unsigned move = ++t.moves;
  const auto stopped = [&] { return t.over || t.moves != move; };
  const bool reached = to >= t.delay - Close;
  if (!t.begun && (reached || t.from) && !Begin(t)) return;

  // `round`: number of finished rounds at the time `to`. `within`: seconds since the last one ended.
  const double length = t.Round();
  double within = std::max(0.0, to - t.delay);
  int round = length > 0 ? static_cast<int>((within + Close) / length) : t.loops;
  if (!t.Endless() && round > t.loops) round = t.loops;
  within -= round * length;
  if (within < Close || round == t.loops) within = 0;

  if (to < t.time) {
    const int standing = t.round - t.turns;
    if (within == 0 && round == standing + 1) {
      round = standing;
      within = length;
    }
    // A looping sequence can't play backwards into an earlier round. It restarts and plays up to `to`, without callbacks.
    if (t.timeline && round != standing) {
      Rewind(t, false);
      MoveTo(t, to, Hear::Nothing);
    } else {
      t.time = to;
      t.round = round;
      t.turns = t.complete = false;
      if (round == 0 && within == 0) t.started = false;
      if (!Place(t, within, hear)) return;
    }
    return Call(t, TweenCalls::Update, hear);
  }

  t.time = t.Endless() ? to : std::min(to, t.Length());
  if (!reached || t.complete) return;
  if (!t.started) {
    t.started = true;
    Call(t, TweenCalls::Start, hear);
    if (stopped()) return;
  }
  while (t.round < round) {
    const bool skips = hear != Hear::All && t.round + 1 < round;
    const Hear now = skips ? Hear::Nothing : hear;
    if (!Place(t, length, now) || stopped()) return;
    if (t.Round() > length) return MoveTo(t, hear == Hear::All ? to : t.Length(), hear);  // a callback has made the sequence longer
    ++t.round;
    t.turns = true;
    Call(t, TweenCalls::Update, now);
    if (stopped()) return;
    Call(t, TweenCalls::StepComplete, now);
    if (stopped()) return;
  }
  if (t.round == t.loops) return Finish(t, hear);
  if (t.turns && within == 0) return;  // between two rounds, the value stays at the end of the finished one
  if (Place(t, within, hear) && !stopped()) Call(t, TweenCalls::Update, hear);
}

bool TweenEngine::Begin(TweenState& t) {
  t.begun = true;
  if (!t.motion) return true;
  try {
    t.motion->Begin(t.relative);
    if (t.from) t.motion->Apply(1, 0);
    return true;
  } catch (...) {
    LogTweenException(t, "start");
    End(t, true);
    return false;
  }
}

bool TweenEngine::Place(TweenState& t, double within, Hear hear) {
  if (t.turns) NextRound(t);
  const double length = t.Round();
  const bool back = t.loopKind == LoopKind::Yoyo && t.round % 2;
  if (t.timeline) {
    double to = back ? length - within : within;
    const bool even = length == 0 || (!t.curve && t.ease == Ease::Linear);
    if (!even) to = length * Clamp01(Eased(t, static_cast<float>(to / length)));
    return to < t.timeline->now ? PlayPartsBack(t, to, hear) : PlayParts(t, to, hear);
  }
  if (!t.motion) return true;
  const float x = length > 0 ? static_cast<float>(within / length) : 1;
  const float way = Eased(t, back ? 1 - x : x);
  try {
    if (t.startsFromCurrent) t.motion->StartFromCurrent();
    t.startsFromCurrent = false;
    t.motion->Apply(t.from ? 1 - way : way, t.loopKind == LoopKind::Incremental ? t.round : 0);
  } catch (...) {
    LogTweenException(t, "set");
    End(t, true);
    return false;
  }
  CallWaypoints(t, hear);
  return true;
}

void TweenEngine::NextRound(TweenState& t) {
  t.turns = false;
  if (!t.timeline) {
    if (t.loopKind != LoopKind::Yoyo) t.waypoint = -1;
    return;
  }
  auto& line = *t.timeline;
  switch (t.loopKind) {
    case LoopKind::Yoyo:  // keeps the next round from repeating parts at the turning point; backwards, `passed = false` means played
      for (auto& part : line.parts) {
        if (t.round % 2 && part.at >= line.now) part.passed = false;
        if (t.round % 2 == 0 && part.at <= line.now) part.passed = true;
      }
      break;
    case LoopKind::Restart:
      for (auto part = line.parts.rbegin(); part != line.parts.rend(); ++part) {
        if (part->tween && !part->tween->over) Rewind(*part->tween, false);
        part->passed = false;
      }
      line.now = 0;
      break;
    case LoopKind::Incremental:
      for (auto& part : line.parts) {
        if (part.tween) StartAgain(*part.tween);
        part.passed = false;
      }
      line.now = 0;
      break;
  }
}

/// Prepares a tween for the next round of an incremental sequence. In that round, it starts from the current value.
void TweenEngine::StartAgain(TweenState& t) {
  ++t.moves;
  t.time = 0;
  t.round = 0;
  t.waypoint = -1;
  t.started = t.turns = t.complete = false;
  t.startsFromCurrent = t.begun;
  if (!t.timeline) return;
  t.timeline->now = 0;
  for (auto& part : t.timeline->parts) {
    if (part.tween) StartAgain(*part.tween);
    part.passed = false;
  }
}

void TweenEngine::Rewind(TweenState& t, bool first) {
  ++t.moves;
  t.time = 0;
  t.round = 0;
  t.waypoint = -1;
  t.started = t.turns = t.complete = false;
  if (t.timeline) {
    t.timeline->now = 0;
    auto& parts = t.timeline->parts;
    for (auto part = parts.rbegin(); part != parts.rend(); ++part) {  // if parts share a value, the first part must reset it last
      if (part->tween && !part->tween->over) Rewind(*part->tween, first);
      part->passed = false;
    }
  } else if (t.motion && t.begun && (first || !t.startsFromCurrent) && !t.Freed()) {
    try {
      if (first) t.motion->Restore();
      if (first) t.startsFromCurrent = false;
      t.motion->Apply(t.from ? 1 : 0, 0);
    } catch (...) {
      LogTweenException(t, "set");
      End(t, true);
    }
  }
}

bool TweenEngine::PlayParts(TweenState& t, double to, Hear hear) {
  // Stops at each time at which a part begins or ends, so that everything happens in the right order.
  auto& line = *t.timeline;
  const unsigned move = t.moves;
  for (;;) {
    for (size_t i = 0; i < line.parts.size(); ++i) {
      if (line.parts[i].passed || line.parts[i].at > line.now || !Instant(line.parts[i])) continue;
      PassPart(t, i, hear);
      if (t.over || t.moves != move) return false;
    }
    if (line.now >= to) return true;
    double next = to;
    for (auto& part : line.parts)
      for (double edge : {part.at, part.at + part.Length()})
        if (edge > line.now && edge < next) next = edge;
    for (size_t i = 0; i < line.parts.size(); ++i) {
      const auto& part = line.parts[i];
      if (part.at >= next || part.at + part.Length() <= line.now || part.tween->over) continue;
      MoveTo(*std::shared_ptr(part.tween), next - part.at, hear);
      if (t.over || t.moves != move) return false;
    }
    line.now = next;
  }
}

bool TweenEngine::PlayPartsBack(TweenState& t, double to, Hear hear) {
  auto& line = *t.timeline;
  const unsigned move = t.moves;
  while (line.now > to) {
    double next = to;
    for (auto& part : line.parts)
      for (double edge : {part.at, part.at + part.Length()})
        if (edge < line.now && edge > next) next = edge;
    for (size_t i = line.parts.size(); i-- > 0;) {
      const auto& part = line.parts[i];
      if (part.at >= line.now || part.at + part.Length() <= next || part.tween->over) continue;
      MoveTo(*std::shared_ptr(part.tween), next - part.at, hear);
      if (t.over || t.moves != move) return false;
    }
    line.now = next;
    for (size_t i = line.parts.size(); i-- > 0;) {
      if (!line.parts[i].passed || line.parts[i].at < next) continue;
      PassPart(t, i, hear);
      if (t.over || t.moves != move) return false;
    }
  }
  return true;
}

void TweenEngine::PassPart(TweenState& t, size_t index, Hear hear) {
  Timeline::Part& part = t.timeline->parts[index];
  part.passed = !part.passed;
  if (const auto tween = part.tween) {
    if (tween->over) return;
    if (part.passed) MoveTo(*tween, 0, hear);
    else Rewind(*tween, false);
  } else if (part.call && (hear == Hear::All || hear == Hear::Once)) {
    const auto call = part.call;  // a copy, as the callback may add parts
    try { call(); }
    catch (...) { LogTweenException(t, "callback"); }
  }
}

}  // namespace engine
