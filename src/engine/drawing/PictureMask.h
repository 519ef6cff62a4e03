#pragma once
#include "engine/math/Vec.h"

namespace engine {

class PictureRenderer;

/// Tells without a graphics card what a picture hides: a coarse mask of its opaque parts, made when it is drawn, or else
/// at the first question. Main thread only.
class PictureMask {
 public:
  /// Whether nothing behind it can be seen there. Water, glass and veils let things shine through.
  static bool Hides(const PictureRenderer& renderer, Vec2 world);
};

}  // namespace engine
