/*
 * Accepts the calls of an analytics manager and writes a line to the log for each of them. It
 * keeps no state, so timed events may be started and stopped in any order, and nothing is
 * measured.
 */
#pragma once
#include "QXAnalytics/QXAnalyticsLogger.h"

namespace QX::Analytics {

/// Stands in for an analytics service that no longer exists. Events are only logged.
class FlurryManager {
 public:
  static constexpr const char* CLASS_NAME = "FlurryManager";
  using Parameters = TextParameters;
  void LogEvent(const std::string& eventName, const Parameters& parameters = {}) { Log("Won't Log Event", eventName, parameters); }
  void StartTimedEvent(const std::string& eventName, const Parameters& parameters = {}) { Log("Won't Start Timed Event", eventName, parameters); }
  void StopTimedEvent(const std::string& eventName, const Parameters& parameters = {}) { Log("Won't Stop Timed Event", eventName, parameters); }

 private:
  // Joins the notice and the action, so LogEvent gives "FLURRY IS OBSOLETE, Won't Log Event",
  // followed by the event's details.
  static void Log(const char* what, const std::string& eventName, const Parameters& parameters) {
    QXAnalyticsLogger::LogEventMessage(CLASS_NAME, std::string("FLURRY IS OBSOLETE, ") + what, eventName, parameters);
  }
};

}  // namespace QX::Analytics
