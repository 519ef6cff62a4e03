/*
 * Runs HTTP requests on one worker thread with libcurl's multi interface. Add() queues a transfer
 * under the mutex and wakes the thread, whose loop gives it an Active with a configured easy
 * handle, lets libcurl drive it and collects the ended ones. The callbacks write the body, headers
 * and progress straight into the transfer, and `finished` hands the data over to the other
 * threads. An aborted transfer, or one that still runs when the worker is destroyed, may be
 * dropped without `finished` ever being set.
 */
#include <curl/curl.h>
#include <strings.h>

#include <algorithm>
#include <cstdlib>
#include <mutex>
#include <thread>

#include "engine/data/HttpTransfer.h"

namespace engine {
namespace {

/// A running request, with the data that libcurl needs for it.
struct Active {
  std::shared_ptr<HttpTransfer> transfer;
  CURL* easy = curl_easy_init();
  // libcurl uses this list without copying it, so it must live as long as the easy handle.
  curl_slist* headers = nullptr;
  curl_mime* form = nullptr;
  // Adds up over a whole chain of redirects, as a new status line doesn't reset it.
  size_t headerBytes = 0;
  // Tells TakeEnded the real reason, as libcurl itself only reports a write error when TakeHeader
  // stops the transfer.
  bool isForbiddenRedirect = false;
  // The easy handle goes first, because it still refers to the headers and the form.
  ~Active() {
    curl_easy_cleanup(easy);
    curl_slist_free_all(headers);
    curl_mime_free(form);
  }
};

// Any result other than `size` makes libcurl end the transfer with CURLE_WRITE_ERROR. With
// mostBytes = 1000 and 900 bytes stored, 100 more are accepted but 101 are not. Exceptions are
// caught here because they must not pass through libcurl's C code.
size_t TakeBody(char* data, size_t, size_t size, void* to) {
  auto& request = static_cast<HttpTransfer*>(to)->data;
  if (request.response.size() + size > request.mostBytes) return 0;
  try {
    request.response.append(data, size);
    return size;
  } catch (const std::exception&) {  // not enough memory
    return 0;
  }
}

struct Place {
  std::string scheme, host, port;
  bool operator==(const Place&) const = default;
};
// Makes addresses comparable: letters become lower case, and a missing port becomes the scheme's
// default, so https without a port equals https with port 443. A part that can't be read is empty.
Place PlaceOf(CURLU* url) {
  const auto part = [&](CURLUPart which) {
    char* text = nullptr;
    curl_url_get(url, which, &text, CURLU_DEFAULT_PORT);
    std::string found = text ? text : "";
    curl_free(text);
    for (char& c : found) if (c >= 'A' && c <= 'Z') c |= 32;
    return found;
  };
  return {part(CURLUPART_SCHEME), part(CURLUPART_HOST), part(CURLUPART_PORT)};
}

/// True if the response is a redirect that IsRedirectAllowed forbids.
bool IsForbiddenRedirect(CURL* easy, const HttpRequest& request, const std::string& location) {
  long status = 0;
  char* now = nullptr;
  curl_easy_getinfo(easy, CURLINFO_RESPONSE_CODE, &status);
  // This is the address of the latest request, so each redirect in a chain is compared with the
  // one before it, not with the first address.
  curl_easy_getinfo(easy, CURLINFO_EFFECTIVE_URL, &now);
  return status / 100 == 3 && now && !IsRedirectAllowed(now, location, request.mayChangeServer);
}

// libcurl calls this once for each header line, including the status line and the blank line at
// the end.
size_t TakeHeader(char* data, size_t, size_t size, void* to) {
  constexpr size_t mostHeaderBytes = 256 << 10;
  auto& active = *static_cast<Active*>(to);
  auto& headers = active.transfer->data.responseHeaders;
  if ((active.headerBytes += size) > mostHeaderBytes) return 0;
  std::string_view line(data, size);
  while (!line.empty() && (line.back() == '\r' || line.back() == '\n' || line.back() == ' ')) line.remove_suffix(1);
  if (line.starts_with("HTTP/")) headers.clear();  // after a redirect, only the last response's headers count
  const auto colon = line.find(':');
  // Status lines such as "HTTP/1.1 200 OK" and the blank line end up here.
  if (colon == line.npos) return size;
  // In "Location: /a" the colon is at 8 and the value starts at 10. A header without a value is
  // stored with an empty one.
  const auto value = line.find_first_not_of(' ', colon + 1);
  headers.emplace_back(line.substr(0, colon), value == line.npos ? "" : line.substr(value));
  if (strcasecmp(headers.back().first.c_str(), "Location") != 0) return size;
  // This must happen while the headers arrive: returning 0 stops libcurl before it follows the
  // redirect.
  active.isForbiddenRedirect = IsForbiddenRedirect(active.easy, active.transfer->data, headers.back().second);
  return active.isForbiddenRedirect ? 0 : size;
}

// The total is 0 while the length of the response is unknown, and `progress` then keeps its value.
// 250 of 1000 bytes give 0.25. A result other than 0 makes libcurl abort the transfer.
int TakeProgress(void* to, curl_off_t total, curl_off_t now, curl_off_t, curl_off_t sent) {
  auto* transfer = static_cast<HttpTransfer*>(to);
  transfer->moved = now + sent;
  if (total > 0) transfer->progress = static_cast<float>(now) / static_cast<float>(total);
  return transfer->aborted;
}

std::string InPlainWords(CURLcode code) {
  switch (code) {
    case CURLE_URL_MALFORMAT: return "this is not a web address";
    case CURLE_UNSUPPORTED_PROTOCOL: return "only http and https addresses are allowed";
    case CURLE_COULDNT_RESOLVE_HOST:
    case CURLE_COULDNT_RESOLVE_PROXY: return "the server's name was not found";
    case CURLE_COULDNT_CONNECT: return "no connection to the server";
    case CURLE_OPERATION_TIMEDOUT: return "no answer in time";
    case CURLE_TOO_MANY_REDIRECTS: return "too many redirects";
    case CURLE_PEER_FAILED_VERIFICATION:
    case CURLE_SSL_CACERT_BADFILE: return "the server's certificate isn't valid";
    case CURLE_SSL_CONNECT_ERROR: return "no encrypted connection to the server";
    case CURLE_SEND_ERROR:
    case CURLE_RECV_ERROR:
    case CURLE_PARTIAL_FILE:
    case CURLE_GOT_NOTHING: return "the connection broke";
    case CURLE_WRITE_ERROR: return "the answer is too long";
    default: return curl_easy_strerror(code);
  }
}

/// False if the method is invalid, or if a line break in a header could add another header.
bool HasValidMethodAndHeaders(const HttpRequest& r) {
  // The length is given because the text contains a zero character, which would otherwise end it
  // early.
  auto isLine = [](const std::string& s) { return s.find_first_of(std::string_view("\r\n\0", 3)) == s.npos; };
  // The check for an empty method is needed because all_of is true for an empty text.
  return !r.method.empty() && std::ranges::all_of(r.method, [](char c) { return c >= 'A' && c <= 'Z'; }) &&
         std::ranges::all_of(r.headers, [&](auto& h) { return isLine(h.first) && isLine(h.second); });
}

// libcurl keeps plain pointers to the body, to the transfer and to `a`. None of them may move or
// change until the handle is removed, which is why `active` holds unique_ptrs.
void SetUp(Active& a) {
  const HttpRequest& r = a.transfer->data;
  // curl_easy_setopt is variadic and converts nothing, so callers must pass the exact type, such
  // as 1L instead of 1.
  auto set = [&](CURLoption option, auto value) { curl_easy_setopt(a.easy, option, value); };
  set(CURLOPT_URL, r.url.c_str());
  set(CURLOPT_PROTOCOLS_STR, "http,https");
  set(CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
  set(CURLOPT_FOLLOWLOCATION, 1L);
  set(CURLOPT_MAXREDIRS, 10L);
  set(CURLOPT_TIMEOUT_MS, static_cast<long>(r.timeout * 1000));
  set(CURLOPT_NOSIGNAL, 1L);
  set(CURLOPT_ACCEPT_ENCODING, "");
  set(CURLOPT_USERAGENT, "vesk");
  set(CURLOPT_SUPPRESS_CONNECT_HEADERS, 1L);
  set(CURLOPT_WRITEFUNCTION, &TakeBody);
  set(CURLOPT_WRITEDATA, a.transfer.get());
  set(CURLOPT_HEADERFUNCTION, &TakeHeader);
  set(CURLOPT_HEADERDATA, &a);
  set(CURLOPT_NOPROGRESS, 0L);
  set(CURLOPT_XFERINFOFUNCTION, &TakeProgress);
  set(CURLOPT_XFERINFODATA, a.transfer.get());

  // Without this, libcurl waits up to a second before it sends a large body.
  a.headers = curl_slist_append(a.headers, "Expect:");
  // "Name;" is libcurl's notation for a header with an empty value. "Name:" would remove the
  // header instead, as "Expect:" does above.
  for (auto& [name, value] : r.headers)
    a.headers = curl_slist_append(a.headers, (value.empty() ? name + ";" : name + ": " + value).c_str());
  set(CURLOPT_HTTPHEADER, a.headers);

  // If there are parts, `body` is ignored. A POST without either still gets an empty body.
  if (!r.parts.empty()) {
    a.form = curl_mime_init(a.easy);
    for (auto& p : r.parts) {
      curl_mimepart* part = curl_mime_addpart(a.form);
      curl_mime_name(part, p.name.c_str());
      curl_mime_data(part, p.content.data(), p.content.size());
      if (!p.fileName.empty()) curl_mime_filename(part, p.fileName.c_str());
      if (!p.contentType.empty()) curl_mime_type(part, p.contentType.c_str());
    }
    set(CURLOPT_MIMEPOST, a.form);
  } else if (r.method == "POST" || !r.body.empty()) {
    set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(r.body.size()));
    set(CURLOPT_POSTFIELDS, r.body.data());
  }
  // With a custom "HEAD", libcurl would wait for a body that never comes. CUSTOMREQUEST only
  // replaces the method's name, so a PUT still sends the body set above.
  if (r.method == "HEAD") set(CURLOPT_NOBODY, 1L);
  else if (r.method != "GET" && r.method != "POST") set(CURLOPT_CUSTOMREQUEST, r.method.c_str());
}

// Status 0 means that there is no complete response. A 404 comes with an error text too, but keeps
// its body. `finished` must be set last, as another thread may use the data from then on.
void Finish(HttpTransfer& t, const std::string& error, int status) {
  t.data.status = status;
  t.data.error = error;
  if (status == 0) t.data.response.clear();  // half a response must not be taken for a whole one
  t.finished = true;
}

}  // namespace

bool IsRedirectAllowed(const std::string& address, const std::string& location, bool mayChangeServer) {
  const std::unique_ptr<CURLU, decltype(&curl_url_cleanup)> url(curl_url(), &curl_url_cleanup);
  if (curl_url_set(url.get(), CURLUPART_URL, address.c_str(), CURLU_GUESS_SCHEME) != CURLUE_OK) return false;
  const Place from = PlaceOf(url.get());
  // The handle still contains `address`, so a relative location such as "/login" is resolved
  // against it and stays on the same server.
  if (curl_url_set(url.get(), CURLUPART_URL, location.c_str(), CURLU_URLENCODE | CURLU_ALLOW_SPACE) != CURLUE_OK) return false;
  const Place to = PlaceOf(url.get());
  if (!to.scheme.starts_with("http")) return true;  // libcurl refuses other schemes itself, with a better message
  // Stands before the last line so that `mayChangeServer` can't permit this.
  if (from.scheme == "https" && to.scheme == "http") return false;
  // Ports are left out, as they normally change from 80 to 443 here.
  const bool becomesSafe = from.scheme == "http" && to.scheme == "https" && from.host == to.host;
  return from == to || becomesSafe || mayChangeServer;
}

struct HttpWorker::Inside {
  CURLM* multi = nullptr;
  std::vector<std::unique_ptr<Active>> active;  // only for the worker thread
  std::mutex mutex;                             // protects `arrived` and `ending`
  std::vector<std::shared_ptr<HttpTransfer>> arrived;
  bool ending = false;
  std::thread thread;

