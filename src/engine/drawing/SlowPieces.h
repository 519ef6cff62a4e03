#pragma once
#include <vector>

#include "engine/drawing/FramePasses.h"

namespace engine {

/// Avoids repainting slow objects, such as clouds, while the camera rests. In every second frame, an object is only painted again if
/// it has moved half a pixel. In the others, a tenth of a pixel is enough, so that a face keeps up with its head.
class SlowPieces {
 public:
  /// Prepares the next frame: objects that have hardly moved get their last positions.
  void Next(FramePasses& frame);
  /// Prepares a screenshot, so that it looks like the last frame.
  void Hold(FramePasses& frame) const;

 private:
  std::vector<FramePasses::Pass> shown;
  bool waits = false;  // true in every second frame: objects then wait until they have moved half a pixel
};

}  // namespace engine
