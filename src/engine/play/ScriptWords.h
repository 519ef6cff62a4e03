#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Vec.h"

namespace engine {

/// Reads the words of one line of a play script, from first to last. If a word is missing or wrong, throws a `std::runtime_error`
/// with a message for the script's author.
class ScriptWords {
 public:
  /// Spaces separate the words. A word in "quotes" may contain spaces.
  explicit ScriptWords(std::string_view line);
  bool Empty() const { return next == words.size(); }
  std::string Next(const char* what);                 ///< throws if there is none; `what` describes the missing word
  float NextNumber(const char* what);
  bool Take(std::string_view word);                   ///< skips the next word if it is `word`, and returns true then
  /// Removes an option such as "in 0.5" or "finger 2" from the line, and returns its number. Returns `fallback` if the line doesn't
  /// have it.
  float Option(std::string_view name, float fallback);
  std::string Rest();                                 ///< returns all remaining words, with single spaces between them
  void End() const;                                   ///< throws if any words are left

  static std::optional<float> Number(std::string_view text);
  static std::optional<Vec2> Pair(std::string_view text);  ///< reads two numbers, such as "1.5,-2"

 private:
  std::vector<std::string> words;
  size_t next = 0;
};

}  // namespace engine
