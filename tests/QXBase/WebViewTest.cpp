#include <gmock/gmock.h>

#include "FakeBrowser.h"
#include "QXBase/QXBase.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXBase/webview/QXBaseWebViewOrientationHelper.h"
#include "QXBase/webview/QXBaseWebViewOverlay.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"
#include "engine/web/WebPage.h"

namespace QX::Base {
namespace {

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using View = QXBaseWebView;

struct WebViewTest : testing::Test {
  WebViewTest() {
    QX::Vesk::RegisterGame();
    QXLogger::Enable("Test");
    QXBase::Instance();
    FakeBrowser::Use();
    View::OnWebViewOpened.Add(this, &WebViewTest::Opened);
    View::OnWebViewPageStarted.Add(this, &WebViewTest::Started);
    View::OnWebViewPageLoaded.Add(this, &WebViewTest::Loaded);
    View::OnWebViewErrorReceived.Add(this, &WebViewTest::Failed);
    View::OnWebViewClosed.Add(this, &WebViewTest::Closed);
    View::OnURLOpenedInBrowser.Add(this, &WebViewTest::Browser);
    View::OnWebViewMessageReceived.Add(this, &WebViewTest::Message);
  }
  // The events are static and their listeners point to this fixture, so they must be dropped
  // before it is gone.
  ~WebViewTest() override { View::ResetStatics(); }
  void Opened(std::string url) { notes.push_back("opened " + url); }
  void Started(std::string url) { notes.push_back("started " + url); }
  void Loaded(std::string url) { notes.push_back("loaded " + url); }
  void Failed(std::string url) { notes.push_back("failed " + url); }
  void Browser(std::string url) { notes.push_back("browser " + url); }
  void Message(std::string, std::string path, View::Arguments) { notes.push_back("message " + path); }
  void Closed(std::string url) {
    notes.push_back("closed " + url);
    // Opening a page from inside the closed event works only if the view is already free when it
    // reports. The exchange empties then first, so the second page's own closing doesn't open a
    // third.
    if (!then.empty()) View::OpenWebView(std::exchange(then, ""));
  }
  std::vector<std::string> TakeNotes() { return std::exchange(notes, {}); }
  void Say(FakeBrowser::Words words) {
    FakeBrowser::Say(std::move(words));
    stage.Step(2);
  }
  Stage stage;
  std::vector<std::string> notes;
  std::string then;
};

TEST_F(WebViewTest, OnlyOnePageIsOpenAtATime) {
  EXPECT_TRUE(View::OpenWebView("http://a"));
  EXPECT_FALSE(View::OpenWebView("http://b"));
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("WebView is already in use")));
  View::OpenPageInCurrentWebView("http://c");  // waits, as the browser hasn't sent its name yet
  stage.Step(3);
  EXPECT_THAT(FakeBrowser::TakeTold(), ElementsAre("menu 1", "agent Browser/1/brollo-org.vesk.ostrel-1.0.0", "load http://c"));
  Say({"started", "http://c"});
  Say({"finished", "200", "http://c"});
  Say({"failed", "7", "http://d"});
  then = "http://e";
  Say({"message", "vesk://home"});
  EXPECT_THAT(TakeNotes(), ElementsAre("opened http://a", "started http://c", "loaded http://c", "failed http://d", "closed http://c", "opened http://e",
                                       "message home"));
  EXPECT_THAT(FakeBrowser::TakeTold(), ElementsAre("menu 1", "agent Browser/1/brollo-org.vesk.ostrel-1.0.0", "load http://e")) << "the browser's name should be known from now on";
  FakeBrowser::last->gone = true;
  stage.Step(2);
  EXPECT_THAT(TakeNotes(), ElementsAre("closed http://e"));
  EXPECT_FALSE(FakeBrowser::last);
  // Without an open page both calls must do nothing, and the callback is not called.
  bool answered = false;
  View::EvaluateJavaScript("1", [&](auto&) { answered = true; });
  View::ReloadCurrentPage();
  EXPECT_FALSE(answered);
}

