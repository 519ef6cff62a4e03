/*
 * Runs functions later by wrapping them in routines, which a component then carries. InvokeHelper
 * uses one shared object, created on demand, while InvokeExtensions and CoroutineExtentions start
 * the routine on the caller's component. Waits in seconds go through CallAfter for the first two
 * classes, which ignores an empty function. The routines of CoroutineExtentions call their action
 * unchecked, so it must not be empty; only `onTimeout` may be.
 */
#include "game/core/world/InvokeHelper.h"

#include "engine/time/Time.h"

namespace QX::Vesk::Core {
namespace {

// The reference becomes empty when its object is destroyed, and Instance then creates a new
// helper.
Ref<InvokeHelper>& Holder() {
  static Ref<InvokeHelper> holder;
  return holder;
}

// Takes the function by value, because the routine outlives the call that made it and needs its
// own copy while it waits.
Routine CallAfter(std::function<void()> method, float seconds) {
  co_await Seconds(seconds);
  if (method) method();
}

}  // namespace

InvokeHelper* InvokeHelper::Instance() {
  if (!Holder()) Holder() = SceneObject::Create("InvokeHelper")->Add<InvokeHelper>();
  return Holder();
}

InvokeHelper::Handle InvokeHelper::Invoke(std::function<void()> method, float waitingTime) {
  return LocalInvoke(Instance(), std::move(method), waitingTime);
}
InvokeHelper::Handle InvokeHelper::LocalInvoke(InvokeHelper* helper, std::function<void()> method, float waitingTime) {
  return helper->StartRoutine(ExecuteMethodAfterSeconds(std::move(method), waitingTime));
}
Routine InvokeHelper::ExecuteMethodAfterSeconds(std::function<void()> method, float waitingTime) {
  return CallAfter(std::move(method), waitingTime);
}
Routine InvokeHelper::DelayRun(std::function<void()> action, float delayTime) {
  return CallAfter(std::move(action), delayTime);
}

void InvokeHelper::CleanInvokes() {
  // Asks the holder rather than Instance, which would create a helper just to stop nothing.
  // Routines on other components go on.
  if (Holder()) Holder()->StopRoutines();
}

RoutineHandle InvokeExtensions::Invoke(Component* behaviour, std::function<void()> method, float waitingTime) {
  return behaviour->StartRoutine(DelayRun(std::move(method), waitingTime));
}
RoutineHandle InvokeExtensions::InvokeFrame(Component* behaviour, std::function<void()> method, int frame) {
  // The type of `frame` selects the overload: an int counts frames, whereas a float would wait for
  // seconds.
  return behaviour->StartRoutine(DelayRun(std::move(method), frame));
}
Routine InvokeExtensions::DelayRun(std::function<void()> action, float delayTime) {
  return CallAfter(std::move(action), delayTime);
}
Routine InvokeExtensions::DelayRun(std::function<void()> action, int frame) {
  co_await Frames(frame);
  if (action) action();
}

RoutineHandle CoroutineExtentions::ExecuteDelay(Component* behaviour, float delayTime, std::function<void()> action) {
  return behaviour->StartRoutine(Delay(delayTime, std::move(action)));
}
RoutineHandle CoroutineExtentions::ExecuteNextFrame(Component* behaviour, std::function<void()> action) {
  return behaviour->StartRoutine(NextFrame(std::move(action)));
}
RoutineHandle CoroutineExtentions::ExecuteWhen(Component* behaviour, std::function<bool()> predicator,
                                               std::function<void()> action) {
  return behaviour->StartRoutine(When(std::move(predicator), std::move(action)));
}
RoutineHandle CoroutineExtentions::ExecuteWhen(Component* behaviour, std::function<bool()> predicator,
                                               std::function<void()> action, float timeout, std::function<void()> onTimeout) {
  return behaviour->StartRoutine(When(std::move(predicator), std::move(action), timeout, std::move(onTimeout)));
}

Routine CoroutineExtentions::Delay(float delayTime, std::function<void()> action) {
  // With 0 or less the routine doesn't pause at all, unlike CallAfter, which awaits in any case.
  if (delayTime > 0) co_await Seconds(delayTime);
  action();
}
Routine CoroutineExtentions::NextFrame(std::function<void()> action) {
  // Needs the namespace, since the plain name would find this class's own NextFrame.
  co_await engine::NextFrame();
  action();
}
Routine CoroutineExtentions::When(std::function<bool()> predicator, std::function<void()> action) {
  co_await Until(std::move(predicator));
  action();
}
Routine CoroutineExtentions::When(std::function<bool()> predicator, std::function<void()> action, float timeout,
                                  std::function<void()> onTimeout) {
  // If the clock shows 100 and the timeout is 5, waiting ends at the first check after 105.
  const double deadline = Time::Real() + timeout;
  // The condition is tested before the deadline, so if it is met in the frame in which time runs
  // out, `action` is still called.
  while (!predicator()) {
    if (Time::Real() > deadline) {
      if (onTimeout) onTimeout();
      co_return;
    }
    co_await engine::NextFrame();
  }
  action();
}

}  // namespace QX::Vesk::Core
