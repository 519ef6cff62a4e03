#pragma once
#include <string>

#include "QXBase/analytics/AnalyticsParameters.h"
#include "common/Prelude.h"

namespace QX::Base {

/// A service that counts what happens.
struct IQXBaseEventLogger {
  virtual ~IQXBaseEventLogger() = default;
  virtual void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) = 0;
  virtual void LogEvent(const std::string& eventName) { LogEvent(eventName, AnalyticsParameters()); }
};

/// Through this the framework's core tells the analytics module, which it doesn't know, what happened. Without
/// one nothing is counted.
class QXBaseAnalytics {
 public:
  /// Each may be null. They must outlive the run or be taken away again.
  static void SetLoggers(IQXBaseEventLogger* engineAnalytics, IQXBaseEventLogger* sensorsData) {
    engine = engineAnalytics;
    sensors = sensorsData;
  }
  static void LogToEngineAnalytics(const std::string& eventName, const AnalyticsParameters& parameters = {}) {
    Log(engine, eventName, parameters);
  }
  static void LogToSensorsData(const std::string& eventName, const AnalyticsParameters& parameters = {}) {
    Log(sensors, eventName, parameters);
  }

 private:
  static void Log(IQXBaseEventLogger* to, const std::string& eventName, const AnalyticsParameters& parameters) {
    if (!to) return;
    if (parameters.empty()) to->LogEvent(eventName);
    else to->LogEvent(eventName, parameters);
  }
  static inline IQXBaseEventLogger* engine = nullptr;
  static inline IQXBaseEventLogger* sensors = nullptr;
};

}  // namespace QX::Base
