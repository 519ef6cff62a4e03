#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Lines for whoever looks after the game, on standard error and in a log file. Any thread may write.
class Log {
 public:
  enum class Level { Info, Warning, Error };
  static void Info(std::string_view line) { Write(Level::Info, line); }
  static void Warning(std::string_view line) { Write(Level::Warning, line); }
  static void Error(std::string_view line) { Write(Level::Error, line); }
  /// For complaints that would come every frame: each text once a run.
  static void Once(Level level, std::string_view line);
  static void Write(Level level, std::string_view line);
  /// Within a catch block: the words of what was thrown.
  static std::string Caught();
  static void Forget();  ///< what was said once may be said again

  /// Hears every line, on the thread that wrote it.
  using Listener = void (*)(Level, std::string_view line);
  static void AddListener(Listener listener);
  static void RemoveListener(Listener listener);
  static void SetQuiet(bool quiet);  ///< nothing on standard error; listeners still hear
  static void SetFile(const std::string& path);
};

}  // namespace engine
