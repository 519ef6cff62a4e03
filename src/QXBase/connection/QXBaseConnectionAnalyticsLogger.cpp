/*
 * Builds the analytics events about connecting and sends them off at once, without keeping any
 * state. Each public method picks an event name, adds parameters if it has any, and passes them to
 * one of two helpers: Engine sends to the engine's analytics alone, Both also to LogToSensorsData.
 * Which helper a method uses therefore decides where its event can be found.
 */
#include "QXBase/connection/QXBaseConnectionAnalyticsLogger.h"

#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/connection/QXBaseConnectionAnalyticsEvents.h"
#include "QXBase/connection/QXBaseConnectionUtilities.h"

namespace QX::Base {
namespace {

using Events = QXBaseConnectionAnalyticsEvents;

// Sends the same duration twice: as a clamped number and as a segment, by which events can be
// grouped.
AnalyticsParameters Duration(int seconds) {
  return {{Events::DurationParam, QXBaseConnectionUtilities::GetClampedDuration(seconds)},
          {Events::DurationSegmentParam, QXBaseConnectionUtilities::GetDurationSegment(seconds)}};
}
void Engine(const std::string& event, const AnalyticsParameters& parameters = {}) { QXBaseAnalytics::LogToEngineAnalytics(event, parameters); }
// Both receivers get the same name and parameters, so their figures can be compared.
void Both(const std::string& event, const AnalyticsParameters& parameters = {}) {
  Engine(event, parameters);
  QXBaseAnalytics::LogToSensorsData(event, parameters);
}

}  // namespace

using Logger = QXBaseConnectionAnalyticsLogger;

void Logger::LogConnectionDuration(int seconds) { Both(Events::ConnectionDurationEvent, Duration(seconds)); }
void Logger::LogConnectionScreenVisibleDuration(int seconds) { Both(Events::ConnectionScreenVisibleDurationEvent, Duration(seconds)); }
void Logger::LogConnectionScreenNotSeen() { Both(Events::ConnectionScreenNotSeenEvent); }
void Logger::LogConnectionToQXBackendDuration(int seconds) { Engine(Events::ConnectionToQXBackendDurationEvent, Duration(seconds)); }
void Logger::LogConnectionToQXBackendError(int code) {
  // The prefix tells the backend's codes from other values of this parameter: 503 becomes
  // "QXBackend_503".
  Engine(Events::ConnectionToQXBackendErrorEvent, {{Events::ErrorParam, "QXBackend_" + std::to_string(code)}});
}
void Logger::LogConnectionToQXBackendFailedPopup() { Engine(Events::ConnectionToQXBackendFailedPopupEvent); }
void Logger::LogConnectionToQXBackendFailedPopupPerSession(int count) {
  // A session without a failed popup sends no event, so an average over these events covers only
  // sessions that had one.
  if (count >= 1) Engine(Events::ConnectionToQXBackendFailedPopupPerSessionEvent, {{Events::PopupCountParam, count}});
}
void Logger::LogConnectionGenericError(const std::string& error) { Engine(Events::ConnectionGenericErrorEvent, {{Events::ErrorParam, error}}); }
void Logger::LogConnectionModuleFailedToLaunchOnline(const std::string& reason) {
  Both(Events::ConnectionModuleFailedToLaunchOnline, {{Events::ErrorParam, reason}});
}
void Logger::LogConnectionOfflineModeSelected(const std::string& reason) { Engine(Events::ConnectionOfflineModeSelectedEvent, {{Events::ErrorParam, reason}}); }
void Logger::LogConnectionDurationOverhead(int seconds) {
  // An overhead below one whole second isn't reported.
  if (seconds >= 1) Engine(Events::ConnectionDurationOverheadEvent, Duration(seconds));
}
void Logger::LogModuleConnectionDuration(const std::string& moduleKey, int seconds) { Both(moduleKey + Events::ModuleConnectionDurationEvent, Duration(seconds)); }
// For events without a method of their own: the caller gives the full event name, which is sent
// unchanged.
void Logger::LogDuration(const std::string& eventName, int seconds) { Both(eventName, Duration(seconds)); }

}  // namespace QX::Base
