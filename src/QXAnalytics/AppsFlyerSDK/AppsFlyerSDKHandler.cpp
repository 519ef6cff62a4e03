/*
 * Passes calls from the game to the native AppsFlyer plugin as function names with text arguments.
 * A single shared handler lives on its own scene object and is chosen by platform. It must be
 * initialized and started before events are sent, and StopSDK ends its life. Reports from the
 * library arrive through the described callbacks and go to the log.
 */
#include "QXAnalytics/AppsFlyerSDK/AppsFlyerSDKHandler.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXBase/QXBaseTestMode.h"
#include "engine/objects/Description.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {
namespace {
template <class T> T* Make(const char* objectName) { return SceneObject::Create(objectName)->Add<T>(); }
void Note(const char* callback, const std::string& text) { QXAnalyticsLogger::Log(AppsFlyerSDKHandler::ClassName, std::string(callback) + ": " + text); }
}  // namespace

using Handler = AppsFlyerSDKHandler;

// Registers the callbacks under text names, which must stay the same as the names the library
// calls.
void Handler::Describe(Description& d) {
  Component::Describe(d);
  d("onConversionDataSuccess", &Handler::onConversionDataSuccess)("onConversionDataFail", &Handler::onConversionDataFail);
  d("onAppOpenAttribution", &Handler::onAppOpenAttribution)("onAppOpenAttributionFailure", &Handler::onAppOpenAttributionFailure);
}

// Returns the existing handler if there is one, but runs Initialize on every call. The operating
// system is checked before the editor, so an editor that reports Android or iOS as its system gets
// that phone's handler.
Handler* Handler::CreateSDKHandlerForPlatform() {
  if (!instance) {
    if (Platform::Current().System() == OperatingSystem::Android) instance = Make<AppsFlyerSDKHandlerAndroid>(ClassName);
    else if (Platform::Current().System() == OperatingSystem::IOS) instance = Make<AppsFlyerSDKHandlerIOS>("AppsFlyerSDKHandlerIOS");
    else if (Platform::Current().InstallationKind() == Installation::Editor) instance = Make<AppsFlyerSDKHandlerEditor>(ClassName);
  }
  if (instance) instance->Initialize();
  return instance;
}

std::string Handler::Ask(const char* function, const std::vector<std::string>& arguments) {
  return Platform::Current().CallPlugin(LibraryName, function, arguments);
}

// The event only reports changes, so the current test mode is applied once by hand. Without that
// call, the plugin would not learn of a test mode that was already on.
void Handler::Initialize() {
  Owner().KeepAcrossScenes();
  QXBaseTestMode::Instance().OnTestModeToggled.AddOnce(this, &Handler::HandleOnTestModeToggled);
  HandleOnTestModeToggled(QXBaseTestMode::Instance().IsEnabled());
}
void Handler::HandleOnTestModeToggled(bool isEnabled) {
  QXAnalyticsLogger::Log(ClassName, "Toggling logging to: " + AnalyticsValue(isEnabled).Text());
  Ask("setIsDebug", {isEnabled ? "true" : "false"});
}

void Handler::StartSDK(const std::string& devKey, const std::string& appId) {
  QXAnalyticsLogger::Log(ClassName, "Starting the SDK for the app " + appId);
  // The order matters: initSDK hands over the keys and the name of the receiver for callbacks, the
  // platform then adds its own settings, and only startSDK begins the work.
  Ask("initSDK", {devKey, appId, Name()});
  PlatformSpecificSetup();
  Ask("startSDK");
}

void Handler::LogEvent(const std::string& eventName, const TextParameters& parameters) {
  // The JSON helper takes AnalyticsParameters, so the text pairs are copied into that type first.
  // The plugin gets the event name and one JSON text.
  AnalyticsParameters told;
  for (auto& [key, value] : parameters) told.emplace_back(key, value);
  Ask("sendEvent", {eventName, QXAnalyticsRuntimeUtils::DictionaryToJSONString(told)});
  QXAnalyticsLogger::LogEventMessage(ClassName, "Logging Event", eventName, parameters);
}

// The handler must not be used after this call, because its whole scene object is destroyed.
void Handler::StopSDK() {
  Ask("stopSDK", {"true"});
  Destroy(&Owner());
}
std::string Handler::GetAppsFlyerID() { return Ask("getAppsFlyerId"); }

void Handler::onConversionDataSuccess(std::string conversionData) { Note("onConversionDataSuccess", conversionData); }
void Handler::onConversionDataFail(std::string error) { Note("onConversionDataFail", error); }
void Handler::onAppOpenAttribution(std::string attributionData) { Note("onAppOpenAttribution", attributionData); }
void Handler::onAppOpenAttributionFailure(std::string error) { Note("onAppOpenAttributionFailure", error); }

}  // namespace QX::Analytics
