/*
 * Runs web requests against a small HTTP server on this machine, and checks the helpers that write
 * addresses, JSON and form text without one. Requests go through the fixture's Ask or Hear, whose
 * listeners collect what happens in answers and restarts. Results come in while the stage advances
 * frames, so a test first creates its requests and then waits. The server's handler notes the raw
 * requests in seen, which shows what was really sent.
 */
#include "QXBase/web/QXWebRequest.h"

#include <gmock/gmock.h>
#include <unistd.h>

#include <map>
#include <mutex>

#include "../engine/data/LoopbackServer.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/web/URLEncodedData.h"
#include "QXBase/web/WebQuestion.h"
#include "app/Modules.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

using namespace QX::Base;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

struct WebRequestTest : testing::Test {
  WebRequestTest() {
    // A proxy named in the environment would otherwise take these requests, and they would miss
    // the local server.
    setenv("no_proxy", "127.0.0.1", 1);
    QX::Vesk::RegisterGame();
  }
  std::shared_ptr<QXWebRequest> Ask(const std::string& path) {
    auto configuration = QXWebRequest::GetRequestConfiguration(server.Url(path));
    configuration.CustomData = path;
    return Hear(QXWebRequest::Create(configuration));
  }
  std::shared_ptr<QXWebRequest> Hear(std::shared_ptr<QXWebRequest> request) {
    request->OnRequestDone.Add(this, &WebRequestTest::OnDone);
    request->OnRequestWillRestart.Add(this, &WebRequestTest::OnRestart);
    return request;
  }
  void OnDone(const QXWebRequestResponseData& r) { answers.push_back(r); }
  void OnRestart(int attempts) { restarts.push_back(attempts); }
  // More answers than count also end the wait, so a test for an exact number steps on and compares
  // the size. The short sleep gives the server real time between frames.
  bool Wait(size_t count) {
    return stage.RunUntil([&] { usleep(200); return answers.size() >= count; });
  }
  size_t Seen() {
    std::lock_guard lock(mutex);
    return seen.size();
  }

  Stage stage;
  std::vector<QXWebRequestResponseData> answers;
  std::vector<int> restarts;
  std::mutex mutex;
  std::vector<std::string> seen;
  // Declared last and so destroyed first, while the mutex and the list that its handler uses still
  // exist.
  LoopbackServer server{[this](const std::string& request) {
    std::lock_guard lock(mutex);
    seen.push_back(request);
    return request.starts_with("GET /missing") ? LoopbackServer::Reply("404 Not Found", "none") : LoopbackServer::Reply("200 OK", "hello");
  }};
};

TEST_F(WebRequestTest, EachRequestReportsItsResultOnce) {
  Ask("/a");
  Ask("/missing");
  Hear(QXWebRequest::Create(QXWebRequest::GetRequestConfiguration("nonsense://")));
  Hear(QXWebRequest::Create(QXWebRequest::PostRequestConfiguration(server.Url("/post"), {{"X-Key", "7"}}, "{}", "application/json")));
  EXPECT_THAT(answers, testing::IsEmpty()) << "no request should end before the caller can add its listeners";
  ASSERT_TRUE(Wait(4));
  stage.Step(3);
  ASSERT_EQ(answers.size(), 4);
  std::map<std::string, QXWebRequestResponseData> by;
  for (auto& a : answers) by[a.RequestUrl] = a;
  const auto& good = by[server.Url("/a")];
  EXPECT_TRUE(!good.HasError && good.ResponseCode == 200 && good.TextData() == "hello" && good.CustomData == "/a");
  EXPECT_TRUE(by[server.Url("/missing")].HasError && by[server.Url("/missing")].ResponseCode == 404);
  EXPECT_TRUE(by["nonsense://"].HasError);
  EXPECT_THAT(seen, testing::Contains(testing::AllOf(HasSubstr("POST /post"), HasSubstr("X-Key: 7"), HasSubstr("Content-Type: application/json"), testing::EndsWith("{}"))));
}

TEST_F(WebRequestTest, SixRequestsRunWhileTheOthersWait) {
  server.holdBack = 1;
  std::vector<std::shared_ptr<QXWebRequest>> requests;
  for (int i = 0; i < 8; ++i) requests.push_back(Ask("/" + std::to_string(i)));
  // Request 7 lies beyond the first six and request 0 among them. A stopped request reports
  // nothing, so 8 - 2 = 6 answers remain, /1 to /6.
  requests[7]->StopRequest();
  requests[0]->StopRequest();
  stage.Step(3);
  server.holdBack = 0;
  server.release = true;
  ASSERT_TRUE(Wait(6));
  stage.Step(5);
  std::vector<std::string> answered;
  for (auto& a : answers) answered.push_back(a.CustomData);
  EXPECT_THAT(answered, testing::UnorderedElementsAre("/1", "/2", "/3", "/4", "/5", "/6"));
}

