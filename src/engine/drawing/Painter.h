#pragma once
#include <span>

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
  /// `only`: pixels from the lower left that don't overlap; nothing is drawn outside. All of the surface's part when there are none.
  static void Clear(const Surface& surface, const Color& color, std::span<const Rect> only = {});
  /// `toClip`: from the list's units to the part of the surface, -1 to 1.
  static void Draw(const DrawList& list, const float (&toClip)[6], const Surface& surface, std::span<const Rect> only = {});
  /// Goes up whenever a texture gets other pixels.
  static inline unsigned texturesChanged = 0;
};

}  // namespace engine
