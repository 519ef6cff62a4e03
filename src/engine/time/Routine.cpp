/*
 * Creates the waits and runs the coroutines that use them. A co_await stores its wait in the
 * promise and returns control to Resume, which leaves the routine suspended until IsReady finds
 * the innermost wait over.
 */
#include "engine/time/Routine.h"

#include "engine/time/RoutineState.h"
#include "engine/time/Time.h"

namespace engine {
namespace {
constexpr double Close = 1e-5;  // tolerance in seconds, as the sum of the step lengths isn't exact
}

Wait NextFrame() { return {}; }
Wait Frames(int count) {
  if (count <= 0) return {Wait::Phase::None};
  // Each check counts down, so it must happen once per step: Frames(2) fails the first check and
  // passes the second.
  return {Wait::Phase::Routines, [count]() mutable { return --count <= 0; }};
}
Wait Seconds(float seconds) {
  return {Wait::Phase::Routines, [end = Time::Now() + seconds - Close] { return Time::Now() >= end; }};
}
Wait RealSeconds(float seconds) {
  return {Wait::Phase::Routines, [end = Time::Real() + seconds - Close] { return Time::Real() >= end; }};
}
Wait EndOfFrame() { return {Wait::Phase::EndOfFrame}; }
Wait Until(std::function<bool()> condition) {
  if (condition()) return {Wait::Phase::None};
  return {Wait::Phase::Routines, std::move(condition)};
}

void RoutineHandle::Stop() {
  if (const auto s = state.lock()) s->Stop();
}
bool RoutineHandle::Running() const {
  const auto s = state.lock();
  return s && !s->over;
}

void RoutineState::Resume() {
  running = true;
  while (!over) {
    const Routine::Handle current = stack.back();
    current.resume();
    auto& promise = current.promise();
    if (current.done()) {
      if (stack.size() == 1) {
        over = true;
        // Errors of inner routines aren't stored here, as await_resume throws them again in the
        // routine that waits.
        error = promise.error;
      }
      // The loop goes on with the waiting routine at once, in the same step.
      stack.pop_back();
    } else if (promise.nested) {
      // Cleared, or the next suspension would push the same routine again.
      stack.push_back(std::exchange(promise.nested, {}));
    } else {
      break;
    }
  }
  running = false;
  began = Time::Frame();
  if (over) Free();
}

void RoutineState::Stop() {
  over = true;
  // A coroutine must not be destroyed while it executes. Resume frees it after it suspends.
  if (!running) Free();
}

void RoutineState::Free() {
  stack.clear();
  const Routine ended = std::move(routine);  // moved first, as destroying the coroutine's local variables may call Free again
}

bool RoutineState::IsReady(Wait::Phase phase) {
  if (over || running) return false;
  Wait& wait = stack.back().promise().wait;
  if (wait.phase != phase || (phase == Wait::Phase::Routines && began == Time::Frame())) return false;
  return !wait.ready || wait.ready();
}

}  // namespace engine
