#pragma once
#include <functional>
#include <map>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Calls functions after a delay in seconds, even if the caller is destroyed or the scene changes.
class QXBaseInvokeHelper : public Component {
  NAMED(QXBaseInvokeHelper, Component, "QX.Base.QXBaseInvokeHelper")
 public:
  using Handle = long long;  ///< identifies a planned call; never 0
  using Action = std::function<void()>;

  static QXBaseInvokeHelper& Instance();
  static Handle Invoke(Action method, float waitingTime) { return Instance().LocalInvoke(std::move(method), waitingTime, false); }
  static Handle InvokeRealTime(Action method, float waitingTime) { return Instance().LocalInvoke(std::move(method), waitingTime, true); }
  template <class T> static Handle Invoke(std::function<void(T)> method, T parameter, float waitingTime) {
    return Invoke([method, parameter] { method(parameter); }, waitingTime);
  }
  template <class T> static Handle InvokeRealTime(std::function<void(T)> method, T parameter, float waitingTime) {
    return InvokeRealTime([method, parameter] { method(parameter); }, waitingTime);
  }
  static void CancelInvoke(Handle handle) { Instance().LocalCancelInvoke(handle); }
  static void CleanInvokes();  ///< cancels all calls, the newest first

  /// Returns a routine that calls the action after a delay. It ends early if the component that started it is destroyed.
  static Routine DelayRun(Action action, float delayTime) { return ExecuteMethodAfterSeconds(std::move(action), delayTime, false); }

  Handle LocalInvoke(Action method, float waitingTime, bool realTime);
  void LocalCancelInvoke(Handle handle);
  static Routine ExecuteMethodAfterSeconds(Action method, float waitingTime, bool realTime);

 private:
  std::map<Handle, RoutineHandle> invokes;
  Handle last = 0;
  static inline Ref<QXBaseInvokeHelper> instance;
};

}  // namespace QX::Base
