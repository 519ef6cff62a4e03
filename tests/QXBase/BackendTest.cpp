/*
 * Runs the framework's fetching of data against two servers that stand for the regions China and
 * Global. Start() writes the set-up data, puts in the servers' addresses and subscribes to the
 * events; Launch() then starts the fetch. Events and connection states go into one list, `notes`,
 * so a test can check their order across both kinds. Setting holdBack and release on a server
 * decides which region answers first. Waiting has to step the stage and let real time pass, which
 * RunUntil() does.
 */
#include <gmock/gmock.h>
#include <unistd.h>

#include <filesystem>
#include <mutex>

#include "../engine/data/LoopbackServer.h"
#include "../engine/objects/AssetsFolder.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/backend/QXBaseUIS.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "QXBase/web/QXWebRequest.h"
#include "app/Modules.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"

using namespace QX::Base;
using testing::ElementsAre;
using testing::HasSubstr;
using State = QXBaseConnectionState;

namespace {

/// Simulates the backend of one region.
struct Region {
  explicit Region(std::string answer = R"({"code": 0})") : answer(std::move(answer)) {}
  void Answer(std::string with) {
    std::lock_guard lock(mutex);
    answer = std::move(with);
  }
  size_t Asked() {
    std::lock_guard lock(mutex);
    return asked.size();
  }
  // Guards `answer` and `asked`, which the server's handler and the test may use at the same time.
  std::mutex mutex;
  std::string answer;
  std::vector<std::string> asked;
  // Declared last, so that the server ends before the members its handler uses.
  LoopbackServer server{[this](const std::string& request) {
    std::lock_guard lock(mutex);
    asked.push_back(request.substr(0, request.find(" HTTP")));
    // An empty answer sends no HTTP reply, as a dead server would.
    return answer.empty() ? "" : LoopbackServer::Reply("200 OK", answer);
  }};
};

struct BackendTest : testing::Test {
  BackendTest() {
    // Keeps a proxy set on the computer from taking the requests to the loopback servers.
    setenv("no_proxy", "127.0.0.1", 1);
    QX::Vesk::RegisterGame();
  }
  /// Starts the framework. `setup` contains JSON fields for `baseInformationData`.
  void Start(const std::string& setup = R"("canPlayOffline": true)") {
    assets.Write("texts/QXBaseRuntimeData.json", R"({"baseInformationData": {)" + setup + R"(},
        "buildInformationData": {"defaultLanguage": "English", "supportedLanguages": ["English"]},
        "customGameDataInformationData": {"dataFetchingArguments": [{"key": "A", "value": "b c"}, {"key": "d", "value": "e"}]}})");
    auto addresses = std::make_shared<QXBaseDataFetcherSettings>();
    addresses->china.production = china.server.Url("/?");
    addresses->global.production = global.server.Url("/?");
    QXBaseDataFetcherSettings::Use(addresses);
    Listen<OnDataFetchFailureEvent>();
    Listen<OnDataFetchedEvent>();
    Listen<OnDataFetchNotAllowedEvent>();
    Listen<OnAllDataReceivedEvent>();
    Listen<OnUpdaterReceiveDataEvent>();
    Listen<OnParentsLockDataEvent>();
    Listen<OnCustomGameReceiveDataEvent>();
    QXBase::Instance();
    Connection().OnConnectionStatusUpdated.Add(this, &BackendTest::OnState);
  }
  /// Taps a button of the message on the screen. Returns false if there is no message.
  static bool Answer(bool right) {
    auto* message = Scenes::FindAny<QXGenericPopupUI>();
    if (message) (right ? message->rightButton : message->leftButton)->Click();
    // The click may close the message, so the pointer is only compared with null afterwards.
    return message;
  }
  void Launch() { QXBase::Instance().LaunchUtilitiesAndModules(); }

