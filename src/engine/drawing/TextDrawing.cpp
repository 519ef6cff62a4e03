/*
 * Turns layouts into images and adds these to a DrawList. AddText finds out how many screen pixels
 * a layout pixel covers and asks RasterAt for images of about that scale. If none fits, Rasterise
 * divides the lines into groups, and AddTile paints each group with cairo and puts the result in
 * the atlas, with tinted and other letters apart. The images and the last wanted scale belong to
 * the layout's data, so equal texts share them.
 */
#include <pango/pangocairo.h>

#include <algorithm>
#include <cmath>
#include <cstring>

#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/Painter.h"
#include "engine/drawing/TextData.h"

namespace engine {
namespace {

constexpr float TileHeight = 512;    // in pixels; longer texts are divided into several images, as textures are limited in size
constexpr size_t RastersKept = 3;

using Data = TextLayout::Data;

int LargestImage() { return std::min(8192, Painter::longestSide); }

float Pixels(int pangoUnits) { return static_cast<float>(pangoUnits) / PANGO_SCALE; }

/// How the mark-up formats a run of letters.
struct Look {
  // Points into the spans of the marked text, so it must not outlive them. Null if the mark-up
  // sets no colour.
  const Color* color = nullptr;
  bool link = false, picture = false;
  bool IsTinted() const { return !color && !picture; }
};
// Testing the run's first byte is enough, as Pango splits the text where a colour or link begins
// or ends. Inner spans come later in the list, so the innermost colour wins.
Look LookOf(const MarkedText& marked, const PangoGlyphItem& run) {
  Look look;
  for (auto& span : marked.spans) {
    if (run.item->offset < span.begin || run.item->offset >= span.end) continue;
    if (span.kind == MarkedText::Kind::Color) look.color = &span.color;
    if (span.kind == MarkedText::Kind::Link) look.link = true;
  }
  PangoFontDescription* font = pango_font_describe(run.item->analysis.font);
  const char* family = pango_font_description_get_family(font);
  // Emoji have colours of their own, which a tint would change.
  look.picture = family && std::strstr(family, "Emoji");
  pango_font_description_free(font);
  return look;
}

// Calls `f` with each run, its look and the left end of its baseline, in layout pixels. Pango
// lists a line's runs from left to right, whatever their script, so adding up the widths gives
// each position.
template <class F> void EachRun(const Data& data, size_t firstLine, size_t endLine, F&& f) {
  for (size_t i = firstLine; i < endLine; ++i) {
    const auto& line = data.lines[i];
    float x = line.x;
    for (GSList* r = pango_layout_get_line_readonly(data.layout, static_cast<int>(i))->runs; r; r = r->next) {
      const auto& run = *static_cast<PangoGlyphItem*>(r->data);
      f(run, LookOf(data.marked, run), Vec2{x, line.baseline});
      x += Pixels(pango_glyph_string_get_width(run.glyphs));
    }
  }
}

void PaintRun(cairo_t* to, const PangoGlyphItem& run, const Look& look, Vec2 at) {
  const Color c = look.color ? *look.color : White;
  cairo_set_source_rgba(to, c.r, c.g, c.b, c.a);
  cairo_move_to(to, at.x, at.y);
  pango_cairo_show_glyph_string(to, run.item->analysis.font, run.glyphs);
  if (!look.link) return;
  PangoFontMetrics* metrics = pango_font_get_metrics(run.item->analysis.font, nullptr);
  // At least 5% of EmSize, so that the line doesn't vanish in small texts.
  const float thickness = std::max(Pixels(pango_font_metrics_get_underline_thickness(metrics)), 5.0f);
  // Pango measures the position upwards from the baseline, but y points down here.
  const float below = Pixels(-pango_font_metrics_get_underline_position(metrics));
  pango_font_metrics_unref(metrics);
  cairo_rectangle(to, at.x, at.y + below, Pixels(pango_glyph_string_get_width(run.glyphs)), thickness);
  cairo_fill(to);
}

/// Draws the lines as one image: only the tinted letters, or only the others. Adds nothing if there are none.
void AddTile(const Data& data, size_t firstLine, size_t endLine, bool tinted, float scale, std::vector<Data::Tile>& tiles) {
  // The first pass over the runs only measures, so that the image is no larger than its content.
  Bounds ink;
  EachRun(data, firstLine, endLine, [&](const PangoGlyphItem& run, const Look& look, Vec2 at) {
    if (look.IsTinted() != tinted) return;
    PangoRectangle box;
    pango_glyph_string_extents(run.glyphs, run.item->analysis.font, &box, nullptr);
    // Spaces leave no ink and would only enlarge the image. Those in a link count, as they are
    // underlined.
    if (box.width <= 0 && !look.link) return;
    ink.Add(Vec3{at.x + Pixels(box.x), at.y + Pixels(box.y)});
    ink.Add(Vec3{at.x + Pixels(box.x + box.width), at.y + Pixels(box.y + box.height)});
    if (look.link) {
      ink.Add(Vec3{at.x, at.y});
      // The letters' extents don't include the underline, so this leaves 30 layout pixels below
      // the baseline for it.
      ink.Add(Vec3{at.x + Pixels(pango_glyph_string_get_width(run.glyphs)), at.y + Data::EmSize * 0.3f});
    }
  });
  if (ink.Empty()) return;

  // Leaves a transparent pixel on each side, so that edges look smooth.
  const int left = static_cast<int>(std::floor(ink.min.x * scale)) - 1, top = static_cast<int>(std::floor(ink.min.y * scale)) - 1;
  // At scale 2, ink from 10.2 to 20.5 covers pixels 20.4 to 41. `left` is then 19 and the width 41
  // + 1 - 19 = 23.
  const int width = std::min(static_cast<int>(std::ceil(ink.max.x * scale)) + 1 - left, LargestImage());
  const int height = std::min(static_cast<int>(std::ceil(ink.max.y * scale)) + 1 - top, LargestImage());
  cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height);
  cairo_t* to = cairo_create(surface);
  // Comes before the scaling, as `left` and `top` are in image pixels: a point p ends up at p *
  // scale - left.
  cairo_translate(to, -left, -top);
  cairo_scale(to, scale, scale);
  EachRun(data, firstLine, endLine, [&](const PangoGlyphItem& run, const Look& look, Vec2 at) {
    if (look.IsTinted() == tinted) PaintRun(to, run, look, at);
  });
  cairo_destroy(to);
  // Cairo requires this before its pixels are read directly.
  cairo_surface_flush(surface);

