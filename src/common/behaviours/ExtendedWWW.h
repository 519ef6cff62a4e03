#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"

namespace engine { class HttpRequest; }

namespace QXCommon {

/// Downloads a URL, and sends the request again if no answer comes in time. Call isDone once in each step.
class ExtendedWWW {
 public:
  float timeOut = 3;  ///< seconds of game time for each attempt
  int maxRetries = 8;

  explicit ExtendedWWW(std::string url);
  ~ExtendedWWW();
  ExtendedWWW(const ExtendedWWW&) = delete;
  ExtendedWWW& operator=(const ExtendedWWW&) = delete;

  bool isDone();
  const std::string& Error() const { return error; }
  const std::string& Bytes() const;

 private:
  void Send();
  std::shared_ptr<HttpRequest> www;
  float timeSpent = 0;
  std::string error;
  int retries = 0;
  std::string url;
};

}  // namespace QXCommon
