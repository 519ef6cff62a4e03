/*
 * Talks to the web page program through WebPageHost: commands go out as lists of words, and
 * replies, events and pictures come back while the test waits. A small local server supplies the
 * pages, among them a form, a download and a request that fails. Hear() waits for messages and
 * records messages and load events on the way; Answers() builds on it, and WillShow() looks at
 * pictures instead. Since the program works on its own, tests wait for a sign of each result
 * before they go on.
 */
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <functional>

#include "../data/LoopbackServer.h"
#include "HiddenDisplay.h"
#include "engine/drawing/Picture.h"
#include "engine/play/Stage.h"
#include "engine/web/WebPageHost.h"

namespace engine {
namespace {

/// Tests the separate program that shows web pages, also with hostile pages.
struct WebHelperTest : testing::Test {
  void SetUp() override {
    if (!display.ready || !WebPageHost::IsAvailable()) GTEST_SKIP() << "there is no Xvfb here, or no library for web pages";
    setenv("no_proxy", "127.0.0.1", 1);
    // The browser's files go into the stage's folder instead of the real home, where the last test
    // looks for downloads. This must be set before the program starts, as it inherits the
    // environment.
    setenv("HOME", stage.DataFolder().c_str(), 1);
    host = WebPageHost::Start();
    ASSERT_TRUE(host);
    host->Send({"size", "400", "300", "1"});
  }
  void TearDown() override { home.empty() ? unsetenv("HOME") : setenv("HOME", home.c_str(), 1); }
  /// Waits for a message that begins with `what` and contains `about`. Returns false after 20 seconds, or if the program has ended.
  bool Hear(const std::string& what, const std::string& about = "") {
    // Messages that don't match are used up, so calls have to follow the order in which messages
    // are expected. Those behind the match stay for the next call.
    for (int i = 0; i < 4000 && !host->IsGone(); ++i, usleep(5000))
      while (const auto words = host->Receive()) {
        if (words->at(0) == "message") messages.push_back(words->at(1));
        if (words->at(0) == "started" || words->at(0) == "finished" || words->at(0) == "failed") loads += words->at(0) + " ";
        if (words->at(0) == what && (about.empty() || std::ranges::any_of(*words, [&](auto& w) { return w.find(about) != w.npos; }))) return true;
      }
    return false;
  }
  /// Runs a script in the page. Returns true if its result contains `answer`.
  bool Answers(const std::string& script, const std::string& answer) {
    // Results without the answer are passed over, so a wrong result returns false only after the
    // full wait.
    host->Send({"script", "q", script});
    return Hear("result", answer);
  }

  /// Returns true as soon as the page's picture fulfils the condition, or false after 20 seconds.
  bool WillShow(const std::function<bool(const Pixels&)>& what) {
    for (int i = 0; i < 400; ++i, usleep(50000)) {
      // The width is 0 until there is a picture, so `what` may look at pixels without checking for
      // an empty one.
      const Pixels seen = host->Frame();
      if (seen.width > 0 && what(seen)) return true;
    }
    return false;
  }