TEST_F(WebViewTest, PagesThatCannotBeShownOpenInTheBrowser) {
  WebPageHost::Use(nullptr);
  unsetenv("DISPLAY");
  unsetenv("WAYLAND_DISPLAY");
  // Each call returns false, as no page is shown in the game. Only the https address is handed on
  // as it is; the other three lead to a single about:blank between them and never to their own
  // text.
  for (auto* url : {"https://a", "file:///etc/passwd", "javascript:1", "page:../../x"}) EXPECT_FALSE(View::OpenWebView(url));
  EXPECT_THAT(stage.Device().openedUrls, ElementsAre("https://a", "about:blank"));
  WebPageHost::Use([]() -> std::unique_ptr<WebPageHost> { return nullptr; });  // the program for web pages doesn't start
  notes.clear();
  EXPECT_FALSE(View::OpenWebView("https://b"));
  EXPECT_THAT(TakeNotes(), ElementsAre("browser https://b"));
  FakeBrowser::Use();
  // The failed start must not leave the view in use, so the next page can open once a host is
  // there again.
  stage.Step();
  EXPECT_TRUE(View::OpenWebView("https://c"));
}

TEST_F(WebViewTest, APageClosesIfItsProgramStaysSilent) {
  FakeBrowser::Use(false);
  View::OpenWebView("http://a");
  // The time limit is checked from both sides: still open after 9 seconds, closed after 9 + 2 =
  // 11.
  stage.Run(9);
  EXPECT_THAT(TakeNotes(), ElementsAre("opened http://a"));
  stage.Run(2);
  EXPECT_THAT(TakeNotes(), ElementsAre("closed http://a"));
  EXPECT_THAT(FakeBrowser::TakeTold(), Not(Contains(HasSubstr("load"))));
}

TEST_F(WebViewTest, ASlowPageShowsALoadingSign) {
  auto config = std::make_shared<QXBaseWebViewConfig>();
  config->LoadingIndicatorText = "Wird geladen …";
  for (bool wanted : {true, false}) {
    config->ShowLoadingIndicator = wanted;
    View::OpenCustomizedWebView("http://a", config);
    stage.Step(2);
    const auto* overlay = Scenes::FindAny<QXBaseWebViewOverlay>();
    // The ellipsis of the configured text is cut off, and the sign adds its own changing number of
    // dots, here the first one.
    EXPECT_EQ(overlay->backgroundLoadingIndicator->loadingText->text, "Wird geladen.");
    EXPECT_FALSE(overlay->spinner->IsActive());
    Say({"started", "http://a"});
    // The background sign goes as soon as the page starts, whatever the setting. The spinner takes
    // over until the page has finished, but only if the configuration asks for it.
    EXPECT_EQ(overlay->spinner->IsActive(), wanted);
    EXPECT_FALSE(overlay->backgroundLoadingIndicator->IsActive());
    Say({"finished", "200", "http://a"});
    EXPECT_FALSE(overlay->spinner->IsActive());
    Say({"message", "vesk://home"});
  }
}

TEST_F(WebViewTest, PagesMayChangeTheToolbarOnlyWhereAllowed) {
  auto config = std::make_shared<QXBaseWebViewConfig>();
  // Finds the toolbar anew at each call, as the loop below opens a page twice. The pair holds
  // whether the back and the forward button are visible.
  const auto shown = [&] {
    const auto* bar = Scenes::FindAny<QXBaseWebViewToolbarCustomVisual>();
    return std::pair(bar->backButton->IsActive(), bar->forwardButton->IsActive());
  };
  config->DisableToolbarForwardButton = true;
  for (bool dynamic : {false, true}) {
    config->DynamicToolbarNavigationButtons = dynamic;
    View::OpenCustomizedWebView("http://a", config);
    stage.Step(3);
    EXPECT_EQ(shown(), std::pair(true, false));
    Say({"message", "vesk://hideNavigationButtons?"});
    EXPECT_EQ(shown(), std::pair(true, false)) << "a slightly different message should be ignored";
    Say({"message", "vesk://hideNavigationButtons"});
    // Without dynamic buttons the message changes nothing, so back stays visible. With them it
    // hides back too.
    EXPECT_EQ(shown(), std::pair(!dynamic, false));
    Say({"message", "vesk://showNavigationButtons"});
    // Where the page may decide, its message also brings up the forward button, although the
    // configuration has disabled it.
    EXPECT_EQ(shown(), std::pair(true, dynamic));
    Say({"message", "vesk://home?now"});
    EXPECT_TRUE(FakeBrowser::last);
    Say({"message", "vesk://home"});
    EXPECT_FALSE(FakeBrowser::last);
  }
}

