/*
 * Filters and logs events before they go to the engine's analytics service, and leads the user
 * through opting out. In the editor, events are only logged. An opt-out runs in steps: fetch the
 * address of the privacy page, show the page, notice that the user has come back, then ask the
 * service for the choice. Only a confirmed choice silences the manager and is stored. All other
 * outcomes are reported as failure, except when there is no service address, which counts as
 * success.
 */
#include "QXAnalytics/EngineSDK/EngineAnalyticsManager.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {
namespace {
using Logger = QXAnalyticsLogger;
bool IsEditor() { return Platform::Current().InstallationKind() == Installation::Editor; }
}  // namespace

using Manager = EngineAnalyticsManager;

// For a user who has opted out, isInitialized stays false and the service is disabled, so both
// LogEvent methods and the service itself refuse events.
void Manager::Initialize() {
  if (IsOptedOut()) return service.DisableAll();
  isInitialized = true;
  service.debugMode = QXBaseTestMode::Instance().IsEnabled();
  QXBaseTestMode::Instance().OnTestModeToggled.AddOnce(this, &Manager::HandleOnTestModeToggled);
  service.limitUserTracking = false;
  service.deviceStatsEnabled = true;
  Logger::Log(ClassName, std::string("Initializing Engine Analytics, SDK Version: ") + EngineAnalyticsService::Version +
                             " Debugging Enabled: " + AnalyticsValue(service.debugMode).Text());
}

// The test mode object would otherwise keep calling a manager that no longer exists.
Manager::~EngineAnalyticsManager() { if (isInitialized) QXBaseTestMode::Instance().OnTestModeToggled.RemoveAll(this); }

// Listeners are removed only if Initialize added them, but the service is disabled in any case.
void Manager::Silence() {
  if (std::exchange(isInitialized, false)) QXBaseTestMode::Instance().OnTestModeToggled.RemoveAll(this);
  service.DisableAll();
}

void Manager::LogEvent(const std::string& eventName) {
  if (!isInitialized) return;
  if (IsEditor()) return Logger::Log(ClassName, "Logging Fake Event: " + eventName);
  Logger::Log(ClassName, "Logging Event: " + eventName);
  // Ok means that the service took the event, not that it has arrived. The post may still wait for
  // consent.
  const auto result = service.CustomEvent(eventName, {});
  if (result != AnalyticsResult::Ok) Logger::LogError(ClassName, "There was a problem logging event: " + eventName + " - " + NameOf(result));
}

void Manager::LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) {
  if (!isInitialized) return;
  // Collections are dropped with a warning before the parameters are counted. An event with 12
  // parameters, 3 of them lists, goes on with 9 and stays within the limit of 10.
  AnalyticsParameters single;
  for (auto& [key, value] : parameters)
    if (!value.IsCollection()) single.emplace_back(key, value);
    else Logger::LogWarning(ClassName, "Removed Parameters: Key = " + key + "; Value = " + value.Json() + "; from Event: " + eventName + " ");
  const std::string told = QXAnalyticsRuntimeUtils::DictionaryToString(single);
  if (IsEditor()) {
    // CustomEvent isn't called in the editor, so its limit is checked here as well. Ten parameters
    // pass, eleven give the error.
    if (single.size() > EngineAnalyticsService::MostParameters)
      return Logger::LogError(ClassName, "Failed to send " + eventName + " event (Result: 'TooManyItems')");
    return Logger::Log(ClassName, "Logging Fake Event: " + eventName + " Parameters: " + told);
  }
  Logger::Log(ClassName, "Logging Event: " + eventName + " Parameters: " + told);
  const auto result = service.CustomEvent(eventName, single);
  if (result != AnalyticsResult::Ok)
    Logger::LogError(ClassName, "There was a problem logging event: " + eventName + " Parameters: " + told + " - " + NameOf(result));
}

