/*
 * Limits how many web requests run at once and queues the rest in order of arrival. Finished
 * requests leave through HandleOnRequestDone, which starts the next one at once, while Update
 * steps the running requests and fills places that stopped ones left. Both lists share ownership,
 * so a request stays alive while it runs or waits.
 */
#include "QXBase/web/QXWebRequestManager.h"

#include <algorithm>

#include "QXBase/Single.h"
#include "QXBase/web/QXWebRequest.h"
#include "QXBase/web/QXWebRequestLogger.h"

namespace QX::Base {

QXWebRequestManager& QXWebRequestManager::Instance() { return SingleComponent(instance); }

void QXWebRequestManager::StartRequest(std::shared_ptr<QXWebRequest> request) {
  if (pendingRequestsList.size() >= ConcurrentRequestsCount) return waitingRequestsList.push_back(std::move(request));
  if (std::ranges::find(pendingRequestsList, request) != pendingRequestsList.end())
    return QXWebRequestLogger::LogError("QXWebRequestManager", "Already has the same request in pending requests list.");
  request->Send();
  pendingRequestsList.push_back(std::move(request));
}

void QXWebRequestManager::StopRequest(const QXWebRequest& request) {
  const auto same = [&](auto& r) { return r.get() == &request; };
  // erase_if returns how many entries it removed, so the queue is searched only if the request
  // wasn't running.
  if (!std::erase_if(pendingRequestsList, same)) std::erase_if(waitingRequestsList, same);
}

void QXWebRequestManager::HandleOnRequestDone(const QXWebRequest& request) {
  StopRequest(request);
  TryStartNextPendingRequest();
}

void QXWebRequestManager::TryStartNextPendingRequest() {
  if (waitingRequestsList.empty()) return;
  const auto next = std::move(waitingRequestsList.front());
  // Removed before the start, as StartRequest puts the request back at the end of the queue if no
  // place is free.
  waitingRequestsList.pop_front();
  StartRequest(next);
}

void QXWebRequestManager::Update() {
  const auto now = pendingRequestsList;  // a copy, as listeners may start and stop requests
  // A request that a listener stopped during this loop is still in the copy, but its Step returns
  // early as it is no longer Pending.
  for (auto& request : now) request->Step();
  // Starts waiting requests in place of those that were stopped.
  while (!waitingRequestsList.empty() && pendingRequestsList.size() < ConcurrentRequestsCount) TryStartNextPendingRequest();
}

}  // namespace QX::Base
