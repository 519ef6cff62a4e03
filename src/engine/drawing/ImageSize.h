#pragma once
#include <cstddef>

#include "engine/math/Vec.h"

namespace engine {

/// Pixels of a PNG or JPEG, by its first bytes alone: a small file may hold a picture that no memory does. Zero for
/// anything else.
Vec2 ImageSize(const void* data, size_t size);

}  // namespace engine
