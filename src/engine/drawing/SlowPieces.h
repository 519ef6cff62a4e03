#pragma once
#include <vector>

#include "engine/drawing/FramePasses.h"

namespace engine {

/// Saves painting while the camera rests. In every second frame, what has moved less than half a pixel, such as a cloud, stays where
/// it was painted. In the other frames, the limit is a tenth of a pixel, so that a face moves together with its head.
class SlowPieces {
 public:
  /// Puts what has hardly moved back to where the last frame showed it.
  void Next(FramePasses& frame);
  /// The same for a screenshot, so that it looks like the screen.
  void Hold(FramePasses& frame) const;

 private:
  std::vector<FramePasses::Pass> shown;
  bool waits = false;  // true in every second frame, in which objects may lag by half a pixel
};

}  // namespace engine
