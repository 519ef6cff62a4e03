#include "QXBase/web/WebQuestion.h"

#include <utility>

namespace QX::Base {

void WebQuestion::Ask(QXWebRequest::Configuration configuration, Done whenDone) {
  Stop();
  done = std::move(whenDone);
  request = QXWebRequest::Create(std::move(configuration));
  request->OnRequestDone.Add(this, &WebQuestion::HandleOnRequestDone);
}

void WebQuestion::Stop() {
  if (!request) return;
  request->OnRequestDone.RemoveAll(this);
  std::exchange(request, nullptr)->StopRequest();
  done = nullptr;
}

void WebQuestion::HandleOnRequestDone(const QXWebRequestResponseData& response) {
  const auto answered = std::exchange(request, nullptr);  // keeps the request alive while it calls its listeners
  answered->OnRequestDone.RemoveAll(this);
  if (const Done callback = std::exchange(done, nullptr)) callback(response);  // the callback may destroy this object or call Ask
}

}  // namespace QX::Base
