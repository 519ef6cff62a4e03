#pragma once
#include <string>

namespace engine {

/// Adds the reason of a crash to the log file, and the function calls that led to it.
struct CrashLog {
  /// The program's exit code after an error that is in the log. ./play then tells the user where the log is.
  static constexpr int ExitCode = 3;
  static void Begin();  ///< call it once, on the main thread
  static void SetFile(const std::string& path);
};

}  // namespace engine