TEST_F(WebRequestTest, AStoppedRequestMakesRoomForAnother) {
  server.holdBack = 1 << 20;
  std::vector<std::shared_ptr<QXWebRequest>> hanging;
  for (int i = 0; i < 6; ++i) hanging.push_back(Ask("/" + std::to_string(i)));
  // This needs a server of its own, as holdBack on the first one would delay its answer too.
  LoopbackServer quick([](auto&) { return LoopbackServer::Reply("200 OK", "quick"); });
  Hear(QXWebRequest::Create(QXWebRequest::GetRequestConfiguration(quick.Url("/"))));
  stage.Run(1);
  EXPECT_EQ(answers.size(), 0);
  hanging[3]->StopRequest();
  ASSERT_TRUE(Wait(1));
  EXPECT_EQ(answers[0].TextData(), "quick");
}

TEST_F(WebRequestTest, AnUnansweredRequestDoesNotBlockTheNextGame) {
  struct Asker : Component {
    NAMED(Asker, Component, "Test.Asker")
   public:
    WebQuestion question;
  };
  server.holdBack = 1 << 20;
  stage.Add("Asker")->Add<Asker>()->question.Ask(QXWebRequest::GetRequestConfiguration(server.Url("/slow")), [](auto&) {});
  stage.Step(3);
  // Ends the game while the question is still open. The request after it must get its answer all
  // the same.
  Loop::Reset();
  server.holdBack = 0;
  Ask("/next");
  EXPECT_TRUE(Wait(1));
}

TEST_F(WebRequestTest, AStalledRequestFailsAfterThreeAttempts) {
  server.holdBack = 1 << 20;
  Ask("/silent");
  // The checks fit limits of 8, 12 and 16 seconds for the three attempts: restarts at 8 and 20,
  // before 7.9 + 12.5 = 20.4, and the failure at 36, between 35.4 and 36.9.
  stage.Run(7.9f);
  EXPECT_THAT(restarts, ElementsAre());
  stage.Run(12.5f);
  EXPECT_THAT(restarts, ElementsAre(1, 2));
  stage.Run(15);
  EXPECT_THAT(answers, testing::IsEmpty());
  stage.Run(1.5f);
  ASSERT_EQ(answers.size(), 1);
  EXPECT_TRUE(answers[0].HasError);
  EXPECT_EQ(answers[0].ErrorMessage, "no progress for 16 seconds");
  EXPECT_EQ(answers[0].CustomData, "/silent");
}

TEST_F(WebRequestTest, TestersChooseTheRegion) {
  stage.Device().installation = Installation::Developer;
  Ask("/?a=1");
  QXBaseTestModeDataManager stored(true);
  stored.SetForcedRegion(QXBaseTestModeForcedRegion::GB);
  QXBaseTestMode::Instance().Initialize();
  Ask("/?a=1");
  ASSERT_TRUE(Wait(2));
  // The region goes before the parameters already there. The space after each address ends it in
  // the request line, so a further parameter would not match.
  EXPECT_THAT(seen, testing::UnorderedElementsAre(HasSubstr("GET /?a=1 "), HasSubstr("GET /?forcedregion=gb&a=1 ")));
}

TEST(WebTextTest, ParametersAreAddedToAddresses) {
  using Utils = QXWebRequestUtils;
  // Added parameters come first in the given order and replace old ones of the same name: the new
  // y ousts y=2, and x=1 follows. The fragment stays last, and an empty address stays empty.
  const struct { std::string url; UrlParameters add; std::string result; } cases[] = {
      {"https://a.b/c?x=1&y=2#top", {{"y", "ä&"}, {"q", "a b"}}, "https://a.b/c?y=%C3%A4%26&q=a b&x=1#top"},
      {"c?x=a+b%26", {{"n", "1"}}, "c?n=1&x=a%20b%26"},
      {"https://a.b", {{"n", "1"}}, "https://a.b?n=1"},
      {"https://a.b?x", {}, "https://a.b?x"},
      {"", {{"n", "1"}}, ""},
  };
  for (auto& c : cases) EXPECT_EQ(Utils::AddParametersToUrl(c.url, c.add), c.result);
  EXPECT_EQ(Utils::DictionaryToJSONString({}), "{}");
  EXPECT_EQ(Utils::DictionaryToJSONString({{"a", "x\"y"}, {"b", 2}, {"c", {}}}), R"({"a":"x\"y","b":2,"c":""})");
}

TEST(WebTextTest, InvalidFormTextIsRefusedCompletely) {
  URLEncoder data;
  std::string value;
  // Empty text is accepted here and keeps what was loaded before, as the colour is still found.
  // URLEncodedData refuses it, as the last check shows.
  EXPECT_TRUE(data.Load("name=Duck&colour=dark+red%21") && data.Load(""));
  EXPECT_TRUE(data.TryGetValue("colour", value));
  EXPECT_EQ(value, "dark red!");
  data.Set("name", "a&b=c");
  EXPECT_EQ(data.ToString(), "name=a%26b%3Dc&colour=dark+red!");
  for (auto* bad : {"x", "=1", "a=b=c", "a=1&"}) {
    // A refused text must also clear older entries, and a=1& must not leave its good first pair
    // behind.
    data.Set("old", "1");
    EXPECT_FALSE(data.Load(bad)) << bad;
    EXPECT_TRUE(data.ToDictionary().empty());
  }
  EXPECT_FALSE(URLEncodedData().Load(""));
}

}  // namespace
