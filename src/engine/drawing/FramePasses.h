#pragma once
#include <array>
#include <cstdint>
#include <span>
#include <vector>

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Painter.h"

namespace engine {

class FramePicture;

/// Paints frames from a draw list for each camera and canvas, from back to front. PaintChanges paints only where a frame differs
/// from the last one. What stands still behind moving pieces is copied from a second picture, the background picture.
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
  Pass& Add();  ///< the returned pass may still have the content of an earlier frame
  std::span<Pass> Passes() { return std::span(passes).first(count); }
  void Paint();
  /// Paints only changes, or everything with `anew`. `picture` must still show the last frame. Returns false if nothing has changed.
  bool PaintChanges(const FramePicture& picture, bool anew = false);
  /// Makes the next PaintChanges paint the whole frame.
  void Forget() { cells.clear(); }

 private:
  /// Fingerprint of a piece of a draw list, or of a camera's background, to notice changes.
  struct Print {
    std::uint64_t look;
    Rect area;               // the pixels that it covers
    const Pass* pass = nullptr;
    int from = 0, to = 0;    // the piece's range in the draw list's indices
  };
  /// A small square of the frame, and the pieces that reach into it, from back to front.
  struct Cell {
    struct Layer { std::uint32_t look; int piece; };
    std::vector<Layer> layers, before;
    size_t ground = 0;    // number of layers, from the back, that are painted on the background picture
    size_t still = 0;     // number of layers, from the back, that recent changes left alone
    int changes = 0;      // number of changes that `still` takes into account
    int from = 0;         // index of the first piece in front of the background picture
    std::array<float, 2> limits;  // depth values that select the pieces to paint, for even and odd frames
    int rest = 0;         // frames since the cell last changed
    bool changed = false, newGround = false;
    bool keeps = false;   // true: the background picture copies the cell before something new covers it
  };
  void TakeFingerprints();
  void FillCells(int width, int height);
  void FillCells(const Print& print, int layer, int width, int height);
  bool FindChanges(bool anew);
  template <class F> std::vector<Rect> PartsWhere(F&& holds) const;
  void PaintCells(const Surface& surface, bool ground);

  std::vector<Pass> passes;
  int count = 0;
  std::vector<Print> prints;
  std::vector<Rect> parts;  // for each of `prints`, the part of the frame that must be painted
  std::vector<Cell> cells;
  std::array<bool, 2> limitsLost{};  // for each depth buffer, true if it must be cleared before use
  int columns = 0;
  int frame = 0;
};

}  // namespace engine
