#pragma once
#include <functional>
#include <type_traits>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Calls a function after a delay in game time, even if the object that asked for it is inactive then. When the scene changes,
/// pending calls are dropped.
///
///     currentInvoke = InvokeHelper::Invoke(this, &Stove::SwitchOff, 3);
///     InvokeHelper::CancelInvoke(currentInvoke);
///
/// A call is also dropped if the method's object or the parameter no longer exists. Lambdas must check that themselves: let them
/// capture a `Ref`.
class InvokeHelper : public Component {
  NAMED(InvokeHelper, Component, "InvokeHelper")
 public:
  using Handle = RoutineHandle;  ///< Running() is true while the call is pending

  static InvokeHelper* Instance();  ///< Returns the helper of the open scene. Creates it at first use.

  static Handle Invoke(std::function<void()> method, float waitingTime);
  template <class T, class M> requires std::is_member_function_pointer_v<M>
  static Handle Invoke(T* target, M method, float waitingTime) {
    return Invoke([target = Ref<T>(target), method] { if (target) (target.Get()->*method)(); }, waitingTime);
  }
  template <class T, class M, class P> requires std::is_member_function_pointer_v<M>
  static Handle Invoke(T* target, M method, P parameter, float waitingTime) {
    return Invoke([target = Ref<T>(target), method](P p) { if (target) (target.Get()->*method)(p); }, parameter, waitingTime);
  }
  template <class F, class P> requires std::is_invocable_v<F, P>
  static Handle Invoke(F method, P parameter, float waitingTime) {
    if constexpr (std::is_pointer_v<P> && std::is_polymorphic_v<std::remove_pointer_t<P>>) {
      const bool none = !parameter;
      Ref<std::remove_pointer_t<P>> kept(parameter);
      return Invoke([=] { if (none || kept) method(kept.Get()); }, waitingTime);
    } else {
      return Invoke([=] { method(parameter); }, waitingTime);
    }
  }
  static void CancelInvoke(Handle& handle) { handle.Stop(); handle = {}; }
  static void CleanInvokes();  ///< cancels all pending calls

  // LocalInvoke uses the given helper. ExecuteMethodAfterSeconds and DelayRun only return a routine, which the caller must start.
  static Handle LocalInvoke(InvokeHelper* helper, std::function<void()> method, float waitingTime);
  static void LocalCancelInvoke(InvokeHelper* /*helper*/, Handle& handle) { CancelInvoke(handle); }
  static Routine ExecuteMethodAfterSeconds(std::function<void()> method, float waitingTime);
  static Routine DelayRun(std::function<void()> action, float delayTime);
};

/// Calls a function later if the component's object stays active until then. On an inactive object, nothing is scheduled.
class InvokeExtensions {
 public:
  static RoutineHandle Invoke(Component* behaviour, std::function<void()> method, float waitingTime);
  /// Waits for this number of frames. If it is 0 or less, calls the function immediately.
  static RoutineHandle InvokeFrame(Component* behaviour, std::function<void()> method, int frame);
  static void StopIEnumerator(RoutineHandle handle) { handle.Stop(); }

  // These only return a routine, to be started with StartRoutine or awaited.
  static Routine DelayRun(std::function<void()> action, float delayTime);
  static Routine DelayRun(std::function<void()> action, int frame);
};

/// Calls a function after a delay, in the next frame, or when a condition is met. If there is nothing to wait for, calls it
/// immediately.
class CoroutineExtentions {
 public:
  static RoutineHandle ExecuteDelay(Component* behaviour, float delayTime, std::function<void()> action);
  static RoutineHandle ExecuteNextFrame(Component* behaviour, std::function<void()> action);
  static RoutineHandle ExecuteWhen(Component* behaviour, std::function<bool()> predicator, std::function<void()> action);
  /// If the condition isn't met within `timeout` seconds of real time, calls `onTimeout` instead.
  static RoutineHandle ExecuteWhen(Component* behaviour, std::function<bool()> predicator, std::function<void()> action,
                                   float timeout, std::function<void()> onTimeout);

  static Routine Delay(float delayTime, std::function<void()> action);
  static Routine NextFrame(std::function<void()> action);
  static Routine When(std::function<bool()> predicator, std::function<void()> action);
  static Routine When(std::function<bool()> predicator, std::function<void()> action, float timeout,
                      std::function<void()> onTimeout);
};

}  // namespace QX::Vesk::Core
