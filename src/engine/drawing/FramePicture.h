#pragma once
#include <array>
#include <span>

#include "engine/drawing/Painter.h"
#include "engine/drawing/Picture.h"

namespace engine {

/// What a frame is painted on. It stays from frame to frame, so that only changes need painting; windows get copies.
/// Behind it lies the ground: what stands still behind all that moves.
class FramePicture {
 public:
  /// True when it had another size, and is empty now.
  bool Fit(int width, int height);
  void Free();
  void UseLimits(int which) const;  ///< one of two depth buffers, for both
  Surface Frame() const { return On(frame); }
  Surface Ground() const { return On(ground); }
  void TakeGround(std::span<const Rect> parts) const { Copy(ground, frame, parts); }  ///< pixels from the lower left
  void KeepAsGround(std::span<const Rect> parts) const { Copy(frame, ground, parts); }
  /// Stretched, if the window has another size by now.
  void CopyToWindow(int windowWidth, int windowHeight) const;
  Pixels Read() const;

 private:
  struct Sheet { unsigned texture = 0, framebuffer = 0; };
  Surface On(const Sheet& sheet) const;
  void Create(Sheet& sheet) const;
  void Copy(const Sheet& from, const Sheet& to, std::span<const Rect> parts) const;
  int width = 0, height = 0;
  std::array<unsigned, 2> limits{};
  Sheet frame, ground;
};

}  // namespace engine
