/*
 * Brings the framework up on the first call of Instance() and then follows its modules through
 * their stages. Initialize prepares settings, test mode, managers and the data fetcher before it
 * creates the module manager, whose events drive the rest. Once all modules are initialised, the
 * backend data is fetched; once they are launched, deep links and listeners get their turn.
 * Changes of test mode are passed on through the event aggregator.
 */
#include "QXBase/QXBase.h"

#include "QXBase/QXBaseAppGroupManager.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/QXConsole.h"
#include "QXBase/QXDeepLinker.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/Single.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/console/LogHistory.h"
#include "QXBase/console/QXBaseConsoleCommands.h"
#include "QXBase/data/QXBaseData.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/QXBaseModuleProxyManager.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "QXBase/proxies/QXBasePushNotificationsProxyManager.h"
#include "QXBase/proxies/QXBaseStarterProxyManager.h"
#include "QXBase/proxies/QXBaseWeChatProxyManager.h"
#include "QXBase/utilities/QXBaseActionCleaner.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Http.h"
#include "engine/platform/Platform.h"

// Starts the framework and its modules. QXBaseBackend.cpp has the functions that fetch the backend's configuration.
namespace QX::Base {
namespace {

// The name under which test mode switches the logger on and off. Enable and Disable have to use
// the same one to match.
constexpr const char* TestModeOwner = "QX.Base.QXBaseTestMode";
void LogLine(const std::string& message) { QXLogger::Log("<color=orange>QXBase</color>", message); }

}  // namespace

QXBase::QXBase() = default;
QXBase::~QXBase() = default;

QXBase& QXBase::Instance() {
  if (instance) return *instance;
  SingleComponent(instance);
  instance->Initialize();  // after `instance` is set: Initialize() creates objects that call Instance()
  return *instance;
}

void QXBase::TryAutoInitializeModules() { Instance().moduleProxyManager->TryInitializeModules(); }

// Reads `instance` directly, because Instance() would start the framework just to answer a
// question. Before the module manager exists, the answer is false.
bool QXBase::IsOnScreen() {
  return instance && instance->moduleProxyManager && instance->moduleProxyManager->IsAnyModuleOnScreen();
}
bool QXBase::LogCurrentModuleOnScreen() {
  return instance && instance->moduleProxyManager && instance->moduleProxyManager->LogCurrentModuleOnScreen();
}

void QXBase::Initialize() {
  // Comes first so that the history also catches the messages of the start itself. Installations
  // from a store keep none.
  if (Platform::Current().InstallationKind() != Installation::Store) LogHistory::Listen();
  LogLine("Initializing!");
  QXBaseConsoleCommands::Initialize();
  RuntimeCoreData = QXBaseData().GetRuntimeCoreData();
  // Has to come before test mode, the managers and the data fetcher are set up, so that none of
  // them can send a request beforehand.
  if (RuntimeCoreData.baseInformationData.killOutgoingTraffic) Http::Forbid();
  InitializeTestMode();
  InitializeManagers();
  InitializeDataFetcher();
  moduleProxyManager = std::make_unique<QXBaseModuleProxyManager>();
  // TryAutoInitializeModules reaches the manager through Instance(), which returns only after
  // Initialize on the first call. The handlers are therefore in place before it initialises any
  // modules.
  moduleProxyManager->OnModuleOnScreen.Add(this, &QXBase::HandleOnModuleOnScreen);
  moduleProxyManager->OnAllModulesInitialized.Add(this, &QXBase::HandleOnAllModulesInitialized);
  moduleProxyManager->OnAllModulesLaunched.Add(this, &QXBase::HandleOnAllModulesLaunched);
  LogLine("Initialization complete.");
}

void QXBase::InitializeTestMode() {
  auto& testMode = QXBaseTestMode::Instance();
  testMode.OnTestModeToggled.Add(this, &QXBase::HandleOnTestModeToggled);  // added first, because Initialize() raises this event
  testMode.OnTestModeHidden.Add(this, &QXBase::HandleOnTestModeHidden);
  testMode.Initialize();
}

void QXBase::InitializeManagers() {
  QXBaseAppGroupManager::Instance().Initialize();
  QXBaseConnectionManager::Instance().Initialize();
  QXDeepLinker::Instance().Initialize();
  QXBaseLegalAgreementManager::Instance().Initialize();
  QXBaseStarterProxyManager::Instance().Initialize();
  QXGameSettingsProxyManager::Instance().Initialize();
  QXBaseAccountProxyManager::Instance().Initialize();
  QXBasePushNotificationsProxyManager::Instance().Initialize();
  QXBaseWeChatProxyManager::Instance().Initialize();
  QXBaseLanguageManager::Instance().LoadModuleLanguage("QXBase");
  // Unlike the managers above, which are reached through their own Instance(), this one is owned
  // by QXBase.
  parentsLockManager = std::make_unique<QXParentsLockManager>();
  parentsLockManager->Initialize();
}

void QXBase::OnDestroy() {
  // There is no manager yet if the object is destroyed before Initialize has got that far.
  if (moduleProxyManager) moduleProxyManager->Dispose();
  QXBaseEventAggregator::GetEvent<OnDataReFetchRequestedEvent>().Unsubscribe(this, &QXBase::HandleOnDataReFetchRequested);
  // Clears the pointer only if it refers to this object, so the end of a second copy leaves the
  // real instance alone. Afterwards, Instance() can create a new one.
  if (instance == this) instance = nullptr;
}

void QXBase::HandleOnAllModulesInitialized() {
  // Subscribed only now, so a request to fetch again has no effect here before the modules are
  // initialised.
  QXBaseEventAggregator::GetEvent<OnDataReFetchRequestedEvent>().Subscribe(this, &QXBase::HandleOnDataReFetchRequested);
  QXBaseEventAggregator::GetEvent<OnAllModulesInitializedEvent>().Publish();
  OnUtilitiesAndModulesInitialized();
  // Comes last, so listeners learn that the modules are initialised before fetching begins.
  TryFetchData();
}

void QXBase::LaunchUtilitiesAndModules() {
  LogLine("Launching utilities and modules.");
  QXBaseEventAggregator::GetEvent<OnUtilitiesAndModulesLaunchStartingEvent>().Publish();
  // The launch is finished only when the manager reports it, which continues in
  // HandleOnAllModulesLaunched.
  moduleProxyManager->LaunchEnabledModules();
}

void QXBase::HandleOnAllModulesLaunched() {
  LogLine("Utilities and modules launched.");
  // A deep link may lead into a module, so it is tried after the launch, and before listeners hear
  // that the launch is complete.
  QXDeepLinker::Instance().TryToRunAccessPoint();
  QXBaseEventAggregator::GetEvent<OnUtilitiesAndModulesLaunchedEvent>().Publish();
  QXBaseActionCleaner::CleanAction(OnUtilitiesAndModulesLaunched);
  OnUtilitiesAndModulesLaunched();
}

void QXBase::HandleOnModuleOnScreen(std::string moduleKey, bool isModuleOnScreen) {
  LogLine("Module with a key " + moduleKey + " is " + (isModuleOnScreen ? "" : "not") + " on screen.");
  QXBaseActionCleaner::CleanAction(OnIsOnScreen);
  OnIsOnScreen(moduleKey, isModuleOnScreen);
}

void QXBase::HandleOnTestModeToggled(bool isEnabled) {
  // The order differs between the branches because of the log line: the logger is switched on
  // before the message and switched off after it, as it could otherwise swallow the text.
  if (isEnabled) {
    QXConsole::Toggle(true);
    QXLogger::Enable(TestModeOwner);
    LogLine("Test mode is enabled.");
  } else {
    LogLine("Disabling test mode.");
    QXConsole::Toggle(false);
    QXLogger::Disable(TestModeOwner);
  }
  QXBaseEventAggregator::GetEvent<OnTestModeToggledEvent>().Publish(QXBaseTestMode::Instance().IsEnabled());
}

// Switches console and logger off as disabling does, but publishes an event of its own, so
// listeners can tell hiding from disabling.
void QXBase::HandleOnTestModeHidden() {
  LogLine("Hiding test mode.");
  QXLogger::Disable(TestModeOwner);
  QXConsole::Toggle(false);
  QXBaseEventAggregator::GetEvent<OnTestModeHiddenEvent>().Publish();
}

}  // namespace QX::Base
