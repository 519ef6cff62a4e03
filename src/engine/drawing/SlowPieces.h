#pragma once
#include <vector>

#include "engine/drawing/FramePasses.h"

namespace engine {

/// While the view rests, what creeps, like a cloud or a friend's chest, stays where it was shown until it has gone a
/// tenth of a pixel, and in every second frame until it has gone half of one. All go on in the same frames, so that a face
/// keeps to its head.
class SlowPieces {
 public:
  /// The screen's next frame.
  void Next(FramePasses& frame);
  /// Puts them where the screen shows them.
  void Hold(FramePasses& frame) const;

 private:
  std::vector<FramePasses::Pass> shown;
  bool waits = false;  // this frame
};

}  // namespace engine
