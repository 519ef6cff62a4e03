#pragma once
#include <string>

#include "QXBase/analytics/AnalyticsParameters.h"
#include "common/Prelude.h"

namespace QX::Base {

/// A service that receives analytics events.
struct IQXBaseEventLogger {
  virtual ~IQXBaseEventLogger() = default;
  virtual void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) = 0;
  virtual void LogEvent(const std::string& eventName) { LogEvent(eventName, AnalyticsParameters()); }
};

/// Passes analytics events to the analytics module, which registers its services here. Without that module, events are dropped.
class QXBaseAnalytics {
 public:
  /// Either may be null. Loggers must exist until they are replaced.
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
