#pragma once
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {

struct Pixels;

/// Shows a web page for the game. `Send` takes the commands of the first list, `Receive` returns the answers of the second:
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
  virtual std::optional<std::vector<std::string>> Receive() = 0;  ///< nothing if there is no answer yet
  virtual bool IsGone() const = 0;                                ///< the program that shows the page has ended by itself
  virtual Pixels Frame() = 0;

  /// Returns null if pages can't be shown, for example without a display.
  static std::unique_ptr<WebPageHost> Start();
  static bool IsAvailable();
  /// For tests: `maker` creates all hosts until the engine is reset.
  static void Use(std::unique_ptr<WebPageHost> (*maker)());
};

}  // namespace engine
