#pragma once
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <utility>

namespace engine {

struct RoutineState;

/// A function that can wait, and so describes what happens over several steps:
///
///     Routine Door::OpenAndClose(float hold) {
///       Open();
///       co_await Seconds(hold);
///       Close();
///     }
///     StartRoutine(OpenAndClose(2));
///
/// It can wait for NextFrame, Frames, Seconds, RealSeconds, EndOfFrame, Until or another Routine, which runs immediately up to its
/// own first wait. An exception ends the routine and those that wait for it, and is logged with the component's path.
class Routine {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;
  Routine(Routine&& o) noexcept : handle(std::exchange(o.handle, {})) {}
  Routine& operator=(Routine o) noexcept { std::swap(handle, o.handle); return *this; }
  ~Routine() { if (handle) handle.destroy(); }

 private:
  friend struct promise_type;
  friend struct RoutineState;
  explicit Routine(Handle h) : handle(h) {}
  Handle handle;
};

/// What a routine waits for. `ready` is checked in each following step, after all updates. Only EndOfFrame can end in the same step.
struct Wait {
  enum class Phase { None, Routines, EndOfFrame } phase = Phase::Routines;  ///< `None`: doesn't wait
  std::function<bool()> ready;  ///< true when the wait is over; if empty, it ends at the next check
};

Wait NextFrame();
Wait Frames(int count);           ///< 0 or less: doesn't wait
Wait Seconds(float seconds);      ///< game time, which stops at time scale 0
Wait RealSeconds(float seconds);
Wait EndOfFrame();                ///< after LateUpdate, before the frame is drawn
/// Waits until the condition is true. It is checked immediately, then once per step. Don't write a lambda with captures inside
/// co_await: GCC 12 destroys it twice. Store it in a variable first, or use a loop with NextFrame.
Wait Until(std::function<bool()> condition);

/// Stops a routine, or tells if it still runs. Harmless once it has ended. A routine that stops itself still runs up to its next
/// wait.
class RoutineHandle {
 public:
  void Stop();
  bool Running() const;

 private:
  friend class Component;
  std::weak_ptr<RoutineState> state;
};

struct Routine::promise_type {
  Wait wait;
  Handle nested;  // the routine that this one has just begun to wait for
  std::exception_ptr error;

  Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
  std::suspend_always initial_suspend() noexcept { return {}; }
  std::suspend_always final_suspend() noexcept { return {}; }
  void return_void() {}
  void unhandled_exception() { error = std::current_exception(); }

  struct WaitAwaiter {
    bool passes;
    bool await_ready() const { return passes; }
    void await_suspend(Handle) const {}
    void await_resume() const {}
  };
  WaitAwaiter await_transform(Wait w) {
    wait = std::move(w);
    return {wait.phase == Wait::Phase::None};
  }
  struct NestedAwaiter {
    Handle nested;
    bool await_ready() const { return !nested; }
    void await_suspend(Handle outer) const { outer.promise().nested = nested; }
    void await_resume() const {
      if (nested && nested.promise().error) std::rethrow_exception(nested.promise().error);
    }
  };
  /// Waits for another routine. The co_await expression owns that routine and destroys it.
  NestedAwaiter await_transform(Routine&& routine) { return {routine.handle}; }
};

}  // namespace engine