TEST_F(WebViewTest, ButtonsAndTheBackKeyNavigateBetweenPages) {
  View::OpenWebView("http://a");
  stage.Step(3);
  auto* bar = Scenes::FindAny<QXBaseWebViewToolbarCustomVisual>();
  EXPECT_FALSE(bar->backButton->interactable);
  EXPECT_EQ(bar->backButton->Target()->color, QXBaseWebViewToolbarCustomVisual::DefaultDisabledButtonColor);
  // The first number stands for the way back and the second for the way forward. Both buttons can
  // be used after this, and the commands of the start are thrown away so that only the navigation
  // is compared.
  Say({"history", "1", "1"});
  FakeBrowser::TakeTold();
  bar->forwardButton->Click();
  bar->backButton->Click();
  stage.RunScript("key Back");
  EXPECT_THAT(FakeBrowser::TakeTold(), ElementsAre("forward", "back", "back"));
  Say({"history", "0", "1"});
  // With nothing left to go back to, the Back key closes the page instead of sending a command.
  stage.RunScript("key Back\nwait 0.1");
  EXPECT_FALSE(FakeBrowser::last);

  View::OpenWebView("http://a");
  stage.Step(3);
  stage.RunScript("tap Done\nwait 0.1");
  EXPECT_FALSE(FakeBrowser::last);
}

TEST_F(WebViewTest, NoPageCanKeepItselfOpen) {
  // Each case gives what the page says before the first press and after each press, and the
  // commands expected until it closes. A press first closes an open list, then goes back, but an
  // attempt without effect isn't repeated. In the second case the history grows from 3 to 4 after
  // one back, so the next press closes the page. In the third the list opens again after one
  // unchoose, with the same result.
  const struct { const char* page; std::vector<FakeBrowser::Words> before, afterEachPress; std::vector<std::string> told; } cases[] = {
      {"a page with an open list of choices", {{"history", "1", "0"}, {"choices", "1"}}, {}, {"unchoose", "back"}},
      {"a page that adds to its history", {{"history", "3", "0"}}, {{"history", "4", "0"}}, {"back"}},
      {"a page that opens its list again", {{"history", "0", "0"}, {"choices", "1"}}, {{"choices", "1"}}, {"unchoose"}}};
  for (auto& c : cases) {
    View::OpenWebView("http://a");
    stage.Step(3);
    for (auto& words : c.before) Say(words);
    FakeBrowser::TakeTold();
    // The page has to be gone within five presses. The loop ends early once it is, as the page
    // can't say anything after that.
    for (int presses = 0; presses < 5 && FakeBrowser::last; ++presses) {
      stage.RunScript("key Back\nwait 0.1");
      for (auto& words : c.afterEachPress) Say(words);
    }
    EXPECT_FALSE(FakeBrowser::last) << c.page;
    EXPECT_EQ(FakeBrowser::TakeTold(), c.told) << c.page;
  }
}

