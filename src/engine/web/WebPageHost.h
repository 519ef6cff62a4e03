#pragma once
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {

struct Pixels;

/// Whoever shows a web page for the game. Commands and answers are lists of words:
///
///     load URL · reload · back · forward · unchoose · agent TEXT · size WIDTH HEIGHT ZOOM · tap X Y · scroll X Y BYX BYY · type TEXT
///     key NAME · menu 0|1 · cookies · cache · inspect · script ID TEXT
///
///     agent TEXT · started URL · finished STATUS URL · failed CODE URL · refused URL · message URL · history STEPSBACK FORWARD
///     choices OPEN · result ID CODE TEXT · frame · closed
class WebPageHost {
 public:
  virtual ~WebPageHost() = default;
  virtual void Send(const std::vector<std::string>& words) = 0;
  virtual std::optional<std::vector<std::string>> Receive() = 0;  ///< nothing for now
  virtual bool IsGone() const = 0;                                ///< ended by itself
  virtual Pixels Frame() = 0;

  /// Null where pages can't be shown: the program for it isn't there, or there is no display.
  static std::unique_ptr<WebPageHost> Start();
  static bool IsAvailable();
  /// For tests: makes the hosts from now on, until the engine is reset.
  static void Use(std::unique_ptr<WebPageHost> (*maker)());
};

}  // namespace engine
