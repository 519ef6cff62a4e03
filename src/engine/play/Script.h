#pragma once
#include <functional>
#include <memory>
#include <string>
#include <string_view>

namespace engine {

class ScriptWords;

/// One action of a play script. It is called before each step until it returns true. If it throws, the script fails.
using ScriptDeed = std::function<bool()>;

/// A text file with commands that play the game; docs/play-scripts.md lists them. Time is counted in steps, so the same script and
/// seed always give the same run.
class Script {
 public:
  /// Returns null if a line can't be read. `error` then names the line.
  static std::unique_ptr<Script> Parse(std::string_view text, std::string fileName, std::string* error);
  virtual ~Script() = default;
  /// Must be called before each step of the game. Returns false when the script is over.
  virtual bool Step() = 0;
  /// If the script's first command loads a scene, removes the command and returns the scene, with which the program then starts.
  /// Otherwise returns an empty text.
  virtual std::string TakeFirstScene() = 0;
  /// Returns the edition that the script's first line asks for, as in "edition quorra". Empty if any edition will do.
  virtual const std::string& Edition() const = 0;
  /// Returns which line failed and why. Empty if none has failed.
  virtual const std::string& Failure() const = 0;
  virtual int ExitCode() const = 0;
  /// Adds a command that the engine doesn't know. `read` takes its arguments from the line and returns the action.
  static void AddCommand(std::string name, ScriptDeed (*read)(ScriptWords& words));
  /// Logs a result or a message of a script.
  static void Tell(const std::string& line);
  static inline bool alsoPrints = false;  ///< `Tell` also prints to the terminal; set if the log isn't shown there
  /// Sets the folder for screenshots and other files that scripts write.
  static void SetOutputFolder(std::string folder);
  static const std::string& OutputFolder();
};

}  // namespace engine
