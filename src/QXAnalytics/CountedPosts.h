#pragma once
#include <memory>
#include <vector>

#include "QXBase/web/QXWebRequest.h"

namespace QX::Analytics {

/// Events on their way to a service. Once people don't want to be counted, those that wait or would be tried again go nowhere.
class CountedPosts {
 public:
  void Send(QXWebRequest::Configuration post) {
    std::erase_if(sent, [](auto& request) { return request.expired(); });
    sent.push_back(QXWebRequest::Create(std::move(post)));
  }
  void Stop() {
    for (auto& one : std::exchange(sent, {})) if (const auto request = one.lock()) request->StopRequest();
  }

 private:
  std::vector<std::weak_ptr<QXWebRequest>> sent;
};

}  // namespace QX::Analytics
