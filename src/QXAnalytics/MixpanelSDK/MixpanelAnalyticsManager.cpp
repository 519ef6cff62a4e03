/*
 * Sends events, timed events and lasting properties to Mixpanel through a client that is created
 * on first use. Two flags steer it: isInitialized lets calls through at all, and
 * isActualTrackEnabled decides whether events go beyond the log. Test mode switches the client's
 * token and flush interval. An opt-out first asks the service to erase its data, and the client is
 * shut down and the answer stored only after the service has accepted.
 */
#include "QXAnalytics/MixpanelSDK/MixpanelAnalyticsManager.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXAnalytics/privacy/OptOutHandler.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/maker/MakerSettings.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {

using Manager = MixpanelAnalyticsManager;

Manager::MixpanelAnalyticsManager() = default;
// Initialize subscribes this object to the test mode event, so the subscription must end with it.
Manager::~MixpanelAnalyticsManager() { if (isInitialized) QXBaseTestMode::Instance().OnTestModeToggled.RemoveAll(this); }

void Manager::Initialize() {
  if (isInitialized || IsOptedOut()) return;
  if (Platform::Current().InstallationKind() == Installation::Editor) {
    // The editor counts as initialized, so events are logged, but the method returns below before
    // a token is read or an opt-out handler is created.
    isInitialized = true;
    isActualTrackEnabled = false;
    engine::Log::Warning("Disabled sending actual events to Mixpanel in editor.");
  }
  if (!isActualTrackEnabled) return;
  appToken = QXBase::Instance().RuntimeCoreData.analyticsInformationData.mixpanelToken;
  if (appToken.empty()) return QXAnalyticsLogger::Log(ClassName, "Mixpanel's TOKEN is empty.");
  optOutHandler = std::make_unique<MixpanelOptOutHandler>(appToken, MixpanelClient::DistinctId());
  // Both tokens are set before the test mode is applied, because that step chooses between them.
  Client().runtimeToken = appToken;
  Client().debugToken = MakerSettings::Get().mixpanelDebugToken;
  // The event only reports later changes, so the current mode is applied by hand.
  HandleOnTestModeToggled(QXBaseTestMode::Instance().IsEnabled());
  QXBaseTestMode::Instance().OnTestModeToggled.AddOnce(this, &Manager::HandleOnTestModeToggled);
  isInitialized = true;
}

MixpanelClient& Manager::Client() {
  if (!client) client = MixpanelClient::Create();
  return *client;
}

void Manager::HandleOnTestModeToggled(bool isEnabled) {
  QXAnalyticsLogger::Log(ClassName, "Toggling Mixpanel debugging to: " + AnalyticsValue(isEnabled).Text());
  Client().usesDebugToken = isEnabled;
  // Test mode halves the interval, from 60 to 30, so events show up sooner.
  Client().flushInterval = isEnabled ? 30 : 60;
  QXAnalyticsLogger::Log(ClassName, std::string("Mixpanel Flush Interval set to: ") + (isEnabled ? "30" : "60"));
}

// Logs the line and also serves as the guard for the public methods, which go on only if it
// returns true. The caller builds the text first, even if the manager isn't initialized.
bool Manager::Note(const std::string& line) const {
  if (isInitialized) QXAnalyticsLogger::Log(ClassName, line);
  return isInitialized;
}

