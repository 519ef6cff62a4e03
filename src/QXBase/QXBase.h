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

/// The root of the framework around the game. It reads how this build is set up, makes the framework's managers in
/// their order, starts the modules, asks the backend for its configuration once they are ready, and launches them
/// when the game wants them. Docs: docs/framework.md.
class QXBase : public Component {
  NAMED(QXBase, Component, "QX.Base.QXBase")
 public:
  static QXBase& Instance();  ///< made at first use; lives for the whole run
  /// Right after the first scene of the program was loaded.
  static void TryAutoInitializeModules();
  /// Whether a screen of the framework lies in front of the game.
  static bool IsOnScreen();
  static bool LogCurrentModuleOnScreen();  ///< whether there is one

  QXBaseRuntimeCoreData RuntimeCoreData;
  Event<> OnUtilitiesAndModulesInitialized;
  Event<> OnUtilitiesAndModulesLaunched;
  Event<std::string, bool> OnIsOnScreen;  ///< a module's screen opened or closed

  /// By the game, when its title is ready. Modules that aren't initialised yet are launched as soon as they are.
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

  std::string dataFetcherJson;  // the last good answer
  std::unique_ptr<QXParentsLockManager> parentsLockManager;
  std::unique_ptr<QXBaseModuleProxyManager> moduleProxyManager;
  static inline Ref<QXBase> instance;
};

}  // namespace QX::Base
