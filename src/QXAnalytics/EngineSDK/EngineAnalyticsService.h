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

/// The engine's own analytics service. Posts each event to an address from the maker's settings, if there is one.
class EngineAnalyticsService {
 public:
  static constexpr int MostParameters = 10;
  static constexpr const char* Version = "1.0.0";
  static constexpr const char* DataPrivacyVersion = "3.0.0";
  bool debugMode = false, enabled = true, deviceStatsEnabled = false, limitUserTracking = false, performanceReporting = true;

  AnalyticsResult CustomEvent(const std::string& name, const AnalyticsParameters& parameters);
  /// Asks the service for the address of the page on which this user can opt out.
  void FetchPrivacyUrl(std::function<void(std::string url)> onReceived, std::function<void(std::string reason)> onFailure);
  /// Asks the service whether this user has opted out. If that fails, `done` gets false.
  void FetchOptOutStatus(std::function<void(bool optedOut)> done);
  void DisableAll();
  static bool HasAddress();             ///< true if the settings name a server for events
  static bool PlayerOptedOut();         ///< true once the service has confirmed the opt-out
  static std::string PlayerQuery();     ///< the part of a web address that names the game and the user

 private:
  CountedPosts posts;
  WebQuestion privacyQuestion, statusQuestion;
};

}  // namespace QX::Analytics
