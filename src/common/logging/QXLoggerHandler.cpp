/*
 * Turns the calls of the logger into lines of the engine's log, with five log types reduced to
 * three levels.
 */
#include "common/logging/QXLoggerHandler.h"

#include <string>

#include "engine/data/Describe.h"
#include "engine/data/Log.h"

using engine::Log;

void QXLoggerHandler::LogFormat(LogType logType, const engine::Object* context, std::string_view line) {
  // Error, Assert and Exception all become Error, so what LogException passes on is written at
  // that level.
  const auto level = logType == LogType::Log       ? Log::Level::Info
                     : logType == LogType::Warning ? Log::Level::Warning
                                                   : Log::Level::Error;
  if (context) Log::Write(level, std::string(line) + " (" + engine::ReferencePath(context) + ")");
  else Log::Write(level, line);
}

void QXLoggerHandler::LogException(const std::exception& exception, const engine::Object* context) {
  LogFormat(LogType::Exception, context, exception.what());
}
