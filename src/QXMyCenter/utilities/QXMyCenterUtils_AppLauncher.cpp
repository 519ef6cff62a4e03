/*
 * Starts other apps through a plug-in and carries the answer back to the game. The plug-in calls a
 * component by its object's name, and the result passes from there to the helper and on to the
 * launcher's own events. The launcher's constructor picks the helper for the system and
 * initialises it, which has to happen before LaunchApp.
 */
#include "QXMyCenter/utilities/QXMyCenterUtils_AppLauncher.h"

#include "common/logging/QXLogger.h"
#include "engine/objects/Description.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Platform.h"

namespace QX::MyCenter {

using Handler = QXMyCenterUtils_GenericNativeCallbackHandler;
using Helper = QXMyCenterUtils_AppLauncherHelper;
using Launcher = QXMyCenterUtils_AppLauncher;

void Handler::Describe(Description& d) {
  Component::Describe(d);
  // These texts must equal SuccessCallbackMethodName and FailedCallbackMethodName, which the
  // plug-in is told to call.
  d("HandleOnSuccess", &Handler::HandleOnSuccess)("HandleOnFailed", &Handler::HandleOnFailed);
}
Handler* Handler::Create() {
  auto* made = SceneObject::Create("")->Add<Handler>();
  made->Initialize();
  return made;
}
void Handler::Initialize() {
  static int count = 0;
  // An answer can arrive after a change of scene, so the receiver must not vanish with the old
  // one.
  Owner().KeepAcrossScenes();
  // The first object's name ends in _1, the second's in _2. With equal names the plug-in couldn't
  // tell the receivers apart.
  Owner().SetName("QXMyCenterUtils_GenericNativeCallbackHandler_" + std::to_string(++count));
}

// The component sits on a scene object of its own, which has to be destroyed along with the
// helper.
Helper::~QXMyCenterUtils_AppLauncherHelper() { if (callbackHandler) Destroy(&callbackHandler->Owner()); }
void Helper::Initialize() {
  callbackHandler = Handler::Create();
  callbackHandler->OnSuccess.Add(this, &Helper::HandleOnSuccess);
  callbackHandler->OnFailed.Add(this, &Helper::HandleOnFailed);
}
void Helper::HandleOnSuccess() {
  QXLogger::Log(CLASS_NAME(), "OnLaunchAppSuccess");
  OnLaunchAppSuccess();
}
void Helper::HandleOnFailed() {
  QXLogger::Log(CLASS_NAME(), "OnLaunchAppFailed");
  OnLaunchAppFailed();
}

void QXMyCenterUtils_AppLauncherHelperAndroid::Initialize() {
  // This must come first, as it creates callbackHandler, whose name is passed on below.
  Helper::Initialize();
  Platform::Current().CallPlugin(JavaClassName, "Initialize", {callbackHandler->Name(), Handler::SuccessCallbackMethodName, Handler::FailedCallbackMethodName});
}
void QXMyCenterUtils_AppLauncherHelperAndroid::LaunchApp(const std::string& appIdentifier) {
  Platform::Current().CallPlugin(JavaClassName, "LaunchApp", {appIdentifier});
  QXLogger::Log(CLASS_NAME(), "Launching App: " + appIdentifier);
}

Launcher::QXMyCenterUtils_AppLauncher() {
  const auto system = Platform::Current().System();
  if (system == OperatingSystem::IOS) appLauncher = std::make_unique<QXMyCenterUtils_AppLauncherHelperIOS>();
  if (system == OperatingSystem::Android) appLauncher = std::make_unique<QXMyCenterUtils_AppLauncherHelperAndroid>();
  if (!appLauncher) return;
  appLauncher->Initialize();
  // The helper raises the launcher's events through their addresses, so the launcher has to stay
  // in place.
  appLauncher->OnLaunchAppSuccess.Add(&OnLaunchAppSuccess, &Event<>::Raise);
  appLauncher->OnLaunchAppFailed.Add(&OnLaunchAppFailed, &Event<>::Raise);
}
void Launcher::LaunchApp(const std::string& appIdentifier) {
  // In the Editor there is no helper if the system is neither iOS nor Android; success is then
  // reported before this call returns.
  if (appLauncher) appLauncher->LaunchApp(appIdentifier);
  else if (Platform::Current().InstallationKind() == Installation::Editor) OnLaunchAppSuccess();
}

}  // namespace QX::MyCenter