  // Returns false once the worker is ending. The swap keeps the lock short, so Add() doesn't have
  // to wait while handles are set up.
  bool StartNewTransfers() {
    std::vector<std::shared_ptr<HttpTransfer>> fresh;
    {
      std::lock_guard lock(mutex);
      if (ending) return false;
      fresh.swap(arrived);
    }
    for (auto& t : fresh) {
      if (!HasValidMethodAndHeaders(t->data)) {
        Finish(*t, "the request has an invalid method, or a header with a line break", 0);
        continue;
      }
      auto& a = active.emplace_back(std::make_unique<Active>());
      a->transfer = std::move(t);
      SetUp(*a);
      curl_multi_add_handle(multi, a->easy);
    }
    return true;
  }

  // The handle must leave `multi` before erasing the Active cleans it up.
  void Drop(CURL* easy) {
    curl_multi_remove_handle(multi, easy);
    std::erase_if(active, [&](auto& a) { return a->easy == easy; });
  }

  void TakeEnded() {
    int left = 0;
    while (CURLMsg* message = curl_multi_info_read(multi, &left)) {
      if (message->msg != CURLMSG_DONE) continue;
      CURL* easy = message->easy_handle;
      // Drop() invalidates the message and destroys the Active, so everything needed later is
      // copied first.
      const CURLcode code = message->data.result;
      const Active& ended = **std::ranges::find(active, easy, [](auto& a) { return a->easy; });
      const auto transfer = ended.transfer;
      const bool isForbiddenRedirect = ended.isForbiddenRedirect;
      long status = 0;
      curl_easy_getinfo(easy, CURLINFO_RESPONSE_CODE, &status);
      Drop(easy);
      // Comes first, because `code` is then only the write error that TakeHeader caused.
      if (isForbiddenRedirect) Finish(*transfer, "the server has redirected the request to an address that isn't allowed for it", 0);
      else if (code != CURLE_OK) Finish(*transfer, InPlainWords(code), 0);
      else Finish(*transfer, status >= 400 ? "the server answered " + std::to_string(status) : "", static_cast<int>(status));
    }
    // Goes backwards because Drop() erases entries: if 1 of 0 to 2 is erased, 2 moves to 1 but was
    // already checked.
    for (size_t i = active.size(); i-- > 0;)
      if (active[i]->transfer->aborted) Drop(active[i]->easy);
  }

