#pragma once
#include <array>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/Picture.h"

namespace engine {

/// A picture as pixels on the card.
struct Raster {
  Atlas::Handle place;
  Rect part{0, 0, 1, 1};      ///< of the picture, 0 to 1 from the lower left: empty margins are left out
  Rect uv;                    ///< where that lies, without the border around it
  float pixelsPerUnit = 0;
  bool fillsEdge = false;     ///< something is drawn right up to the picture's edge
  bool roundish = false;      ///< some of its corners are empty:
  std::array<Vec2, 4> corners;  ///< cut off so far, 0 to 1 of the part, from the lower left one round to the right
  long long lastUsed = 0;
};

/// Rasterises pictures at about the size at which they are seen, on threads of its own, and keeps the results.
/// Sizes go in steps, so that a slowly zooming camera needs few of them; until the right one is there the best
/// so far is shown. Main thread only.
class PictureCache {
 public:
  static inline std::size_t budget = 192u << 20;  ///< bytes; what is on the screen may take more
  /// Needs a GL context. Never null: a picture met for the first time is rasterised very small at once.
  static const Raster* Find(const Picture& picture, float pixelsPerUnit);
  /// Once a display frame: takes over what has been finished, and drops what has long been unseen when there
  /// is too much.
  static void Update();
  static bool IsBusy();
  static void Finish();  ///< waits for all that was asked for
  static void Trim(size_t bytes);  ///< down to this size, the longest unseen first; never what is on the screen
  static size_t Bytes();
  static void Forget(const Picture::Drawing& drawing);  ///< it is about to go
  static void Stop();
};

}  // namespace engine
