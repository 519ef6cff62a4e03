#include "QXBase/connection/QXBaseConnectionAnalyticsLogger.h"

#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/connection/QXBaseConnectionUtilities.h"

namespace QX::Base {
namespace {

constexpr const char* ErrorParam = "Connection_Error";

AnalyticsParameters Duration(int seconds) {
  return {{"Connection_Duration", QXBaseConnectionUtilities::GetClampedDuration(seconds)},
          {"Connection_DurationSegment", QXBaseConnectionUtilities::GetDurationSegment(seconds)}};
}
void Engine(const std::string& event, const AnalyticsParameters& parameters = {}) { QXBaseAnalytics::LogToEngineAnalytics(event, parameters); }
void Both(const std::string& event, const AnalyticsParameters& parameters = {}) {
  Engine(event, parameters);
  QXBaseAnalytics::LogToSensorsData(event, parameters);
}

}  // namespace

using Logger = QXBaseConnectionAnalyticsLogger;

void Logger::LogConnectionDuration(int seconds) { Both("ConnectionDuration", Duration(seconds)); }
void Logger::LogConnectionScreenVisibleDuration(int seconds) { Both("ConnectionScreenVisibleDuration", Duration(seconds)); }
void Logger::LogConnectionScreenNotSeen() { Both("ConnectionScreenNotSeenEvent"); }
void Logger::LogConnectionToQXBackendDuration(int seconds) { Engine("ConnectionToQXBackendDuration", Duration(seconds)); }
void Logger::LogConnectionToQXBackendError(int code) {
  Engine("ConnectionToQXBackendError", {{ErrorParam, "QXBackend_" + std::to_string(code)}});
}
void Logger::LogConnectionToQXBackendFailedPopup() { Engine("ConnectionToQXBackendFailedPopup"); }
void Logger::LogConnectionToQXBackendFailedPopupPerSession(int count) {
  if (count >= 1) Engine("ConnectionToQXBackendFailedPopupPerSession", {{"Connection_PopupCount", count}});
}
void Logger::LogConnectionGenericError(const std::string& error) { Engine("ConnectionGenericError", {{ErrorParam, error}}); }
void Logger::LogConnectionModuleFailedToLaunchOnline(const std::string& reason) {
  Both("ConnectionModuleFailedToLaunchOnline", {{ErrorParam, reason}});
}
void Logger::LogConnectionOfflineModeSelected(const std::string& reason) { Engine("ConnectionOfflineModeSelected", {{ErrorParam, reason}}); }
void Logger::LogConnectionDurationOverhead(int seconds) {
  if (seconds >= 1) Engine("ConnectionDurationOverhead", Duration(seconds));
}
void Logger::LogModuleConnectionDuration(const std::string& moduleKey, int seconds) { Both(moduleKey + "_ConnectionDuration", Duration(seconds)); }
void Logger::LogDuration(const std::string& eventName, int seconds) { Both(eventName, Duration(seconds)); }

}  // namespace QX::Base
