#pragma once
#include <memory>
#include <string>
#include <string_view>

namespace engine {

/// A readable text file that plays the game: docs/play-scripts.md lists its commands. Steps are counted, not
/// timed, so the same script and seed give the same run with or without a window.
class Script {
 public:
  /// Null when a line can't be read; `error` names it.
  static std::unique_ptr<Script> Parse(std::string_view text, std::string fileName, std::string* error);
  virtual ~Script() = default;
  /// Before each step. False when the script is over.
  virtual bool Step() = 0;
  /// Empty, or the line that failed and why.
  virtual const std::string& Failure() const = 0;
  virtual int ExitCode() const = 0;
  /// Screenshots and states are written there.
  static void SetOutputFolder(std::string folder);
};

}  // namespace engine
