/*
 * Brings up the framework as a chain of callbacks: wait for a running load, pause the loader,
 * launch the modules, prepare the texts, wait a frame, release the starter, resume the loader and
 * call the delegate. The stored delegate also marks a start in progress, so the chain isn't begun
 * twice.
 */
#include "game/core/scenes/VeskQXFrameworkInitializer.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXStarter.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLocalizationHelper.h"

namespace QX::Vesk::Core {

void VeskQXFrameworkInitializer::LoadFramework(std::function<void()> completeDelegate) {
  // Replaces an earlier callback: it may belong to a title that no longer exists.
  const bool isRunning = IsStarting();
  // IsStarting() looks at this delegate, so its answer had to be taken before the assignment.
  // Afterwards it would be true for the first call, too, and nothing would be launched.
  InitializeDelegate = std::move(completeDelegate);
  if (!isRunning) LoadQXBase();
}

void VeskQXFrameworkInitializer::LoadQXBase() {
  if (VeskLoader::IsLoading()) VeskLoader::OnLoadProcessComplete.AddOnce(this, &VeskQXFrameworkInitializer::LaunchUtilitiesAndModules);
  else LaunchUtilitiesAndModules();
}

void VeskQXFrameworkInitializer::LaunchUtilitiesAndModules() {
  VeskLoader::Pause();
  VeskLoader::OnLoadProcessComplete.Remove(this, &VeskQXFrameworkInitializer::LaunchUtilitiesAndModules);
  QXBase& framework = QXBase::Instance();
  framework.RuntimeCoreData.myCenterInformationData.appIconPath = VeskGameName::IconOf(VeskGameName::GameName());
  // Added before the launch, so that an event raised during that call isn't missed.
  framework.OnUtilitiesAndModulesLaunched.AddOnce(this, &VeskQXFrameworkInitializer::OnUtilitiesAndModulesLaunched);
  framework.LaunchUtilitiesAndModules();
}

void VeskQXFrameworkInitializer::OnUtilitiesAndModulesLaunched() {
  QXBase::Instance().OnUtilitiesAndModulesLaunched.Remove(this, &VeskQXFrameworkInitializer::OnUtilitiesAndModulesLaunched);
  VeskLocalizationHelper::Initialize();
  StartRoutine(ReleaseStarterSoon());
}

Routine VeskQXFrameworkInitializer::ReleaseStarterSoon() {
  co_await NextFrame();
  ReleaseStarter();
}

void VeskQXFrameworkInitializer::ReleaseStarter() {
  // Without a starter, nothing would raise OnReleaseComplete, so the chain goes on directly.
  if (!QXStarter::IsPresent()) return OnInitializeEnd();
  QXStarter::OnReleaseComplete.AddOnce(this, &VeskQXFrameworkInitializer::OnInitializeEnd);
  QXStarter::Instance()->Release();
}

void VeskQXFrameworkInitializer::OnInitializeEnd() {
  // Ends the pause from LaunchUtilitiesAndModules() before the callback runs, so the callback can
  // use the loader.
  VeskLoader::Resume();
  if (!InitializeDelegate) return;
  const auto callback = InitializeDelegate;  // copied, not moved, so that IsStarting() stays true during the call
  callback();
  InitializeDelegate = nullptr;
}

}  // namespace QX::Vesk::Core
