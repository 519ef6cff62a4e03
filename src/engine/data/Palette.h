#pragma once
#include <string_view>

#include "engine/math/Color.h"

namespace engine {

/// The game's colours by name, from assets/data/palette.json: "leaf": "#6cbf5a", in groups if wanted.
class Palette {
 public:
  /// A palette name, "#rrggbb" or "#rrggbbaa". False when it is none of them; the colour then stays.
  static bool Find(std::string_view text, Color& color);
  static void Forget();  ///< reads the file anew at the next call
};

}  // namespace engine
