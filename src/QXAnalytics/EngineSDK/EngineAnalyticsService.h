#pragma once
#include <functional>
#include <string>

#include "QXAnalytics/CountedPosts.h"
#include "QXBase/analytics/AnalyticsParameters.h"
#include "QXBase/web/WebQuestion.h"
#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace QX::Analytics {

NAMED_ENUM(AnalyticsResult, Ok, NotInitialized, AnalyticsDisabled, TooManyItems)

/// The engine's own counting: it posts each event to the address in the maker's settings. Without one it stays silent.
class EngineAnalyticsService {
 public:
  static constexpr int MostParameters = 10;
  static constexpr const char* Version = "1.0.0";
  static constexpr const char* DataPrivacyVersion = "3.0.0";
  bool debugMode = false, enabled = true, deviceStatsEnabled = false, limitUserTracking = false, performanceReporting = true;

  AnalyticsResult CustomEvent(const std::string& name, const AnalyticsParameters& parameters);
  /// The page on which this player can choose to be left alone.
  void FetchPrivacyUrl(std::function<void(std::string url)> onReceived, std::function<void(std::string reason)> onFailure);
  /// What the service says about the player's choice. False when it can't be asked.
  void FetchOptOutStatus(std::function<void(bool optedOut)> done);
  void DisableAll();
  static bool HasAddress();             ///< else it never sends anything
  static bool PlayerOptedOut();         ///< as the service has told before
  static std::string PlayerQuery();     ///< who is asked about

 private:
  CountedPosts posts;
  WebQuestion privacyQuestion, statusQuestion;
};

}  // namespace QX::Analytics
