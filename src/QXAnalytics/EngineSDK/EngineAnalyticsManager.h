#pragma once
#include "QXAnalytics/EngineSDK/EngineAnalyticsService.h"
#include "QXAnalytics/privacy/IOptOutable.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "engine/objects/Component.h"

namespace QX::Analytics {

/// Reports when the user returns to the game, for example from the browser.
class EngineAnalyticsOptOutHelper : public Component {
  NAMED(EngineAnalyticsOptOutHelper, Component, "QX.Analytics.EngineAnalyticsOptOutHelper")
 public:
  Event<> OnAppReturnedToForeground;
  void OnPause(bool paused) override { if (!paused) OnAppReturnedToForeground(); }
  void OnFocus(bool focused) override { OnPause(!focused); }  // a PC's browser may not pause the game, so the return of focus counts, too
};

/// Sends events to the engine's own analytics service. Users opt out on the service's web page. When they return, the game asks
/// the service for their choice. The page only opens from the parents' area, so that no child sees it.
class EngineAnalyticsManager : public IQXBaseEventLogger, public IOptOutable {
 public:
  static constexpr const char* ClassName = "EngineAnalyticsManager";
  ~EngineAnalyticsManager() override;
  std::function<bool()> IsGrownUpWaiting = [] { return false; };
  void Initialize();
  void LogEvent(const std::string& eventName) override;
  void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) override;
  bool IsEngineAnalyticsServiceEnabled() const { return true; }
  bool IsOptedOut() const override;
  void OptOut() override;
  std::string ServiceClassName() const override { return ClassName; }
  void Silence();  ///< sends no more events until the game is restarted

 private:
  void HandleOnTestModeToggled(bool isEnabled) { service.debugMode = isEnabled; }
  void OnPrivacyURLReceived(const std::string& url);
  void OnFailedToGetPrivacyURL(const std::string& reason);
  void StopListening();
  void OnWebViewURLOpenedExternally(std::string url);
  void HandleOnReturn() { HandleOnOptOutAttemptComplete(privacyURL); }
  void HandleOnOptOutAttemptComplete(std::string url);
  void HandleOnStatus(bool optedOut);
  EngineAnalyticsService service;
  bool isInitialized = false;
  std::string privacyURL;
  Ref<EngineAnalyticsOptOutHelper> optOutHelper;
};

}  // namespace QX::Analytics
