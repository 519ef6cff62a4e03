#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Has the framework start its modules and leave the screen to the game. Sits with the global manager.
class VeskQXFrameworkInitializer : public Component {
  NAMED(VeskQXFrameworkInitializer, Component, "QX.Vesk.Core.VeskQXFrameworkInitializer")
 public:
  /// Calls back when all is ready. While a start runs, the newest caller takes the place of the earlier one.
  void LoadFramework(std::function<void()> completeDelegate);
  void LoadQXBase();
  void LaunchUtilitiesAndModules();
  bool IsStarting() const { return bool(InitializeDelegate); }

 private:
  void OnUtilitiesAndModulesLaunched();
  Routine ReleaseStarterSoon();
  void ReleaseStarter();
  void OnInitializeEnd();

  std::function<void()> InitializeDelegate;
};

}  // namespace QX::Vesk::Core
