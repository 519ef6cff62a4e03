#pragma once
#include <memory>
#include <string>

#include "QXBase/data/QXBaseRuntimeCoreData.h"
#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseModuleProxyManager;
class QXParentsLockManager;

/// The root of the framework around the game. It reads the build's settings, creates the framework's managers, initialises the
/// modules and fetches the backend's configuration. It launches the modules when the game asks for it. Docs: docs/framework.md.
class QXBase : public Component {
  NAMED(QXBase, Component, "QX.Base.QXBase")
 public:
  static QXBase& Instance();  ///< created at first use; stays when the scene changes
  /// Initialises the modules as soon as one of the scenes in QXBaseModuleAutoInitializationConfig is open.
  static void TryAutoInitializeModules();
  /// True if a module's screen covers the game.
  static bool IsOnScreen();
  static bool LogCurrentModuleOnScreen();  ///< returns false if no module has a screen open

  QXBaseRuntimeCoreData RuntimeCoreData;
  Event<> OnUtilitiesAndModulesInitialized;
  Event<> OnUtilitiesAndModulesLaunched;
  /// Raised with a module's key: true when its screen opens, false when it closes and no other screen follows.
  Event<std::string, bool> OnIsOnScreen;

  /// Called by the game, usually when the title screen is loaded. Initialises the modules first if necessary.
  void LaunchUtilitiesAndModules();

  QXBaseModuleProxyManager& ModuleProxyManager() const { return *moduleProxyManager; }

  QXBase();
  ~QXBase() override;
  void OnDestroy() override;

 private:
  void Initialize();
  void InitializeManagers();
  void InitializeTestMode();
  void HandleOnAllModulesInitialized();
  void HandleOnAllModulesLaunched();
  void HandleOnModuleOnScreen(std::string moduleKey, bool isModuleOnScreen);
  void HandleOnTestModeToggled(bool isEnabled);
  void HandleOnTestModeHidden();

  void InitializeDataFetcher();
  void TryFetchData();
  void FetchData(bool isForced);
  void HandleOnDataReFetchRequested();
  void HandleOnDataFetchComplete(std::string json);
  void HandleOnDataFetchFailure(int errorCode);

  std::string dataFetcherJson;  // the backend's last successful answer
  std::unique_ptr<QXParentsLockManager> parentsLockManager;
  std::unique_ptr<QXBaseModuleProxyManager> moduleProxyManager;
  static inline Ref<QXBase> instance;
};

}  // namespace QX::Base
