#pragma once
#include <string>
#include <string_view>

namespace engine {

/// Red, green, blue and opacity, each from 0 to 1. The colours aren't multiplied by the opacity.
struct Color {
  float r = 1, g = 1, b = 1, a = 1;
  bool operator==(const Color&) const = default;
  Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
  /// Reads "#rrggbb" or "#rrggbbaa". Returns false and leaves `color` unchanged if the text is neither.
  static bool Parse(std::string_view text, Color& color);
  std::string ToText() const;
};
constexpr Color operator*(const Color& a, const Color& b) { return {a.r * b.r, a.g * b.g, a.b * b.b, a.a * b.a}; }
constexpr Color Lerp(const Color& a, const Color& b, float t) {
  return {a.r + (b.r - a.r) * t, a.g + (b.g - a.g) * t, a.b + (b.b - a.b) * t, a.a + (b.a - a.a) * t};
}
constexpr Color White{1, 1, 1, 1};
constexpr Color Black{0, 0, 0, 1};
constexpr Color Clear{0, 0, 0, 0};

}  // namespace engine
