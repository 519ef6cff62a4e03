/*
 * Reads, writes and converts pictures with four bytes per pixel. The first bytes decide whether
 * data is a PNG or a JPEG, and anything else gives an empty result. ImageSize parses the header by
 * itself, while DecodeImage and EncodePng leave the work to GdkPixbuf. Both use colours that
 * aren't multiplied by alpha, so premultiplied pixels must go through Unpremultiply before they
 * are saved.
 */
#include <gdk-pixbuf/gdk-pixbuf.h>

#include <algorithm>
#include <cstring>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/ImageSize.h"
#include "engine/drawing/Picture.h"

namespace engine {
namespace {

// DecodeImage passes the result to GdkPixbuf as the loader's name, so the spelling matters.
// ImageSize looks only at the first letter.
const char* KindOf(const void* data, size_t size) {
  if (size > 8 && std::memcmp(data, "\x89PNG\r\n\x1a\n", 8) == 0) return "png";
  if (size > 3 && std::memcmp(data, "\xff\xd8\xff", 3) == 0) return "jpeg";
  return nullptr;
}

Pixels FromPixbuf(const GdkPixbuf* from) {
  Pixels pixels{gdk_pixbuf_get_width(from), gdk_pixbuf_get_height(from), {}};
  pixels.rgba.resize(static_cast<size_t>(pixels.width) * pixels.height * 4);
  const int channels = gdk_pixbuf_get_n_channels(from), stride = gdk_pixbuf_get_rowstride(from);
  const guint8* source = gdk_pixbuf_read_pixels(from);
  std::uint8_t* to = pixels.rgba.data();
  for (int y = 0; y < pixels.height; ++y) {
    // Rows may end with padding, so each start is computed from the stride.
    const guint8* pixel = source + static_cast<size_t>(y) * stride;
    for (int x = 0; x < pixels.width; ++x, pixel += channels, to += 4) {
      std::memcpy(to, pixel, 3);
      to[3] = channels == 4 ? pixel[3] : 255;
    }
  }
  return pixels;
}

}  // namespace

// This doesn't use GdkPixbufLoader, which in new versions unpacks the whole picture before it tells the size.
Vec2 ImageSize(const void* data, size_t size) {
  const char* kind = KindOf(data, size);
  if (!kind) return {};
  const auto* bytes = static_cast<const std::uint8_t*>(data);
  const auto number = [&](size_t at) { return float(bytes[at] << 8 | bytes[at + 1]); };
  // Width and height are big-endian numbers of 32 bits, read in halves: the bytes 0, 1, 4, 0 give
  // 1 * 65536 + 1024 = 66560.
  if (kind[0] == 'p') return size < 24 ? Vec2() : Vec2(number(16) * 65536 + number(18), number(20) * 65536 + number(22));
  // A JPEG consists of parts that begin with 0xff, a type and a length. Those of the types 0xc0 to 0xcf contain the size, except for
  // three types.
  for (size_t at = 2; at + 9 <= size && bytes[at] == 0xff;) {
    const int type = bytes[at + 1];
    if (type >= 0xc0 && type <= 0xcf && type != 0xc4 && type != 0xc8 && type != 0xcc) return {number(at + 7), number(at + 5)};
    // The length counts its own two bytes but not the two before it: a part at 2 with the length
    // 16 leads to 20.
    at += type == 0xff ? 1 : 2 + size_t(number(at + 2));  // 0xff may be repeated
  }
  return {};
}

Pixels DecodeImage(const void* data, size_t size) {
  const char* kind = KindOf(data, size);
  GdkPixbufLoader* loader = kind ? gdk_pixbuf_loader_new_with_type(kind, nullptr) : nullptr;
  if (!loader) return {};
  // A loader must be closed even if writing to it has failed.
  bool whole = gdk_pixbuf_loader_write(loader, static_cast<const guchar*>(data), size, nullptr);
  whole = gdk_pixbuf_loader_close(loader, nullptr) && whole;
  Pixels pixels;
  // The loader owns this picture, so only the upright one is released separately.
  if (GdkPixbuf* read = whole ? gdk_pixbuf_loader_get_pixbuf(loader) : nullptr) {
    GdkPixbuf* upright = gdk_pixbuf_apply_embedded_orientation(read);  // turns photos upright, as their files say
    pixels = FromPixbuf(upright);
    g_object_unref(upright);
  }
  g_object_unref(loader);
  return pixels;
}

std::vector<std::uint8_t> EncodePng(const Pixels& pixels) {
  if (pixels.Empty()) return {};
  // Borrows the memory of `pixels` without copying it, so the source must be released before
  // `pixels` goes away.
  GdkPixbuf* source = gdk_pixbuf_new_from_data(pixels.rgba.data(), GDK_COLORSPACE_RGB, true, 8, pixels.width,
                                               pixels.height, pixels.width * 4, nullptr, nullptr);
  gchar* buffer = nullptr;
  gsize size = 0;
  std::vector<std::uint8_t> png;
  if (gdk_pixbuf_save_to_buffer(source, &buffer, &size, "png", nullptr, "compression", "3", nullptr))
    png.assign(buffer, buffer + size);
  g_free(buffer);
  g_object_unref(source);
  return png;
}

bool SavePng(const Pixels& pixels, const std::string& file) {
  const auto png = EncodePng(pixels);
  if (!png.empty() && Files::Write(file, {reinterpret_cast<const char*>(png.data()), png.size()})) return true;
  Log::Error(file + ": the picture can't be written");
  return false;
}

// Rounds to the nearest value: 200 with alpha 128 becomes 25727 / 255 = 100. At alpha 0 the colour
// is lost.
void Premultiply(Pixels& pixels) {
  for (std::uint8_t *p = pixels.rgba.data(), *end = p + pixels.rgba.size(); p != end; p += 4)
    if (p[3] != 255)
      for (int i = 0; i < 3; ++i) p[i] = static_cast<std::uint8_t>((p[i] * p[3] + 127) / 255);
}

// Reverses Premultiply only roughly: 100 with alpha 128 becomes 25564 / 128 = 199, where 200 may
// have been before. Alpha 0 is left out, as it would divide by zero, and the limit of 255 catches
// colours greater than their alpha.
void Unpremultiply(Pixels& pixels) {
  for (std::uint8_t *p = pixels.rgba.data(), *end = p + pixels.rgba.size(); p != end; p += 4)
    if (p[3] != 255 && p[3] != 0)
      for (int i = 0; i < 3; ++i) p[i] = static_cast<std::uint8_t>(std::min(255, (p[i] * 255 + p[3] / 2) / p[3]));
}

}  // namespace engine