  static QXBaseConnectionManager& Connection() { return QXBaseConnectionManager::Instance(); }
  void OnState(State state) { notes.push_back(NameOf(state)); }
  template <class E> void Listen() { QXBaseEventAggregator::GetEvent<E>().Subscribe(this, &BackendTest::Hear<E>); }
  template <class E> void Hear() { notes.push_back(ShortNameOf(typeid(E))); }
  std::vector<std::string> TakeNotes() { return std::exchange(notes, {}); }
  /// Runs steps until the condition is true. Sleeps in between, as the servers need real time.
  bool RunUntil(const std::function<bool()>& condition) {
    return stage.RunUntil([&] { usleep(300); return condition(); }, 30);
  }
  // Searches everything noted since the last TakeNotes(), so an older note of the same name ends
  // the wait at once.
  bool RunUntilNoted(const std::string& note) {
    return RunUntil([&] { return std::ranges::find(notes, note) != notes.end(); });
  }

  // Adds the template of the message to the test's folder by a link to the project's file.
  // Declared before `stage`, which is given this path when it is built.
  struct Assets : AssetsFolder {
    Assets() {
      const std::string message = "templates/QXGenericPopupFixedSize.json";
      std::filesystem::create_directories(path + "templates");
      std::filesystem::create_symlink(Resources::ProjectFolder() + message, path + message);
    }
  } assets;
  Stage stage{{.assets = assets.path}};
  std::vector<std::string> notes;
  Region china, global;
};

TEST_F(BackendTest, TheFirstGoodAnswerDecidesAndIsRemembered) {
  china.server.holdBack = 1 << 20;
  // Also checks how odd values are read: `null` counts as no section, so OnUpdaterReceiveDataEvent
  // is missing from the notes below, and "us" and "GLOBAL" are accepted whatever the case of their
  // letters.
  global.answer = R"({"customGameData": " ", "parentsLockData": {"a": [1, 2.0]}, "updaterData": null, "code": 0,
      "gameData": {"countryCode": "us", "region": "GLOBAL", "regionsEndpoints": [{"region": "Global", "url": "https://a"}]}})";
  Start();
  EXPECT_EQ(QXBaseUIS::GetRegionBasedUrl(), "");
  global.server.holdBack = 1 << 20;  // until both regions have been asked
  Launch();
  ASSERT_TRUE(RunUntil([this] { return china.Asked() == 1 && global.Asked() == 1; }));
  global.server.release = true;
  ASSERT_TRUE(RunUntilNoted("OnAllDataReceivedEvent"));
  EXPECT_THAT(TakeNotes(), ElementsAre("AllServicesOnline", "OnDataFetchedEvent", "OnParentsLockDataEvent",
                                       "OnCustomGameReceiveDataEvent", "OnAllDataReceivedEvent"));
  const auto& game = QXBase::Instance().RuntimeCoreData.gameInformationData;
  EXPECT_EQ(game.countryCode, QXBaseCountryCode::US);
  EXPECT_EQ(game.customGameData, "\" \"");
  EXPECT_EQ(QXBaseUIS::GetRegionBasedUrl(), "https://a");
  EXPECT_EQ(QXBaseDataFetcherUrlManager::GetCachedRegionCode(), "US");
  // The arguments "A" with "b c" and "d" with "e" become "a,b%20c;d,e": keys in lower case, the
  // space escaped, a comma before each value and a semicolon between the pairs.
  EXPECT_THAT(global.asked, ElementsAre(
      "GET /?bundle-identifier=org.vesk.ostrel&bundle-version=1.0.0&release-platform=unknown&language=english"
      "&parentslock-api-version=1&customgamedata-api-version=&customgamedata-arg=a,b%20c;d,e"));

  // `china` answers the first fetch during the second. That is too late, so it is ignored.
  global.server.release = false;
  QXBaseEventAggregator::GetEvent<OnDataReFetchRequestedEvent>().Publish();
  china.server.release = true;
  usleep(20000);
  stage.Step(20);
  EXPECT_THAT(TakeNotes(), ElementsAre());
  global.server.release = true;
  ASSERT_TRUE(RunUntilNoted("OnAllDataReceivedEvent"));
  // Still one request: the second fetch went to the remembered region alone.
  EXPECT_EQ(china.Asked(), 1);
}

