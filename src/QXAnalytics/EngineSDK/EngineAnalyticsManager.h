#pragma once
#include "QXAnalytics/EngineSDK/EngineAnalyticsService.h"
#include "QXAnalytics/privacy/IOptOutable.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "engine/objects/Component.h"

namespace QX::Analytics {

/// Notes that people come back to the game from another window, where they may have made their choice.
class EngineAnalyticsOptOutHelper : public Component {
  NAMED(EngineAnalyticsOptOutHelper, Component, "QX.Analytics.EngineAnalyticsOptOutHelper")
 public:
  Event<> OnAppReturnedToForeground;
  void OnPause(bool paused) override { if (!paused) OnAppReturnedToForeground(); }
  void OnFocus(bool focused) override { OnPause(!focused); }  // on a PC, another window covers the game without a pause
};

/// Hands events to the engine's own counting. To be left alone, people are shown that service's page for it, and then
/// the service is asked what they chose. The page only comes while a grown-up waits for it: a slow service would else
/// show it to a child.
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
  void Silence();  ///< for the rest of the run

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
