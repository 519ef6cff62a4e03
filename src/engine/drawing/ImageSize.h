#pragma once
#include <cstddef>

#include "engine/math/Vec.h"

namespace engine {

/// Returns the size of a PNG or JPEG in pixels, or zero for anything else. Reads only the first bytes, so that even a huge picture
/// takes no memory.
Vec2 ImageSize(const void* data, size_t size);

}  // namespace engine