  void Run() {
    while (StartNewTransfers()) {
      int running = 0;
      curl_multi_perform(multi, &running);
      TakeEnded();
      // Waits for data, Wake() or a time-out of libcurl, but at most 60 seconds.
      curl_multi_poll(multi, nullptr, 0, 60'000, nullptr);
    }
    while (!active.empty()) {
      // Without this, a running name look-up could delay the end of this thread.
      curl_easy_setopt(active.back()->easy, CURLOPT_QUICK_EXIT, 1L);
      Drop(active.back()->easy);
    }
  }
};

// The global set-up must come before curl_multi_init, and `multi` must exist before the thread
// starts to use it.
HttpWorker::HttpWorker() : inside(std::make_unique<Inside>()) {
  // Ends the worker thread when the program exits, before the libraries clean up.
  static const int once = (curl_global_init(CURL_GLOBAL_DEFAULT), std::atexit(&Http::Stop));
  (void)once;
  inside->multi = curl_multi_init();
  inside->thread = std::thread([this] { inside->Run(); });
}

HttpWorker::~HttpWorker() {
  {
    std::lock_guard lock(inside->mutex);
    inside->ending = true;
  }
  // Without this, the thread could sleep in curl_multi_poll for up to 60 seconds. It must have
  // ended before `multi` is cleaned up, as it still removes its handles from it.
  Wake();
  inside->thread.join();
  curl_multi_cleanup(inside->multi);
}

void HttpWorker::Add(std::shared_ptr<HttpTransfer> transfer) {
  {
    std::lock_guard lock(inside->mutex);
    inside->arrived.push_back(std::move(transfer));
  }
  Wake();
}

// libcurl allows this call from any thread. If the worker isn't waiting at that moment, its next
// curl_multi_poll returns at once, so no wake-up is lost.
void HttpWorker::Wake() { curl_multi_wakeup(inside->multi); }

}  // namespace engine
