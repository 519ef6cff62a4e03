#pragma once
#include <functional>
#include <map>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Calls something later, whatever becomes of the caller or the scene.
class QXBaseInvokeHelper : public Component {
  NAMED(QXBaseInvokeHelper, Component, "QX.Base.QXBaseInvokeHelper")
 public:
  using Handle = long long;  ///< 0 is none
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
  static void CleanInvokes();  ///< cancels all, the newest first

  /// For an object that starts it itself, and with whose life it ends.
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
