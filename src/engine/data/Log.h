#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Writes messages for developers to standard error and to a log file. Any thread may call these functions.
class Log {
 public:
  enum class Level { Info, Warning, Error };
  static void Info(std::string_view line) { Write(Level::Info, line); }
  static void Warning(std::string_view line) { Write(Level::Warning, line); }
  static void Error(std::string_view line) { Write(Level::Error, line); }
  /// Logs each text only once, for problems that would otherwise be reported in every frame.
  static void Once(Level level, std::string_view line);
  static void Write(Level level, std::string_view line);
  /// Returns the message of the current exception. Call it only in a catch block.
  static std::string Caught();
  static void Forget();  ///< lets Once() log the same texts again

  /// Called for each message, on the thread that logs it.
  using Listener = void (*)(Level, std::string_view line);
  static void AddListener(Listener listener);
  static void RemoveListener(Listener listener);
  static void SetQuiet(bool quiet);  ///< turns off standard error, but not the listeners and the log file
  static void SetFile(const std::string& path);
};

}  // namespace engine
