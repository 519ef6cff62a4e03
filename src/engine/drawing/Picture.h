#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/math/Shapes.h"

namespace engine {

/// A vector picture from assets/pictures (SVG). 100 of its units are one unit of the world. The pivot is
/// its middle, unless the drawing holds an element with id "pivot" (a circle; its centre counts).
/// It is drawn sharp at whatever size it is seen.
class Picture : public Asset {
  NAMED(Picture, Asset, "Picture")
 public:
  Vec2 Size() const { return size; }             ///< in world units
  Rect Area() const { return {-pivot.x, -pivot.y, size.x, size.y}; }  ///< around the pivot
  Vec2 Pivot() const { return pivot; }           ///< from the lower left corner, in world units
  /// The centres of marked places: elements with id "point-NAME", relative to the pivot.
  bool FindPoint(std::string_view name, Vec2& point) const;

  struct Drawing;  // the parsed SVG, see PictureDrawing.h
  const Drawing& Source() const { return *drawing; }

 private:
  friend class PictureLoader;
  Vec2 size{1, 1}, pivot{0.5f, 0.5f};
  std::vector<std::pair<std::string, Vec2>> points;
  std::shared_ptr<const Drawing> drawing;
};

/// Plain pixels: RGBA, 8 bits each, top row first, not premultiplied.
struct Pixels {
  int width = 0, height = 0;
  std::vector<std::uint8_t> rgba;
  bool Empty() const { return rgba.empty(); }
  std::uint8_t* At(int x, int y) { return &rgba[4 * (y * width + x)]; }
  const std::uint8_t* At(int x, int y) const { return &rgba[4 * (y * width + x)]; }
};
std::vector<std::uint8_t> EncodePng(const Pixels& pixels);
/// PNG or JPEG; empty when the bytes are neither.
Pixels DecodeImage(const void* data, size_t size);
/// Between how files and how the graphics card hold opacity.
void Premultiply(Pixels& pixels);
void Unpremultiply(Pixels& pixels);
bool SavePng(const Pixels& pixels, const std::string& file);
/// The picture drawn once at this many pixels per world unit, for files and thumbnails.
Pixels Rasterise(const Picture& picture, float pixelsPerUnit);

/// Pixels on the graphics card that are not part of an atlas: camera targets, photos, downloads. Made
/// without a GL context, they wait until there is one.
class Texture : public Asset {
  NAMED(Texture, Asset, "Texture")
 public:
  Texture();
  static std::shared_ptr<Texture> Create(int width, int height);  ///< empty, to draw into
  static std::shared_ptr<Texture> Create(Pixels pixels);
  static std::shared_ptr<Texture> CreatePremultiplied(Pixels pixels);  ///< at once, however many: another thread may have done that
  ~Texture() override;
  int Width() const { return width; }
  int Height() const { return height; }
  Pixels Read() const;
  Pixels ReadPremultiplied() const;  ///< as drawn: colours are multiplied by alpha
  unsigned Id() const;
  unsigned Framebuffer() const;

 private:
  friend class DrawEngine;
  void LeaveCard();  ///< the context is about to go
  int width = 0, height = 0;
  mutable Pixels waiting;  // premultiplied; empty also stands for clear
  mutable unsigned id = 0, framebuffer = 0;
};

}  // namespace engine
