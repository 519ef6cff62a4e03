#pragma once
#include <array>
#include <vector>

#include "engine/drawing/DrawList.h"

namespace engine {

class FramePasses;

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
  struct Shown {
    std::array<float, 6> toClip;
    std::vector<DrawList::Vertex> vertices;
    std::vector<DrawList::Piece> pieces;
  };
  std::vector<Shown> shown;  // of each pass
  bool waits = false;        // this frame
};

}  // namespace engine
