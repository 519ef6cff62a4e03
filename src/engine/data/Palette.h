#pragma once
#include <string_view>

#include "engine/math/Color.h"

namespace engine {

/// The game's named colours from assets/data/palette.json, such as "leaf": "#83c75d". The file sorts them into groups, which Find
/// ignores.
class Palette {
 public:
  /// Reads "#rrggbb", "#rrggbbaa" or a name from the palette. For any other text, returns false and leaves `color` unchanged.
  static bool Find(std::string_view text, Color& color);
  static void Unload();  ///< makes the next Find read the file again
};

}  // namespace engine
