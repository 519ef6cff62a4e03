#pragma once
#include <string_view>

#include "engine/math/Color.h"

namespace engine {

/// The game's named colours. In assets/data/palette.json, they are written as "leaf": "#6cbf5a", and may be grouped.
class Palette {
 public:
  /// Reads a name from the palette, "#rrggbb" or "#rrggbbaa". Returns false and leaves `color` unchanged if the text is none of
  /// these.
  static bool Find(std::string_view text, Color& color);
  static void Forget();  ///< makes the next Find read the file again
};

}  // namespace engine
