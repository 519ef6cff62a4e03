#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

/// A request to an http or https address. It runs on another thread, but `onDone` is called on the main thread. Changes to the
/// settings below have no effect while it runs. Afterwards it can be sent again.
class HttpRequest {
 public:
  struct Part { std::string name, fileName, contentType, content; };
  std::string url, method = "GET", body;
  std::vector<std::pair<std::string, std::string>> headers;
  std::vector<Part> parts;        ///< a form with files, sent instead of `body`
  float timeout = 30;             ///< seconds for the whole request; 0: no limit
  size_t mostBytes = 64 << 20;    ///< a longer response makes the request fail
  /// Allows redirects to another server. Keep it false if the request contains secrets.
  bool mayChangeServer = false;

  // Progress and response
  bool done = false;
  float progress = 0;             ///< share of the response that has arrived, 0 to 1
  long long moved = 0;            ///< bytes sent and received so far; shows whether the connection still works
  int status = 0;                 ///< HTTP status code; 0 if there was no complete response
  std::string error;              ///< a readable message; empty if the request succeeded
  std::string response;
  std::vector<std::pair<std::string, std::string>> responseHeaders;

  std::function<void(HttpRequest&)> onDone;

  static std::shared_ptr<HttpRequest> Get(std::string url);
  static std::shared_ptr<HttpRequest> Post(std::string url, std::string body, std::string contentType = "application/json");
  void Abort();                   ///< ends the request immediately, without calling `onDone`
};

class Http {
 public:
  static void Send(std::shared_ptr<HttpRequest> request);
  static void Update();           ///< calls `onDone` of finished requests; runs in each step
  static bool IsBusy();           ///< true until `onDone` was called for all requests
  static void Stop();             ///< ends all requests without calling `onDone`
  static void Forbid();           ///< makes all further requests fail until the engine is reset
};

}  // namespace engine
