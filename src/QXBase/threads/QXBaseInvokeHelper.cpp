/*
 * Runs each delayed call as a routine of one shared component and keeps its routine handle in a
 * map under a rising number, by which it can be cancelled.
 */
#include "QXBase/threads/QXBaseInvokeHelper.h"

#include "QXBase/Single.h"

namespace QX::Base {

QXBaseInvokeHelper& QXBaseInvokeHelper::Instance() { return SingleComponent(instance); }

Routine QXBaseInvokeHelper::ExecuteMethodAfterSeconds(Action method, float waitingTime, bool realTime) {
  co_await (realTime ? RealSeconds(waitingTime) : Seconds(waitingTime));
  if (method) method();
}

QXBaseInvokeHelper::Handle QXBaseInvokeHelper::LocalInvoke(Action method, float waitingTime, bool realTime) {
  // Calls that have ended stay in the map until the next one is planned; they are dropped here to
  // keep it from growing.
  std::erase_if(invokes, [](auto& i) { return !i.second.Running(); });
  invokes[++last] = StartRoutine(ExecuteMethodAfterSeconds(std::move(method), waitingTime, realTime));
  return last;
}

void QXBaseInvokeHelper::LocalCancelInvoke(Handle handle) {
  const auto found = invokes.find(handle);
  if (found == invokes.end()) return;
  found->second.Stop();
  invokes.erase(found);
}

void QXBaseInvokeHelper::CleanInvokes() {
  if (!instance) return;
  while (!instance->invokes.empty()) instance->LocalCancelInvoke(instance->invokes.rbegin()->first);
}

}  // namespace QX::Base
