#pragma once
#include <map>
#include <string>

#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Analytics {

/// Tells nobody: each event is only a line in the log.
class FlurryManager {
 public:
  using Parameters = std::map<std::string, std::string>;
  void LogEvent(const std::string& eventName, const Parameters& parameters = {});
};

/// No service is joined to this build, so these tell nobody either.
class EngineAnalyticsManager : public IQXBaseEventLogger {
 public:
  void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters = {}) override;
};
class SensorsDataManager : public EngineAnalyticsManager {};

/// What is counted about play. Nothing leaves the device.
class QXAnalytics : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXAnalytics"; }
  static QXAnalytics& Instance();
  void Initialize() override;
  EngineAnalyticsManager EngineAnalytics;
  SensorsDataManager SensorsData;
  FlurryManager Flurry;
};

}  // namespace QX::Analytics
