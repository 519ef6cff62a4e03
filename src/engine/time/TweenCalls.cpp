/*
 * Runs a tween's callbacks so that they may replace callbacks or end the tween, and turns their
 * exceptions into log entries, so that playing can go on.
 */
#include <exception>

#include "engine/data/Log.h"
#include "engine/objects/Component.h"
#include "engine/time/TweenEngine.h"

namespace engine {

void LogTweenException(const TweenState& t, const char* where) {
  std::string path;
  // The target comes first; the moved object is only asked if the target gives no path.
  for (Object* o : {t.target.Get(), t.motion ? static_cast<Object*>(t.motion->object.Get()) : nullptr}) {
    if (auto* object = dynamic_cast<SceneObject*>(o)) path = object->Path() + ": ";
    else if (auto* component = dynamic_cast<Component*>(o)) path = component->Path() + ": ";
    if (!path.empty()) break;
  }
  Log::Error(path + "tween." + where + ": " + Log::Caught());
}

void TweenEngine::Call(TweenState& t, TweenCalls::Kind kind, Hear hear) {
  // Indexed by Kind, so the order must match that enum.
  static constexpr const char* names[] = {"OnStart", "OnUpdate", "OnStepComplete", "OnComplete", "OnKill"};
  if (hear == Hear::Nothing || !t.calls || !t.calls->on[kind]) return;
  // Takes the callback out while it runs. So it can be replaced meanwhile, but can't call itself.
  const unsigned changes = t.calls->changes;
  auto call = std::exchange(t.calls->on[kind], nullptr);
  try { call(); }
  catch (...) { LogTweenException(t, names[kind]); }
  if (t.calls && t.calls->changes == changes) t.calls->on[kind] = std::move(call);
}

void TweenEngine::CallWaypoints(TweenState& t, Hear hear) {
  if (!t.calls || !t.calls->waypoint) return;
  const int reached = t.motion->Waypoint();
  const unsigned move = t.moves;
  // After a move backwards, the points ahead can be reported again.
  if (reached < t.waypoint) t.waypoint = reached;
  // If one step goes from point 0 past point 2, the callback gets 1, then 2. It stops early if a
  // callback ends or moves the tween.
  while (t.waypoint < reached && !t.over && t.moves == move) {
    ++t.waypoint;
    // Still counts the point, so that it isn't reported later.
    if (hear == Hear::Nothing) continue;
    const auto call = t.calls->waypoint;
    try { call(t.waypoint); }
    catch (...) { LogTweenException(t, "OnWaypoint"); }
  }
}

}  // namespace engine
