#include "engine/time/Routines.h"

#include <algorithm>
#include <cstring>

#include "engine/objects/World.h"
#include "engine/time/RoutineState.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

struct DelayedCall {
  Component* owner;
  Ref<Component> life;
  Method method;
  double at = 0;
  float repeat = 0;
  long long asked = 0;  // number of the step in which CallLater was called
  bool over = false;

  /// True if this is a pending call of the method on the component. Component::OwnMethod gives pointers to the same method the same bytes.
  bool Calls(const Component& c, const Method& m) const {
    return !over && owner == &c && method.call == m.call &&
           std::memcmp(method.pointer, m.pointer, sizeof m.pointer) == 0;
  }
};

// Never destroyed, as components may be destroyed after all static objects. Ended entries are removed after each phase.
auto& routines = *new std::vector<std::shared_ptr<RoutineState>>;
auto& calls = *new std::vector<std::shared_ptr<DelayedCall>>;

/// True if the component exists and its object is active. Must be checked, as World doesn't end the routines and calls of components
/// whose Awake was never called.
bool CanRun(const Ref<Component>& c) { return c && c->Owner().IsActive(); }

void Resume(RoutineState& r) {
  r.Resume();
  if (r.error) World::Guard(*r.owner, "routine", [&] { std::rethrow_exception(std::exchange(r.error, nullptr)); });
}

void RunRoutines(Wait::Phase phase) {
  for (size_t i = 0, n = routines.size(); i < n; ++i) {  // routines that are started meanwhile wait for the next step
    const auto r = routines[i];
    if (r->over) continue;
    if (!CanRun(r->life)) {
      r->Stop();
      continue;
    }
    bool ready = false;
    try { ready = r->IsReady(phase); }
    catch (...) {
      World::LogException(*r->owner, "routine");
      r->Stop();
    }
    if (ready) Resume(*r);
  }
  std::erase_if(routines, [](auto& r) { return r->over && !r->running; });
}

void RunCalls() {
  for (size_t i = 0, n = calls.size(); i < n; ++i) {
    const auto c = calls[i];
    if (c->over || c->asked == Time::Frame() || Time::Now() < c->at) continue;
    if (c->repeat > 0 && CanRun(c->life)) c->at = std::max(c->at + c->repeat, Time::Now());
    else c->over = true;
    if (CanRun(c->life)) World::Guard(*c->owner, "delayed call", [&] { c->method.call(c->method, c->owner, {}); });
  }
  std::erase_if(calls, [](auto& c) { return c->over; });
}

}  // namespace

void Routines::Update() {
  RunRoutines(Wait::Phase::Routines);
  RunCalls();
}

void Routines::EndOfFrame() { RunRoutines(Wait::Phase::EndOfFrame); }

void Routines::StopAll(const Component& of) {
  const_cast<Component&>(of).StopRoutines();
  const_cast<Component&>(of).CancelCalls();
}

void Routines::Reset() {
  for (auto& r : std::exchange(routines, {})) r->Stop();
  calls.clear();
}

RoutineHandle Component::StartRoutine(Routine routine) {
  RoutineHandle handle;
  if (!Exists() || !owner->IsActive()) return handle;
  const auto r = std::make_shared<RoutineState>(this, std::move(routine));
  handle.state = r;
  routines.push_back(r);  // added first, so that the routine can be stopped if it deactivates its own object
  Resume(*r);
  return handle;
}

void Component::StopRoutines() {
  for (size_t i = 0; i < routines.size(); ++i)
    if (routines[i]->owner == this && !routines[i]->over) std::shared_ptr(routines[i])->Stop();
}

void Component::AddCall(const engine::Method& method, float seconds, float repeat) {
  if (!Exists() || !owner->IsActive()) return;
  calls.push_back(std::make_shared<DelayedCall>(this, this, method, Time::Now() + seconds - 1e-5, repeat, Time::Frame()));
}

void Component::RemoveCall(const engine::Method& method) {
  for (auto& c : calls) if (c->Calls(*this, method)) c->over = true;
}

bool Component::HasCall(const engine::Method& method) const {
  return std::ranges::any_of(calls, [&](auto& c) { return c->Calls(*this, method); });
}

void Component::CancelCalls() {
  for (auto& c : calls) if (c->owner == this) c->over = true;
}

}  // namespace engine
