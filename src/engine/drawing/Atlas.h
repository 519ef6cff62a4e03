#pragma once
#include <cstdint>
#include <memory>

#include "engine/math/Shapes.h"

namespace engine {

/// The part of a texture that holds one picture or text.
struct AtlasRegion {
  unsigned texture = 0;
  Rect uv;             ///< position and size on the texture, 0 to 1, with y down
  int width = 0, height = 0;
};

/// Packs pictures and texts into shared textures, called pages, so that many can be drawn with one call. A region stays reserved
/// while its handle exists.
class Atlas {
 public:
  using Handle = std::shared_ptr<const AtlasRegion>;
  /// Copies premultiplied RGBA pixels, top row first, to the graphics card. A large image gets its own texture.
  static Handle Add(int width, int height, const std::uint8_t* rgba);
  static int PageCount();
  /// Returns the uv of a white spot, for filling shapes. The spot is on `texture` if that is a page. Otherwise `texture` is set to
  /// the first page.
  static Vec2 White(unsigned& texture);
  /// Frees the regions whose handles are gone. Call it only between frames, as a draw list may still use them.
  static void Recycle();
  static void Clear();
};

}  // namespace engine
