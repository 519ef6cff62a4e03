/*
 * Prepares events for Firebase and passes them to the interface for the current platform.
 * Initialize chooses that interface and switches collection on through WithConsent, and LogEvent
 * sends through the same gate. In the editor no interface is created, so events are normally only
 * logged. Silence switches collection off and discards the interface, and OptOut builds on it.
 */
#include "QXAnalytics/FirebaseSDK/FirebaseAnalyticsManager.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXAnalytics/privacy/WithConsent.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {

void FirebaseAnalyticsManager::Initialize() {
  if (IsOptedOut()) return QXAnalyticsLogger::Log(ClassName, "Firebase is opted out, won't initialize.");
  if (Platform::Current().InstallationKind() != Installation::Editor) {
    using Helper = QXBaseRuntimePlatformHelper;
    if (Helper::IsCurrentPlatform<Base::Runtime::Platforms::IOS>()) firebasePlatform = std::make_unique<QXAnalyticsFirebasePlatformIOS>();
    else if (Helper::IsCurrentPlatform<Base::Runtime::Platforms::Google>()) firebasePlatform = std::make_unique<QXAnalyticsFirebasePlatformAndroid>();
    // On other platforms isInitialized stays false, so LogEvent returns at once.
    if (!firebasePlatform) return;
    WithConsent::Do([this] {
      // Silence may have removed the interface while this action waited for consent.
      if (!firebasePlatform) return;
      firebasePlatform->Initialize();
      firebasePlatform->SetAnalyticsCollectionEnabled(true);
    });
  }
  isInitialized = true;
}

void FirebaseAnalyticsManager::LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) {
  if (!isInitialized) return;
  std::string json;
  if (parameters.empty()) {
    QXAnalyticsLogger::Log(ClassName, "Logging Event " + eventName);
  } else {
    // Dates are sent as their tick count. Missing values, collections, colours and JSON text
    // objects are left out with an error, but the event is still sent with the remaining
    // parameters.
    AnalyticsParameters supported;
    for (auto& [key, value] : parameters)
      if (auto* date = value.As<AnalyticsDate>()) supported.emplace_back(key, date->Ticks());
      else if (value.IsMissing() || value.IsCollection() || value.As<Color>() || value.As<QXAnalyticsJsonStringObject>())
        QXAnalyticsLogger::LogError(ClassName, "Parameter " + key + " with type GetType is not supported");
      else supported.emplace_back(key, value);
    json = QXAnalyticsRuntimeUtils::DictionaryToJSONString(supported);
    QXAnalyticsLogger::Log(ClassName, "Logging Event " + eventName + " with parameters: " + json);
  }
  // The name and the JSON are captured as copies, because the action may run after this method has
  // returned. The JSON is an empty text if the caller gave no parameters.
  WithConsent::Do([=, this] { if (firebasePlatform) firebasePlatform->LogEvent(eventName, json); });
}

void FirebaseAnalyticsManager::Silence() {
  isInitialized = false;
  // Collection must be switched off first, since the interface can't be reached after the reset.
  if (firebasePlatform) firebasePlatform->SetAnalyticsCollectionEnabled(false);
  firebasePlatform.reset();
}

bool FirebaseAnalyticsManager::IsOptedOut() const { return QXAnalyticsPlayerPrefs::IsOptedOut(QXAnalyticsPlayerPrefs::FirebaseOptOutKey); }

void FirebaseAnalyticsManager::OptOut() {
  if (isInitialized) {
    Silence();
    PrivacyAnswers::Keep(QXAnalyticsPlayerPrefs::FirebaseOptOutKey, 1);
  }
  // No server is asked, so the caller hears of the success before OptOut returns.
  OnOptOutSucceed(this);
}

}  // namespace QX::Analytics
