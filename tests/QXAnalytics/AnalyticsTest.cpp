/*
 * Tests the analytics services from the game's calls down to what leaves the device. A simulated
 * stage records calls to phone plug-ins and opened web pages, a local web service records
 * requests, and a log collector keeps the written lines. Tests put switches and addresses in
 * place, initialize the module, log events, let stage time pass and then compare these records.
 * Much of this is about consent and opting out: events must wait, be dropped or stop, and the
 * choice must be stored.
 */
#include "QXAnalytics/QXAnalytics.h"

#include <gmock/gmock.h>
#include <unistd.h>

#include "../QXBase/MakersServices.h"
#include "../RealTime.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXAnalytics/privacy/OptOutHandler.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/maker/MakerSettings.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Preferences.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace QX::Analytics {
namespace {

using testing::AllOf;
using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using testing::StartsWith;

// The fields are built in their order before the constructor's body runs, so the services can
// already give their address there. They are destroyed in reverse order, the module first, while
// the stage and the services still exist.
struct AnalyticsTest : testing::Test {
  AnalyticsTest() {
    QX::Vesk::RegisterGame();
    Data();
    QXLogger::Enable("AnalyticsTest");
    auto& data = Data().gameInformationData;
    data.region = QXBaseRegion::Global;
    data.regionsEndpoints = {{"Global", services.Url()}};
  }
  QXBaseRuntimeCoreData& Data() { return QXBase::Instance().RuntimeCoreData; }
  AnalyticsInformationData& Switches() { return Data().analyticsInformationData; }
  // Initializes before the country is known and then publishes the event, like a start at which
  // the backend's data arrives later.
  void Start(QXBaseCountryCode country) {
    module.Initialize();
    Data().gameInformationData.countryCode = country;
    QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Publish();
  }
  /// Returns the latest calls of a phone's plug-in, each as "Function(arguments)".
  std::vector<std::string> TakePluginCalls(const std::string& plugin) {
    std::vector<std::string> told;
    // Empties the whole record, so calls of other plug-ins are dropped too and can't be taken
    // afterwards.
    for (auto& call : std::exchange(stage.Device().pluginCalls, {})) {
      if (call.plugin != plugin) continue;
      std::string arguments;
      for (auto& argument : call.arguments) arguments += (arguments.empty() ? "" : ", ") + argument;
      told.push_back(call.function + "(" + arguments + ")");
    }
    return told;
  }
  std::string TakeLines() {
    std::string all;
    for (auto& line : lines.Take()) all += line + "\n";
    return all;
  }
  // More requests than `count` also satisfy this. Tests that need an exact number run the stage a
  // little longer and then look at the requests themselves.
  bool WaitForAsked(size_t count) {
    return RunUntilHeard(stage, [&] { return services.CountAsked() >= count; });
  }
  // The step is needed because a pause is noticed a step later; without it, pausing and resuming
  // at once would cancel out.
  void Pause(bool paused) {
    Loop::SetPaused(paused);
    stage.Step();
  }
  // Begins with fresh settings, so changes from an earlier call aren't carried over. Tests call
  // this before they initialize the module.
  void Use(std::function<void(MakerSettings&)> change) {
    auto settings = std::make_shared<MakerSettings>();
    change(*settings);
    MakerSettings::Use(settings);
  }

