#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/Text.h"
#include "engine/drawing/TextMarkup.h"

typedef struct _PangoLayout PangoLayout;

namespace engine {

/// The inside of a TextLayout. Pango lays the text out once, at letters of EmSize; everything else scales.
struct TextLayout::Data {
  static constexpr float EmSize = 100;

  struct Line {  // in layout pixels, y down from the top of the text
    float x = 0, top = 0, baseline = 0, width = 0, height = 0;
  };
  /// Some lines as an image. Letters without a colour of their own are white there, for tinting; the others
  /// come separately, so that a tint leaves them alone.
  struct Tile {
    Atlas::Handle image;
    Rect area;  // in layout pixels, y down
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

  /// The images for text seen at this many pixels for one layout pixel. While the scale keeps changing, those
  /// of a scale nearby serve.
  const Raster& RasterAt(float scale) const;

  PangoLayout* layout = nullptr;
  MarkedText marked;
  std::vector<Line> lines;
  std::vector<Link> links;
  Vec2 size;         // in layout pixels
  float unit = 1;    // size of a layout pixel in the units of the style

 private:
  Raster Rasterise(float scale) const;
  mutable std::vector<Raster> rasters;  // the latest last
  mutable float wantedScale = 0;
};

/// Lets go of all layouts that nobody holds.
void ClearTextCache();

}  // namespace engine
