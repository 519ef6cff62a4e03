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

/// Keeps the modules that this build has switched on: starts them in a scene made for it, launches them when the
/// game asks, waits for what they announce, and sees to it that one screen at a time is in front.
class QXBaseModuleProxyManager {
 public:
  enum class ModuleProxyManagerState { PendingModuleInitialization, ModulesInitializationInProgress, ModulesInitialized };

  QXBaseModuleProxyManager();
  ~QXBaseModuleProxyManager();
  void Dispose();  ///< hears nothing any more

  Event<> OnAllModulesInitialized;
  Event<> OnAllModulesLaunched;
  /// A module's screen opened, or closed with none behind it to bring back.
  Event<std::string, bool> OnModuleOnScreen;

  /// Now, or as soon as a scene made for it is there.
  void TryInitializeModules();
  void LaunchEnabledModules();  ///< after initialising them, if need be

  std::vector<IQXBaseModuleProxy*> Modules() const;  ///< in their order
  IQXBaseModuleProxy* GetModuleOnScreen() const;     ///< null when none is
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
  std::vector<IQXBaseModuleProxy*> moduleProxiesInBackground;  // the newest last
  std::vector<std::string> pendingModulesKeys;                 // of the current phase
  ModuleProxyManagerState state = ModuleProxyManagerState::PendingModuleInitialization;
  bool isLaunchModulesPending = false;
};

}  // namespace QX::Base
