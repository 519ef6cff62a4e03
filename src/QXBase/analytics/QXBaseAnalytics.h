#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Json.h"

namespace QX::Base {

using AnalyticsParameters = std::map<std::string, Json>;

/// A service that counts what happens.
struct IQXBaseEventLogger {
  virtual ~IQXBaseEventLogger() = default;
  virtual void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters = {}) = 0;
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
    if (engine) engine->LogEvent(eventName, parameters);
  }
  static void LogToSensorsData(const std::string& eventName, const AnalyticsParameters& parameters = {}) {
    if (sensors) sensors->LogEvent(eventName, parameters);
  }

 private:
  static inline IQXBaseEventLogger* engine = nullptr;
  static inline IQXBaseEventLogger* sensors = nullptr;
};

}  // namespace QX::Base
