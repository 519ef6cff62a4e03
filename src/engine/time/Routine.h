#pragma once
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <utility>

namespace engine {

struct RoutineState;

/// A function that can wait, for behaviour told as a story:
///
///     Routine Door::OpenAndClose(float hold) {
///       Open();
///       co_await Seconds(hold);
///       Close();
///     }
///     StartRoutine(OpenAndClose(2));
///
/// Waits: NextFrame, Frames, Seconds, RealSeconds, EndOfFrame, Until, or another Routine, which runs at
/// once up to its own first wait. An exception ends the routine, through those that wait for it, and is
/// logged with the component's path.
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

/// What a routine waits for. It is asked once a step, in the routine phase after all updates, and from the
/// next step on: no wait ends in the step in which it began, save for that step's end.
struct Wait {
  enum class Phase { None, Routines, EndOfFrame } phase = Phase::Routines;  ///< none: goes on at once
  std::function<bool()> ready;  ///< empty: the next time
};

Wait NextFrame();
Wait Frames(int count);           ///< 0 or less goes on at once
Wait Seconds(float seconds);      ///< game time; stands still at time scale 0
Wait RealSeconds(float seconds);
Wait EndOfFrame();                ///< after late updates, just before destruction and drawing
/// Tested at once, then once a step. Don't write a lambda with captures within co_await: GCC 12 destroys it
/// twice. Give it a name first, or use a loop with NextFrame.
Wait Until(std::function<bool()> condition);

/// To stop a routine or to ask whether it still runs. Harmless once it is over. A routine may stop
/// itself: the rest up to its next wait still runs.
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
  Handle nested;  // begun, or to be begun, by this one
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
  /// The nested routine belongs to the waiting expression and goes with it.
  NestedAwaiter await_transform(Routine&& routine) { return {routine.handle}; }
};

}  // namespace engine
