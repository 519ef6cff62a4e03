#pragma once
#include "common/Prelude.h"
#include "engine/math/Color.h"

namespace QXCommon {

class HSBColorModel {
 public:
  /// `alpha` goes from 0 to 255, `hue` from 0 to 360, and the others from 0 to 1. Throws std::out_of_range otherwise. A
  /// `brightness` of 0.5 gives full colours, and 1 gives white.
  static Color FromAhsb(int alpha, float hue, float saturation, float brightness);
};

}  // namespace QXCommon
