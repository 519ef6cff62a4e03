#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Scene; }

namespace QX::Base {

struct IQXBaseModuleProxy;
class QXBaseModuleAutoInitializationConfig;

/// Creates the modules that are enabled in this build. Initialises them during the start, launches them when the game asks for it,
/// and lets only one module's screen be in front.
class QXBaseModuleProxyManager {
 public:
  enum class ModuleProxyManagerState { PendingModuleInitialization, ModulesInitializationInProgress, ModulesInitialized };

  QXBaseModuleProxyManager();
  ~QXBaseModuleProxyManager();
  void Dispose();  ///< unsubscribes from all events

  Event<> OnAllModulesInitialized;
  Event<> OnAllModulesLaunched;
  /// True: a module's screen has opened. False: it has closed, and no other module's screen replaces it.
  Event<std::string, bool> OnModuleOnScreen;

  /// Initialises the modules as soon as a scene is open in which that is allowed.
  void TryInitializeModules();
  void LaunchEnabledModules();  ///< initialises the modules first if necessary

  std::vector<IQXBaseModuleProxy*> Modules() const;  ///< in the order in which they are started
  IQXBaseModuleProxy* GetModuleOnScreen() const;
  bool IsAnyModuleOnScreen() const { return GetModuleOnScreen(); }
  IQXBaseModuleProxy* GetModuleByKey(const std::string& moduleKey) const;
  bool LogCurrentModuleOnScreen() const;

 private:
  static std::vector<std::string> GetEnabledModulesKeys();
  void InstantiateEnabledModuleAndGameProxies();
  bool TryInitializeModulesInScene(const std::string& name);
  void HandleOnSceneLoaded(Scene*, bool);
  void InitializeEnabledModules();
  void HandleOnAllModulesInitialized();
  void HandleOnModuleInitialized(std::string key);
  void HandleOnModuleLaunched(std::string key);
  bool RemoveModuleFromPendingList(const std::string& key);
  void ExpectAllModules();
  void HandleOnModuleScreenRequest(std::string requesterKey);
  void HandleOnModuleOnScreenEvent(std::string key, bool isOnScreen);

  std::shared_ptr<QXBaseModuleAutoInitializationConfig> moduleAutoInitializationConfig;
  std::vector<std::unique_ptr<IQXBaseModuleProxy>> moduleProxies;
  std::vector<IQXBaseModuleProxy*> moduleProxiesInBackground;  // modules that were hidden to make room for another, in this order
  std::vector<std::string> pendingModulesKeys;                 // the modules that are still being initialised or launched
  ModuleProxyManagerState state = ModuleProxyManagerState::PendingModuleInitialization;
  bool isLaunchModulesPending = false;
};

}  // namespace QX::Base
