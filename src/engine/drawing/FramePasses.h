#pragma once
#include <cstdint>
#include <vector>

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Painter.h"

namespace engine {

/// What a frame is painted from: a list for each camera and canvas, the hindmost first. Most of a place stands still
/// most of the time, so it also tells where it differs from the frame before, and paints only there.
class FramePasses {
 public:
  struct Pass {
    DrawList list{1};
    float toClip[6];
    Surface surface;
    bool clears = false;
    Color background;
  };
  void Clear() { count = 0; }
  Pass& Add();  ///< holds what another frame left in it
  void Paint() { Paint({}); }
  /// Over the frame before, which still stands there. False when it looks the same, and nothing was painted.
  bool PaintChanges();
  /// The next frame is painted whole.
  void Forget() { before.clear(); }

 private:
  /// A piece of a list, as far as it is seen.
  struct Print {
    std::uint64_t look;
    Rect area;  // pixels
  };
  void TakePrints();
  std::vector<Rect> FindChanges() const;
  void Paint(const std::vector<Rect>& only);

  std::vector<Pass> passes;
  int count = 0;
  std::vector<Print> prints, before;
  Rect areaBefore;
  unsigned texturesBefore = 0;
};

}  // namespace engine
