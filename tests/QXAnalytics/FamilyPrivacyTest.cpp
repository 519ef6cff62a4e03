/*
 * Starts the analytics module against loopback servers and checks which requests still arrive
 * after a refusal. Play() ends the old module, changes the edition and starts a new module with
 * the fixture's `switches`. Count() then logs an event with both services and returns the
 * requested paths, so a test compares that text with what the refusal should leave over. The later
 * fixture builds on this and drives the privacy screen with scripts, while `slowService` holds
 * back its answer.
 */
#include <gmock/gmock.h>
#include <unistd.h>

#include "../QXBase/FakeBrowser.h"
#include "../QXBase/MakersServices.h"
#include "../RealTime.h"
#include "QXAnalytics/QXAnalytics.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/privacy/OptOutHandler.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/data/FamilySettings.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/legal/QXPrivacyPolicyPopupDataHelper.h"
#include "QXBase/legal/QXPrivacyPolicyPopupUI.h"
#include "QXBase/maker/MakerSettings.h"
#include "app/Modules.h"
#include "engine/data/Files.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Analytics {
namespace {

using testing::HasSubstr;
using testing::IsEmpty;
using Prefs = QXAnalyticsPlayerPrefs;
using Consent = QXPrivacyPolicyPopupDataHelper;

/// Tests that a grown-up's answer in one game holds in all games. The build has two analytics services.
struct FamilyPrivacyTest : testing::Test {
  FamilyPrivacyTest() {
    QX::Vesk::RegisterGame();
    switches.mixpanelEnable = switches.engineAnalyticsEnabled = true;
    switches.mixpanelToken = "project";
  }
  /// Starts an edition with its own preferences.
  void Play(const std::string& edition, QXBaseCountryCode country = QXBaseCountryCode::US) {
    // The old module ends first, so whatever it still stores goes to the preferences of the old
    // edition. These are written out and unloaded before the device switches, because the next
    // edition has a file of its own.
    module.reset();
    Preferences::Flush();
    Preferences::Unload();
    stage.Device().SwitchEdition(edition, "", nullptr);
    auto maker = std::make_shared<MakerSettings>();
    maker->mixpanelUrl = services.Url("/track");
    maker->engineAnalyticsUrl = services.Url("/events");
    maker->engineDataPrivacyUrl = slowService.Url("/privacy");
    maker->engineOptOutUrl = services.Url();
    MakerSettings::Use(maker);
    auto& data = QXBase::Instance().RuntimeCoreData;
    data.gameInformationData.countryCode = country;
    data.gameInformationData.region = QXBaseRegion::Global;
    data.gameInformationData.regionsEndpoints = {{"Global", services.Url()}};
    data.analyticsInformationData = switches;
    module = std::make_unique<QXAnalytics>();
    module->Initialize();
  }
  /// Logs an event with both services. Waits for requests to the paths `expected`, and returns the actual paths.
  std::string Count(const std::string& expected) {
    module->EngineAnalytics.LogEvent("Door");
    module->Mixpanel.LogEvent("Door");
    Rest(true);
    Rest(false);
    std::string told;
    // Takes the path out of the request line: in "POST /events HTTP/1.1" the slash is at 5 and the
    // next space at 12, which leaves "/events". Requests with other methods or below /ns/ aren't
    // counted.
    const auto hear = [&] {
      for (auto& request : services.TakeAsked())
        if (const size_t at = request.find('/'); request.starts_with("POST /") && !request.starts_with("POST /ns/")) told += request.substr(at, request.find(' ', at) - at);
      // Compares lengths, not texts, so that a wrong path also ends the wait and shows up in the
      // caller's comparison. For "/events/track" that is 13 characters; for an empty `expected` it
      // is true at once.
      return told.size() >= expected.size();
    };
    RunUntilHeard(stage, hear);
    // With an empty `expected` the wait above has nothing to wait for, so these steps give an
    // unwanted request time to arrive. They also catch requests beyond the expected ones.
    for (int i = 0; i < 10; ++i) stage.Step(), usleep(1000);
    hear();
    return told;
  }
  void Rest(bool paused) {
    Loop::SetPaused(paused);
    stage.Step();
  }
  /// Writes preferences as an older version would have left them.
  void Kept(const std::string& edition, const std::string& preferences) {
    // Has to be written before the first Play() of a test, since the answer of an edition that is
    // never started counts too.
    Files::Write(stage.Device().folder + "/org.vesk." + edition + "/preferences.json", preferences);
  }
  bool IsAsked() {
    QXBaseLegalAgreementManager::Instance().OnGameAccessAllowed.Clear();
    QXBaseConnectionManager::Instance().OnConnectionStatusUpdated(QXBaseConnectionState::AllServicesOnline);
    stage.Step(2);
    return Scenes::FindAny<QXPrivacyPolicyPopupUI>();
  }
  // Members are destroyed from the last to the first: the module goes before the servers it talks
  // to, and the stage goes after them.
  Stage stage;
  AnalyticsInformationData switches;
  MakersServices services;
  /// Simulates the service that returns the address of the page for opting out.
  LoopbackServer slowService{[](auto&) { return LoopbackServer::Reply("200 OK", R"({"url":"https://leave.example"})"); }};
  std::unique_ptr<QXAnalytics> module;
};

TEST_F(FamilyPrivacyTest, ARefusalHoldsInAllGames) {
  const struct { const char* answer; std::function<void()> give; std::string told; } cases[] = {
      {"none", [] {}, "/events/track"},
      {"consent declined", [] { Consent::CacheHasAgreedPrivacyPolicyData(false); }, ""},
      {"analytics switched off", [] { PrivacyAnswers::Keep(Prefs::AnalyticsEnabledKey, 0); }, ""},
      {"opted out of one service", [&] {
         services.Answer(MixpanelOptOutHandler::OptOutURL, R"({"code":0})");
         module->Mixpanel.OptOut();
         EXPECT_TRUE(RunUntilHeard(stage, [&] { return module->Mixpanel.IsOptedOut(); }));
         services.TakeAsked();
       }, "/events"}};
  for (auto& c : cases) {
    SCOPED_TRACE(c.answer);
    Play("quorra");
    // Shows that both services do send before the answer is given; otherwise silence afterwards
    // would prove nothing.
    EXPECT_EQ(Count("/events/track"), "/events/track");
    c.give();
    stage.Step();
    EXPECT_EQ(Count(c.told), c.told) << "in the game in which the answer was given";
    // "quorra" comes last, to check the game in which the answer was given once more after a
    // restart.
    for (auto* edition : {"ostrel", "belvane", "lurra", "quorra"}) {
      Play(edition);
      EXPECT_EQ(Count(c.told), c.told) << edition;
    }
    // Answers outlast a restart, so without this the next case would start with a refusal and fail
    // its first check.
    Prefs::DeleteAllAnalyticsPrefs();
    Consent::RemovePrivacyPolicyPopupPlayerPrefs();
  }
}

/// Tests the privacy screen. The services may answer after the grown-up has left it.
struct PrivacyScreenTest : FamilyPrivacyTest {
  void HearButton(std::string, int, UIRect*, std::function<void()> tap) { open = tap; }
  void BeginDay() {
    module.reset();
    Preferences::Flush();
    Loop::Reset();
    Preferences::Unload();
    FakeBrowser::Use();
    // Subscribes before the module starts, as the button is handed over in this event. Hearing it
    // twice does no harm, because `open` is just replaced.
    QXBaseEventAggregator::GetEvent<OnSecondaryServiceInitialized>().Subscribe(this, &PrivacyScreenTest::HearButton);
    Play("ostrel");
    QXBaseEventAggregator::GetEvent<OnAllServicesCanEnable>().Publish();
    QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Publish();
  }
  void Do(const char* script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  // Absence can only be shown by waiting the full time, so that limit is 0.5, while a page that
  // should come gets 10.
  bool IsPageThere(bool expected) {
    RunUntilHeard(stage, [] { return FakeBrowser::last != nullptr; }, expected ? 10 : 0.5f);
    return FakeBrowser::last;
  }
  std::function<void()> open;
};

TEST_F(PrivacyScreenTest, AfterARefusalNoEventsAreSent) {
  const char *agrees = R"({"status":{"optOut":true}})", *refuses = R"({"status":{"optOut":false}})", *erased = R"({"code":0})", *broken = "<html>";
  // `status` is the answer for the engine's service and `erasure` the one for Mixpanel; either is
  // empty where that service is switched off. `seen` names the part of the screen that must be
  // active in the end.
  const struct { const char* what; bool engine, mixpanel, appsFlyer; const char *parent, *status, *erasure; bool pageComes; const char* seen; } cases[] = {
      {"all agree", true, true, false, "waits", agrees, erased, true, "Thanks"},
      {"the grown-up doesn't opt out on the page", true, true, false, "waits", refuses, erased, true, "NotErased"},
      {"one service doesn't erase its data", false, true, false, "waits", "", broken, false, "NotErased"},
      {"one service never started, as PCs have no library for it", false, true, true, "waits", "", erased, false, "Thanks"},
      {"the page comes after the grown-up has left", true, false, false, "left", agrees, "", false, ""},
      {"the grown-up has come back when the page comes", true, false, false, "left and came back", agrees, "", true, "Thanks"}};
  for (auto& c : cases) {
    SCOPED_TRACE(c.what);
    switches.engineAnalyticsEnabled = c.engine;
    switches.mixpanelEnable = c.mixpanel;
    switches.appsFlyerEnabled = c.appsFlyer;
    services.Answer("/player/opt_out", c.status);
    services.Answer(MixpanelOptOutHandler::OptOutURL, c.erasure);
    slowService.holdBack = 1 << 20;
    // The case before has set `release`, so it is taken back here. The address of the page must
    // not arrive until the script has tapped OptOut and perhaps closed the screen.
    slowService.release = false;
    BeginDay();
    open();
    Do("wait 0.5\ntap OptOut\nwait 0.1");
    EXPECT_EQ(Count(""), "") << "no events should be sent before the services answer";
    const std::string parent = c.parent;
    if (parent != "waits") Do("tap /QXAnalyticsPrivacyOverlay/Close\nwait 0.1");
    if (parent == "left and came back") open();
    slowService.release = true;
    EXPECT_EQ(IsPageThere(c.pageComes), c.pageComes);
    if (c.pageComes) Do("key Back\nwait 1");
    if (*c.seen) EXPECT_TRUE(RunUntilHeard(stage, [&] { auto* seen = Scenes::FindObject(c.seen); return seen && seen->IsActive(); })) << c.seen;
    EXPECT_EQ(Count(""), "");

    BeginDay();  // the next day
    EXPECT_FALSE(IsPageThere(false));
    EXPECT_EQ(Count(""), "");
    Prefs::DeleteAllAnalyticsPrefs();
    PrivacyAnswers::Forget("EngineAnalytics.OptedOut");
  }
}

TEST_F(FamilyPrivacyTest, AnOpenGameObeysARefusalInAnotherGame) {
  Play("ostrel");
  // An event that still waits when the refusal comes must be dropped too, as Count() would hear
  // it.
  module->Mixpanel.LogEvent("Door");
  stage.Step(2);
  FamilySettings::Set(Prefs::AnalyticsEnabledKey, 0);  // as another game does that runs at the same time
  stage.Step();
  EXPECT_EQ(Count(""), "");
  Rest(true);
  usleep(20000);
  EXPECT_THAT(services.TakeAsked(), IsEmpty());
}

TEST_F(FamilyPrivacyTest, AnOldRefusalIsKept) {
  // One game has consent and another a refusal, and the refusal wins, although "lurra" is never
  // started. "belvane" has no answer of its own and must keep silent as well.
  Kept("ostrel", R"({"HasAgreedPrivacyPolicyKey": 1})");
  Kept("lurra", R"({"HasAgreedPrivacyPolicyKey": 0, "Volume": 3})");
  Play("ostrel", QXBaseCountryCode::CN);
  EXPECT_EQ(Count(""), "");
  Play("belvane", QXBaseCountryCode::CN);
  EXPECT_EQ(Count(""), "");
  EXPECT_FALSE(IsAsked());
  Consent::RemovePrivacyPolicyPopupPlayerPrefs();
  EXPECT_TRUE(IsAsked()) << "the question should come again when its answers are removed";
  // Removing the answers must leave other preferences in the same file alone. A file that can't be
  // read gives "" and fails the check.
  EXPECT_THAT(Files::Read(stage.Device().folder + "/org.vesk.lurra/preferences.json").value_or(""), HasSubstr("Volume"));
}

TEST_F(FamilyPrivacyTest, TheQuestionForConsentWaitsForTheTitle) {
  using namespace Vesk::Core;
  Play("ostrel", QXBaseCountryCode::CN);
  ASSERT_TRUE(GameStart::Begin("Ostrel", "House1"));  // starts in a place, where the question must not appear
  stage.Run(1);
  EXPECT_FALSE(IsAsked());
  VeskLoader::LoadStartScene();
  // The test reports no new connection state here, so the question that was put off in the place
  // has to come by itself.
  EXPECT_TRUE(stage.RunUntil([] { return Scenes::FindAny<QXPrivacyPolicyPopupUI>(); }, 20)) << "the title should show the question";
}

}  // namespace
}  // namespace QX::Analytics
