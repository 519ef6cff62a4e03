#pragma once
#include <functional>
#include <type_traits>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Calls something later, in game time, even if whoever asked has been disabled meanwhile. The calls end with
/// the place. Given an object and its method, the call is dropped when the object is gone; the same goes for an
/// object passed as the parameter. A plain function must look after what it captured: use `Ref`.
///
///     currentInvoke = InvokeHelper::Invoke(this, &Stove::SwitchOff, 3);
///     InvokeHelper::CancelInvoke(currentInvoke);
class InvokeHelper : public Component {
  NAMED(InvokeHelper, Component, "InvokeHelper")
 public:
  using Handle = RoutineHandle;  ///< `Running()` until the call is made

  static InvokeHelper* Instance();  ///< of the active scene, made when there is none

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
  static void CleanInvokes();  ///< all that wait

  // The same on a given holder, and the routines alone.
  static Handle LocalInvoke(InvokeHelper* helper, std::function<void()> method, float waitingTime);
  static void LocalCancelInvoke(InvokeHelper* /*helper*/, Handle& handle) { CancelInvoke(handle); }
  static Routine ExecuteMethodAfterSeconds(std::function<void()> method, float waitingTime);
  static Routine DelayRun(std::function<void()> action, float delayTime);
};

/// Calls something later on the asking component: the call dies with it or with its object's deactivation. On
/// an inactive one nothing is scheduled, and the handle doesn't run.
class InvokeExtensions {
 public:
  static RoutineHandle Invoke(Component* behaviour, std::function<void()> method, float waitingTime);
  /// 0 frames or less: within this call.
  static RoutineHandle InvokeFrame(Component* behaviour, std::function<void()> method, int frame);
  static void StopIEnumerator(RoutineHandle handle) { handle.Stop(); }

  // The routines alone, to be started or waited for.
  static Routine DelayRun(std::function<void()> action, float delayTime);
  static Routine DelayRun(std::function<void()> action, int frame);
};

/// The same for single conditions. What is already due is called at once, before the operation returns.
class CoroutineExtentions {
 public:
  static RoutineHandle ExecuteDelay(Component* behaviour, float delayTime, std::function<void()> action);
  static RoutineHandle ExecuteNextFrame(Component* behaviour, std::function<void()> action);
  static RoutineHandle ExecuteWhen(Component* behaviour, std::function<bool()> predicator, std::function<void()> action);
  /// `timeout` in seconds of real time.
  static RoutineHandle ExecuteWhen(Component* behaviour, std::function<bool()> predicator, std::function<void()> action,
                                   float timeout, std::function<void()> onTimeout);

  static Routine Delay(float delayTime, std::function<void()> action);
  static Routine NextFrame(std::function<void()> action);
  static Routine When(std::function<bool()> predicator, std::function<void()> action);
  static Routine When(std::function<bool()> predicator, std::function<void()> action, float timeout,
                      std::function<void()> onTimeout);
};

}  // namespace QX::Vesk::Core