  std::vector<std::uint8_t> rgba(static_cast<size_t>(width) * height * 4);
  const unsigned char* source = cairo_image_surface_get_data(surface);
  const int stride = cairo_image_surface_get_stride(surface);
  // `source` is null if cairo couldn't create the surface. The image then stays transparent.
  for (int y = 0; source && y < height; ++y) {
    for (int x = 0; x < width; ++x) {
      std::uint32_t argb;
      std::memcpy(&argb, source + y * stride + 4 * x, 4);
      std::uint8_t* p = &rgba[4 * (static_cast<size_t>(y) * width + x)];
      // Cairo stores a pixel as one 32-bit number with alpha on top, so shifting works for any
      // byte order. The colours stay multiplied by alpha.
      p[0] = argb >> 16 & 255, p[1] = argb >> 8 & 255, p[2] = argb & 255, p[3] = argb >> 24;
    }
  }
  cairo_surface_destroy(surface);
  if (auto image = Atlas::Add(width, height, rgba.data()))
    tiles.push_back({std::move(image), {left / scale, top / scale, width / scale, height / scale}, tinted});
}

}  // namespace

TextLayout::Data::Raster TextLayout::Data::Rasterise(float scale) const {
  Raster raster{scale, {}};
  for (size_t first = 0, end; first < lines.size(); first = end) {
    // A group has at least one line, even if that is higher than TileHeight. At scale 1, lines of
    // 125 pixels are grouped in fours, as five would need 625.
    end = first + 1;
    while (end < lines.size() && (lines[end].top + lines[end].height - lines[first].top) * scale < TileHeight) ++end;
    AddTile(*this, first, end, true, scale, raster.tiles);
    AddTile(*this, first, end, false, scale, raster.tiles);
  }
  return raster;
}

const TextLayout::Data::Raster& TextLayout::Data::RasterAt(float scale) const {
  // Limits the scale so that the widest line fits in one image, with EmSize to spare for letters
  // that reach beyond it. If images can have 8192 pixels, a line of 1900 allows a scale of 4.096.
  scale = std::min(scale, LargestImage() / std::max(size.x + EmSize, 1.0f));
  auto near = [](float a, float b, float factor) { return a < b * factor && b < a * factor; };
  for (auto& raster : rasters) if (near(raster.scale, scale, 1.002f)) return raster;
  // If the scale differs from that of the last call, as during a zoom, an image up to 1.5 times
  // larger or smaller will do. When the same scale is wanted twice in a row, a sharp image is
  // made.
  const bool changing = !near(wantedScale, scale, 1.002f);
  wantedScale = scale;
  if (changing)
    for (auto& raster : rasters) if (near(raster.scale, scale, 1.5f)) return raster;
  // Drops the oldest images. References from earlier calls end here or when the vector grows, so a
  // caller must not keep them.
  if (rasters.size() >= RastersKept) rasters.erase(rasters.begin());
  rasters.push_back(Rasterise(scale));
  return rasters.back();
}

void DrawList::AddText(const TextLayout& text, Vec2 topLeft, const Affine& place, const Color& tint) {
  const auto& data = text.Get();
  const float seen = PixelsPerUnit(place) * data.unit;
  // At 0.01, letters of EmSize are only one pixel high. The negated comparison also rejects NaN.
  if (tint.a <= 0 || !(seen > 0.01f) || !DrawEngine::Running()) return;
  for (auto& tile : data.RasterAt(seen).tiles) {
    // Tiles have y down from the text's top, but here y points up and the area starts at its lower
    // edge. With `topLeft.y` 2 and `unit` 0.005, a tile from 0 to 100 starts at y = 1.5.
    const Rect area{topLeft.x + tile.area.x * data.unit, topLeft.y - (tile.area.y + tile.area.height) * data.unit,
                    tile.area.width * data.unit, tile.area.height * data.unit};
    // Tiles with their own colours only take the tint's alpha, so that they fade along with the
    // rest.
    AddRegion(*tile.image, area, place, tile.tinted ? tint : White.WithAlpha(tint.a));
  }
}

}  // namespace engine