TEST_F(BackendTest, TheGameIsOfflineAfterSixFailedRetries) {
  china.answer = R"({"code": 3, "msg": "no"})";
  global.answer = "<html>";
  Start();
  Launch();
  ASSERT_TRUE(RunUntilNoted("Offline"));
  // The first try and six retries make seven failures, as a round in which both regions fail
  // counts once. With "Offline" that makes eight notes.
  EXPECT_EQ(std::ranges::count(notes, "OnDataFetchFailureEvent"), 7);
  EXPECT_EQ(notes.size(), 8);
  EXPECT_EQ(QXBaseDataFetcherUrlManager::GetCachedRegionCode(), "");
}

TEST_F(BackendTest, ASlowRegionIsNotAwaitedIfTheOtherFails) {
  // `release` isn't set in this test, so the region doesn't answer at all, and the wait for it has
  // to end by itself.
  china.server.holdBack = 1 << 20;
  global.answer = R"({"code": 3})";
  Start();
  Launch();
  EXPECT_TRUE(RunUntilNoted("Offline"));
}

TEST_F(BackendTest, ARegionWithoutAnAddressIsntAsked) {
  Start();
  // Has to follow Start(), which sets both addresses, and come before Launch(). The remembered
  // region then has no address, and the other one must be asked without a word in the log.
  const auto onlyGlobal = std::make_shared<QXBaseDataFetcherSettings>();
  onlyGlobal->global.production = global.server.Url("/?");
  QXBaseDataFetcherSettings::Use(onlyGlobal);
  // As if an older version had got its data from an address for China.
  QXBaseDataFetcherUrlManager::CacheFirstSucceedRequestUrl("CN");
  Launch();
  ASSERT_TRUE(RunUntilNoted("AllServicesOnline"));
  EXPECT_THAT(stage.TakeLog(), testing::IsEmpty());
}

TEST_F(BackendTest, OneDeadRegionIsNoFailure) {
  china.answer = "";
  global.server.holdBack = 1 << 20;
  Start();
  Launch();
  ASSERT_TRUE(RunUntil([&] { return china.Asked() == 1; }));
  // Gives the game time to notice the broken connection. No failure may be noted while the other
  // region can still answer.
  stage.Run(1);
  EXPECT_THAT(TakeNotes(), ElementsAre());
  global.server.release = true;
  ASSERT_TRUE(RunUntilNoted("AllServicesOnline"));
}

TEST_F(BackendTest, TooLongDocumentsAreIgnored) {
  // The text alone has the greatest allowed length, and the JSON around it takes the document 33
  // characters over. Such an answer counts like that of a dead region: the other one is awaited.
  china.answer = R"({"code": 0, "customGameData": ")" + std::string(QXBaseDataFetcher::LongestAnswer, '!') + "\"}";
  global.server.holdBack = 1 << 20;
  Start();
  Launch();
  ASSERT_TRUE(RunUntil([&] { return china.Asked() == 1; }));
  stage.Run(1);
  EXPECT_THAT(TakeNotes(), ElementsAre());
  global.server.release = true;
  ASSERT_TRUE(RunUntilNoted("AllServicesOnline"));
}

TEST_F(BackendTest, TooLongSectionsAreLeftOut) {
  std::string list = "0";
  // Makes 10,001 zeros, which is 20,003 characters with the brackets. The section is dropped with
  // a message in the log, while its neighbour still arrives.
  for (int i = 0; i < 10'000; ++i) list += ",0";
  china.answer = global.answer = R"({"code": 0, "parentsLockData": {}, "updaterData": [)" + list + "]}";
  Start();
  Launch();
  ASSERT_TRUE(RunUntilNoted("OnAllDataReceivedEvent"));
  EXPECT_THAT(TakeNotes(), ElementsAre("AllServicesOnline", "OnDataFetchedEvent", "OnParentsLockDataEvent", "OnAllDataReceivedEvent"));
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("updaterData is too long")));
}

