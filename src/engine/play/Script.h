#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>

namespace engine {

class ScriptWords;

/// Is asked before each step until it says that it is done. What it throws fails the script.
using ScriptDeed = std::function<bool()>;

/// A readable text file that plays the game: docs/play-scripts.md lists its commands. Steps are counted, not
/// timed, so the same script and seed give the same run with or without a window.
class Script {
 public:
  /// Null when a line can't be read; `error` names it.
  static std::unique_ptr<Script> Parse(std::string_view text, std::string fileName, std::string* error);
  virtual ~Script() = default;
  /// Before each step. False when the script is over.
  virtual bool Step() = 0;
  /// The scene that its first line loads, for the program to begin there instead of with its usual start, which
  /// would go on after that and lead elsewhere. The line is done then. Empty: it begins otherwise.
  virtual std::string TakeFirstScene() = 0;
  /// The game of the family that its first line names, "edition quorra"; empty: any will do. The program chooses it.
  virtual const std::string& Edition() const = 0;
  /// Empty, or the line that failed and why.
  virtual const std::string& Failure() const = 0;
  virtual int ExitCode() const = 0;
  /// A command of a layer above: it takes its words off the line and says what is to be done.
  static void AddCommand(std::string name, ScriptDeed (*read)(ScriptWords& words));
  /// What a script was asked to find out or say.
  static void Tell(const std::string& line);
  static inline bool tellsAloud = false;  ///< where the log isn't shown
  /// Screenshots and states are written there.
  static void SetOutputFolder(std::string folder);
  static const std::string& OutputFolder();
};

}  // namespace engine
