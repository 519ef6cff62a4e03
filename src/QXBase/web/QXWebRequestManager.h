#pragma once
#include <deque>
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

class QXWebRequest;

/// Runs the framework's requests. Those that find no place wait in the order in which they came.
class QXWebRequestManager : public Component {
  NAMED(QXWebRequestManager, Component, "QX.WebRequest.Core.QXWebRequestManager")
 public:
  static constexpr size_t ConcurrentRequestsCount = 6;
  static QXWebRequestManager& Instance();

  void StartRequest(std::shared_ptr<QXWebRequest> request);
  /// Forgets it. The place that it leaves is filled in the next step.
  void StopRequest(const QXWebRequest& request);
  void HandleOnRequestDone(const QXWebRequest& request);
  void Update() override;

 private:
  void TryStartNextPendingRequest();
  std::vector<std::shared_ptr<QXWebRequest>> pendingRequestsList;  // under way
  std::deque<std::shared_ptr<QXWebRequest>> waitingRequestsList;
  static inline Ref<QXWebRequestManager> instance;
};

}  // namespace QX::Base
