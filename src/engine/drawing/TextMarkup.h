#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Color.h"

namespace engine {

/// A text without its mark-up, and the spans that the mark-up has formatted.
struct MarkedText {
  enum class Kind { Bold, Italic, Color, Size, Link };
  struct Span {
    Kind kind;
    int begin = 0, end = 0;  ///< byte indexes in `text`
    Color color;
    float size = 0;
    std::string target;
  };
  std::string text;
  std::vector<Span> spans;  ///< outer ones come before those within them
};

/// Separates a text from the tags that TextStyle lists. Unknown tags, and those without a matching one, stay in the text.
MarkedText ReadMarkup(std::string_view text);

}  // namespace engine