TEST_F(WebViewTest, ManyMessagesDoNotBlockTheGame) {
  View::OpenWebView("http://a");
  stage.Step(3);
  // FakeBrowser::Say steps no frames, unlike the fixture's Say, so all 1000 messages are waiting
  // when the single frame below runs.
  for (int i = 0; i < 1000; ++i) FakeBrowser::Say({"message", "vesk://again"});
  notes.clear();
  stage.Step();
  EXPECT_LT(notes.size(), 100u);
  EXPECT_THAT(notes, Contains("message again"));
  // An unknown word, an empty list and a result without its value must do no harm.
  Say({"nonsense"});
  Say({});
  Say({"result"});
  stage.RunScript("tap Done");
  // Cleared after the tap, as the closing may be noted itself. At fewer than 100 messages a frame,
  // hundreds of the 1000 are still waiting at this point, and none of them may come through.
  notes.clear();
  stage.Run(0.5f);
  EXPECT_THAT(notes, IsEmpty()) << "a closed page shouldn't send messages";
}

TEST_F(WebViewTest, AnAddressCanSetTheScreensOrientation) {
  // Names and values are compared without regard to case and after decoding, so %2d is a hyphen
  // and %4c an L. The first of two entries wins, and its value ends at a second equals sign. A
  // number works as well as a name: 2 is Landscape. Only the first question mark begins the
  // parameters, so b?webview-orientation is a different name. The fragment is not cut off, which
  // makes Landscape#top an unknown value with one logged error.
  struct { const char* url; WebViewOrientation wanted; int errors; } cases[] = {
      {"", WebViewOrientation::FollowApp, 0},
      {"http://a?b=1&WebView-Orientation=portrait", WebViewOrientation::Portrait, 0},
      {"http://a?webview%2dorientation=%4candscape=3&webview-orientation=Portrait", WebViewOrientation::Landscape, 0},
      {"http://a?webview-orientation=2", WebViewOrientation::Landscape, 0},
      {"http://a?webview-orientation", WebViewOrientation::FollowApp, 0},
      {"http://a?b?webview-orientation=Portrait", WebViewOrientation::FollowApp, 0},
      {"http://a?webview-orientation=Landscape#top", WebViewOrientation::FollowApp, 1}};
  for (auto& c : cases) {
    EXPECT_EQ(QXBaseWebViewOrientationHelper::GetWebViewOrientationFromUrl(c.url), c.wanted) << c.url;
    EXPECT_EQ(stage.TakeLog().size(), size_t(c.errors)) << c.url;
  }
  View::OpenWebView("http://a?webview-orientation=portrait");
  stage.Run(1);
  EXPECT_EQ(stage.Device().Orientation(), ScreenOrientation::Portrait);
  stage.Device().screen = {1400, 700};
  EXPECT_EQ(stage.Device().Orientation(), ScreenOrientation::LandscapeLeft) << "the user has changed the window's shape";
  // Back to a wide screen, so that the next part starts in landscape again.
  stage.Device().screen = {1280, 720};
  Say({"message", "vesk://home"});
  stage.Run(1);
  EXPECT_EQ(stage.Device().Orientation(), ScreenOrientation::LandscapeLeft);
  // If the page is closed before the screen has turned, the screen stays as it is.
  FakeBrowser::TakeTold();
  View::OpenWebView("http://a?webview-orientation=portrait");
  // Three frames are too few for the screen to turn. The address is sent only after the turn, so a
  // page closed now has never been loaded.
  stage.Step(3);
  stage.RunScript("key Back");
  stage.Run(1);
  EXPECT_EQ(stage.Device().Orientation(), ScreenOrientation::LandscapeLeft);
  EXPECT_THAT(FakeBrowser::TakeTold(), Not(Contains(HasSubstr("load"))));
}

