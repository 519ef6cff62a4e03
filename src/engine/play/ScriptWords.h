#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Vec.h"

namespace engine {

/// The words of one line of a play script, taken from the front. What doesn't fit is thrown as a
/// `std::runtime_error` that a child's parent could read.
class ScriptWords {
 public:
  /// Words stand apart by spaces; one in "quotes" may hold some.
  explicit ScriptWords(std::string_view line);
  bool Empty() const { return next == words.size(); }
  std::string Next(const char* what);                 ///< `what` is missed in the complaint
  float NextNumber(const char* what);
  bool Take(std::string_view word);                   ///< passes over it if it comes next
  /// An option at the end of the line, such as "in 0.5" or "finger 2".
  float Option(std::string_view name, float fallback);
  std::string Rest();                                 ///< all that is left, with single spaces
  void End() const;                                   ///< complains about what is left

  static std::optional<float> Number(std::string_view text);
  static std::optional<Vec2> Pair(std::string_view text);  ///< "1.5,-2"

 private:
  std::vector<std::string> words;
  size_t next = 0;
};

}  // namespace engine
