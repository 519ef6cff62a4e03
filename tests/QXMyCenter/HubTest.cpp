/*
 * Walks through the grown-ups' area as a user would, from the open button and its gate to the
 * services, web pages and news behind it. Tests act through scripted taps and keys or by
 * publishing events with Tell, then look at the screen objects, the preferences, the opened
 * addresses and the log. Start builds the whole interface, and Restart does so again on the same
 * stage to imitate another run of the game. Input::MultiTouch is checked along the way, because
 * open screens switch it off and have to give it back.
 */
#include <gmock/gmock.h>

#include "../QXBase/FakeBrowser.h"
#include "../QXBase/Gate.h"
#include "../QXBase/MakersServices.h"
#include "../RealTime.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/legal/QXBasePrivacyPolicyController.h"
#include "QXBase/legal/QXPrivacyPolicyPopupUI.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXGameSettings/QXGameSettings.h"
#include "QXGameSettings/QXGameSettingsProxy.h"
#include "QXMyCenter/QXMyCenter.h"
#include "QXMyCenter/QXMyCenterUI.h"
#include "QXMyCenter/news/QXMyCenterNewsPage.h"
#include "QXMyCenter/services/AboutUsOverlay.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/platform/Input.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "engine/ui/Controls.h"

namespace QX::MyCenter {
namespace {

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

// The event type is named by the caller, while the payload types are deduced and passed by value.
// That is why lambdas are wrapped in std::function before they are handed over.
template <class E, class... P> void Tell(P... p) { QXBaseEventAggregator::GetEvent<E>().Publish(p...); }

/// Starts the grown-ups' area, with a simulated browser.
struct HubTest : testing::Test {
  HubTest() {
    QX::Vesk::RegisterGame();
    Start();
  }
  // Kept apart from the constructor so that Restart can use it, and because ASSERT_TRUE only works
  // in functions that return void. A failed assertion leaves Start alone, not a test that called
  // Restart.
  void Start() {
    FakeBrowser::Use();
    QXBase::Instance().LaunchUtilitiesAndModules();
    ASSERT_TRUE(stage.RunUntil([] { return Scenes::FindAny<QXMyCenterUI>(Inactive::Include); }));
    stage.Run(0.2f);
    QXMyCenter::ShowMyCenterInstantly();
    QXBaseEventAggregator::GetEvent<OnServiceOpened>().Subscribe(this, &HubTest::Opened);
    QXBaseEventAggregator::GetEvent<OnServiceClosed>().Subscribe(this, &HubTest::Closed);
    QXLogger::Enable("Test");
    stage.TakeLog();
  }
  // Unload drops the loaded preferences but not the saved ones, so the next Start reads what the
  // previous run stored. The stage and its screen size are kept too.
  void Restart() {
    Loop::Reset();
    Preferences::Unload();
    Start();
  }
  // The touch mode is noted at the moment of the event. "+AboutUs one" thus means that multi-touch
  // was already off when the service reported its opening.
  void Opened(std::string name) { notes.push_back("+" + name + (Input::MultiTouch() ? " many" : " one")); }
  void Closed(std::string name) { notes.push_back("-" + name + (Input::MultiTouch() ? " many" : " one")); }
  std::vector<std::string> TakeNotes() { return std::exchange(notes, {}); }
  void Play(const std::string& script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  // Passes the gate with the right answer. A failed assertion only ends Enter, so the calling test
  // goes on.
  void Enter() {
    Play("tap OpenButton");
    AnswerGate(stage, true);
    ASSERT_TRUE(IsOpen());
  }
  // Only the full-screen overlay is switched on and off. The QXMyCenterUI itself has to be in the
  // scene, as the result of the search isn't checked.
  static bool IsOpen() { return Scenes::FindAny<QXMyCenterUI>()->fullScreenOverlay->IsActive(); }
  static std::vector<std::string> Services() {
    std::vector<std::string> names;
    for (auto& service : Scenes::FindAny<QXMyCenterUI>()->secondaryServiceObjectController->ServiceObjects()) names.push_back(service.ID);
    return names;
  }
  Stage stage;
  std::vector<std::string> notes;
};

TEST_F(HubTest, OnlyGrownUpsEnter) {
  Play("tap OpenButton");
  EXPECT_TRUE(QXBase::IsOnScreen());
  AnswerGate(stage, false);
  EXPECT_FALSE(IsOpen());
  EXPECT_FALSE(QXBase::IsOnScreen());
  // Leaving the gate with the Back key has to clear the screen and restore multi-touch, just as a
  // wrong answer clears the screen.
  Play("tap OpenButton\nwait 0.5\nkey Back\nwait 0.1");
  EXPECT_FALSE(QXBase::IsOnScreen());
  EXPECT_TRUE(Input::MultiTouch());
  Enter();
  EXPECT_FALSE(Input::MultiTouch());
  Play("key Back\nwait 0.1");
  EXPECT_FALSE(IsOpen());
  EXPECT_TRUE(Input::MultiTouch());
  EXPECT_FALSE(QXBase::IsOnScreen());
  EXPECT_THAT(stage.TakeLog(), IsEmpty());
}

TEST_F(HubTest, ServicesAreAddedInOrderAndRemoved) {
  EXPECT_THAT(Services(), ElementsAre("AboutUs", "QXGameSettings", "Support"));
  const auto rect = [&] { return stage.Add("Offer")->Add<UIRect>(); };
  int taps = 0;
  // The number decides the position: 20 puts News between the settings and Support, and 1 puts
  // First at the front.
  Tell<OnSecondaryServiceInitialized>("News", 20, rect(), std::function<void()>([&] { ++taps; }));
  Tell<OnCustomSecondaryServiceInitialized>("First", 1, rect());
  // An ID that is already in the list is refused with one log line. AboutUs keeps its old place,
  // although the order 0 would have put it before First.
  Tell<OnSecondaryServiceInitialized>("AboutUs", 0, rect(), std::function<void()>());
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("A service with the ID: AboutUs already exists in My Center.")));
  EXPECT_THAT(Services(), ElementsAre("First", "AboutUs", "QXGameSettings", "News", "Support"));
  auto* area = Scenes::FindAny<QXMyCenterUI>()->secondaryServiceObjectController.Get();
  // The order of the scene objects has to match the list, since it determines where the buttons
  // appear. News is at index 3 in both.
  EXPECT_EQ(area->ServiceObjects()[3].ObjectTransform->Owner().SiblingIndex(), 3);
  // Removing AboutUs a second time, or an unknown name, does nothing and logs nothing. After the
  // removal the ID is free again, and 99 puts the new AboutUs at the end.
  for (auto* name : {"AboutUs", "AboutUs", "Nobody"}) Tell<OnServiceRemovalRequested>(name);
  Tell<OnCustomSecondaryServiceInitialized>("AboutUs", 99, rect());
  EXPECT_THAT(Services(), ElementsAre("First", "QXGameSettings", "News", "Support", "AboutUs"));

