#pragma once
#include "common/Prelude.h"

namespace QX::Analytics {

/// What is remembered of the grown-ups' choice: 1 or 0 for each key.
class QXAnalyticsPlayerPrefs {
 public:
  static constexpr const char* AnalyticsEnabledKey = "QXAnalytics_Enabled";  ///< 0: everything is opted out
  static constexpr const char* EngineAnalyticsOptOutKey = "QXAnalytics_EngineAnalytics_OptedOut";
  static constexpr const char* AppsFlyerOptOutKey = "QXAnalytics_AppsFlyer_OptedOut";
  static constexpr const char* FirebaseOptOutKey = "QXAnalytics_Firebase_OptedOut";
  static constexpr const char* MixpanelOptOutKey = "QXAnalytics_Mixpanel_OptedOut";
  static constexpr const char* MixpanelOptOutExtraKey = "Mixpanel.IsTracking";
  static void DeleteAllAnalyticsPrefs();
};

}  // namespace QX::Analytics
