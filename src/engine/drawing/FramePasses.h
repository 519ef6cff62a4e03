#pragma once
#include <array>
#include <cstdint>
#include <span>
#include <vector>

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Painter.h"

namespace engine {

class FramePicture;

/// What a frame is painted from: a list for each camera and canvas, the hindmost first. Most of a place stands still
/// most of the time, so it also tells where it differs from the frame before, and paints only there, and there only
/// from the hindmost piece on that moves: what is behind it comes from the picture's ground.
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
  std::span<Pass> Passes() { return std::span(passes).first(count); }
  void Paint();
  /// Over the frame before, which still stands there. False when it looks the same, and nothing was painted.
  /// `anew`: all of it and its ground are painted again, as the card may have lost them.
  bool PaintChanges(const FramePicture& picture, bool anew = false);
  /// The next frame is painted whole.
  void Forget() { cells.clear(); }

 private:
  /// A piece of a list, or a camera's background, as far as it is seen.
  struct Print {
    std::uint64_t look;
    Rect area;               // pixels
    const Pass* pass = nullptr;
    int from = 0, to = 0;    // of its list's indices
  };
  /// A small square of the frame, and the pieces that reach into it, the hindmost first.
  struct Cell {
    struct Layer { std::uint32_t look; int piece; };
    std::vector<Layer> layers, before;
    size_t ground = 0;    // so many of them are in the ground
    size_t still = 0;     // so many have not changed lately,
    int changes = 0;      // while others changed so often
    int from = 0;         // the first piece to paint
    std::array<float, 2> limits;  // as they stand in the depth buffers
    int rest = 0;         // frames since it last changed
    bool changed = false, newGround = false;
    bool keeps = false;   // what it showed as its ground: something came in front
  };
  void TakePrints();
  void FillCells(int width, int height);
  void FillCells(const Print& print, int layer, int width, int height);
  bool FindChanges(bool anew);
  template <class F> std::vector<Rect> PartsWhere(F&& holds) const;
  void PaintCells(const Surface& surface, bool ground);

  std::vector<Pass> passes;
  int count = 0;
  std::vector<Print> prints;
  std::vector<Rect> parts;  // of each print, where it is painted
  std::vector<Cell> cells;
  std::array<bool, 2> limitsLost{};  // of all cells
  int columns = 0;
  int frame = 0;
};

}  // namespace engine
