#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

/// One request to a web address (http or https). It runs beside the game; callbacks come on the main thread.
/// Once sent, only what came back is of interest until it is done; then it can be sent again.
class HttpRequest {
 public:
  struct Part { std::string name, fileName, contentType, content; };
  std::string url, method = "GET", body;
  std::vector<std::pair<std::string, std::string>> headers;
  std::vector<Part> parts;        ///< sent as a form with files instead of `body`
  float timeout = 30;             ///< seconds for all of it; 0: none
  size_t mostBytes = 64 << 20;    ///< a longer answer is broken off
  bool mayMove = false;           ///< to another server, when this one sends it there. Not for what only this one shall know

  // What came back.
  bool done = false;
  float progress = 0;             ///< of the download, 0 to 1
  long long moved = 0;            ///< bytes up and down so far; tells a slow transfer from a dead one
  int status = 0;                 ///< 0 when no answer came
  std::string error;              ///< in plain words; empty when the answer was below 400
  std::string response;
  std::vector<std::pair<std::string, std::string>> responseHeaders;

  std::function<void(HttpRequest&)> onDone;

  static std::shared_ptr<HttpRequest> Get(std::string url);
  static std::shared_ptr<HttpRequest> Post(std::string url, std::string body, std::string contentType = "application/json");
  void Abort();                   ///< done at once; no callback comes
};

class Http {
 public:
  static void Send(std::shared_ptr<HttpRequest> request);
  static void Update();           ///< once a step: hands over what has arrived
  static void Stop();             ///< drops all requests; no callback comes
  static void Forbid();           ///< until the engine is reset: whatever is sent now fails, and nothing leaves the device
};

}  // namespace engine