// Pages are drawn at most 4096 pixels wide, and stretched on larger screens. Taps must still hit the right spot.
TEST_F(WebViewTest, PagesFillLargeScreens) {
  stage.Device().screen = {5120, 2880};
  stage.Step();
  View::OpenWebView("http://a");
  stage.Run(1);
  const Rect page = Scenes::FindAll<WebPage>().at(0)->Get<UIRect>()->ScreenRect();
  // The browser gets its size as words, with the width at 1 and the height at 2.
  const float width = std::stof(FakeBrowser::last->size.at(1)), height = std::stof(FakeBrowser::last->size.at(2));
  EXPECT_LE(width, 4096);
  EXPECT_NEAR(width / height, page.width / page.height, 0.01f);
  FakeBrowser::TakeTold();
  // The screen counts y from the bottom and the browser from the top, so a quarter of the way up
  // becomes three quarters of the way down. For a page 4096 wide, x would be 3072.
  stage.Tap({page.x + page.width * 0.75f, page.y + page.height * 0.25f});
  float x = 0, y = 0;
  const std::string tap = FakeBrowser::TakeTold().at(0);
  ASSERT_EQ(std::sscanf(tap.c_str(), "tap %f %f", &x, &y), 2) << tap;
  EXPECT_NEAR(x, width * 0.75f, 2);
  EXPECT_NEAR(y, height * 0.75f, 2);
  // The browser refuses mail addresses. The game opens them instead, but only one for each tap.
  Say({"refused", "mailto:help@a"});
  Say({"refused", "mailto:help@b"});
  EXPECT_THAT(stage.Device().openedUrls, ElementsAre("mailto:help@a"));
  Say({"closed"});
  EXPECT_FALSE(FakeBrowser::last);
}

TEST_F(WebViewTest, MessagesAreReadWithTheirArguments) {
  std::string path;
  // The path loses its last slash. An entry without an equals sign, like b, is left out, and a
  // value begins after the first one, so c is x=y. Names are decoded too: %64 is d. A plus sign
  // becomes a space.
  const auto arguments = WebPage::ReadArguments("vesk://news/Tap/?a=1%202&b&c=x=y&%64=+", path);
  EXPECT_EQ(path, "news/Tap");
  EXPECT_EQ(arguments, (WebPage::Arguments{{"a", "1 2"}, {"c", "x=y"}, {"d", " "}}));
}

TEST_F(WebViewTest, APhonesLoadingSignFollowsThePage) {
  auto& device = stage.Device();
  device.system = OperatingSystem::Android;
  auto config = std::make_shared<QXBaseWebViewConfig>();
  config->CustomAndroidLoadingIndicator = true;
  config->LoadingIndicatorText = "One moment...";
  View::OpenCustomizedWebView("http://a", config);
  // Joins the plugin calls made since the last look into one text, with the first argument only,
  // and empties the list.
  const auto calls = [&] {
    std::string all;
    for (auto& call : std::exchange(device.pluginCalls, {})) all += call.function + (call.arguments.empty() ? "" : " " + call.arguments[0]) + ";";
    return all;
  };
  std::string dots;
  auto* words = Scenes::FindAny<QXBaseWebViewBackgroundLoadingIndicator>();
  // The digits count the dots after the words. The three configured dots are cut off, and the sign
  // goes through 1, 2, 3 and 0 instead, one step in each 0.35 seconds, before it begins again.
  for (int i = 0; i < 5; ++i, stage.Run(0.35f)) {
    if (!i) stage.Step(2);
    dots += std::to_string(words->loadingText->text.size() - std::string("One moment").size());
  }
  EXPECT_EQ(dots, "12301");
  EXPECT_EQ(calls(), "") << "no page should be loading yet";
  Say({"started", "http://a"});
  EXPECT_FALSE(words->IsActive());
  // The phone's own sign gets the text as configured, with its dots, and takes the place of the
  // sign in the game.
  EXPECT_EQ(calls(), "ShowLoadingIndicator One moment...;");
  // A pause hides the sign, and the return shows it again because the page is still loading.
  QXBaseWebViewHelperAndroid::HandleOnApplicationPause(true);
  QXBaseWebViewHelperAndroid::HandleOnApplicationPause(false);
  EXPECT_EQ(calls(), "HideLoadingIndicator;ShowLoadingIndicator One moment...;");
  Say({"finished", "200", "http://a"});
  QXBaseWebViewHelperAndroid::HandleOnApplicationPause(true);
  QXBaseWebViewHelperAndroid::HandleOnApplicationPause(false);
  // A finished page must not get its sign back after a pause, so a single hide is expected for all
  // three steps.
  EXPECT_EQ(calls(), "HideLoadingIndicator;");
}

}  // namespace
}  // namespace QX::Base