TEST_F(BackendTest, ABadDocumentChangesNothing) {
  Start();
  Launch();
  ASSERT_TRUE(RunUntilNoted("OnAllDataReceivedEvent"));
  // The faults are an object in place of a list, an entry without its address, and a number for
  // `reviewMode`.
  for (const char* game : {R"({"regionsEndpoints": {}})", R"({"regionsEndpoints": [{"region": "China"}]})", R"({"reviewMode": 1})"}) {
    TakeNotes();
    stage.TakeLog();
    // `updaterData` is good by itself, yet its event must not come: the fault in `gameData` stops
    // the whole document.
    global.Answer(R"({"code": 0, "updaterData": {}, "gameData": )" + std::string(game) + "}");
    china.Answer(global.answer);
    QXBaseEventAggregator::GetEvent<OnDataReFetchRequestedEvent>().Publish();
    std::vector<std::string> log;
    EXPECT_TRUE(RunUntil([&] { return !(log = stage.TakeLog()).empty(); })) << game;
    EXPECT_THAT(TakeNotes(), ElementsAre("OnDataFetchedEvent"));
  }
}

TEST_F(BackendTest, ABuildCanForbidAllRequests) {
  Start(R"("killOutgoingTraffic": true, "canPlayOffline": true)");
  Launch();
  EXPECT_THAT(TakeNotes(), ElementsAre("Offline", "OnDataFetchNotAllowedEvent"));
  // A request made outside the fetch must not go out either. The variable keeps it alive during
  // the wait.
  const auto icon = QXWebRequest::Create(QXWebRequest::GetRequestConfiguration(china.server.Url("/icon")));
  stage.Step(5);
  usleep(10000);
  EXPECT_EQ(china.Asked() + global.Asked(), 0);
}

TEST_F(BackendTest, WithoutABackendTheGameImmediatelyStartsOffline) {
  QXBase::Instance();
  Connection().OnConnectionStatusUpdated.Add(this, &BackendTest::OnState);
  Launch();
  EXPECT_THAT(TakeNotes(), ElementsAre("Offline"));
  EXPECT_FALSE(QXGenericPopupManager::IsShowing());
}

struct Service : IConnectionInterface {
  std::string key;
  explicit Service(std::string key) : key(std::move(key)) {}
  std::string TargetModuleKey() const override { return key; }
};

TEST_F(BackendTest, ServicesAndBackendDecideTheConnectionState) {
  Start();
  const auto shop = std::make_shared<Service>("Shop"), post = std::make_shared<Service>("Post");
  Connection().RegisterConnectionInterface(shop);
  Connection().RegisterConnectionInterface(post);
  shop->OnReadyToGoOnline(shop.get());
  Launch();
  ASSERT_TRUE(RunUntilNoted("OnDataFetchedEvent"));
  EXPECT_EQ(Connection().ConnectionState(), State::Pending);
  post->OnFailedToConnectOnline(post.get(), "closed");
  EXPECT_EQ(Connection().ConnectionState(), State::Pending) << "the state should wait until the message is answered";
  // The shop has already reported that it is ready, so this later failure is passed over and the
  // module stays online.
  shop->OnFailedToConnectOnline(shop.get(), "too late");
  ASSERT_TRUE(Answer(true));
  EXPECT_EQ(Connection().ConnectionState(), State::PartiallyOnline);
  EXPECT_TRUE(Connection().IsModuleOnline("Shop") && !Connection().IsModuleOnline("Post"));
}

TEST_F(BackendTest, ABuildCanAskBeforeEachRetry) {
  china.answer = global.answer = R"({"code": 5})";
  Start(R"("showConnectionScreen": true, "canPlayOffline": true)");
  Launch();
  // The condition itself taps, and is true in the step in which it finds a message. The right
  // button tries again, the left one goes offline.
  ASSERT_TRUE(RunUntil([] { return Answer(true); }));
  // Lets the first message go, so that the next tap finds the second one.
  stage.Step(2);
  ASSERT_TRUE(RunUntil([] { return Answer(false); }));
  EXPECT_EQ(Connection().ConnectionState(), State::Offline);
}

}  // namespace
