/*
 * Decides when AppsFlyer may run and which events reach it. Initialize gets the platform's
 * handler, prepares the opt-out handler and starts the SDK through WithConsent, and LogEvent sends
 * through the same gate. OptOut changes nothing locally until the opt-out handler reports
 * acceptance. Then the SDK is stopped, the answer is stored and success is reported.
 */
#include "QXAnalytics/AppsFlyerSDK/AppsFlyerManager.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/privacy/OptOutHandler.h"
#include "QXAnalytics/privacy/WithConsent.h"
#include "QXBase/QXBase.h"
#include "QXBase/maker/MakerSettings.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {

using Manager = AppsFlyerManager;

// Both are defined here because the header only forward-declares AppsFlyerOptOutHandler, and a
// unique_ptr needs the complete type to delete it.
Manager::AppsFlyerManager() = default;
Manager::~AppsFlyerManager() = default;

void Manager::Initialize() {
  if (isInitialized || IsOptedOut()) return;
  sdkHandler = AppsFlyerSDKHandler::CreateSDKHandlerForPlatform();
  if (!sdkHandler) return;
  const auto& settings = QXBase::Instance().RuntimeCoreData.analyticsInformationData;
  if (settings.appsFlyerAppId.empty() || settings.appsFlyerAPIKey.empty())
    return QXAnalyticsLogger::Log(ClassName, "_appID or _apiKey is empty.");
  // Needs sdkHandler, because the AppsFlyer ID comes from it.
  appsFlyerOptOutHandler = std::make_unique<AppsFlyerOptOutHandler>(sdkHandler->GetAppsFlyerID(), settings.appsFlyerAppId, settings.appsFlyerAPIKey);
  // If analytics are switched off, only the opt-out handler is needed.
  if (!QXAnalyticsPlayerPrefs::IsAnalyticsEnabled()) return;
  // The action may run later, after Silence has cleared sdkHandler, so it checks the handler
  // again.
  WithConsent::Do([this, app = settings.appsFlyerAppId] { if (sdkHandler) sdkHandler->StartSDK(MakerSettings::Get().appsFlyerDeveloperKey, app); });
  isInitialized = true;
}

void Manager::LogEvent(const std::string& eventName, const TextParameters& parameters) {
  if (isInitialized) WithConsent::Do([=, this] { if (sdkHandler) sdkHandler->LogEvent(eventName, parameters); });
}

// StopSDK destroys the handler's object, so the reference must be dropped afterwards. Events still
// waiting for consent then find null and do nothing.
void Manager::Silence() {
  isInitialized = false;
  if (sdkHandler) sdkHandler->StopSDK();
  sdkHandler = nullptr;
}

bool Manager::IsOptedOut() const { return QXAnalyticsPlayerPrefs::IsOptedOut(QXAnalyticsPlayerPrefs::AppsFlyerOptOutKey); }

void Manager::OptOut() {
  if (IsOptedOut()) return;
  if (appsFlyerOptOutHandler)
    return appsFlyerOptOutHandler->OptOut([this](bool accepted) { accepted ? CompleteOptingOut() : OnOptOutFailed(this); });
  if (Platform::Current().InstallationKind() == Installation::Editor)
    QXAnalyticsLogger::Log(ClassName, "Sending opt out succeeded event for Editor only.");
  // The service was never set up, so it has no data to erase.
  OnOptOutSucceed(this);
}

void Manager::CompleteOptingOut() {
  QXAnalyticsLogger::Log(ClassName, "Opt out success");
  Silence();
  PrivacyAnswers::Keep(QXAnalyticsPlayerPrefs::AppsFlyerOptOutKey, 1);
  appsFlyerOptOutHandler.reset();
  OnOptOutSucceed(this);
}

}  // namespace QX::Analytics
