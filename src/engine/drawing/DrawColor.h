#pragma once
#include <cstdint>

#include "engine/math/Color.h"
#include "engine/math/Vec.h"

namespace engine {

/// Converts a colour to the format of DrawList's vertices: four bytes, premultiplied by alpha, with red in the lowest byte.
inline std::uint32_t PackColor(const Color& c) {
  const float a = Clamp01(c.a);
  const auto byte = [](float v) { return static_cast<std::uint32_t>(v * 255 + 0.5f); };
  return byte(Clamp01(c.r) * a) | byte(Clamp01(c.g) * a) << 8 | byte(Clamp01(c.b) * a) << 16 | byte(a) << 24;
}

}  // namespace engine