void Manager::LogEvent(const std::string& eventName) {
  if (Note("Logging Event: " + eventName) && isActualTrackEnabled) Client().Track(eventName);
}
void Manager::LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) {
  if (Note("Logging Event: " + eventName + " with parameters: " + QXAnalyticsRuntimeUtils::DictionaryToJSONString(parameters)) && isActualTrackEnabled)
    Client().Track(eventName, ConvertDictionaryToValue(parameters));
}
void Manager::StartTimedEvent(const std::string& eventName) {
  if (Note("Starting Timed Event: " + eventName) && isActualTrackEnabled) Client().StartTimedEvent(eventName);
}
void Manager::StopTimedEvent(const std::string& eventName) {
  // Stopping is an ordinary Track call, so the name must be exactly the one given to
  // StartTimedEvent. LogEvent with that name makes the same call.
  if (Note("Stopping Time Tracking Event: " + eventName) && isActualTrackEnabled) Client().Track(eventName);
}
void Manager::ClearTimedEvent(const std::string& eventName) {
  if (Note("Clear Time Tracking Event: " + eventName) && isActualTrackEnabled) Client().ClearTimedEvent(eventName);
}
void Manager::ClearAllCurrentTimeEvents() {
  if (Note("Clear All Current Time Tracking Events") && isActualTrackEnabled) Client().ClearTimedEvents();
}
void Manager::RegisterSuperPropertyOnce(const std::string& propertyName, const AnalyticsValue& propertyObject) {
  // Unlike events, properties don't depend on isActualTrackEnabled, so the client gets them in the
  // editor, too.
  if (Note("Registering Super Property Once " + propertyName + " : " + propertyObject.Text()))
    Client().RegisterOnce(propertyName, ConvertObjectToValue(propertyObject));
}
void Manager::RegisterSuperProperty(const std::string& propertyName, const AnalyticsValue& propertyObject) {
  if (Note("Registering Super Property: " + propertyName + " : " + propertyObject.Text()))
    Client().Register(propertyName, ConvertObjectToValue(propertyObject));
}
void Manager::UnregisterSuperProperty(const std::string& propertyName) {
  if (Note("Unregistering Super Property: " + propertyName)) Client().Unregister(propertyName);
}

// Turns int and float into double and converts lists entry by entry, including lists inside lists.
// A list of the int 1, the bool true and the long integer 5 becomes 1.0, true and the text "5".
Json Manager::ConvertObjectToValue(const AnalyticsValue& value) {
  if (auto* v = value.As<bool>()) return *v;
  if (auto* v = value.As<int>()) return static_cast<double>(*v);
  if (auto* v = value.As<float>()) return static_cast<double>(*v);
  if (auto* v = value.As<double>()) return *v;
  if (auto* list = value.As<AnalyticsValue::List>()) {
    Json converted = Json::List();
    for (auto& entry : *list) converted.Add(ConvertObjectToValue(entry));
    return converted;
  }
  return value.Text();  // all other types become text; the service would round long integers
}

Json Manager::ConvertDictionaryToValue(const AnalyticsParameters& parameters) {
  Json converted = Json::Object();
  for (auto& [key, value] : parameters) converted.Set(key, ConvertObjectToValue(value));
  return converted;
}

void Manager::Silence() {
  // The exchange clears the flag and tells whether Initialize had subscribed or only marked the
  // editor as ready, so a second call skips this step.
  if (std::exchange(isInitialized, false)) QXBaseTestMode::Instance().OnTestModeToggled.RemoveAll(this);
  // There may be no client, for example if the token was empty. The opt-out handler is left alone,
  // so OptOut can still reach the service after Silence.
  if (!client) return;
  client->Stop();
  DestroyNow(&client->Owner());
}

bool Manager::IsOptedOut() const { return QXAnalyticsPlayerPrefs::IsOptedOut(QXAnalyticsPlayerPrefs::MixpanelOptOutKey); }

void Manager::OptOut() {
  if (IsOptedOut()) return;
  // Nothing changes on the device until the answer arrives, so a refused request leaves tracking
  // as it was.
  if (optOutHandler) return optOutHandler->OptOut([this](bool accepted) { HandleOnErased(accepted); });
  if (Platform::Current().InstallationKind() == Installation::Editor)
    QXAnalyticsLogger::Log(ClassName, "Sending opt out succeeded event for Editor only.");
  // The service was never set up, so it has no data to erase.
  OnOptOutSucceed(this);
}

void Manager::HandleOnErased(bool accepted) {
  if (!accepted) return OnOptOutFailed(this);
  QXAnalyticsLogger::Log(ClassName, "Opt out success");
  // Must come before Silence, which destroys the client that receives this call.
  Client().OptOutTracking();
  Silence();
  // Stored under the key that IsOptedOut reads, so later calls of Initialize and OptOut return
  // early.
  PrivacyAnswers::Keep(QXAnalyticsPlayerPrefs::MixpanelOptOutKey, 1);
  optOutHandler.reset();
  OnOptOutSucceed(this);
}

}  // namespace QX::Analytics
