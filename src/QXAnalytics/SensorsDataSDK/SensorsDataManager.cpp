/*
 * Passes events, logins and user properties to the Sensors Data plugin of the current platform.
 * Initialize chooses the platform object and the server. After that, the public calls build a log
 * line and a small function and give both to Tell, which drops them if the service isn't
 * initialised and otherwise passes the function to WithConsent. Because that function may run
 * later, it holds copies of its texts.
 */
#include "QXAnalytics/SensorsDataSDK/SensorsDataManager.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXAnalytics/privacy/WithConsent.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/utilities/IsBlank.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {
namespace {
std::string JsonOf(const AnalyticsParameters& parameters) { return QXAnalyticsRuntimeUtils::DictionaryToJSONString(parameters); }
}  // namespace

// The plugin has separate methods with and without properties. Blank `json` selects `plain`; an
// empty parameter list becomes {}, which isn't blank and selects `withProperties`.
void SensorsDataAndroidPlatform::Call(const char* plain, const char* withProperties, const std::string& subject, const std::string& json) {
  if (IsBlank(json)) Platform::Current().CallPlugin(JavaClassName, plain, {subject});
  else Platform::Current().CallPlugin(JavaClassName, withProperties, {subject, json});
}
void SensorsDataAndroidPlatform::Logout() { Platform::Current().CallPlugin(JavaClassName, "Logout", {}); }

void SensorsDataAndroidTestModeHelper::SaveTestModeEnabledData(bool testModeEnabled) {
  // The plugin takes text arguments, so the flag travels as a word. Other systems have no such
  // call, and nothing happens there.
  if (Platform::Current().System() == OperatingSystem::Android)
    Platform::Current().CallPlugin(JavaClassName, "SaveTestModeEnabledData", {testModeEnabled ? "true" : "false"});
}

using Manager = SensorsDataManager;

void Manager::Initialize(bool enable) {
  // Comes before the check of `isInitialized`: a call with false reports false but doesn't stop a
  // service that already runs. Silence is there for that.
  if (!enable) {
    QXAnalyticsLogger::Log(ClassName, "Sensors Data won't initialize");
    return OnInitialized(false);
  }
  // Backend data can arrive more than once; a second start would replace the platform object that
  // is in use.
  if (isInitialized) return;
  switch (Platform::Current().System()) {
    case OperatingSystem::Android: sensorsDataPlatform = std::make_unique<SensorsDataAndroidPlatform>(); break;
    case OperatingSystem::IOS: sensorsDataPlatform = std::make_unique<SensorsDataIOSPlatform>(); break;
    // On a desktop there is no plugin. The manager still becomes initialised and logs its calls,
    // but sends nothing.
    case OperatingSystem::Desktop: sensorsDataPlatform = nullptr;
  }
  const auto& data = QXBase::Instance().RuntimeCoreData;
  const auto& settings = data.analyticsInformationData;
  // Test mode is read once, here. It selects the server for the whole run, so a later toggle
  // doesn't move events to the other one.
  const bool debugging = QXBaseTestMode::Instance().IsEnabled();
  const std::string& server = debugging ? settings.sensorsDataDebugServerURL : settings.sensorsDataProductionServerURL;
  // Leaves `isInitialized` false, so events are ignored and a later call of Initialize can try
  // again.
  if (IsBlank(settings.sensorsDataAppName) || IsBlank(server))
    return QXAnalyticsLogger::LogError(ClassName, "App Name or Server URL not set for Sensors Data, won't finish initialization.");
  const std::string& platform = data.buildInformationData.platform;
  QXAnalyticsLogger::Log(ClassName, "Initializing - App Name: " + settings.sensorsDataAppName + ", Platform: " + platform + ", Server URL: " +
                                        server + ", Debugging Enabled: " + AnalyticsValue(debugging).Text());
  // The function keeps its own copies of the texts, although `server` and `platform` are
  // references here. The name is captured as `app`, which avoids a copy of all the settings. This
  // is handed over before `isInitialized` is set, so no event can get ahead of it.
  if (sensorsDataPlatform) WithConsent::Do([=, this, app = settings.sensorsDataAppName] { sensorsDataPlatform->Initialize(app, platform, server, debugging); });
  isInitialized = true;
  OnInitialized(true);
}

// The one way from the public calls to the plugin. The line is logged at once, even if the call
// itself still waits for consent or there is no plugin.
void Manager::Tell(const std::string& line, std::function<void(ISensorsDataPlatform&)> tell) {
  if (!isInitialized) return;
  QXAnalyticsLogger::Log(ClassName, line);
  // Checks `isInitialized` again when the function runs, since the service may have been stopped
  // between the call and the consent.
  if (sensorsDataPlatform) WithConsent::Do([this, tell = std::move(tell)] { if (isInitialized) tell(*sensorsDataPlatform); });
}

void Manager::LogEvent(const std::string& eventName) {
  // Captures by value, because `eventName` may be gone when the function runs. The empty text
  // stands for "no properties".
  Tell("Logging Event: " + eventName, [=](auto& platform) { platform.LogEvent(eventName, ""); });
}
void Manager::LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) {
  // Writes the JSON now, so the event keeps the values it had at this moment, and the log shows
  // exactly what is passed on.
  const std::string json = JsonOf(parameters);
  Tell("Logging Event: " + eventName + " with parameters: " + json, [=](auto& platform) { platform.LogEvent(eventName, json); });
}
// No time is kept here. The platform gets the start and the stop as two calls, matched by the
// event's name.
void Manager::StartTimedEvent(const std::string& eventName) {
  Tell("Starting Timed Event: " + eventName, [=](auto& platform) { platform.StartTimeTrackingEvent(eventName); });
}
void Manager::StopTimedEvent(const std::string& eventName) {
  Tell("Stopping Time Tracking Event: " + eventName, [=](auto& platform) { platform.StopTimeTrackingEvent(eventName, ""); });
}
void Manager::StopTimedEvent(const std::string& eventName, const AnalyticsParameters& parameters) {
  const std::string json = JsonOf(parameters);
  Tell("Stopping Time Event: " + eventName + " with parameters: " + json, [=](auto& platform) { platform.StopTimeTrackingEvent(eventName, json); });
}
void Manager::Login(const std::string& userId) {
  Tell("Login: With userId " + userId, [=](auto& platform) { platform.Login(userId, ""); });
}
// As with events, the parameters are turned into JSON before the call can be delayed, so later
// changes to them have no effect.
void Manager::Login(const std::string& userId, const AnalyticsParameters& parameters) {
  const std::string json = JsonOf(parameters);
  Tell("Login: With userId " + userId + " with parameters: " + json, [=](auto& platform) { platform.Login(userId, json); });
}
void Manager::SetUserProperties(const AnalyticsParameters& parameters) {
  const std::string json = JsonOf(parameters);
  Tell("Set User Properties With parameters: " + json, [=](auto& platform) { platform.SetUserProperties(json); });
}
// The values are fixed as JSON at the time of this call. To change them, call it again.
void Manager::SetDynamicSuperProperties(const AnalyticsParameters& parameters) {
  const std::string json = JsonOf(parameters);
  Tell("Set Dynamic Super Properties With parameters: " + json, [=](auto& platform) { platform.SetDynamicSuperProperties(json); });
}
// Takes the same path as the events, so it is ignored before initialisation and is subject to
// consent.
void Manager::Logout() {
  Tell("Logout", [=](auto& platform) { platform.Logout(); });
}

}  // namespace QX::Analytics
