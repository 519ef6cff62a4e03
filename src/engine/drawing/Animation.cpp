/*
 * Turns a playing time into changes of scene objects and into method calls. Apply maps the time
 * into the clip with Place, reads each track's curve there and hands the result to Write, which
 * changes the matching value of the object. CallsBetween instead works with the unmapped times, as
 * it must tell the rounds of a looping clip apart, and Make carries out one call that it found.
 * The clip stores no playing state: the caller keeps the time and passes it in.
 */
#include "engine/drawing/Animation.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/WiredEvent.h"
#include "engine/ui/Elements.h"

namespace engine {
namespace {
/// A clip counts as over if at most this many seconds are left, as the sum of many steps isn't exact.
constexpr float Near = 1e-4f;
/// Clips that are shorter than this, in seconds, don't loop. Otherwise one step could contain endless rounds.
constexpr float ShortestRound = 1e-3f;

Color* ColorOf(SceneObject& o) {
  if (auto* r = o.Get<Renderer>()) return &r->color;
  if (auto* g = o.Get<Graphic>()) return &g->color;
  return nullptr;
}

// Prefers the Renderer, as ColorOf does, so that colour and Enabled tracks act on the same
// component if an object has both.
Component* Shown(SceneObject& o) {
  if (auto* r = o.Get<Renderer>()) return r;
  return o.Get<Graphic>();
}

// Returns alpha for every value other than Red, Green and Blue, so pass only the four colour
// values.
float& Channel(Color& c, AnimatedValue v) {
  return v == AnimatedValue::Red ? c.r : v == AnimatedValue::Green ? c.g : v == AnimatedValue::Blue ? c.b : c.a;
}

/// Changes an object's value to `to`, or only partly if `amount` is below 1. Returns false if the object has no such value.
bool Write(SceneObject& o, AnimatedValue value, float to, float amount) {
  auto mix = [&](float& v) { v = amount < 1 ? Lerp(v, to, amount) : to; };
  switch (value) {
    case AnimatedValue::X:
    case AnimatedValue::Y:
    case AnimatedValue::Z: {
      Vec3 p = o.LocalPosition();
      mix(value == AnimatedValue::X ? p.x : value == AnimatedValue::Y ? p.y : p.z);
      o.SetLocalPosition(p);
      return true;
    }
    case AnimatedValue::Angle:
      o.SetLocalAngle(amount < 1 ? o.LocalAngle() + AngleBetween(o.LocalAngle(), to) * amount : to);
      return true;
    case AnimatedValue::ScaleX:
    case AnimatedValue::ScaleY: {
      Vec3 s = o.LocalScale();
      mix(value == AnimatedValue::ScaleX ? s.x : s.y);
      o.SetLocalScale(s);
      return true;
    }
    case AnimatedValue::Red:
    case AnimatedValue::Green:
    case AnimatedValue::Blue:
    case AnimatedValue::Alpha: {
      Color* c = ColorOf(o);
      if (c) mix(Channel(*c, value));
      return c;
    }
    case AnimatedValue::Active:
      // On and off can't be mixed. An amount below 0.5 therefore leaves the state as it is, and
      // from 0.5 on the curve decides: above 0.5 means on.
      if (amount >= 0.5f) o.SetActive(to > 0.5f);
      return true;
    case AnimatedValue::Enabled: {
      Component* c = Shown(o);
      if (c && amount >= 0.5f) c->SetEnabled(to > 0.5f);
      // Tells whether the component exists, not whether it was changed, as Apply warns if the
      // result is false.
      return c;
    }
    case AnimatedValue::AnchoredX:
    case AnimatedValue::AnchoredY: {
      auto* rect = o.Get<UIRect>();
      if (rect) mix(value == AnimatedValue::AnchoredX ? rect->anchoredPosition.x : rect->anchoredPosition.y);
      return rect;
    }
  }
  return false;
}
}  // namespace

const EnumInfo& EnumOf(AnimatedValue) {
  // The numbers must match the order of the enumerators in the header.
  static const EnumInfo info("AnimatedValue", {{"X", 0}, {"Y", 1}, {"Z", 2}, {"Angle", 3}, {"ScaleX", 4}, {"ScaleY", 5},
                                               {"Red", 6}, {"Green", 7}, {"Blue", 8}, {"Alpha", 9}, {"Active", 10},
                                               {"Enabled", 11}, {"AnchoredX", 12}, {"AnchoredY", 13}});
  return info;
}
const EnumInfo& EnumOf(WrapMode) {
  static const EnumInfo info("WrapMode", {{"Once", 0}, {"Loop", 1}, {"PingPong", 2}, {"ClampForever", 3}});
  return info;
}

void AnimationClip::Track::Describe(Description& d) { d("path", path)("value", value)("curve", curve); }
void AnimationClip::Call::Describe(Description& d) {
  d("time", time)("method", method)("text", text)("number", number);
}
void AnimationClip::Describe(Description& d) {
  DataAsset::Describe(d);
  d("length", length)("wrap", wrap)("tracks", tracks)("calls", calls);
}

float AnimationClip::Place(float time) const {
  if (wrap == WrapMode::Once || wrap == WrapMode::ClampForever || length < ShortestRound) return Clamp(time, 0, length);
  // With a length of 2, the time 2.5 is in round 1 at 0.5. Loop returns 0.5, and PingPong, which
  // runs backwards in odd rounds, returns 1.5. Rounding down also works for negative times: -0.5
  // is in round -1 at 1.5.
  const float round = std::floor(time / length), within = time - round * length;
  const bool back = wrap == WrapMode::PingPong && std::fmod(round, 2.0f) != 0;
  return back ? length - within : within;
}

// Ignores the wrap mode, so a looping clip counts as over from the end of its first round. When
// played backwards, a clip ends at 0.
bool AnimationClip::IsOver(float time, float speed) const {
  return speed < 0 ? time <= Near : time >= length - Near;
}

float AnimationClip::SubtractRounds(float time) const {
  if (std::abs(time) < 1000 || length < ShortestRound) return time;
  // Removes pairs of rounds, so that a ping-pong clip keeps its direction, then adds one pair with
  // the sign of `time`, so that IsOver still sees the first round as finished. With a length of 2,
  // 1001 becomes 1 + 4 = 5, which Place maps to 1 just like 1001.
  return std::fmod(time, 2 * length) + std::copysign(2 * length, time);
}

void AnimationClip::Apply(SceneObject& root, float time, float amount) const {
  const float at = Place(time);
  for (auto& t : tracks) {
    SceneObject* o = t.path.empty() ? &root : root.Find(t.path);
    if (!o || !Write(*o, t.value, t.curve.At(at), amount))
      Log::Once(Log::Level::Warning, "Clip " + Name() + " on " + root.Path() + ": there is no object or component for the track \"" + t.path +
                                         "\" (" + NameOf(t.value) + ")");
  }
}

// The pointers refer to elements of `calls`, so the clip must stay alive and its calls unchanged
// while they are in use.
std::vector<const AnimationClip::Call*> AnimationClip::CallsBetween(float from, float to) const {
  if (calls.empty() || from == to) return {};
  const bool rounds = (wrap == WrapMode::Loop || wrap == WrapMode::PingPong) && length >= ShortestRound;
  const bool forward = to > from;
  float low = std::min(from, to), high = std::max(from, to);
  struct Met { float at; const Call* call; };
  std::vector<Met> met;
  auto meet = [&](float at, const Call& call) {
    // A call at the very beginning of the time span is included. One at its very end belongs to the next span.
    const bool inside = forward ? at >= low && at < high : at > low && at <= high;
    // After the end of a clip that doesn't loop, there is no next span, so a call there is included.
    const bool last = !rounds && (forward ? at == high && high == length && low < length : at == low && low == 0 && high > 0);
    if (inside || last) met.push_back({at, &call});
  };
  if (!rounds) {
    // Extends a span that stops within Near of the clip's end to that end, to agree with IsOver.
    // With a length of 1, a span from 0.98 to 0.99995 then includes a call at 1, which would
    // otherwise be lost, as the clip is already over. A later span from 1 on has `low` at 1 and
    // doesn't repeat the call.
    low = !forward && low <= Near ? 0 : Clamp(low, 0, length);
    high = high >= length - Near ? length : std::max(high, 0.0f);
    for (auto& c : calls) meet(Clamp(c.time, 0, length), c);
  } else {
    // Visits each round that the span touches. With a length of 2 and a call at 0.5, the span from
    // 1.9 to 4.6 meets the call at 2.5 and 4.5 in a loop, but at 3.5 and 4.5 in a ping-pong clip.
    // A round that begins exactly at `high` counts too, because a backward span includes its
    // starting point.
    for (float round = std::floor(low / length); round * length <= high; ++round) {
      const bool back = wrap == WrapMode::PingPong && std::fmod(round, 2.0f) != 0;
      for (auto& c : calls) {
        const float at = Clamp(c.time, 0, length);
        // Leaves out calls at a ping-pong clip's ends on the way back, or they would be made twice.
        if (back && (at == 0 || at == length)) continue;
        meet(round * length + (back ? length - at : at), c);
      }
    }
  }
  // The sort is stable, so calls at the same time keep the order in which they were gathered.
  std::ranges::stable_sort(met, [&](auto& a, auto& b) { return forward ? a.at < b.at : a.at > b.at; });
  std::vector<const Call*> found;
  for (auto& m : met) found.push_back(m.call);
  return found;
}

void AnimationClip::Make(const Call& call, SceneObject& on) const {
  // A number takes precedence over the text, even if it is 0.
  const Argument argument = call.number ? Argument::From(*call.number) : Argument::From(call.text);
  for (auto* c : std::vector(on.Components())) {
    const Method method = FindMethod(*c, call.method);
    if (!method.call) continue;
    if (!method.call(method, c, argument))
      Log::Error("Clip " + Name() + " on " + on.Path() + ": " + call.method + " doesn't take this argument");
    // The search ends at the first component that has the method, even if that one rejects the
    // argument.
    return;
  }
  Log::Error("Clip " + Name() + " on " + on.Path() + ": no component has a method " + call.method);
}

}  // namespace engine
