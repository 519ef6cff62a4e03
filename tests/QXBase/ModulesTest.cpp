/*
 * Checks how the host starts its modules and how they take turns on the screen, with simple
 * modules in place of the real ones. The fixture registers them, and they talk to the host through
 * the event aggregator, as the tests themselves do. Calls, events and callbacks all end up in the
 * shared `notes`, so their order can be compared. Taking the notes empties them, and each
 * expectation sees only what is new.
 */
#include <gmock/gmock.h>

#include "QXBase/QXBase.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/QXBaseGameProxy.h"
#include "QXBase/modules/QXBaseModuleProxyManager.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "app/FrameworkClasses.h"
#include "app/Modules.h"
#include "engine/play/Stage.h"

using namespace QX::Base;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

std::vector<std::string> notes;
std::vector<std::string> TakeNotes() { return std::exchange(notes, {}); }
std::string silent;  // the module with this key never reports that it is initialised

template <class E, class... P> void Tell(P... p) { QXBaseEventAggregator::GetEvent<E>().Publish(p...); }

// Reports the end of its initialisation and launch within the call itself, so the whole start can
// finish without a single frame.
struct Module : IQXBaseModuleProxy {
  std::string key;
  bool isOnScreen = false, isInBackground = false, givesWay = true;
  explicit Module(std::string key) : key(std::move(key)) {}
  // The note must come before the event, because the last module's report starts the launches at
  // once, and their notes would otherwise come first.
  void Initialize() override { notes.push_back("init " + key); if (key != silent) Tell<OnModuleInitializedEvent>(key); }
  void Launch() override { notes.push_back("launch " + key); Tell<OnModuleLaunchedEvent>(key); }
  std::string GetModuleKey() const override { return key; }
  bool IsModuleOnScreen() const override { return isOnScreen; }
  bool IsModuleInTheBackground() const override { return isInBackground; }
  // Changes only the flags. The tests publish OnModuleOnScreenEvent themselves when a module
  // appears or leaves.
  bool TryMoveModuleToScreen() override { isInBackground = false; return isOnScreen = true; }
  bool TryMoveModuleToBackground() override {
    // A module that refuses stays on the screen, and its flags don't change.
    if (!givesWay) return false;
    isOnScreen = false;
    return isInBackground = true;
  }
};
struct Updater : Module { Updater() : Module("QXUpdater") {} };
struct Settings : Module { Settings() : Module("QXGameSettings") {} };
struct Center : Module { Center() : Module("QXMyCenter") {} };
struct SecondCenter : Module { SecondCenter() : Module("QXMyCenter") {} };
// Is registered like the others, but a module with this key isn't started: the expected order
// below lacks it.
struct Unknown : Module { Unknown() : Module("QXNobody") {} };
struct Game : QXBaseGameProxy {
  std::string key = "Game";
  std::string ModuleKey() const override { return key; }
  void SetModuleKey(const std::string& to) override { key = to; }
};

struct ModulesTest : testing::Test {
  ModulesTest() {
    QX::Vesk::RegisterGame();
    // The order here differs from the expected start, where QXMyCenter comes before QXUpdater, so
    // the host can't simply follow the registration. This must come after RegisterGame, so that
    // these classes are the ones that count.
    QXBaseReflectionHelper::SetInterfaceImplementers<IQXBaseModuleProxy, Game, Updater, Center, SecondCenter, Unknown, Settings>();
    // Globals outlast a test, so the last one's silent module would otherwise delay this one.
    silent.clear();
    notes.clear();
  }
  // Registers the real classes again for later tests, and removes the logger, which is a local
  // variable of a test.
  ~ModulesTest() override {
    QX::Vesk::RegisterFrameworkClasses();
    QXBaseAnalytics::SetLoggers(nullptr, nullptr);
  }
  Stage stage;
};

struct Hearer {
  // Each event gets its own version of Hear, whose note starts with the event's name. This tells a
  // granted request from a denied one for the same module.
  template <class E> void Listen() { QXBaseEventAggregator::GetEvent<E>().Subscribe(this, &Hearer::template Hear<E>); }
  template <class E> void Hear(std::string key) { notes.push_back(ShortNameOf(typeid(E)) + " " + key); }
  void OnScreen(std::string key, bool on) { notes.push_back(key + (on ? " in front" : " gone")); }
  void Initialized() { notes.push_back("all initialized"); }
  void Launched() { notes.push_back("all launched"); }
};

TEST_F(ModulesTest, ModulesAreInitialisedAndLaunchedInOrder) {
  QXBase& host = QXBase::Instance();
  Hearer hearer;
  host.OnUtilitiesAndModulesInitialized.Add(&hearer, &Hearer::Initialized);
  host.OnUtilitiesAndModulesLaunched.Add(&hearer, &Hearer::Launched);
  QXBase::TryAutoInitializeModules();
  EXPECT_THAT(TakeNotes(), ElementsAre()) << "modules shouldn't start by themselves in this scene";
  host.LaunchUtilitiesAndModules();
  EXPECT_THAT(TakeNotes(), ElementsAre("init QXMyCenter", "init QXUpdater", "init QXGameSettings", "all initialized",
                                       "launch QXMyCenter", "launch QXUpdater", "launch QXGameSettings", "all launched"));
  Tell<OnModuleInitializedEvent>("QXUpdater");
  Tell<OnModuleLaunchedEvent>("QXUpdater");
  EXPECT_THAT(TakeNotes(), ElementsAre()) << "a repeated report should be ignored";
}

