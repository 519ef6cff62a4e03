/*
 * Turns the SVG of a picture into pixels with librsvg and cairo. Render serves both the coarse
 * mask and Rasterise, and gets the parsed SVG from Handle, which must run under `renderLock`. The
 * colour conversion and the border come after the lock is released, so other threads wait only
 * while the handle is in use.
 */
#include "engine/drawing/PictureDrawing.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <cstring>

#include "engine/data/Log.h"

namespace engine {
namespace {

constexpr float MaskPixelsPerUnit = 8;

Pixels Premultiplied(const Picture::Drawing& drawing, Vec2 size) {
  // No side falls below one pixel: 2.5 x 0.05 units at 8 pixels per unit are 20 x 0.4, which
  // becomes 20 x 1.
  const auto side = [](float pixels) { return std::clamp(static_cast<int>(std::lround(pixels)), 1, 16384); };
  return {side(size.x), side(size.y), drawing.Render(side(size.x), side(size.y), 0)};
}

}  // namespace

Picture::Drawing::~Drawing() {
  PictureCache::Forget(*this);
  if (handle) g_object_unref(handle);
}

RsvgHandle* Picture::Drawing::Handle() const {
  if (!handle) {
    handle = PictureLoader::Open(svg, file);
    if (!handle) handle = PictureLoader::OpenPlaceholder();
    // Swapping frees the text's memory, which clear() needn't do. After a failure `handle` holds
    // the placeholder, so the SVG isn't parsed again.
    std::string().swap(svg);
  }
  return handle;
}

void Picture::Drawing::Parse() const {
  std::lock_guard lock(renderLock);
  Handle();
}

std::vector<std::uint8_t> Picture::Drawing::Render(int width, int height, int border) const {
  const int fullWidth = width + 2 * border, fullHeight = height + 2 * border, stride = fullWidth * 4;
  std::vector<std::uint8_t> pixels(static_cast<size_t>(stride) * fullHeight);
  // Cairo starts behind the border but gets the stride of the full width, so it skips the border
  // in each row. With width 4 and border 1, the stride is 24 and drawing starts at byte 28.
  std::uint8_t* inner = &pixels[static_cast<size_t>(border) * stride + border * 4];
  {
    std::lock_guard lock(renderLock);
    auto* surface = cairo_image_surface_create_for_data(inner, CAIRO_FORMAT_ARGB32, width, height, stride);
    auto* cairo = cairo_create(surface);
    cairo_scale(cairo, width / units.x, height / units.y);
    const RsvgRectangle viewport{0, 0, units.x, units.y};
    GError* error = nullptr;
    if (!rsvg_handle_render_document(Handle(), cairo, &viewport, &error)) {
      const char* file = rsvg_handle_get_base_uri(handle);
      Log::Once(Log::Level::Error, std::string(file ? file : "picture") + ": can't be drawn: " + error->message);
      g_error_free(error);
    }
    cairo_destroy(cairo);
    cairo_surface_destroy(surface);
  }
  for (int y = 0; y < height; ++y) {  // converts cairo's ARGB to RGBA, and fills the border
    std::uint8_t* row = inner + static_cast<size_t>(y) * stride;
    for (int x = 0; x < width; ++x) {
      std::uint32_t argb;
      std::memcpy(&argb, row + 4 * x, 4);
      const std::uint8_t rgba[4]{std::uint8_t(argb >> 16), std::uint8_t(argb >> 8), std::uint8_t(argb), std::uint8_t(argb >> 24)};
      std::memcpy(row + 4 * x, rgba, 4);
    }
    for (int b = 1; b <= border; ++b) {
      std::memcpy(row - 4 * b, row, 4);
      std::memcpy(row + 4 * (width - 1 + b), row + 4 * (width - 1), 4);
    }
  }
  // The side pixels must be filled by now, as copying whole rows then fills the corners too.
  for (int b = 0; b < border; ++b) {
    std::memcpy(&pixels[static_cast<size_t>(b) * stride], &pixels[static_cast<size_t>(border) * stride], stride);
    std::memcpy(&pixels[static_cast<size_t>(fullHeight - 1 - b) * stride],
                &pixels[static_cast<size_t>(fullHeight - 1 - border) * stride], stride);
  }
  return pixels;
}

Pixels Rasterise(const Picture& picture, float pixelsPerUnit) {
  Pixels pixels = Premultiplied(picture.Source(), picture.Size() * pixelsPerUnit);
  Unpremultiply(pixels);
  return pixels;
}

const Pixels& Picture::Drawing::Mask(Vec2 size) const {
  // Only the first call's `size` counts. Other threads wait here until the mask is ready.
  std::call_once(maskMade, [&] { mask = Premultiplied(*this, size * MaskPixelsPerUnit); });
  return mask;
}

}  // namespace engine
