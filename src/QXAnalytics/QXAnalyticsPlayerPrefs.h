#pragma once
#include "QXBase/legal/PrivacyAnswers.h"

namespace QX::Analytics {

using namespace Base;

/// The answers of grown-ups about analytics: 0 or 1 for each key. All editions of the game share them.
class QXAnalyticsPlayerPrefs {
 public:
  static constexpr const char* AnalyticsEnabledKey = "QXAnalytics_Enabled";  ///< 0: all analytics are switched off
  static constexpr const char* EngineAnalyticsOptOutKey = "QXAnalytics_EngineAnalytics_OptedOut";
  static constexpr const char* AppsFlyerOptOutKey = "QXAnalytics_AppsFlyer_OptedOut";
  static constexpr const char* FirebaseOptOutKey = "QXAnalytics_Firebase_OptedOut";
  static constexpr const char* MixpanelOptOutKey = "QXAnalytics_Mixpanel_OptedOut";
  static constexpr const char* MixpanelOptOutExtraKey = "Mixpanel.IsTracking";
  static bool IsAnalyticsEnabled() { return PrivacyAnswers::Get(AnalyticsEnabledKey, 1) == 1; }
  static bool IsOptedOut(const char* service) { return PrivacyAnswers::Get(service, 0) == 1; }
  static void DeleteAllAnalyticsPrefs();
};

}  // namespace QX::Analytics