bool Manager::IsOptedOut() const {
  // Either record is enough: the one this manager stores, or the one the service stores when it
  // confirms the choice.
  return QXAnalyticsPlayerPrefs::IsOptedOut(QXAnalyticsPlayerPrefs::EngineAnalyticsOptOutKey) || EngineAnalyticsService::PlayerOptedOut();
}

void Manager::OptOut() {
  if (IsOptedOut()) return;
  // Without the service's address, no event was ever sent.
  if (!EngineAnalyticsService::HasAddress()) return OnOptOutSucceed(this);
  // IsGrownUpWaiting returns false by default, so opting out fails here until another function has
  // been assigned to it.
  if (!IsGrownUpWaiting()) return OnOptOutFailed(this);
  service.FetchPrivacyUrl([this](std::string url) { OnPrivacyURLReceived(url); }, [this](std::string reason) { OnFailedToGetPrivacyURL(reason); });
}

void Manager::OnFailedToGetPrivacyURL(const std::string& reason) {
  Logger::LogError(ClassName, "Failed to get privacy url: " + reason);
  OnOptOutFailed(this);
}

void Manager::OnPrivacyURLReceived(const std::string& url) {
  // The address arrives some time after OptOut, and the grown-up may have left by then, so the
  // check is repeated before a page opens.
  if (!IsGrownUpWaiting()) return OnFailedToGetPrivacyURL("the answer came too late");
  // The address, the helper and both listeners must be ready before OpenWebView, which may report
  // a page opened in the browser during the call itself.
  privacyURL = url;
  optOutHelper = SceneObject::Create("EngineAnalyticsOptOutHelper")->Add<EngineAnalyticsOptOutHelper>();
  optOutHelper->Owner().KeepAcrossScenes();
  QXBaseWebView::OnWebViewClosed.AddOnce(this, &Manager::HandleOnOptOutAttemptComplete);
  QXBaseWebView::OnURLOpenedInBrowser.AddOnce(this, &Manager::OnWebViewURLOpenedExternally);
  // A page counts as shown if the web view opened, or if OnWebViewURLOpenedExternally has already
  // added its listener to the helper. The second case covers a page that went to the browser while
  // OpenWebView returned false.
  const bool isShown = QXBaseWebView::OpenWebView(url) || !optOutHelper->OnAppReturnedToForeground.Empty();
  if (isShown) return;  // the page is open, in the game or in the browser
  StopListening();
  OnFailedToGetPrivacyURL("another page is open");
}

void Manager::OnWebViewURLOpenedExternally(std::string url) {
  // Returning to the game only counts once this page has gone to the browser. Before that, a
  // change of focus must not end the attempt.
  if (url == privacyURL && optOutHelper) optOutHelper->OnAppReturnedToForeground.AddOnce(this, &Manager::HandleOnReturn);
}

void Manager::HandleOnOptOutAttemptComplete(std::string url) {
  // Other pages may close in the meantime, and they say nothing about this opt-out. HandleOnReturn
  // passes privacyURL itself, so it gets past this check.
  if (url != privacyURL) return;
  // Listening ends before the question is sent, so that a later pause or focus signal doesn't ask
  // again.
  StopListening();
  service.FetchOptOutStatus([this](bool optedOut) { HandleOnStatus(optedOut); });
}

void Manager::StopListening() {
  if (optOutHelper) {
    optOutHelper->OnAppReturnedToForeground.RemoveAll(this);
    Destroy(&optOutHelper->Owner());
  }
  QXBaseWebView::OnWebViewClosed.RemoveAll(this);
  QXBaseWebView::OnURLOpenedInBrowser.RemoveAll(this);
}

void Manager::HandleOnStatus(bool optedOut) {
  Logger::Log(ClassName, "Opt out status received: " + AnalyticsValue(optedOut).Text());
  // False also stands for a failed request. Events then continue, and the user can try again.
  if (!optedOut) return OnOptOutFailed(this);
  Silence();
  PrivacyAnswers::Keep(QXAnalyticsPlayerPrefs::EngineAnalyticsOptOutKey, 1);
  OnOptOutSucceed(this);
}

}  // namespace QX::Analytics
