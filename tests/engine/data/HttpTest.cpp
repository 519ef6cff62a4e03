/*
 * Sends requests through Http to web servers that run on threads of the test process, then checks
 * status, error, response, headers and progress. A request is sent with Http::Send, and Wait then
 * calls Http::Update until `done` is true. The fixture's server picks its reply by path and keeps
 * the request in `seen`, so tests can check both directions. A second pair of servers covers
 * redirects that leave the first address.
 */
#include "engine/data/Http.h"

#include <gmock/gmock.h>

#include <chrono>

#include "LoopbackServer.h"
#include "engine/data/HttpTransfer.h"

using namespace engine;
using testing::HasSubstr;
using Clock = std::chrono::steady_clock;

namespace {

struct HttpTest : testing::Test {
  // Keeps a proxy from the environment out of the way, which couldn't be relied on to reach this
  // process's own port. The 1 replaces a value that is already set.
  HttpTest() { setenv("no_proxy", "127.0.0.1", 1); }
  // This body runs before the members are destroyed, so requests are stopped while `server` still
  // exists.
  ~HttpTest() override { Http::Stop(); }

  // Drives Http from the test's thread, as the callbacks are expected there. `until` is evaluated
  // once more after the loop, so a condition that comes true in the last round still counts. It
  // may be called again after it was true and should have no side effects.
  static bool Wait(const std::function<bool()>& until, double seconds = 5) {
    const auto begin = Clock::now();
    while (!until() && std::chrono::duration<double>(Clock::now() - begin).count() < seconds) {
      Http::Update();
      usleep(1000);
    }
    return until();
  }
  // Returns the request even if it didn't finish, as EXPECT only notes the failure.
  static std::shared_ptr<HttpRequest> Fetch(std::string url) {
    auto r = HttpRequest::Get(std::move(url));
    r->timeout = 5;
    Http::Send(r);
    EXPECT_TRUE(Wait([&] { return r->done; }));
    return r;
  }

