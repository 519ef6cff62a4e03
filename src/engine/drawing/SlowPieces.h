#pragma once
#include <vector>

#include "engine/drawing/FramePasses.h"

namespace engine {

/// While the view rests, holds back pieces that move very slowly, such as clouds, until they have moved a tenth of a pixel. In
/// every second frame, the limit is half a pixel. So slow pieces move in the same frames, and a face stays on its head.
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
