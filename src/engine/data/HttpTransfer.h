#pragma once
#include <atomic>
#include <memory>

#include "engine/data/Http.h"

namespace engine {

/// A request on its way: a copy of what was asked, which only the worker touches until `finished`.
struct HttpTransfer {
  HttpRequest data;  // never calls anybody back
  std::atomic<float> progress = 0;
  std::atomic<long long> moved = 0;
  std::atomic<bool> aborted = false, finished = false;
};

/// Whether the server at this address may send a request on to `location`. What it carries is for that server alone, unless it
/// may move; and what was safe from others' eyes stays so.
bool MayBeSentOn(const std::string& address, const std::string& location, bool mayMove);

/// The thread that talks to the net. It sleeps while there is nothing to do.
class HttpWorker {
 public:
  HttpWorker();
  ~HttpWorker();  ///< breaks off what is under way, without waiting for an answer
  void Add(std::shared_ptr<HttpTransfer> transfer);
  void Wake();    ///< after an abort

 private:
  struct Inside;
  std::unique_ptr<Inside> inside;
};

}  // namespace engine