  Stage stage;
  Complaints lines{Log::Level::Info};
  MakersServices services;
  QXAnalytics module;
};

TEST_F(AnalyticsTest, EventParametersAreWrittenAsText) {
  using Utils = QXAnalyticsRuntimeUtils;
  // Single numbers stay numbers, but numbers in a list become texts, and a JSON string object is
  // inserted as it is.
  AnalyticsParameters told{{"Duration", 12}, {"Loud", true}, {"Day", AnalyticsDate{2026, 1, 5}}, {"Rooms", AnalyticsValue::List{7, 9}},
                           {"Raw", QXAnalyticsJsonStringObject{R"({"a":[1]})"}}, {"Says", "a\"b"}};
  EXPECT_EQ(Utils::DictionaryToJSONString(told),
            R"({"Duration":12,"Loud":true,"Day":"2026-01-05","Rooms":["7","9"],"Raw":{"a":[1]},"Says":"a"b"})") << "texts should be written without escapes";
  EXPECT_EQ(Utils::DictionaryToJSONString({}), "{}");
  EXPECT_EQ(Utils::DictionaryToString(AnalyticsParameters{{"Duration", 12}, {"Loud", true}}), " - Duration = 12  - Loud = True ");
  // An existing parameter keeps its value: "Loud" stays True and just "New" is added, hence
  // "True1".
  Utils::AppendParametersToDictionary(told, {{"Loud", false}, {"New", 1}});
  EXPECT_EQ(told.Find("Loud")->Text() + told.Find("New")->Text(), "True1");
  EXPECT_THAT(TakeLines(), HasSubstr("Can't add parameter: Loud since it already exists."));
  module.Flurry.LogEvent("Door");
  EXPECT_THAT(TakeLines(), HasSubstr("FLURRY IS OBSOLETE, Won't Log Event: Door \n"));
}

// Observes two services by different routes: SensorsData through the recorded Android plug-in, the
// engine's analytics through requests to the local service. The switches and the address are set
// before Start, which initializes the module.
struct ConsentInChinaTest : AnalyticsTest {
  ConsentInChinaTest() {
    stage.Device().system = OperatingSystem::Android;
    Switches().sensorsDataEnabled = true;
    Switches().sensorsDataAppName = "Vesk";
    Switches().sensorsDataProductionServerURL = "https://count.example";
    Switches().engineAnalyticsEnabled = true;
    Use([&](auto& settings) { settings.engineAnalyticsUrl = services.Url("/events"); });
    Start(QXBaseCountryCode::CN);
  }
  // Reports that the services are online, then gives the popup two seconds before the taps and the
  // game one second to react. A script that can't be carried out fails the test with its own
  // reason.
  void Answer(const std::string& taps) {
    QXBaseConnectionManager::Instance().OnConnectionStatusUpdated(QXBaseConnectionState::AllServicesOnline);
    std::string failure;
    EXPECT_TRUE(stage.RunScript("wait 2\n" + taps + "\nwait 1", &failure)) << failure;
  }
  std::vector<std::string> TakeTold() { return TakePluginCalls(SensorsDataAndroidPlatform::JavaClassName); }
};

TEST_F(ConsentInChinaTest, EventsWaitForConsent) {
  module.SensorsData.LogEvent("Door");
  module.EngineAnalytics.LogEvent("Door");
  // Sessions under 30 seconds don't count, except the first. Pauses are noticed a step later, so 30 seconds are rounded up to 31.
  const struct { float played; const char* told; } sessions[] = {
      {0.4f, "TrackWithProperties(SessionEnd, {\"Duration\":1})"}, {15, nullptr}, {30, "TrackWithProperties(SessionEnd, {\"Duration\":31})"}};
  // Lists what should be told after consent, in the order in which it happened: the event, then
  // the sessions with durations 1 and 31. The session of 15 seconds counts as 16, is too short and
  // adds nothing.
  std::vector<std::string> expected{"Track(Door)"};
  for (auto& session : sessions) {
    stage.Run(session.played);
    Pause(true);
    Pause(false);
    if (session.told) expected.push_back(session.told);
  }
  EXPECT_THAT(TakeLines(), HasSubstr("too short (16 seconds)"));
  // Checked before the answer, as both routes must still be silent although events and sessions
  // have already occurred.
  EXPECT_THAT(TakeTold(), IsEmpty());
  EXPECT_THAT(services.TakeAsked(), IsEmpty());
  Answer("tap /QXPrivacyPolicyPopupUI/First/Popup/Agree");
  // Agreeing adds two events of its own, which must follow those held back.
  for (auto* answer : {R"(1, {"ChinaPrivacyPolicyPopup_Agree":true})", R"(2, {"ChinaPrivacyPolicyPopup_Agree":false})"})
    expected.push_back(std::string("TrackWithProperties(ChinaPrivacyPolicyPopup_") + answer + ")");
  EXPECT_EQ(TakeTold(), expected);
  EXPECT_TRUE(WaitForAsked(1));
}

