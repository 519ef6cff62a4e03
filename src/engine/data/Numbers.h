#pragma once
#include <charconv>
#include <optional>
#include <string>
#include <string_view>

/// Converts numbers to text and back, always with a decimal point: "1.5". printf, std::to_string, strtod and sscanf depend on the
/// locale instead, which any library may change.
namespace engine::Numbers {

/// Reads a number at the start of the text and removes it there. If there is none, returns no value and leaves the text unchanged.
template <class T> std::optional<T> Take(std::string_view& text) {
  T number{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  if (error != std::errc()) return std::nullopt;
  text.remove_prefix(end - text.data());
  return number;
}

/// Returns a value only if the whole text is a number.
template <class T> std::optional<T> Read(std::string_view text) {
  const auto number = Take<T>(text);
  return text.empty() ? number : std::nullopt;
}

/// Returns the shortest text that reads back as the same number.
template <class T> std::string Write(T number) {
  char text[40];
  return {text, std::to_chars(text, text + sizeof text, number).ptr};
}

/// Returns the number with this many decimals. Blanks in front fill it up to `width` characters.
inline std::string Write(double number, int decimals, size_t width = 0) {
  char digits[400];  // the largest double has 309 digits before the point
  const std::string text(digits, std::to_chars(digits, digits + sizeof digits, number, std::chars_format::fixed, decimals).ptr);
  return std::string(width > text.size() ? width - text.size() : 0, ' ') + text;
}

}  // namespace engine::Numbers
