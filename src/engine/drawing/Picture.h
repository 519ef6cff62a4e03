#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/math/Shapes.h"

namespace engine {

/// A vector picture (SVG) from assets/pictures, drawn sharp at any size. 100 units of the file are one unit in the world. The pivot
/// lies at the object's position. It is the centre of the element with the id "pivot", or else the picture's middle.
class Picture : public Asset {
  NAMED(Picture, Asset, "Picture")
 public:
  Vec2 Size() const { return size; }             ///< in world units
  Rect Area() const { return {-pivot.x, -pivot.y, size.x, size.y}; }  ///< relative to the pivot
  Vec2 Pivot() const { return pivot; }           ///< from the lower left corner, in world units
  /// Finds the centre of the element with the id "point-NAME", relative to the pivot. Returns false if there is none.
  bool FindPoint(std::string_view name, Vec2& point) const;

  struct Drawing;  // the parsed SVG, see PictureDrawing.h
  const Drawing& Source() const { return *drawing; }

 private:
  friend class PictureLoader;
  Vec2 size{1, 1}, pivot{0.5f, 0.5f};
  std::vector<std::pair<std::string, Vec2>> points;
  std::shared_ptr<const Drawing> drawing;
};

/// An image in memory: RGBA, 8 bits each, top row first. Colours aren't premultiplied by alpha, unless stated otherwise.
struct Pixels {
  int width = 0, height = 0;
  std::vector<std::uint8_t> rgba;
  bool Empty() const { return rgba.empty(); }
  std::uint8_t* At(int x, int y) { return &rgba[4 * (y * width + x)]; }
  const std::uint8_t* At(int x, int y) const { return &rgba[4 * (y * width + x)]; }
};
std::vector<std::uint8_t> EncodePng(const Pixels& pixels);
/// Reads a PNG or JPEG. Returns an empty image if the bytes are neither.
Pixels DecodeImage(const void* data, size_t size);
/// Multiply colours by alpha, as the graphics card needs it, or divide them again, as files need it.
void Premultiply(Pixels& pixels);
void Unpremultiply(Pixels& pixels);
bool SavePng(const Pixels& pixels, const std::string& file);
/// Draws a picture at this many pixels per world unit, for files and thumbnails.
Pixels Rasterise(const Picture& picture, float pixelsPerUnit);

/// An image on the graphics card that isn't part of the atlas: a camera's target, a photo or a download. It can be created before
/// there is a GL context.
class Texture : public Asset {
  NAMED(Texture, Asset, "Texture")
 public:
  Texture();
  static std::shared_ptr<Texture> Create(int width, int height);  ///< creates an empty texture to draw into
  static std::shared_ptr<Texture> Create(Pixels pixels);
  static std::shared_ptr<Texture> CreatePremultiplied(Pixels pixels);
  ~Texture() override;
  int Width() const { return width; }
  int Height() const { return height; }
  Pixels Read() const;
  Pixels ReadPremultiplied() const;
  unsigned Id() const;
  unsigned Framebuffer() const;

 private:
  friend class DrawEngine;
  void MoveToMemory();  ///< copies the pixels to memory before the GL context is destroyed
  int width = 0, height = 0;
  mutable Pixels waiting;  // premultiplied pixels from which the texture will be created; empty: transparent
  mutable unsigned id = 0, framebuffer = 0;
};

}  // namespace engine
