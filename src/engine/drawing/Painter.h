#pragma once
#include <span>
#include <vector>

#include "engine/math/Color.h"
#include "engine/math/Shapes.h"

namespace engine {

class DrawList;

/// Where drawing goes: the screen or a texture, or a part of it.
struct Surface {
  unsigned framebuffer = 0;
  int width = 0, height = 0;
  bool topFirst = false;  ///< textures hold their top row first, the screen its lowest
  Rect part;              ///< pixels from the lower left; nothing is drawn outside
};

/// Everything that talks to GL while a frame is drawn.
class Painter {
 public:
  static bool Start();  ///< false, with the reason in the log, when the context is too old
  static void Stop();
  static inline int longestSide = 4096;  ///< of a texture, in pixels: as the card takes it
  /// `only`: pixels from the lower left that don't overlap; nothing is drawn outside. All of the surface's part when there are none.
  static void Clear(const Surface& surface, const Color& color, std::span<const Rect> only = {});
  /// `toClip`: from the list's units to the part of the surface, -1 to 1.
  static void Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface) {
    Draw(list, toClip, surface, Side::All, {}, {});
  }

  /// Lists may be painted in places only, and there from or up to some height: 0 to 1, the hindmost lowest.
  struct Limit { Rect area; float height; };  ///< pixels from the lower left
  enum class Side { All, Below, Above };      ///< what is as high as the limit counts as above
  static void SetLimits(const Surface& surface, std::span<const Limit> limits);  ///< elsewhere they stay
  static void ClearLimits(const Surface& surface);                               ///< 1 everywhere
  /// By the limits that are set. `heights`: of each vertex; `parts`: nothing of a piece is needed outside of its own.
  static void Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface, Side side,
                   std::span<const float> heights, std::span<const Rect> parts);

  /// Places on textures that got other pixels since the last frame; texture 0 is any.
  struct Change { unsigned texture; Rect uv; };
  static inline std::vector<Change> changes;
  static void TextureChanged(unsigned texture, const Rect& uv = {0, 0, 1, 1});
};

}  // namespace engine
