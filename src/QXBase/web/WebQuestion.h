#pragma once
#include <functional>
#include <memory>

#include "QXBase/web/QXWebRequest.h"

namespace QX::Base {

/// Sends web requests, one at a time. A new request cancels the one before, and so does the destructor. `done` isn't called for a
/// cancelled request.
class WebQuestion {
 public:
  using Done = std::function<void(const QXWebRequestResponseData&)>;
  WebQuestion() = default;
  WebQuestion(const WebQuestion&) = delete;
  ~WebQuestion() { Stop(); }
  void Ask(QXWebRequest::Configuration configuration, Done done);
  void Stop();

 private:
  void HandleOnRequestDone(const QXWebRequestResponseData& response);
  std::shared_ptr<QXWebRequest> request;
  Done done;
};

}  // namespace QX::Base
