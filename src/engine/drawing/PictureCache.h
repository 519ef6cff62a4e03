#pragma once
#include <array>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/Picture.h"

namespace engine {

/// A picture as pixels on the graphics card, in one size.
struct Raster {
  Atlas::Handle place;
  /// The part of the picture that the raster contains, 0 to 1 from the lower left. Empty margins are left out.
  Rect part{0, 0, 1, 1};
  Rect uv;                    ///< area of the raster, without its border, on the texture
  float pixelsPerUnit = 0;
  bool fillsEdge = false;     ///< something is drawn right up to the picture's edge
  bool roundish = false;      ///< some of its corners are empty
  /// Size of the empty triangle in each corner, as a share of `part`; counterclockwise from the lower left.
  std::array<Vec2, 4> corners;
  long long lastUsed = 0;
};

/// Rasterises pictures on background threads, at about the size at which they are seen, and keeps the results. Sizes are rounded,
/// so that few rasters are made while a camera zooms slowly. Until a new raster is ready, the best existing one is shown. Only for
/// the main thread.
class PictureCache {
 public:
  static inline std::size_t budget = 192u << 20;  ///< In bytes. Pictures that were seen lately are kept even beyond it.
  /// Never returns null: a new picture is immediately rasterised very small. Needs a GL context.
  static const Raster* Find(const Picture& picture, float pixelsPerUnit);
  /// Called in each display frame. Takes over finished rasters, and deletes old ones if they exceed the budget.
  static void Update();
  static bool IsBusy();
  static void Finish();  ///< waits for all rasters that were requested
  /// Shrinks the cache to `bytes` by deleting the least recently used rasters. Keeps all that were seen lately.
  static void Trim(size_t bytes);
  static size_t Bytes();
  static void Forget(const Picture::Drawing& drawing);  ///< called when the drawing is destroyed
  static void Stop();
};

}  // namespace engine
