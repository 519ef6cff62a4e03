#pragma once
#include "engine/math/Vec.h"

namespace engine {

class PictureRenderer;

/// Tells what a picture hides, without the graphics card. Uses a coarse mask of the picture, which is made when the picture is
/// drawn or first needed. Only for the main thread.
class PictureMask {
 public:
  /// True if the picture hides everything behind it at this point. Water, glass and veils don't.
  static bool Hides(const PictureRenderer& renderer, Vec2 world);
};

}  // namespace engine
