#pragma once
#include <charconv>
#include <optional>
#include <string>
#include <string_view>

/// Numbers as programs write them to each other and into files: "1.5" in every country. What printf, std::to_string,
/// strtod and sscanf write and read depends on the locale, which any library may set at any time.
namespace engine::Numbers {

/// Takes the number off the text's front. Without one, the text stays as it is.
template <class T> std::optional<T> Take(std::string_view& text) {
  T number{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  if (error != std::errc()) return std::nullopt;
  text.remove_prefix(end - text.data());
  return number;
}

/// The whole text, or nothing.
template <class T> std::optional<T> Read(std::string_view text) {
  const auto number = Take<T>(text);
  return text.empty() ? number : std::nullopt;
}

/// As short as it can be, and the same when it is read again.
template <class T> std::string Write(T number) {
  char text[40];
  return {text, std::to_chars(text, text + sizeof text, number).ptr};
}

/// With so many decimals, and blanks before it for columns that are so wide.
inline std::string Write(double number, int decimals, size_t width = 0) {
  char digits[400];  // the largest has 309 of them
  const std::string text(digits, std::to_chars(digits, digits + sizeof digits, number, std::chars_format::fixed, decimals).ptr);
  return std::string(width > text.size() ? width - text.size() : 0, ' ') + text;
}

}  // namespace engine::Numbers
