#pragma once
#include <atomic>
#include <string>
#include <string_view>
#include <vector>

#include "common/logging/QXLoggerHandler.h"

/// Where the framework's modules write their lines. It begins switched on. From the first Disable on it is on
/// only while somebody has enabled it, and drops every line otherwise, errors too. Any thread may log; only the
/// main thread may switch.
class QXLogger {
 public:
  using Object = engine::Object;

  static bool IsEnabled() { return enabled; }
  /// Owners are told apart by the full name of their class: "QX.Base.QXBaseTestMode". An empty one counts for
  /// nothing.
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
