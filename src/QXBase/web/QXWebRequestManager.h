#pragma once
#include <deque>
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

class QXWebRequest;

/// Runs the framework's web requests. If too many run already, new ones wait in a queue.
class QXWebRequestManager : public Component {
  NAMED(QXWebRequestManager, Component, "QX.WebRequest.Core.QXWebRequestManager")
 public:
  static constexpr size_t ConcurrentRequestsCount = 6;
  static QXWebRequestManager& Instance();

  void StartRequest(std::shared_ptr<QXWebRequest> request);
  /// Removes the request. In the next step, a waiting request is started instead.
  void StopRequest(const QXWebRequest& request);
  void HandleOnRequestDone(const QXWebRequest& request);
  void Update() override;

 private:
  void TryStartNextPendingRequest();
  std::vector<std::shared_ptr<QXWebRequest>> pendingRequestsList;  // running requests
  std::deque<std::shared_ptr<QXWebRequest>> waitingRequestsList;
  static inline Ref<QXWebRequestManager> instance;
};

}  // namespace QX::Base