struct Counter : IQXBaseEventLogger {
  // Only events with the parameter ProxyType can be noted, as the result of Find is used
  // unchecked.
  void LogEvent(const std::string& name, const AnalyticsParameters& p) override { notes.push_back(name + " " + p.Find("ProxyType")->Text()); }
};

TEST_F(ModulesTest, ASilentModuleDelaysAllAndIsLogged) {
  silent = "QXUpdater";
  Counter counter;
  QXBaseAnalytics::SetLoggers(&counter, nullptr);
  QXBase::Instance().LaunchUtilitiesAndModules();
  Tell<OnModuleLaunchedEvent>("QXUpdater");  // ignored, as the module isn't initialised yet
  // Notes and log of the start are dropped, so that only the effects of waiting are compared.
  TakeNotes();
  stage.TakeLog();
  // Stops shortly before the limit of 5 seconds. The next run reaches 5.1 seconds and so passes
  // it.
  stage.Run(4.9f);
  EXPECT_THAT(TakeNotes(), ElementsAre());
  stage.Run(0.2f);
  EXPECT_THAT(TakeNotes(), ElementsAre("QXBase_ModuleProxyInitializationFailed Framework"));
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("1 failed to initialize within 5 seconds:\nQXUpdater")));
  // The failure isn't final: a late report still completes the initialisation, and all modules are
  // launched, including the late one.
  Tell<OnModuleInitializedEvent>("QXUpdater");
  EXPECT_THAT(TakeNotes(), ElementsAre("launch QXMyCenter", "launch QXUpdater", "launch QXGameSettings"));
}

TEST_F(ModulesTest, OnlyOneModuleIsOnScreen) {
  auto& manager = QXBase::Instance().ModuleProxyManager();
  Hearer hearer;
  manager.OnModuleOnScreen.Add(&hearer, &Hearer::OnScreen);
  hearer.Listen<OnModuleScreenGrantedEvent>();
  hearer.Listen<OnModuleScreenDeniedEvent>();
  auto* center = static_cast<Module*>(manager.GetModuleByKey("QXMyCenter"));
  auto* settings = static_cast<Module*>(manager.GetModuleByKey("QXGameSettings"));
  EXPECT_TRUE(dynamic_cast<SecondCenter*>(center)) << "of two modules with the same key, the later one should count";

  // The flag is set before the event, so that the module's own answer agrees with what is
  // announced.
  center->isOnScreen = true;
  Tell<OnModuleOnScreenEvent>("QXMyCenter", true);
  Tell<OnModuleScreenRequestEvent>("QXGameSettings");
  Tell<OnModuleOnScreenEvent>("QXMyCenter", false);  // QXMyCenter leaves the screen until QXGameSettings closes
  settings->isOnScreen = true;
  // No event has announced QXGameSettings, so the manager must have asked the modules themselves.
  EXPECT_EQ(manager.GetModuleOnScreen(), settings);
  settings->isOnScreen = false;
  // When the module that got the screen leaves, the manager moves the earlier one back. The test
  // doesn't set the flag of QXMyCenter itself.
  Tell<OnModuleOnScreenEvent>("QXGameSettings", false);
  EXPECT_TRUE(center->isOnScreen) << "the first module should come back";
  // From now on QXMyCenter refuses to leave, so the next request has to be denied.
  center->givesWay = false;
  Tell<OnModuleScreenRequestEvent>("QXUpdater");
  center->isOnScreen = false;
  Tell<OnModuleOnScreenEvent>("QXMyCenter", false);
  // Making way for QXGameSettings and coming back adds no notes from OnModuleOnScreen. Its
  // listeners hear only that QXMyCenter appeared first and left at the end.
  EXPECT_THAT(TakeNotes(), ElementsAre("QXMyCenter in front", "OnModuleScreenGrantedEvent QXGameSettings",
                                       "OnModuleScreenDeniedEvent QXUpdater", "QXMyCenter gone"));
}

TEST_F(ModulesTest, TheGameStaysOnScreenWhenModulesAsk) {
  auto& manager = QXBase::Instance().ModuleProxyManager();
  static_cast<QXBaseGameProxy*>(manager.GetModuleByKey("Game"))->SetProxyOnScreen();
  EXPECT_TRUE(manager.IsAnyModuleOnScreen());
  // The game comes last in the list, although it was registered first.
  EXPECT_EQ(manager.Modules().back()->GetModuleKey(), "Game");
  Hearer hearer;
  hearer.Listen<OnModuleScreenDeniedEvent>();
  // QXMyCenter would be free to appear, so the denial is due to the game, which doesn't make way.
  Tell<OnModuleScreenRequestEvent>("QXMyCenter");
  EXPECT_THAT(TakeNotes(), ElementsAre("OnModuleScreenDeniedEvent QXMyCenter"));
}

}  // namespace
