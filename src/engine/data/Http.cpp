/*
 * Passes web requests to a worker and brings the results back to the thread that calls Update.
 * Send copies the settings into an HttpTransfer, and the worker is given only that. Update moves
 * finished requests from `sent` to `answered` and then calls their `onDone`. `state` has no lock,
 * so all these functions belong on one thread.
 */
#include "engine/data/Http.h"

#include <algorithm>

#include "engine/data/HttpTransfer.h"
#include "engine/data/Log.h"

namespace engine {
namespace {
struct Sent {
  std::shared_ptr<HttpRequest> request;
  std::shared_ptr<HttpTransfer> transfer;
};
struct State {
  std::vector<Sent> sent;
  std::vector<std::shared_ptr<HttpRequest>> answered;  // finished, but `onDone` hasn't been called yet
  std::unique_ptr<HttpWorker> worker;  // created for the first request
  bool isForbidden = false;
} state;

void TakeAnswer(HttpRequest& to, HttpRequest& from) {
  to.done = true;
  // After an error, progress stays where the transfer stopped.
  to.progress = from.error.empty() ? 1 : to.progress;
  to.status = from.status;
  to.error = std::move(from.error);
  to.response = std::move(from.response);
  to.responseHeaders = std::move(from.responseHeaders);
}
}  // namespace

std::shared_ptr<HttpRequest> HttpRequest::Get(std::string url) {
  auto r = std::make_shared<HttpRequest>();
  r->url = std::move(url);
  return r;
}
std::shared_ptr<HttpRequest> HttpRequest::Post(std::string url, std::string body, std::string contentType) {
  auto r = Get(std::move(url));
  r->method = "POST";
  r->body = std::move(body);
  r->headers.emplace_back("Content-Type", std::move(contentType));
  return r;
}

void HttpRequest::Abort() {
  const auto self = [this](auto& r) { return r.get() == this; };
  // This request already has its result. Taking it off the list is enough to prevent the call of
  // `onDone`.
  if (auto at = std::ranges::find_if(state.answered, self); at != state.answered.end()) {
    state.answered.erase(at);
    return;
  }
  auto at = std::ranges::find_if(state.sent, self, &Sent::request);
  if (at == state.sent.end()) return;
  const Sent sent = std::move(*at);  // keeps this request alive until the function returns
  state.sent.erase(at);
  // Set before Wake, so that the worker finds it when it wakes up.
  sent.transfer->aborted = true;
  state.worker->Wake();
  done = true;
  error = "stopped";
}

void Http::Send(std::shared_ptr<HttpRequest> request) {
  request->Abort();  // in case it is still running
  HttpRequest nothing;
  // The empty request has no error, so this also sets `done` to true and `progress` to 1. The next
  // lines correct both.
  TakeAnswer(*request, nothing);  // clears the previous response
  request->done = false;
  request->progress = 0;
  request->moved = 0;
  if (state.isForbidden) {
    request->done = true;
    request->error = "web requests are switched off";
    // Waits in `answered`, so that `onDone` runs in Update and not inside Send.
    return state.answered.push_back(std::move(request));
  }
  auto transfer = std::make_shared<HttpTransfer>();
  auto& d = transfer->data;
  d.url = request->url;
  d.method = request->method;
  d.body = request->body;
  d.headers = request->headers;
  d.parts = request->parts;
  d.timeout = request->timeout;
  d.mostBytes = request->mostBytes;
  d.mayChangeServer = request->mayChangeServer;
  if (!state.worker) state.worker = std::make_unique<HttpWorker>();
  state.sent.push_back({std::move(request), transfer});
  state.worker->Add(std::move(transfer));
}

void Http::Update() {
  std::erase_if(state.sent, [](Sent& s) {
    s.request->progress = s.transfer->progress;
    s.request->moved = s.transfer->moved;
    // `data` may be taken only after `finished` is set, as it belongs to the transfer until then.
    if (!s.transfer->finished) return false;
    TakeAnswer(*s.request, s.transfer->data);
    state.answered.push_back(std::move(s.request));
    return true;
  });
  while (!state.answered.empty()) {  // a callback may abort or send requests, which changes the list
    // Taken off the list before the call, so the callback can send the same request again. This
    // pointer keeps the request alive meanwhile.
    const auto request = std::move(state.answered.front());
    state.answered.erase(state.answered.begin());
    const auto call = request->onDone;  // copied, as the callback may replace `onDone`
    if (!call) continue;
    // An exception from one callback must not keep the others from being called.
    try {
      call(*request);
    } catch (const std::exception& e) {
      Log::Error(std::string("The function that handles the end of a web request has failed: ") + e.what());
    }
  }
}

bool Http::IsBusy() { return !state.sent.empty() || !state.answered.empty(); }

void Http::Forbid() { state.isForbidden = true; }

void Http::Stop() {
  // `state` is empty and usable again before anything is destroyed. At the end of the function the
  // members of `old` go in reverse order, the worker before the two lists. This also lifts Forbid.
  const State old = std::exchange(state, {});
}

}  // namespace engine