// A refusal takes two taps, as the first Cancel leads to a second popup. Events from before,
// between and after must then all be absent.
TEST_F(ConsentInChinaTest, EventsAreDeletedAfterARefusal) {
  module.SensorsData.LogEvent("Door");
  module.EngineAnalytics.LogEvent("Door");
  Answer("tap /QXPrivacyPolicyPopupUI/First/Popup/Cancel\nwait 2\ntap /QXPrivacyPolicyPopupUI/Second/Popup/Cancel");
  module.SensorsData.LogEvent("Door");
  // New data from the backend must not undo the refusal.
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Publish();  // as if the backend had answered again
  module.SensorsData.LogEvent("Door");
  module.EngineAnalytics.LogEvent("Door");
  // Gives a wrongly sent event time to arrive; an immediate check would pass too easily.
  stage.Run(0.5f);
  EXPECT_THAT(TakeTold(), IsEmpty());
  EXPECT_THAT(services.TakeAsked(), IsEmpty());
}

TEST_F(AnalyticsTest, WithoutTheBackendTheLastCountryCounts) {
  QXBaseDataFetcherSettings::UseServer(services.Url("/?"));
  Use([&](auto& settings) { settings.engineAnalyticsUrl = services.Url("/events"); });
  Switches().engineAnalyticsEnabled = true;
  // China comes first because that round leaves the number of requests at 0, which the next
  // round's first check needs.
  for (const int inChina : {1, 0}) {
    Preferences::Set("QXAnalytics_InChina", inChina);
    // A new module is made after the country has been stored, as on a later start of the game.
    QXAnalytics today;
    today.Initialize();
    today.EngineAnalytics.LogEvent("Door");
    stage.Run(0.3f);
    EXPECT_EQ(services.CountAsked(), 0) << "nothing should be sent while the backend may still answer";
    QXBaseConnectionManager::Instance().OnConnectionStatusUpdated(QXBaseConnectionState::Offline);
    // That nothing is sent can only be seen by waiting for a fixed time, whereas a request ends
    // the wait as soon as it arrives.
    if (inChina) stage.Run(0.3f);
    else WaitForAsked(1);
    EXPECT_EQ(services.CountAsked(), inChina ? 0 : 1);
  }
}

TEST_F(AnalyticsTest, DataCountsAsErasedOnlyWhenConfirmed) {
  // This is well-formed and has code 0, so its length alone must lead to the refusal.
  const std::string endless = R"({"code":0, "more":")" + std::string(100'000, '.') + "\"}";
  const struct { const char *status, *body; bool accepted; } answers[] = {
      {"200 OK", R"({"code":0})", true},     {"201 Created", R"({"code":0})", true}, {"200 OK", R"({"code":401})", false},
      {"200 OK", "{}", false},               {"200 OK", R"({"code":"0"})", false},   {"200 OK", "", false},
      {"500 Oh", R"({"code":0})", false},    {"200 OK", "[0]", false},       {"200 OK", endless.c_str(), false}};
  // Erasure is confirmed by a successful status together with the number 0 as code. Another code,
  // a missing one, the text "0", an empty body or a list doesn't count, nor does code 0 with
  // status 500.
  for (auto& answer : answers) {
    services.Answer(MixpanelOptOutHandler::OptOutURL, answer.body, answer.status);
    std::string heard;
    MixpanelOptOutHandler handler("secret-token", "kim");
    // Answers are appended, so a handler that reports twice before the check gives "yesyes" and
    // fails.
    handler.OptOut([&](bool accepted) { heard += accepted ? "yes" : "no"; });
    EXPECT_TRUE(RunUntilHeard(stage, [&] { return !heard.empty(); }));
    EXPECT_EQ(heard, answer.accepted ? "yes" : "no") << answer.status << " " << answer.body;
  }
  // The first request is enough here, as each round sends the same token and name.
  EXPECT_THAT(services.TakeAsked()[0], AllOf(StartsWith("POST /ns/gdpr-erasure/mixpanel "), HasSubstr("application/json"),
                                             EndsWith(R"({"distinctId":"kim","projectToken":"secret-token"})")));
  // The token belongs in the request's body but must not appear in the log.
  EXPECT_THAT(TakeLines(), Not(HasSubstr("secret-token")));
}

