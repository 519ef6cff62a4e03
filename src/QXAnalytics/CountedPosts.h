#pragma once
#include <memory>
#include <vector>

#include "QXAnalytics/privacy/WithConsent.h"
#include "QXBase/web/QXWebRequest.h"

namespace QX::Analytics {

/// Posts analytics events to a service. If they need consent, they wait for it. Stop cancels all events that haven't arrived yet.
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
  // Events that wait for the user's consent keep a weak pointer to this int. Stop replaces the int, which drops these events.
  std::shared_ptr<int> round = std::make_shared<int>();
};

}  // namespace QX::Analytics
