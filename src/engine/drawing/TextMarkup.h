#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Color.h"

namespace engine {

/// A text freed from its mark-up, and what the mark-up said about stretches of it.
struct MarkedText {
  enum class Kind { Bold, Italic, Color, Size, Link };
  struct Span {
    Kind kind;
    int begin = 0, end = 0;  ///< bytes of `text`
    Color color;
    float size = 0;
    std::string target;
  };
  std::string text;
  std::vector<Span> spans;  ///< outer ones first
};

/// Reads the tags named in TextStyle. Whatever isn't one of them, or lacks its other half, stays in the text.
MarkedText ReadMarkup(std::string_view text);

}  // namespace engine