TEST_F(AnalyticsTest, TokensAreNeverSentUnencrypted) {
  // In a URL, the part before the @ is user information, so the host here is elsewhere.example and
  // not the local computer.
  Data().gameInformationData.regionsEndpoints = {{"Global", "http://127.0.0.1@elsewhere.example"}};
  // Starts as true, so the check below fails if the handler doesn't call back. The stage isn't run
  // in between: the refusal must come before OptOut returns.
  bool accepted = true;
  AppsFlyerOptOutHandler("id", "app", "secret").OptOut([&](bool yes) { accepted = yes; });
  EXPECT_FALSE(accepted);
  EXPECT_THAT(TakeLines(), HasSubstr("doesn't begin with https"));
}

TEST_F(AnalyticsTest, AppsFlyerStopsOnceItsDataIsErased) {
  auto& device = stage.Device();
  device.system = OperatingSystem::Android;
  // The plug-in's answer becomes the identity in the erasure request checked below.
  device.pluginAnswers["getAppsFlyerId"] = "flyer-7";
  Use([](auto& settings) { settings.appsFlyerDeveloperKey = "developer-key"; });
  Switches().appsFlyerEnabled = true;
  Switches().appsFlyerAppId = "123";
  Switches().appsFlyerAPIKey = "api-key";
  module.Initialize();
  module.AppsFlyer.LogEvent("Door", {{"Open", "yes"}});
  EXPECT_THAT(TakePluginCalls("AppsFlyer"),
              ElementsAre("setIsDebug(false)", "getAppsFlyerId()", "initSDK(developer-key, 123, AppsFlyerSDKHandler)", "setCollectIMEI(false)",
                          "startSDK()", R"(sendEvent(Door, {"Open":"yes"}))"));
  services.Answer(AppsFlyerOptOutHandler::OptOutURL, R"({"code":0})");
  module.AppsFlyer.OptOut();
  // Opting out takes effect when the service has confirmed it, so the event below must wait for
  // that.
  ASSERT_TRUE(RunUntilHeard(stage, [&] { return module.AppsFlyer.IsOptedOut(); }));
  module.AppsFlyer.LogEvent("Door");
  // The earlier calls have been taken already. A lone stopSDK shows that the second event didn't
  // reach the plug-in.
  EXPECT_THAT(TakePluginCalls("AppsFlyer"), ElementsAre("stopSDK(true)"));
  EXPECT_THAT(services.TakeAsked(), ElementsAre(EndsWith(R"({"identityValue":"flyer-7","propertyId":"123","apiToken":"api-key"})")));
  EXPECT_THAT(TakeLines(), AllOf(Not(HasSubstr("developer-key")), Not(HasSubstr("api-key"))));
  // A second module stands for the next start of the game. It must find the stored choice and not
  // even set up the plug-in.
  QXAnalytics nextRun;
  nextRun.Initialize();
  EXPECT_THAT(TakePluginCalls("AppsFlyer"), IsEmpty());
}

