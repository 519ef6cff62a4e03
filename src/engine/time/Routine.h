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
/// Waits: NextFrame, Frames, Seconds, RealSeconds, EndOfFrame, Until, or another Routine.
class Routine {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;
  Routine(Routine&& o) noexcept : handle(std::exchange(o.handle, {})) {}
  Routine& operator=(Routine o) noexcept { std::swap(handle, o.handle); return *this; }
  ~Routine() { if (handle) handle.destroy(); }
  Handle Release() { return std::exchange(handle, {}); }

 private:
  friend struct promise_type;
  explicit Routine(Handle h) : handle(h) {}
  Handle handle;
};

/// What a routine waits for. It is asked once a step, in the routine phase after all updates.
struct Wait {
  enum class Phase { Routines, EndOfFrame } phase = Phase::Routines;
  std::function<bool()> ready;
};

Wait NextFrame();
Wait Frames(int count);
Wait Seconds(float seconds);      ///< game time; stands still at time scale 0
Wait RealSeconds(float seconds);
Wait EndOfFrame();                ///< after late updates, just before destruction and drawing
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
  Wait wait;              // the current one, of the innermost routine
  Handle inner, outer;    // nested routines
  promise_type* top = this;
  std::exception_ptr error;

  Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
  std::suspend_always initial_suspend() noexcept { return {}; }
  std::suspend_always final_suspend() noexcept { return {}; }
  void return_void() {}
  void unhandled_exception() { error = std::current_exception(); }

  auto await_transform(Wait w) {
    wait = std::move(w);
    return std::suspend_always{};
  }
  auto await_transform(Routine nested) {
    struct Awaiter {
      Routine routine;
      bool await_ready() { return false; }
      void await_suspend(Handle) {}
      void await_resume() {}
    };
    inner = nested.handle;
    wait = {};
    return Awaiter{std::move(nested)};
  }
};

}  // namespace engine
