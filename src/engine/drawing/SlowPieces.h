#pragma once
#include <vector>

#include "engine/drawing/FramePasses.h"

namespace engine {

/// While the view rests, pieces that have moved less than half a pixel, such as clouds, are updated only in every second frame. A
/// face thus moves together with its head. Movements below a tenth of a pixel wait until they add up.
class SlowPieces {
 public:
  /// Holds back slow pieces in the screen's next frame.
  void Next(FramePasses& frame);
  /// Puts slow pieces where the screen shows them, for a screenshot.
  void Hold(FramePasses& frame) const;

 private:
  std::vector<FramePasses::Pass> shown;
  bool waits = false;  // true in every second frame, which has the larger limit
};

}  // namespace engine
