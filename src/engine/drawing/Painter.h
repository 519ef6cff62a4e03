#pragma once
#include <span>
#include <vector>

#include "engine/math/Color.h"
#include "engine/math/Shapes.h"

namespace engine {

class DrawList;

/// What to draw on: the screen or a texture, or a part of it.
struct Surface {
  unsigned framebuffer = 0;
  int width = 0, height = 0;
  bool topFirst = false;  ///< true for textures, which begin with the top row; the screen begins with the lowest
  Rect part;              ///< pixels from the lower left; nothing is drawn outside
};

/// Draws the triangles of a DrawList with OpenGL.
class Painter {
 public:
  static bool Start();  ///< returns false and logs the reason if the GL context is too old
  static void Stop();
  static inline int longestSide = 4096;  ///< longest side of a texture that the graphics card allows, in pixels
  /// Fills the rectangles `only` (pixels from the lower left), or all of `surface.part` if there are none.
  static void Clear(const Surface& surface, const Color& color, std::span<const Rect> only = {});
  /// `toClip` converts the list's units to positions in `surface.part`, where x and y go from -1 to 1.
  static void Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface) {
    Draw(list, toClip, surface, Side::All, {}, {});
  }

  /// Each piece of a list has a height, from 0 (back) to 1 (front), and each area of a surface has a limit. Draw can paint only the
  /// pieces above the limit, or only those below it.
  struct Limit { Rect area; float height; };  ///< the area is in pixels from the lower left
  enum class Side { All, Below, Above };      ///< `Below`: only pieces lower than the limit; `Above`: only the others
  static void SetLimits(const Surface& surface, std::span<const Limit> limits);  ///< changes only these areas
  static void ClearLimits(const Surface& surface);                               ///< sets all limits to 1, in front of all pieces
  /// Paints each piece of `list` only within its rectangle in `parts`. `heights` has the height of each vertex's piece.
  static void Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface, Side side,
                   std::span<const float> heights, std::span<const Rect> parts);

  /// The parts of textures that have changed since the last frame. Texture 0 stands for all textures.
  struct Change { unsigned texture; Rect uv; };
  static inline std::vector<Change> changes;
  static void TextureChanged(unsigned texture, const Rect& uv = {0, 0, 1, 1});
};

}  // namespace engine