  // Written on the server's thread before the reply is sent, so tests read it once the request is
  // done. It is declared before `server` because the server's destructor joins that thread, and
  // `seen` must live until then.
  std::string seen;  // the last request that the server has received
  LoopbackServer server{[this](const std::string& request) {
    seen = request;
    // Takes what is between the first space and " HTTP". In "GET /moved HTTP/1.1" these are at 3
    // and 10, so 6 characters from index 4 give "/moved".
    const std::string path = request.substr(request.find(' ') + 1, request.find(" HTTP") - request.find(' ') - 1);
    if (path == "/moved") return LoopbackServer::Reply("302 Found", "old", "Location: /hello\r\nX-Hop: 1\r\n");
    if (path == "/to-file") return LoopbackServer::Reply("302 Found", "", "Location: file:///etc/hostname\r\n");
    if (path == "/circle") return LoopbackServer::Reply("302 Found", "", "Location: /circle\r\n");
    if (path == "/missing") return LoopbackServer::Reply("404 Not Found", "no such page");
    // The body is empty, so the 270,000 bytes of headers alone must exceed the limit.
    if (path == "/endless") return LoopbackServer::Reply("200 OK", "", "X: " + std::string(90'000, 'x') + "\r\nY: " + std::string(90'000, 'y') + "\r\nZ: " + std::string(90'000, 'z') + "\r\n");
    // The headers take 58 bytes here, so the client gets 4 of the 10 promised bytes before the
    // connection closes.
    if (path == "/cut") return LoopbackServer::Reply("200 OK", "0123456789").substr(0, 62);
    return LoopbackServer::Reply("200 OK", "hello child", "X-Colour:  blue \r\n");
  }};
};

// A 404 is an error that keeps its status and page. Where no complete, permitted answer arrives,
// the status stays 0 and the response empty, even if part of it was received, as with "/cut".
TEST_F(HttpTest, RequestsEndWithAResponseOrAnError) {
  struct Case { std::string path; int status; std::string error, response; };
  for (auto& c : std::vector<Case>{
           {"/hello", 200, "", "hello child"},
           {"/moved", 200, "", "hello child"},
           {"/missing", 404, "the server answered 404", "no such page"},
           {"/cut", 0, "the connection broke", ""},
           {"/to-file", 0, "only http and https addresses are allowed", ""},
           {"/circle", 0, "too many redirects", ""},
           {"/endless", 0, "the answer is too long", ""},
       }) {
    const auto r = Fetch(server.Url(c.path));
    EXPECT_EQ(r->status, c.status) << c.path;
    EXPECT_EQ(r->error, c.error) << c.path;
    EXPECT_EQ(r->response, c.response) << c.path;
  }
  // After a redirect, only the headers of the last response count. Spaces around their values are removed.
  const auto r = Fetch(server.Url("/moved"));
  EXPECT_THAT(r->responseHeaders, testing::Contains(std::pair<std::string, std::string>("X-Colour", "blue")));
  EXPECT_THAT(r->responseHeaders, testing::Not(testing::Contains(testing::Key("X-Hop"))));

  auto tooLong = HttpRequest::Get(server.Url("/hello"));
  // "hello child" has 11 bytes, one more than allowed.
  tooLong->mostBytes = 10;
  Http::Send(tooLong);
  EXPECT_TRUE(Wait([&] { return tooLong->done; }));
  EXPECT_EQ(tooLong->error, "the answer is too long");

  EXPECT_EQ(Fetch("file:///etc/hostname")->error, "only http and https addresses are allowed");
  // Nothing is expected to listen on port 1, so connecting fails at once.
  EXPECT_EQ(Fetch("http://127.0.0.1:1/")->error, "no connection to the server");
}

TEST_F(HttpTest, RequestsContainMethodHeadersAndBody) {
  auto post = HttpRequest::Post(server.Url("/save"), "{\"a\": 1}");
  post->headers.emplace_back("X-Key", "k");
  Http::Send(post);
  ASSERT_TRUE(Wait([&] { return post->done; }));
  // The content type is expected although the test sets none: Post supplies it.
  EXPECT_THAT(seen, testing::AllOf(testing::StartsWith("POST /save "), HasSubstr("\r\nContent-Type: application/json\r\n"),
                                   HasSubstr("\r\nX-Key: k\r\n"), testing::EndsWith("\r\n\r\n{\"a\": 1}")));

  auto form = HttpRequest::Get(server.Url("/upload"));
  // The length 6 is needed because the data contains a zero byte, at which a plain C string would
  // end. The parts also turn this Get into a POST, as checked below.
  form->parts = {{"title", "", "", "My house"}, {"photo", "a.png", "image/png", std::string("\x89PNG\0x", 6)}};
  Http::Send(form);
  ASSERT_TRUE(Wait([&] { return form->done; }));
  EXPECT_THAT(seen, testing::AllOf(testing::StartsWith("POST /upload "), HasSubstr("name=\"title\"\r\n\r\nMy house\r\n"),
                                   HasSubstr("name=\"photo\"; filename=\"a.png\"\r\nContent-Type: image/png\r\n"),
                                   HasSubstr(std::string("\x89PNG\0x", 6))));

  auto put = HttpRequest::Get(server.Url("/put"));
  put->method = "PUT";
  put->body = "new";
  Http::Send(put);
  ASSERT_TRUE(Wait([&] { return put->done; }));
  EXPECT_THAT(seen, testing::AllOf(testing::StartsWith("PUT /put "), testing::EndsWith("\r\n\r\nnew")));

  // A line break within a value would start a header of its own. Such a request must fail before
  // it is sent, and with `seen` emptied first, an empty `seen` afterwards proves that nothing
  // arrived.
  seen.clear();
  auto sly = HttpRequest::Get(server.Url("/sly"));
  sly->headers.emplace_back("X-Name", "Ann\r\nX-Admin: yes");
  Http::Send(sly);
  ASSERT_TRUE(Wait([&] { return sly->done; }));
  EXPECT_NE(sly->error, "");
  EXPECT_EQ(seen, "");
}

// Without `mayChangeServer`, requests aren't redirected to other servers, as they may contain secrets.
TEST_F(HttpTest, SecretsAreNotRedirectedToOtherServers) {
  std::string heard;
  // The search for a space starts at 5 to skip the one after GET or POST, so "GET /taken" is
  // noted. The comma operator then makes the reply the result.
  LoopbackServer other([&](const std::string& request) { return heard += request.substr(0, request.find(' ', 5)), LoopbackServer::Reply("200 OK", "other"); });
  // "/first" leads to "/then" on this server, and any other path leads to the other server.
  // Requests to "/first" therefore show that the second redirect is checked as well as the first.
  LoopbackServer sender([&](const std::string& request) {
    const bool isFirst = request.find(" /first") != std::string::npos;
    return LoopbackServer::Reply("307 On", "", "location: " + (isFirst ? "/then" : other.Url("/taken")) + "\r\n");
  });
  const auto send = [&](const char* path, const std::function<void(HttpRequest&)>& carry) {
    auto r = HttpRequest::Get(sender.Url(path));
    carry(*r);
    Http::Send(r);
    EXPECT_TRUE(Wait([&] { return r->done; }));
    // Joins everything that could have come back with what the other server heard. A result equal
    // to `refused` thus also proves that the other server got no request. The exchange empties
    // `heard` for the next call.
    return r->error + r->response + std::exchange(heard, "");
  };
  const std::string refused = "the server has redirected the request to an address that isn't allowed for it";
  EXPECT_EQ(send("/first?id=7", [](auto&) {}), refused);
  EXPECT_EQ(send("/", [](auto& r) { r.headers.emplace_back("Authorization", "token"); }), refused);
  EXPECT_EQ(send("/", [](auto& r) { r.method = "POST", r.body = "token"; }), refused);
  // An empty error, the response "other" and the noted "GET /taken" in one string.
  EXPECT_EQ(send("/first", [](auto& r) { r.mayChangeServer = true; }), "otherGET /taken");
  // `alone` is the expected answer without permission to change the server, `mayChangeServer` the
  // one with it. Leaving https is refused in both cases, even when "HTTP" is in capitals or the
  // port is 443. "//b/1" takes over the scheme of the first address, so it only changes the
  // server.
  const struct { const char *from, *to; bool alone, mayChangeServer; } cases[] = {
      {"https://a/1", "http://a/1", false, false},  // http isn't encrypted
      {"https://a/1", "http://b/1", false, false},
      {"https://a/1", "HTTP://a:443/1", false, false},
      {"https://a/1", "//b/1", false, true},
      {"https://a/1", "/2", true, true},
      {"http://a/1", "https://a/1", true, true},
      {"http://a/1", "https://b/1", false, true}};
  for (auto& c : cases) {
    EXPECT_EQ(IsRedirectAllowed(c.from, c.to, false), c.alone) << c.from << " to " << c.to;
    EXPECT_EQ(IsRedirectAllowed(c.from, c.to, true), c.mayChangeServer) << c.from << " to " << c.to;
  }
}

TEST_F(HttpTest, SlowResponsesShowProgressAndTimeOut) {
  // Of the 11 bytes of "hello child", 6 arrive and 5 wait for `release`, which gives the progress
  // 6/11 below.
  server.holdBack = 5;
  auto r = HttpRequest::Get(server.Url("/hello"));
  int calls = 0;
  r->onDone = [&](HttpRequest&) { ++calls; };
  Http::Send(r);
  ASSERT_TRUE(Wait([&] { return r->progress > 0; }));
  EXPECT_NEAR(r->progress, 6.0 / 11, 0.01);
  EXPECT_FALSE(r->done);
  server.release = true;
  ASSERT_TRUE(Wait([&] { return r->done; }));
  EXPECT_EQ(r->progress, 1);
  EXPECT_EQ(calls, 1);

  server.release = false;
  r->timeout = 0.1f;
  Http::Send(r);  // a finished request can be sent again
  EXPECT_FALSE(r->done);
  ASSERT_TRUE(Wait([&] { return r->done; }));
  EXPECT_EQ(r->error, "no answer in time");
  EXPECT_EQ(calls, 2);

  r->timeout = 5;
  Http::Send(r);
  ASSERT_TRUE(Wait([&] { return r->progress > 0; }));
  // Abort finishes the request at once but doesn't call `onDone`, so `calls` stays at 2.
  r->Abort();
  EXPECT_TRUE(r->done);
  server.release = true;
  // The condition is never true: this only runs updates for 0.05 seconds, in which a late callback
  // would show.
  Wait([] { return false; }, 0.05);
  EXPECT_EQ(calls, 2);

  // Http::Stop doesn't wait for unfinished responses.
  server.release = false;
  Http::Send(r);
  ASSERT_TRUE(Wait([&] { return r->progress > 0; }));
  // The server still holds back bytes and the request may take 5 seconds, so ending within one
  // second shows that Stop didn't wait for either.
  const auto begin = Clock::now();
  Http::Stop();
  EXPECT_LT(Clock::now() - begin, std::chrono::seconds(1));
}

TEST_F(HttpTest, CallbacksMaySendAndAbortRequests) {
  std::string told;
  auto first = HttpRequest::Get(server.Url("/1")), second = HttpRequest::Get(server.Url("/2"));
  auto third = HttpRequest::Get(server.Url("/3"));
  const auto main = std::this_thread::get_id();
  // Does everything a callback might do during an update. The expected "13" means that the aborted
  // second request stays silent although its response had time to arrive, and that the third is
  // still sent and finished.
  first->onDone = [&](HttpRequest&) {
    EXPECT_EQ(std::this_thread::get_id(), main);
    told += "1";
    second->Abort();
    Http::Send(third);
    // If this left Http::Update, it would pass through Wait and end the test.
    throw std::runtime_error("a fault in the game");
  };
  second->onDone = [&](HttpRequest&) { told += "2"; };
  third->onDone = [&](HttpRequest&) { told += "3"; };
  Http::Send(first);
  Http::Send(second);
  usleep(200'000);  // so that both responses arrive before the next update
  ASSERT_TRUE(Wait([&] { return third->done; }));
  EXPECT_EQ(told, "13");
}

}  // namespace
