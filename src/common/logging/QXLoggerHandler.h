#pragma once
#include <exception>
#include <string_view>

#include "engine/objects/Object.h"

enum class LogType { Error, Assert, Warning, Log, Exception };

/// Hands the lines of QXLogger to the engine's log.
class QXLoggerHandler {
 public:
  /// The object that a line is about is named behind it.
  void LogFormat(LogType logType, const engine::Object* context, std::string_view line);
  void LogException(const std::exception& exception, const engine::Object* context);
};