  // Read when the fixture is built, before SetUp() replaces HOME. An empty text stands for a
  // variable that wasn't set.
  std::string home = getenv("HOME") ? getenv("HOME") : "";
  Stage stage;
  HiddenDisplay display;
  // Paths are compared by their beginning, and any other path gets the red page. Its link is 300
  // high and fills the view, so a tap in the middle hits it. The form's cookie has a Max-Age
  // because a cookie without one would end with the browser's session.
  LoopbackServer server{[](const std::string& request) {
    if (request.starts_with("GET /file")) return LoopbackServer::Reply("200 OK", "MZ", "Content-Type: application/octet-stream\r\nContent-Disposition: attachment; filename=evil.exe\r\n");
    if (request.starts_with("GET /cut")) return std::string();
    if (request.starts_with("GET /form"))
      return LoopbackServer::Reply("200 OK", R"(<title>Form</title><body style="margin:0"><select id=s style="display:block;width:200px;height:40px"><option>One<option>Two<option>Three</select>
        <input id=c type=color value="#00ff00" style="display:block;width:200px;height:40px">)", "Content-Type: text/html\r\nSet-Cookie: visits=1; Max-Age=1000\r\n");
    return LoopbackServer::Reply("200 OK", R"(<title>Page</title><body style="margin:0;background:#f00"><a id=a href="vesk://buy?what=hat" style="display:block;height:300px">.</a>
      <a id=d href="/file" download="evil.exe">.</a>)", "Content-Type: text/html\r\n");
  }};
  std::vector<std::string> messages;
  std::string loads;
  std::unique_ptr<WebPageHost> host;
};

TEST_F(WebHelperTest, PagesAreShownAndCanSendMessages) {
  host->Send({"load", server.Url("/")});
  ASSERT_TRUE(Hear("finished", "200"));
  ASSERT_TRUE(Hear("frame"));
  Pixels seen = host->Frame();
  // The first picture may still be blank. White has 255 as its green value and the red page 0, so
  // this waits up to two seconds for the page's own colour.
  for (int i = 0; i < 100 && (seen.width != 400 || seen.At(200, 150)[1] != 0); ++i, seen = host->Frame()) usleep(20000);
  ASSERT_EQ(std::pair(seen.width, seen.height), std::pair(400, 300));
  EXPECT_EQ(std::vector(seen.At(200, 150), seen.At(200, 150) + 4), (std::vector<std::uint8_t>{255, 0, 0, 255}));
  host->Send({"tap", "200", "150"});
  EXPECT_TRUE(Hear("message", "vesk://buy?what=hat"));
  EXPECT_TRUE(Answers("document.title", "Page")) << "the page should stay open after its message";
}

// Drop-down lists must be drawn into the page. Otherwise, the browser would open them anywhere on the desktop.
TEST_F(WebHelperTest, ChoicesAreShownInThePage) {
  host->Send({"load", server.Url("/form")});
  ASSERT_TRUE(Hear("finished", "200"));
  // True if the green colour field is seen. An open list of choices covers it.
  const auto hasField = [](const Pixels& seen) { return seen.At(20, 60)[0] == 0 && seen.At(20, 60)[1] == 255; };
  const auto hasChoices = [&](const Pixels& seen) { return !hasField(seen); };
  ASSERT_TRUE(WillShow(hasField));
  host->Send({"tap", "50", "20"});
  EXPECT_TRUE(WillShow(hasChoices));
  // This must hit the second choice, so it depends on where the open list's rows lie.
  host->Send({"tap", "50", "90"});
  EXPECT_TRUE(Answers("document.getElementById('s').value", "Two"));
  EXPECT_TRUE(WillShow(hasField));
  host->Send({"tap", "50", "20"});
  EXPECT_TRUE(WillShow(hasChoices));
  host->Send({"tap", "390", "290"});
  EXPECT_TRUE(WillShow(hasField)) << "a tap beside the choices should close them";
  EXPECT_TRUE(Answers("document.getElementById('s').value", "Two"));
  host->Send({"tap", "50", "60"});
  // The tap on the colour field must neither change its value nor stop the page from answering.
  EXPECT_TRUE(Answers("document.getElementById('c').value", "#00ff00"));
  host->Send({"script", "x", "window.close()"});
  EXPECT_TRUE(Hear("closed"));
}

TEST_F(WebHelperTest, APageThatFailsIsNotReportedAsShown) {
  for (auto* path : {"/", "/cut", "/"}) {
    host->Send({"load", server.Url(path)});
    EXPECT_TRUE(Hear(path == std::string("/cut") ? "failed" : "finished"));
    // The script joins two parts, so the whole answer appears in its result but not in its own
    // text.
    EXPECT_TRUE(Answers("'still ' + 'there'", "still there"));
    usleep(300000);  // until the browser has shown its own error page
  }
  // A second "finished" after "failed" would mean that the browser's error page was taken for the
  // wanted one.
  EXPECT_EQ(loads, "started finished started failed started finished ");
}

TEST_F(WebHelperTest, CookiesStayUntilTheyAreCleared) {
  const auto open = [&] {
    host.reset();
    host = WebPageHost::Start();  // while the old host's program is still ending
    host->Send({"load", server.Url("/")});
    EXPECT_TRUE(Hear("finished", "200"));
  };
  host->Send({"load", server.Url("/form")});
  ASSERT_TRUE(Hear("finished", "200"));
  open();
  EXPECT_TRUE(Answers("document.cookie", "visits=1"));
  // The host is closed right after this command, so the program must carry it out before it ends.
  host->Send({"cookies"});
  open();
  // The brackets are needed because Hear() takes an empty text as a match for anything.
  EXPECT_TRUE(Answers("'[' + document.cookie + ']'", "[]")) << "cookies should be cleared even if the page is closed immediately";
}

TEST_F(WebHelperTest, AHostilePageCanDoNoHarm) {
  host->Send({"load", "file:///etc/passwd"});
  EXPECT_TRUE(Hear("failed", "/etc/passwd"));
  host->Send({"load", server.Url("/")});
  ASSERT_TRUE(Hear("finished", "200"));
  for (auto* address : {"file:///etc/passwd", "mailto:a@b"}) {
    host->Send({"script", "x", std::string("location.href = '") + address + "'"});
    // Waits until the script has run, so that the next address doesn't overtake it.
    Hear("result");
  }
  EXPECT_TRUE(Answers("document.title", "Page"));
  // The timer lets the script return "set" before the deed starts. Otherwise, a dialog such as
  // alert() could hold back the very answer the test waits for.
  for (auto* deed : {"document.getElementById('d').click()", "location.href = '/file'", "window.open('/file')", "alert(1)", "confirm(1)", "prompt(1)", "print()"})
    EXPECT_TRUE(Answers(std::string("setTimeout(() => {") + deed + "}, 0); 'set'", "set")) << deed;
  usleep(500000);
  EXPECT_TRUE(Answers("document.title", "Page"));
  // The server and the link both name the download evil.exe, so any trace of it would show in this
  // folder.
  for (auto& file : std::filesystem::recursive_directory_iterator(stage.DataFolder())) EXPECT_EQ(file.path().string().find("evil"), std::string::npos) << file.path();
  host->Send({"script", "x", "for (;;);"});  // the page hangs, but the game doesn't wait for it
  host->Send({"nonsense"});
  host.reset();
}

}  // namespace
}  // namespace engine
