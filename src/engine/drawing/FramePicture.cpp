/*
 * Keeps two textures of the same size, each with its own framebuffer, and copies pixels between
 * them, to the window and into memory. Resize creates both, along with two depth buffers that they
 * share, so it must come before painting. Rows are stored from top to bottom, while rectangles
 * count from the lower left, so Copy converts their heights.
 */
#include "engine/drawing/FramePicture.h"

#include <epoxy/gl.h>

#include <algorithm>
#include <utility>

namespace engine {

void FramePicture::Create(Sheet& sheet) const {
  glGenTextures(1, &sheet.texture);
  glBindTexture(GL_TEXTURE_2D, sheet.texture);
  // Uses the same order of colours as windows, so that copying needs no conversion.
  if (epoxy_is_desktop_gl()) glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_BGRA, GL_UNSIGNED_INT_8_8_8_8_REV, nullptr);
  else glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
  // GL's default filter expects mipmaps, which this texture doesn't have.
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glGenFramebuffers(1, &sheet.framebuffer);
  glBindFramebuffer(GL_FRAMEBUFFER, sheet.framebuffer);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, sheet.texture, 0);
}

bool FramePicture::Resize(int newWidth, int newHeight) {
  // After Free the texture is zero, so even an unchanged size creates everything anew.
  if (frame.texture && width == newWidth && height == newHeight) return false;
  Free();
  width = newWidth;
  height = newHeight;
  glGenRenderbuffers(2, limits.data());
  for (unsigned each : limits) {
    glBindRenderbuffer(GL_RENDERBUFFER, each);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_DEPTH_COMPONENT16, width, height);
  }
  Create(frame);
  Create(ground);
  UseDepthBuffer(0);
  return true;
}

// Leaves zeros in place of the deleted names, so a second call has nothing to delete. The width
// and height keep their values.
void FramePicture::Free() {
  for (Sheet* sheet : {&frame, &ground}) {
    if (sheet->framebuffer) glDeleteFramebuffers(1, &sheet->framebuffer);
    if (sheet->texture) glDeleteTextures(1, &sheet->texture);
    *sheet = {};
  }
  if (limits[0]) glDeleteRenderbuffers(2, limits.data());
  limits = {};
}

// Attaches the same depth buffer to both framebuffers, so that limits written through one also
// hold for the other.
void FramePicture::UseDepthBuffer(int which) const {
  for (const Sheet* sheet : {&frame, &ground}) {
    glBindFramebuffer(GL_FRAMEBUFFER, sheet->framebuffer);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_RENDERBUFFER, limits[which]);
  }
}

Surface FramePicture::On(const Sheet& sheet) const {
  return {sheet.framebuffer, width, height, true, {0, 0, float(width), float(height)}};
}

void FramePicture::Copy(const Sheet& from, const Sheet& to, std::span<const Rect> parts) const {
  if (parts.empty()) return;
  glBindFramebuffer(GL_READ_FRAMEBUFFER, from.framebuffer);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, to.framebuffer);
  // The scissor box would cut the copy, and Painter leaves the test switched on.
  glDisable(GL_SCISSOR_TEST);
  for (auto& part : parts) {  // cuts parts at the frame's edges, as drivers copy them more slowly otherwise
    // With a height of 600, a part from y = 100 to 164 becomes the rows 436 to 500.
    const int left = int(part.x), right = std::min(int(part.Max().x), width), top = std::max(height - int(part.Max().y), 0), low = height - int(part.y);
    glBlitFramebuffer(left, top, right, low, left, top, right, low, GL_COLOR_BUFFER_BIT, GL_NEAREST);
  }
}

void FramePicture::CopyToWindow(int windowWidth, int windowHeight) const {
  if (!frame.texture) return;
  glBindFramebuffer(GL_READ_FRAMEBUFFER, frame.framebuffer);
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, 0);
  glDisable(GL_SCISSOR_TEST);
  const bool fits = width == windowWidth && height == windowHeight;
  // The target's top and bottom are swapped, since the window's rows begin at the bottom.
  glBlitFramebuffer(0, 0, width, height, 0, windowHeight, windowWidth, 0, GL_COLOR_BUFFER_BIT, fits ? GL_NEAREST : GL_LINEAR);
}

Pixels FramePicture::Read() const {
  Pixels pixels{width, height, {}};
  pixels.rgba.resize(static_cast<size_t>(width) * height * 4);
  // Without a texture, the result is transparent black in the last size.
  if (!frame.texture) return pixels;
  glBindFramebuffer(GL_FRAMEBUFFER, frame.framebuffer);
  glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.rgba.data());
  for (size_t i = 3; i < pixels.rgba.size(); i += 4) pixels.rgba[i] = 255;  // makes the picture opaque, like a screen
  return pixels;
}

}  // namespace engine
