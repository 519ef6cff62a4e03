#pragma once
#include <memory>
#include <vector>

#include "QXAnalytics/privacy/WithConsent.h"
#include "QXBase/web/QXWebRequest.h"

namespace QX::Analytics {

/// Events on their way to a service. Once people don't want to be counted, those that wait or would be tried again go nowhere.
class CountedPosts {
 public:
  void Send(QXWebRequest::Configuration post) {
    WithConsent::Do([this, asked = std::weak_ptr(round), post = std::move(post)] {
      if (asked.expired()) return;
      std::erase_if(sent, [](auto& request) { return request.expired(); });
      sent.push_back(QXWebRequest::Create(post));
    });
  }
  void Stop() {
    round = std::make_shared<int>();
    for (auto& one : std::exchange(sent, {})) if (const auto request = one.lock()) request->StopRequest();
  }

 private:
  std::vector<std::weak_ptr<QXWebRequest>> sent;
  std::shared_ptr<int> round = std::make_shared<int>();  // ends with each stop
};

}  // namespace QX::Analytics
