#pragma once
#include "common/Prelude.h"
#include "engine/math/Color.h"

namespace QXCommon {

class HSBColorModel {
 public:
  /// Alpha 0 to 255, hue 0 to 360, the others 0 to 1. Brightness is lightness: 0.5 gives the full colour.
  /// Throws std::out_of_range.
  static Color FromAhsb(int alpha, float hue, float saturation, float brightness);
};

}  // namespace QXCommon
