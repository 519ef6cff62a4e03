#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/Text.h"
#include "engine/drawing/TextMarkup.h"

typedef struct _PangoLayout PangoLayout;

namespace engine {

/// The content of a TextLayout. Pango arranges the text once, with a font size of EmSize layout pixels. Everything is then scaled
/// to the wanted size.
struct TextLayout::Data {
  static constexpr float EmSize = 100;

  struct Line {  // in layout pixels, with y down from the text's top
    float x = 0, top = 0, baseline = 0, width = 0, height = 0;
  };
  /// An image of some lines. Letters without a colour of their own are white, so that they can be tinted. All others are in
  /// separate tiles, which aren't tinted.
  struct Tile {
    Atlas::Handle image;
    Rect area;  // in layout pixels, with y down
    bool tinted = true;
  };
  struct Raster {
    float scale = 0;
    std::vector<Tile> tiles;
  };

  Data(const std::string& text, const TextStyle& style, float width);
  ~Data();
  Data(const Data&) = delete;
  Data& operator=(const Data&) = delete;

  /// Returns images of the text. `scale` is the number of screen pixels for a layout pixel. While it keeps changing, images of a
  /// similar scale are used.
  const Raster& RasterAt(float scale) const;

  PangoLayout* layout = nullptr;
  MarkedText marked;
  std::vector<Line> lines;
  std::vector<Link> links;
  Vec2 size;         // in layout pixels
  float unit = 1;    // converts layout pixels to units of the world or canvas

 private:
  Raster Rasterise(float scale) const;
  mutable std::vector<Raster> rasters;  // the newest is last
  mutable float wantedScale = 0;
};

/// Deletes all layouts that aren't in use.
void ClearTextCache();

}  // namespace engine
