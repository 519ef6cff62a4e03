/*
 * Gives the module its log, with the sender's name as a tag on warnings. LogEventMessage is
 * defined in QXAnalyticsRuntimeUtils.cpp, beside the DictionaryToString that it uses to write the
 * parameters.
 */
#pragma once
#include "QXBase/analytics/AnalyticsParameters.h"
#include "QXBase/utilities/ModuleLogger.h"
#include "common/Prelude.h"

namespace QX::Analytics {

class QXAnalyticsLogger : public ModuleLogger<QXAnalyticsLogger> {
 public:
  static constexpr const char* moduleColor = "<color=lightblue>";
  static void LogWarning(const std::string& messengerName, const std::string& message) { QXLogger::LogWarning(Tag(messengerName), message); }
  static void LogEventMessage(const std::string& className, const std::string& message, const std::string& eventName, const TextParameters& parameters);
};

}  // namespace QX::Analytics
