#pragma once
#include <atomic>
#include <string>
#include <string_view>
#include <vector>

#include "common/logging/QXLoggerHandler.h"

/// Writes the log lines of the framework in the `src/QX` folders. After Disable, only errors are written, unless another class keeps
/// the logger enabled. Any thread may log, but only the main thread may call Enable and Disable.
class QXLogger {
 public:
  using Object = engine::Object;

  static bool IsEnabled() { return enabled; }
  /// `ownerType` is the full name of the calling class, such as "QX.Base.QXBaseTestMode". Does nothing if it is empty.
  static void Enable(std::string_view ownerType);
  static void Disable(std::string_view ownerType);

  static void Log(std::string_view message) { Log(LogType::Log, message); }
  static void Log(std::string_view tag, std::string_view message, const Object* context = nullptr) {
    Log(LogType::Log, tag, message, context);
  }
  static void Log(LogType logType, std::string_view message, const Object* context = nullptr);
  static void Log(LogType logType, std::string_view tag, std::string_view message, const Object* context = nullptr);
  static void LogWarning(std::string_view tag, std::string_view message, const Object* context = nullptr) {
    Log(LogType::Warning, tag, message, context);
  }
  static void LogError(std::string_view tag, std::string_view message, const Object* context = nullptr) {
    Log(LogType::Error, tag, message, context);
  }
  static void LogException(const std::exception& exception, const Object* context = nullptr);
  static void ResetStatics();

 private:
  static inline std::atomic<bool> enabled = true;
  static inline std::vector<std::string> activeOwnerTypes;
  static inline QXLoggerHandler handler;
};
