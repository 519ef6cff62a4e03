#pragma once
#include <exception>
#include <string_view>

#include "engine/objects/Object.h"

enum class LogType { Error, Assert, Warning, Log, Exception };

/// Passes the lines of QXLogger to the engine's log.
class QXLoggerHandler {
 public:
  /// Adds the path of `context` to the line, if it isn't null.
  void LogFormat(LogType logType, const engine::Object* context, std::string_view line);
  void LogException(const std::exception& exception, const engine::Object* context);
};
