/*
 * Splits a line into words once and then hands them out from the front, with `next` as the index
 * of the first unread word. Options are found anywhere among the unread words and cut out of the
 * list, so they must be asked for before the reading reaches them.
 */
#include "engine/play/ScriptWords.h"

#include <cmath>
#include <stdexcept>

#include "engine/data/Numbers.h"

namespace engine {

ScriptWords::ScriptWords(std::string_view line) {
  size_t at = 0;
  while ((at = line.find_first_not_of(" \t\r", at)) != line.npos) {
    const bool quoted = line[at] == '"';
    const size_t end = quoted ? line.find('"', at + 1) : line.find_first_of(" \t\r", at);
    if (quoted && end == line.npos) throw std::runtime_error("a closing \" is missing");
    // `quoted` counts as 1 here and skips the opening quote. For an unquoted word at the end of
    // the line, `end` is npos, and substr shortens the length to what is left.
    words.emplace_back(line.substr(at + quoted, end - at - quoted));
    if (end == line.npos) break;
    at = end + quoted;
  }
}

std::string ScriptWords::Next(const char* what) {
  if (Empty()) throw std::runtime_error(std::string("missing: ") + what);
  return words[next++];
}

float ScriptWords::NextNumber(const char* what) {
  const std::string word = Next(what);
  if (auto number = Number(word)) return *number;
  throw std::runtime_error("\"" + word + "\" is no number; expected: " + what);
}

bool ScriptWords::Take(std::string_view word) {
  if (Empty() || words[next] != word) return false;
  ++next;
  return true;
}

float ScriptWords::Option(std::string_view name, float fallback) {
  // Starts at `next`, so that erasing can't shift the words already read. An option without a word
  // after it isn't found and stays in the line, where End() rejects it.
  for (size_t i = next; i + 1 < words.size(); ++i) {
    if (words[i] != name) continue;
    const auto number = Number(words[i + 1]);
    if (!number) throw std::runtime_error("\"" + words[i + 1] + "\" after \"" + words[i] + "\" is no number");
    words.erase(words.begin() + i, words.begin() + i + 2);
    return *number;
  }
  return fallback;
}

std::string ScriptWords::Rest() {
  std::string rest;
  for (; next < words.size(); ++next) rest += (rest.empty() ? "" : " ") + words[next];
  return rest;
}

void ScriptWords::End() const {
  if (!Empty()) throw std::runtime_error("not understood: \"" + words[next] + "\"");
}

std::optional<float> ScriptWords::Number(std::string_view text) {
  const auto number = Numbers::Read<float>(text);
  // Infinity and NaN count as no number.
  return number && std::isfinite(*number) ? number : std::nullopt;
}

std::optional<Vec2> ScriptWords::Pair(std::string_view text) {
  const auto comma = text.find(',');
  if (comma == text.npos) return std::nullopt;
  const auto x = Number(text.substr(0, comma)), y = Number(text.substr(comma + 1));
  return x && y ? std::optional(Vec2{*x, *y}) : std::nullopt;
}

}  // namespace engine
