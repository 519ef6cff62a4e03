#pragma once
#include <string>

namespace engine {

/// Adds the reason of a crash to the log file, and the function calls that led to it.
struct CrashLog {
  static void Begin();  ///< call it once, on the main thread
  static void SetFile(const std::string& path);
};

}  // namespace engine
