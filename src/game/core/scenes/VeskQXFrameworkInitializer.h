#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Starts the framework's modules, and then removes its start screen.
class VeskQXFrameworkInitializer : public Component {
  NAMED(VeskQXFrameworkInitializer, Component, "QX.Vesk.Core.VeskQXFrameworkInitializer")
 public:
  /// Calls `completeDelegate` when all is ready. A second call before that replaces the callback of the first.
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
