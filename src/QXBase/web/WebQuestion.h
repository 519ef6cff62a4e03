#pragma once
#include <functional>
#include <memory>

#include "QXBase/web/QXWebRequest.h"

namespace QX::Base {

/// One request at a time for whoever holds this. A new one takes the place of the one before, whose answer then never
/// comes; nor does any once the holder is gone.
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