TEST_F(AnalyticsTest, MixpanelGetsItsEventsInBundles) {
  Use([&](auto& settings) { settings.mixpanelUrl = services.Url("/track"); });
  Switches().mixpanelEnable = true;
  Switches().mixpanelToken = "project";
  module.Initialize();
  module.Mixpanel.RegisterSuperPropertyOnce("Edition", "Ostrel");
  // The second value must be ignored, as the property is registered once: "Ostrel" stays.
  module.Mixpanel.RegisterSuperPropertyOnce("Edition", "Lurra");
  module.Mixpanel.StartTimedEvent("Trip");
  module.Mixpanel.LogEvent("Door", {{"Count", 3}, {"Long", 3LL}, {"List", AnalyticsValue::List{1, 2}}, {"None", {}}});
  stage.Run(2);
  module.Mixpanel.StopTimedEvent("Trip");
  // The pause makes the waiting events go out. Both must arrive in a single request.
  Pause(true);
  Pause(false);
  ASSERT_TRUE(WaitForAsked(1));
  const std::string request = services.TakeAsked()[0];
  // The body begins after the empty line that ends the HTTP headers, whose four characters are
  // skipped. If it can't be parsed, the empty Json fails the count below.
  const auto events = Json::Parse(request.substr(request.find("\r\n\r\n") + 4)).value_or(Json());
  ASSERT_EQ(events.Count(), 2);
  const Json &door = events.Items()[0]["properties"], &trip = events.Items()[1]["properties"];
  EXPECT_EQ(door["Edition"].Text() + door["token"].Text(), "Ostrelproject");
  // Unlike in the texts that DictionaryToJSONString writes, numbers in a list stay numbers here.
  EXPECT_TRUE(door["Count"].IsNumber() && door["Long"].Text() == "3" && door["List"].Items()[1].IsNumber() && door["None"].Text().empty());
  EXPECT_NEAR(trip["$duration"].Number(), 2, 0.1);

  module.Mixpanel.LogEvent("Door");
  // Declined between logging and pausing, so the event is still waiting when the pause would send
  // it.
  QXBaseLegalAgreementManager::Instance().OnConsentDeclined();
  Pause(true);
  Pause(false);
  // These are five milliseconds of real time, in which a request sent nevertheless could arrive.
  usleep(5000);
  EXPECT_THAT(services.TakeAsked(), IsEmpty()) << "waiting events shouldn't be sent after a refusal";
}

// Writes to a text that the test owns, because the module takes ownership of this object and the
// test must still read the calls. A switch of the collection is noted as + or -.
struct RecordedFirebase : IFirebasePlatform {
  std::string& told;
  explicit RecordedFirebase(std::string& told) : told(told) {}
  void LogEvent(const std::string& name, const std::string& json) override { told += name + json; }
  void SetAnalyticsCollectionEnabled(bool on) override { told += on ? "+" : "-"; }
};

TEST_F(AnalyticsTest, FirebaseLeavesOutUnsupportedParameters) {
  stage.Device().installation = Installation::Editor;
  std::string told;
  module.Firebase.Initialize();
  // Replaces the platform after Initialize, so the record holds nothing from the initialization
  // itself.
  module.Firebase.UsePlatform(std::make_unique<RecordedFirebase>(told));
  module.Firebase.LogEvent("Door", {{"Day", AnalyticsDate{1, 1, 2}}, {"List", AnalyticsValue::List{1}}, {"Open", true}});
  // The date is one day after 1 January of year 1: 86,400 seconds times 10,000,000 gives
  // 864000000000. The list is left out, but the rest of the event is still sent.
  EXPECT_EQ(std::exchange(told, ""), R"(Door{"Day":864000000000,"Open":true})");
  EXPECT_THAT(TakeLines(), HasSubstr("Parameter List with type GetType is not supported"));
  module.Firebase.OptOut();
  module.Firebase.LogEvent("Door");
  // The lone minus shows that the collection was switched off and that the later event was
  // dropped.
  EXPECT_EQ(told, "-");
  EXPECT_EQ(Preferences::GetInt(QXAnalyticsPlayerPrefs::FirebaseOptOutKey), 1);
}

/// Tests the engine's own analytics. Grown-ups switch them off on a web page.
struct EngineAnalyticsTest : AnalyticsTest {
  // Runs after the constructor of AnalyticsTest, whose services it needs. The & in the project's
  // id makes the tests notice if it isn't escaped in a URL.
  EngineAnalyticsTest() {
    Use([&](auto& settings) {
      settings.engineAnalyticsUrl = services.Url("/events");
      settings.engineDataPrivacyUrl = services.Url("/privacy");
      settings.engineOptOutUrl = services.Url();
      settings.engineProjectId = "vesk&co";
    });
    Switches().engineAnalyticsEnabled = true;
    module.Initialize();
  }
};

