#pragma once
#include <atomic>
#include <memory>

#include "engine/data/Http.h"

namespace engine {

/// A copy of a request that is being sent. Until `finished` is true, only the worker thread may use `data`.
struct HttpTransfer {
  HttpRequest data;  // a copy without `onDone`
  std::atomic<float> progress = 0;
  std::atomic<long long> moved = 0;
  std::atomic<bool> aborted = false, finished = false;
};

/// True if a request to `address` may be redirected to `location`. Redirects to another server need `mayChangeServer`. Redirects
/// from https to http are forbidden.
bool IsRedirectAllowed(const std::string& address, const std::string& location, bool mayChangeServer);

/// The thread that sends requests and receives responses. It sleeps while there is nothing to do.
class HttpWorker {
 public:
  HttpWorker();
  ~HttpWorker();  ///< ends running requests without waiting for responses
  void Add(std::shared_ptr<HttpTransfer> transfer);
  void Wake();    ///< makes the thread notice aborted requests immediately

 private:
  struct Inside;
  std::unique_ptr<Inside> inside;
};

}  // namespace engine