  Enter();
  // Index 2 is News by now, so its callback raises taps from 0 to 1.
  area->ServiceObjects()[2].ObjectTransform->Get<Button>()->Click();
  EXPECT_EQ(taps, 1);
  // Unloading while the area is open must also give back multi-touch and the screen.
  QXMyCenter::Instance().UnloadMyCenter();
  EXPECT_TRUE(Input::MultiTouch());
  EXPECT_FALSE(QXBase::IsOnScreen());
  QXMyCenter::ShowMyCenter();
  // While the area is unloaded, showing it and adding a service are ignored without a log line.
  // Launch then starts from the built-in services, so Late, First and News are all absent.
  Tell<OnCustomSecondaryServiceInitialized>("Late", 1, rect());
  QXMyCenter::Instance().Launch();
  EXPECT_THAT(Services(), ElementsAre("AboutUs", "QXGameSettings", "Support")) << "all services should be added again";
  EXPECT_THAT(stage.TakeLog(), IsEmpty());
}

TEST_F(HubTest, EachScreenReturnsWhenTheNextOneCloses) {
  Enter();
  Play("tap AboutUsButtonContent\nwait 0.1");
  EXPECT_FALSE(IsOpen());
  // The first Back closes only what Version opened. Otherwise Privacy, which is on the screen
  // behind it, couldn't be tapped afterwards.
  Play("tap Version\nwait 0.1\nkey Back\nwait 0.1\ntap Privacy\nwait 0.1");
  ASSERT_TRUE(FakeBrowser::last);
  // No backend data has arrived in this test, so the page comes from a local file.
  EXPECT_THAT(FakeBrowser::TakeTold(), Contains(HasSubstr("load file://")));
  Play("key Back\nwait 0.1");
  EXPECT_FALSE(FakeBrowser::last);
  EXPECT_TRUE(Scenes::FindAny<AboutUsOverlay>());
  Play("key Back\nwait 0.1");
  EXPECT_FALSE(Scenes::FindAny<AboutUsOverlay>());
  EXPECT_TRUE(IsOpen());
  EXPECT_THAT(TakeNotes(), ElementsAre("+AboutUs one", "-AboutUs many"));
  // The second round shows that closing the page leaves nothing behind that would keep Support
  // from opening again.
  for (int i = 0; i < 2; ++i) {
    Play("tap MyCenterSupportButtonContent\nwait 0.1");
    ASSERT_TRUE(FakeBrowser::last);
    EXPECT_FALSE(IsOpen());
    Play("tap Done\nwait 0.1");
    EXPECT_TRUE(IsOpen());
    EXPECT_THAT(TakeNotes(), ElementsAre("+Support one", "-Support many"));
  }
  Play("tap QXGameSettingsButtonContent\nwait 0.1");
  EXPECT_FALSE(IsOpen());
  EXPECT_FALSE(Input::MultiTouch());
  Play("key Back\nwait 0.1");
  EXPECT_TRUE(IsOpen());
  Play("tap Close\nwait 0.1");
  EXPECT_TRUE(Input::MultiTouch());
  EXPECT_FALSE(QXBase::IsOnScreen());

  // If the game can't show pages itself, it opens them in a browser and goes on.
  WebPageHost::Use([]() -> std::unique_ptr<WebPageHost> { return nullptr; });
  Enter();
  // Support opens outside the game, so the area stays and About Us can be tapped at once. Privacy
  // is the second address. The two Back keys then close About Us and the area itself.
  Play("tap MyCenterSupportButtonContent\nwait 0.1\ntap AboutUsButtonContent\nwait 0.1\ntap Privacy\nwait 0.1\nkey Back\nwait 0.1\nkey Back");
  EXPECT_EQ(stage.Device().openedUrls.size(), 2u);
  EXPECT_TRUE(Input::MultiTouch());
}

TEST_F(HubTest, PortraitScreensKeepAllButtonsWhenTurned) {
  // Turns the screen to landscape, checks the buttons and turns it back, so the next screen is
  // opened in portrait again.
  const auto turn = [&](SceneObject& screen) {
    stage.Device().screen = {1280, 600};
    stage.Run(0.1f);
    const auto buttons = screen.GetAllBelow<Button>();
    // With fewer than two buttons, the comparison of pairs below would check nothing.
    EXPECT_GE(buttons.size(), 2u);
    for (auto* button : buttons) {
      const Rect place = button->Get<UIRect>()->ScreenRect();
      EXPECT_TRUE(Rect(0, 0, 1280, 600).Contains(place.Min()) && Rect(0, 0, 1280, 600).Contains(place.Max())) << button->Owner().Path();
      for (auto* other : buttons)
        EXPECT_TRUE(other == button || !place.Overlaps(other->Get<UIRect>()->ScreenRect())) << button->Owner().Path() << " " << other->Owner().Path();
    }
    stage.Device().screen = {540, 960};
    stage.Run(0.1f);
  };
  stage.Device().screen = {540, 960};
  // The screen size is set before the restart so that the interface is built in portrait.
  Restart();
  // With this flag the gate is skipped, so the script can go straight from the open button to
  // About Us.
  QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock = true;
  Play("tap OpenButton\nwait 0.1\ntap AboutUsButtonContent\nwait 0.1");
  turn(Scenes::FindAny<AboutUsOverlay>()->Owner());
  QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = QXBaseCountryCode::CN;
  QXBasePrivacyPolicyController consent;
  consent.TryToShowPopup();
  stage.Run(1);
  turn(Scenes::FindAny<QXPrivacyPolicyPopupUI>()->Owner());
  consent.Dispose();
}

TEST_F(HubTest, TheOpenButtonKeepsItsSizeWhenTurned) {
  // Covers four cases: started in landscape or portrait, and then viewed unturned and turned. The
  // width must be 96 in each, whatever size the interface was built for.
  for (const Vec2 opened : {Vec2{1280, 720}, {720, 1280}}) {
    stage.Device().screen = opened;
    Restart();
    for (const Vec2 screen : {opened, Vec2{opened.y, opened.x}}) {
      stage.Device().screen = screen;
      stage.Run(0.1f);
      EXPECT_NEAR(Scenes::FindObject("OpenButton")->Get<UIRect>()->ScreenRect().width, 96, 0.5f) << opened.x << " " << screen.x;
    }
  }
}

TEST_F(HubTest, MusicStaysOffAfterARestart) {
  using Setting = QXGameSettingsProxySetting;
  const auto heard = [](Setting s) { return QXGameSettingsProxyManager::Instance().GetSettingState(s); };
  EXPECT_TRUE(heard(Setting::SFX) && heard(Setting::Music));
  Enter();
  Play("tap QXGameSettingsButtonContent\nwait 0.1\ntap Music\nwait 0.1");
  EXPECT_FALSE(heard(Setting::Music));
  Restart();
  EXPECT_FALSE(heard(Setting::Music));
  EXPECT_TRUE(heard(Setting::SFX));
  // Other code may mute sounds or music for a while. After that, the user's settings count again.
  for (auto setting : {Setting::SFX, Setting::Music}) Tell<OnGameSettingShouldDisable>(setting);
  EXPECT_FALSE(heard(Setting::SFX));
  // Enabling only lifts the temporary mute. SFX is heard again, but Music stays off because the
  // user switched it off.
  for (auto setting : {Setting::SFX, Setting::Music}) Tell<OnGameSettingShouldEnable>(setting);
  EXPECT_TRUE(heard(Setting::SFX));
  EXPECT_FALSE(heard(Setting::Music));
  // The default of 5 shows that the 0 was really saved and doesn't stand for a missing key.
  EXPECT_EQ(Preferences::GetInt("QXGameSettings_Music", 5), 0);

  // The setting holds for all games. Those that are running read it again when they come to the front.
  Preferences::Delete("QXGameSettings_Music");
  // Even without this game's own key, Music is still off after the restart, so the choice must
  // also be kept elsewhere. GameSettingsDataManager writes to that shared place below.
  Restart();
  EXPECT_FALSE(heard(Setting::Music));
  GameSettings::GameSettingsDataManager::SaveToggleState("Music", true);  // simulates another game's change, not noticed yet
  EXPECT_FALSE(heard(Setting::Music));
  // Losing and regaining the focus makes the game read the shared setting again. Each change gets
  // a step of its own so that it is noticed.
  for (bool focused : {false, true}) {
    Loop::SetFocused(focused);
    stage.Step();
  }
  EXPECT_TRUE(heard(Setting::Music));
}

TEST_F(HubTest, TheBackendsAddressesAreKept) {
  // Empties the browser's record, follows one link from About Us and returns the last thing the
  // browser was told, or "" if nothing. The two Back keys close the page and then About Us, so the
  // area is open again for the next call.
  const auto opened = [&](const std::string& link) {
    FakeBrowser::TakeTold();
    Play("tap AboutUsButtonContent\nwait 0.1\ntap " + link + "\nwait 0.1\nkey Back\nwait 0.1\nkey Back\nwait 0.1");
    const auto told = FakeBrowser::TakeTold();
    return told.empty() ? "" : told.back();
  };
  Tell<OnMyCenterDataReceivedEvent>(R"({"cmsDataVersion": "12", "aboutData": {"privacyURL": "https://p", "newsletterURL": "https://n"}, "supportData": {"supportURL": "https://s"}})");
  Enter();
  EXPECT_EQ(opened("Privacy"), "load https://p");
  Play("tap MyCenterSupportButtonContent\nwait 0.1\nkey Back\nwait 0.1");
  EXPECT_THAT(FakeBrowser::TakeTold(), Contains("load https://s"));
  EXPECT_THAT(AboutUsVersionInfoPopup::Content(), HasSubstr("MC - 1.0.0 <size=45><color=#A2A2A2>| 12</color></size>"));
  Restart();
  // Each of the three texts gives one log line and leaves the kept data alone, so the newsletter
  // still has its address from before the restart.
  for (auto* broken : {"", "{", "[]"}) Tell<OnMyCenterDataReceivedEvent>(broken);
  EXPECT_EQ(stage.TakeLog().size(), 3u);
  Enter();
  EXPECT_EQ(opened("Newsletter"), "load https://n");
  // An empty object is valid, unlike the broken texts. It replaces the kept data, and the links
  // lead to the game's own pages again.
  Tell<OnMyCenterDataReceivedEvent>("{}");
  EXPECT_THAT(opened("Privacy"), HasSubstr("/pages/privacy"));
  Play("tap MyCenterSupportButtonContent\nwait 0.1");
  EXPECT_THAT(FakeBrowser::TakeTold(), Contains(HasSubstr("/pages/help")));
}

TEST_F(HubTest, ModulesHaveShortNames) {
  // The examples fit one pattern once QX is dropped: capitals and digits if there are several (MC,
  // C3), otherwise up to three first letters (Ana, Ab).
  for (auto& [name, identifier] : std::map<std::string, std::string>{{"QXMyCenter", "MC"}, {"QXAnalytics", "Ana"}, {"QXCrosspromotion3", "C3"}, {"Ab", "Ab"}})
    EXPECT_EQ(AboutUsVersionInfoPopup::GetModuleIdentifier(name), identifier);
}

/// Tests the news button, which leads to one page after another.
struct NewsTest : HubTest {
  NewsTest() { services.Show("/icon.png"); }
  // The text in more goes right behind the last value, so it has to begin with a comma.
  std::string Page(const std::string& url, const std::string& more = "") const {
    return R"({"websiteUrl": ")" + url + R"(", "iconUrl": ")" + services.Url("/icon.png") + R"(", "speechBubbleText": "Look!")" + more + "}";
  }
  // Several pages must already be joined by commas. An empty string gives an empty list, which
  // means that there is no news.
  static void Receive(const std::string& pages) { Tell<OnMyCenterDataReceivedEvent>(R"({"newsPageData": {"newsPageList": [)" + pages + "]}}"); }
  static NewsPageUI* Button() { return Scenes::FindAny<NewsPageUI>(); }
  // The object is looked up anew on each pass and may be missing at first. Visible isn't enough,
  // since a tap only counts once the button is interactable.
  bool WaitForButton() {
    return RunUntilHeard(stage, [] { return Button() && Button()->newsPageButton->IsActive() && Button()->newsPageButton->interactable; });
  }
  MakersServices services;
};

TEST_F(NewsTest, PagesTakeTurnsAcrossRuns) {
  const std::string three = Page("https://0") + "," + Page("https://1") + "," + Page("https://2");
  // Each Receive stands for one run. The saved index counts 1, 2, 3 and then wraps to 1, not 0. A
  // saved 2 is too large for a single page and also leads to 1, and an empty list leaves 1 as it
  // is.
  for (auto& [pages, next] : std::vector<std::pair<std::string, int>>{{three, 1}, {three, 2}, {three, 3}, {three, 1}, {three, 2}, {Page("https://0"), 1}, {"", 1}, {"", 1}}) {
    Receive(pages);
    EXPECT_EQ(Preferences::GetInt(NewsPageDataManager::NewsPageOrderIndexKey), next);
  }
}

TEST_F(NewsTest, ANewsPageOpensOneAddressForEachTap) {
  Receive(Page("https://news", R"(, "hideAfterVisit": true)"));
  ASSERT_TRUE(WaitForButton());
  Play("tap Open");
  AnswerGate(stage, false);
  EXPECT_FALSE(FakeBrowser::last);
  EXPECT_FALSE(QXBase::IsOnScreen());
  Play("tap Open");
  AnswerGate(stage, true);
  ASSERT_TRUE(FakeBrowser::last);
  EXPECT_THAT(FakeBrowser::TakeTold(), Contains("load https://news"));
  EXPECT_FALSE(Button()->newsPageButton->IsActive());
  // Plays the page's report of a tapped link and returns the addresses that the device opened
  // because of it. The record is emptied, so each call sees only its own.
  const auto link = [&](const std::string& to) {
    FakeBrowser::Say({"message", "vesk://NewsPageLinkTap?TileID=3&Url=" + to});
    stage.Step(2);
    return std::exchange(stage.Device().openedUrls, {});
  };
  EXPECT_THAT(link("https://by-itself"), IsEmpty());
  Play("tap 50%,40%");
  // The address contains an ampersand, and the part behind it must not be cut off as another
  // parameter.
  EXPECT_THAT(link("https://shop?a=1&b=2"), ElementsAre("https://shop?a=1&b=2"));
  EXPECT_THAT(link("https://again"), IsEmpty());
  // Each address gets a fresh tap, so a refusal can only be due to the address. Only web addresses
  // are passed on.
  for (auto* wrong : {"file:///etc/passwd", "page:help", "javascript:1", "mailto:a@b", ""}) {
    Play("tap 50%,40%");
    EXPECT_THAT(link(wrong), IsEmpty()) << wrong;
  }
  Play("tap Done\nwait 0.1");
  EXPECT_FALSE(QXBase::IsOnScreen());
  QXMyCenter::ShowMyCenter();
  stage.Run(1.5f);
  EXPECT_FALSE(Button()->newsPageButton->IsActive()) << "the button should stay hidden after the visit";
}

TEST_F(NewsTest, TheNewsButtonIsOnlyShownWithNews) {
  Receive(Page("https://news"));
  ASSERT_TRUE(WaitForButton());
  // An empty list hides a button that is already shown, and later news brings it back.
  Receive("");
  stage.Run(0.1f);
  EXPECT_FALSE(Button()->newsPageButton->IsActive());
  Receive(Page("https://other"));
  EXPECT_TRUE(WaitForButton());
}

TEST_F(NewsTest, IconNamesCannotLeaveTheCacheFolder) {
  // The device is offline, so no icon can be downloaded and the names alone decide what happens.
  stage.Device().online = false;
  for (std::string url : {"https://x/..", "https://x/%2e%2e", "https://x/", "https://x/..%2f..%2fprefs", "nonsense", ""})
    Receive(R"({"websiteUrl": "https://a", "iconUrl": ")" + url + "\"}");
  stage.Run(1);
  EXPECT_FALSE(Button()->newsPageButton->IsActive());
  // Names are judged in decoded form: "%2e%2e" means "..", "%2f" is a slash and "%00" a null
  // character. Such names, and the empty one, are refused by the cache itself, whoever calls it.
  for (auto* name : {"..", "%2e%2e", "", "..%2f..%2fprefs", "a%00b"}) EXPECT_FALSE(QXBaseCacher::Instance().WriteToCache("QXMyCenter", name, "x")) << name;
}

}  // namespace
}  // namespace QX::MyCenter
