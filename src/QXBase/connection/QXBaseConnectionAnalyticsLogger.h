#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Sends analytics events about how long connecting took and what went wrong.
class QXBaseConnectionAnalyticsLogger {
 public:
  static void LogConnectionDuration(int seconds);
  static void LogConnectionScreenVisibleDuration(int seconds);
  static void LogConnectionScreenNotSeen();
  static void LogConnectionToQXBackendDuration(int seconds);
  static void LogConnectionToQXBackendError(int code);
  static void LogConnectionToQXBackendFailedPopup();
  static void LogConnectionToQXBackendFailedPopupPerSession(int count);  ///< sends nothing if `count` is 0
  static void LogConnectionGenericError(const std::string& error);
  static void LogConnectionModuleFailedToLaunchOnline(const std::string& reason);
  static void LogConnectionOfflineModeSelected(const std::string& reason);
  static void LogConnectionDurationOverhead(int seconds);                ///< sends nothing for less than a second
  static void LogModuleConnectionDuration(const std::string& moduleKey, int seconds);
  static void LogDuration(const std::string& eventName, int seconds);
};

}  // namespace QX::Base
