#pragma once
#include <array>
#include <span>

#include "engine/drawing/Painter.h"
#include "engine/drawing/Picture.h"

namespace engine {

/// The picture that frames are painted on. It keeps its content, so that only changes must be painted. A second picture, the
/// background, shows what stands still behind moving pieces.
class FramePicture {
 public:
  /// Returns true if the size has changed. The picture is then empty.
  bool Resize(int width, int height);
  void Free();
  void UseDepthBuffer(int which) const;  ///< 0 or 1: even and odd frames have separate depth buffers
  Surface Frame() const { return On(frame); }
  Surface Ground() const { return On(ground); }
  /// Copies parts of the background picture, in pixels from the lower left, to the frame.
  void CopyFromGround(std::span<const Rect> parts) const { Copy(ground, frame, parts); }
  void CopyToGround(std::span<const Rect> parts) const { Copy(frame, ground, parts); }
  /// Stretches the picture if the window has another size.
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
