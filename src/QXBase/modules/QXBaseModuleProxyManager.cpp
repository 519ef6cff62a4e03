/*
 * Builds the list of module proxies and takes it through two stages, initialisation and launch.
 * Each stage fills `pendingModulesKeys`, calls every proxy in order and ends when the events they
 * publish have emptied that list; without proxies it ends at once. `state` only moves forward, and
 * tells the handlers which stage an event belongs to. Initialisation starts from an allowed scene
 * or from a launch request, whichever comes first. A launch asked for too early is remembered and
 * carried out once all modules are initialised.
 */
#include "QXBase/modules/QXBaseModuleProxyManager.h"

#include <algorithm>
#include <climits>

#include "QXBase/QXBase.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/QXBaseGameProxy.h"
#include "QXBase/modules/QXBaseModuleAutoInitializationConfig.h"
#include "QXBase/modules/QXBaseModuleProxyTracker.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Scenes.h"

// Starts the modules. ModuleScreens.cpp decides whose screen is in front.
namespace QX::Base {
namespace {

const std::vector<std::string> ModulePriorityList{"QXMyCenter", "QXAnalytics"};

void LogLine(const std::string& message) { QXLogger::Log("<color=orange>QXBaseModuleProxyManager</color>", message); }

bool IsGame(const std::unique_ptr<IQXBaseModuleProxy>& proxy) { return dynamic_cast<QXBaseGameProxy*>(proxy.get()); }

// QXMyCenter gives 0, QXAnalytics 1 and any other key INT_MAX. Equal ranks keep their order
// because the sort is stable.
int Priority(const std::unique_ptr<IQXBaseModuleProxy>& proxy) {
  const auto found = std::ranges::find(ModulePriorityList, proxy->GetModuleKey());
  return found == ModulePriorityList.end() ? INT_MAX : int(found - ModulePriorityList.begin());
}

}  // namespace

QXBaseModuleProxyManager::QXBaseModuleProxyManager()
    : moduleAutoInitializationConfig(QXBaseModuleAutoInitializationConfig::GetConfig()) {
  using Manager = QXBaseModuleProxyManager;
  QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Subscribe(this, &Manager::HandleOnModuleInitialized);
  QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Subscribe(this, &Manager::HandleOnModuleLaunched);
  QXBaseEventAggregator::GetEvent<OnModuleScreenRequestEvent>().Subscribe(this, &Manager::HandleOnModuleScreenRequest);
  QXBaseEventAggregator::GetEvent<OnModuleOnScreenEvent>().Subscribe(this, &Manager::HandleOnModuleOnScreenEvent);
  InstantiateEnabledModuleAndGameProxies();
}

QXBaseModuleProxyManager::~QXBaseModuleProxyManager() { Dispose(); }

void QXBaseModuleProxyManager::Dispose() {
  using Manager = QXBaseModuleProxyManager;
  // A wait begun in TryInitializeModules may still be open, so the scene callback must go too;
  // otherwise it could call a destroyed manager.
  Scenes::OnLoaded.Remove(this, &Manager::HandleOnSceneLoaded);
  QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Unsubscribe(this, &Manager::HandleOnModuleInitialized);
  QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Unsubscribe(this, &Manager::HandleOnModuleLaunched);
  QXBaseEventAggregator::GetEvent<OnModuleScreenRequestEvent>().Unsubscribe(this, &Manager::HandleOnModuleScreenRequest);
  QXBaseEventAggregator::GetEvent<OnModuleOnScreenEvent>().Unsubscribe(this, &Manager::HandleOnModuleOnScreenEvent);
}

std::vector<std::string> QXBaseModuleProxyManager::GetEnabledModulesKeys() {
  std::vector<std::string> keys;
  for (auto* record : QXBase::Instance().RuntimeCoreData.GetModuleInformationData())
    if (record->enabled && std::ranges::find(keys, record->ModuleKey()) == keys.end()) keys.push_back(record->ModuleKey());
  return keys;
}

void QXBaseModuleProxyManager::InstantiateEnabledModuleAndGameProxies() {
  auto enabled = GetEnabledModulesKeys();
  moduleProxies = QXBaseReflectionHelper::CreateInstance<IQXBaseModuleProxy>();
  for (size_t i = moduleProxies.size(); i-- > 0;) {  // backwards, so that the later of two modules with the same key is kept
    const std::string key = moduleProxies[i]->GetModuleKey();
    // Erasing the key claims it. With the same key at 1 and 4, index 4 claims it, and index 1 then
    // finds nothing and is removed, unless it is a game.
    if (std::erase(enabled, key)) {
      LogLine("Module proxy " + key + " instantiated properly.");
    } else if (IsGame(moduleProxies[i])) {
      LogLine("Instantiated game proxy " + key);
    } else {
      LogLine("Removing module proxy for " + key + ". Module is disabled or its key is duplicated.");
      // Only entries that were already visited move down, so the smaller indices still to come
      // stay valid.
      moduleProxies.erase(moduleProxies.begin() + i);
    }
  }
  // The second sort has the last word: games go to the end, and within each group the order by
  // priority survives. Thus a game, an unlisted module and QXMyCenter become QXMyCenter, the
  // unlisted module, the game.
  std::ranges::stable_sort(moduleProxies, {}, &Priority);
  std::ranges::stable_sort(moduleProxies, {}, &IsGame);
}

void QXBaseModuleProxyManager::TryInitializeModules() {
  const std::string name = Scenes::Active() ? Scenes::Active()->Name() : "";
  if (state != ModuleProxyManagerState::PendingModuleInitialization || TryInitializeModulesInScene(name)) return;
  LogLine("Won't initialize modules in scene: " + name + ". Will wait for scene to change or for Launch modules to be called.");
  Scenes::OnLoaded.AddOnce(this, &QXBaseModuleProxyManager::HandleOnSceneLoaded);
}

bool QXBaseModuleProxyManager::TryInitializeModulesInScene(const std::string& name) {
  const auto& scenes = moduleAutoInitializationConfig->ScenesForInitializingModules();
  if (std::ranges::find(scenes, name) == scenes.end()) {
    LogLine("Can't modules in scene: " + name);
    return false;
  }
  LogLine("Initializing modules in scene: " + name);
  InitializeEnabledModules();
  return true;
}

void QXBaseModuleProxyManager::HandleOnSceneLoaded(Scene*, bool) {
  if (state != ModuleProxyManagerState::PendingModuleInitialization) return;
  for (auto* scene : Scenes::All())
    if (TryInitializeModulesInScene(scene->Name())) return;
}

void QXBaseModuleProxyManager::InitializeEnabledModules() {
  Scenes::OnLoaded.Remove(this, &QXBaseModuleProxyManager::HandleOnSceneLoaded);
  // The state, the tracker and the full list of keys must be in place before the first Initialize.
  // A ready module reports inside that call: with the old state its report would be ignored, and
  // with a list filled one by one the first report would seem to be the last.
  state = ModuleProxyManagerState::ModulesInitializationInProgress;
  QXBaseModuleProxyTracker::Instance().TryStartTrackingModuleInitialization(Modules());
  // Without proxies no event would ever arrive to end this stage.
  if (moduleProxies.empty()) return HandleOnAllModulesInitialized();
  ExpectAllModules();
  for (auto& proxy : moduleProxies) {
    LogLine("Initializing module with key " + proxy->GetModuleKey());
    proxy->Initialize();
  }
}

// Can run inside the loop of InitializeEnabledModules, when the last report comes from within
// Initialize. The state must change before LaunchEnabledModules is called, which would otherwise
// only set the flag again and return.
void QXBaseModuleProxyManager::HandleOnAllModulesInitialized() {
  LogLine("Initialized all modules.");
  state = ModuleProxyManagerState::ModulesInitialized;
  OnAllModulesInitialized();
  if (std::exchange(isLaunchModulesPending, false)) LaunchEnabledModules();
}

// Once the modules are initialised, this launches them. During initialisation it only sets the
// flag. Before that it sets the flag and starts initialisation itself, whatever scene is open;
// HandleOnAllModulesInitialized then calls back here.
void QXBaseModuleProxyManager::LaunchEnabledModules() {
  if (state != ModuleProxyManagerState::ModulesInitialized) {
    isLaunchModulesPending = true;
    if (state == ModuleProxyManagerState::ModulesInitializationInProgress) return;
    LogLine("Will Initialize modules then launch. ");
    return InitializeEnabledModules();
  }
  if (moduleProxies.empty()) {
    LogLine("Could not find any enabled modules to initialize. Skipping the step. ");
    return OnAllModulesLaunched();
  }
  ExpectAllModules();
  for (auto& proxy : moduleProxies) {
    LogLine("Loading module with key " + proxy->GetModuleKey());
    proxy->Launch();
  }
}

void QXBaseModuleProxyManager::ExpectAllModules() {
  pendingModulesKeys.clear();
  for (auto& proxy : moduleProxies) pendingModulesKeys.push_back(proxy->GetModuleKey());
}

// `pendingModulesKeys` lists the modules that are being initialised, and later those that are being launched. So both handlers
// check `state`.
void QXBaseModuleProxyManager::HandleOnModuleInitialized(std::string key) {
  LogLine("Initialized module with key " + key);
  if (state == ModuleProxyManagerState::ModulesInitializationInProgress && RemoveModuleFromPendingList(key))
    HandleOnAllModulesInitialized();
}
void QXBaseModuleProxyManager::HandleOnModuleLaunched(std::string key) {
  LogLine("Launched module with key " + key);
  if (state == ModuleProxyManagerState::ModulesInitialized && RemoveModuleFromPendingList(key)) OnAllModulesLaunched();
}

/// Returns true if this was the last module that the manager waited for.
bool QXBaseModuleProxyManager::RemoveModuleFromPendingList(const std::string& key) {
  // A key that isn't pending, such as one reported twice, returns false here, so an empty list
  // can't end the same stage again.
  if (!std::erase(pendingModulesKeys, key)) return false;
  if (pendingModulesKeys.empty()) {
    LogLine("There are no more pending modules.");
    return true;
  }
  if (!QXLogger::IsEnabled()) return false;
  std::string waiting = "Waiting for following modules.";
  for (auto& pending : pendingModulesKeys) waiting += "\n\t-> " + pending;
  LogLine(waiting);
  return false;
}

}  // namespace QX::Base
