#pragma once
#include <cstdint>
#include <memory>

#include "engine/math/Shapes.h"

namespace engine {

/// A small picture's place on one of the shared textures.
struct AtlasRegion {
  unsigned texture = 0;
  Rect uv;             ///< 0 to 1, y down as in the texture
  int width = 0, height = 0;
};

/// Shared textures into which pictures and texts are packed, so that many can be drawn at once. Whoever holds
/// the handle keeps the place; letting go frees it for others.
class Atlas {
 public:
  using Handle = std::shared_ptr<const AtlasRegion>;
  /// Pixels premultiplied RGBA, top row first. One that is too large for a page gets a texture of its own.
  static Handle Add(int width, int height, const std::uint8_t* rgba);
  static int PageCount();
  /// A place that is plain white, on the given texture if it is a page, otherwise on the first page. For filled
  /// shapes, which then needn't break a batch.
  static Vec2 White(unsigned& texture);
  /// Makes what was let go free for others. Only between frames: a list may still show it.
  static void Recycle();
  static void Clear();
};

}  // namespace engine