TEST_F(EngineAnalyticsTest, EventsHaveAtMostTenSingleValues) {
  AnalyticsParameters parameters{{"List", AnalyticsValue::List{1, 2}}};
  // Makes eleven parameters with the list. Once the list is removed, ten remain, which is just
  // allowed.
  for (int i = 0; i < 10; ++i) parameters.emplace_back("P" + std::to_string(i), i);
  module.EngineAnalytics.LogEvent("Door", parameters);
  EXPECT_THAT(TakeLines(), HasSubstr(R"(Removed Parameters: Key = List; Value = ["1","2"]; from Event: Door )"));
  // Now there are eleven single values, so the whole event is refused instead of being shortened.
  parameters.emplace_back("One more", 1);
  module.EngineAnalytics.LogEvent("Window", parameters);
  EXPECT_THAT(TakeLines(), AllOf(HasSubstr("There was a problem logging event: Window"), HasSubstr("TooManyItems")));
  ASSERT_TRUE(WaitForAsked(1));
  // Runs on after the first request, so that a wrongly sent "Window" would show up as a second
  // one.
  stage.Run(0.5f);
  EXPECT_THAT(services.TakeAsked(), ElementsAre(AllOf(StartsWith("POST /events "), HasSubstr("Door"), Not(HasSubstr("List")))));
}

TEST_F(EngineAnalyticsTest, OptingOutOnTheWebPageIsCheckedAfterwards) {
  auto& device = stage.Device();
  device.system = OperatingSystem::IOS;  // web pages then open in the browser, not in the game
  module.EngineAnalytics.IsGrownUpWaiting = [] { return true; };
  services.Answer("/privacy", R"({"url":"https://privacy.example/kim"})");
  // Plays one visit to the web page: OptOut fetches the page's address and opens it, pausing and
  // resuming stand for leaving the game and coming back, and then the service is asked whether the
  // player has opted out. The ASSERT lines leave just this function, not the test.
  const auto tryToLeave = [&](const char* answer) {
    services.Answer("/player/opt_out", answer);
    module.EngineAnalytics.OptOut();
    ASSERT_TRUE(RunUntilHeard(stage, [&] { return !device.openedUrls.empty(); }));
    EXPECT_THAT(std::exchange(device.openedUrls, {}), ElementsAre("https://privacy.example/kim"));
    // Drops the request for the page's address, so that the check below sees nothing but the
    // question about the opt-out.
    services.TakeAsked();
    // Leaves and returns twice, because a second return must not ask again.
    for (int i = 0; i < 2; ++i) Pause(true), Pause(false);
    ASSERT_TRUE(WaitForAsked(1));
    stage.Run(0.3f);
    EXPECT_THAT(services.TakeAsked(), ElementsAre(StartsWith("GET /player/opt_out?appid=vesk%26co&userid=test-device&deviceid=test-device "))) << "the service should be asked exactly once";
  };
  // Having visited the page isn't enough: the service says no here, so the player stays opted in
  // and can try again.
  tryToLeave(R"({"status":{"optOut":false}})");
  EXPECT_FALSE(module.EngineAnalytics.IsOptedOut());
  tryToLeave(R"({"status":{"optOut":true}})");
  // The request may have arrived before its answer is handled, so this waits for the result.
  EXPECT_TRUE(RunUntilHeard(stage, [&] { return module.EngineAnalytics.IsOptedOut(); }));
  module.EngineAnalytics.LogEvent("Door");
  stage.Run(0.3f);
  EXPECT_THAT(services.TakeAsked(), IsEmpty());
  EXPECT_EQ(Preferences::GetInt(QXAnalyticsPlayerPrefs::EngineAnalyticsOptOutKey), 1);
}

}  // namespace
}  // namespace QX::Analytics
