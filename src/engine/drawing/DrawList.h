#pragma once
#include <cstdint>
#include <span>
#include <vector>

#include "engine/math/Affine.h"
#include "engine/math/Color.h"
#include "engine/math/Shapes.h"

namespace engine {

class Picture;
class Texture;
class TextLayout;
struct AtlasRegion;
struct Raster;

/// The triangles that one camera or canvas shows, in painting order. Consecutive ones with the same texture, clip and blend
/// need only one draw call.
class DrawList {
 public:
  struct Vertex { float x, y, u, v; std::uint32_t color; };  // the colour is premultiplied by alpha
  enum class Blend : char { Cover, Shade, NoteLamp, Lamplight };
  struct Batch { unsigned texture; int firstIndex, indexCount; bool scissor; Rect clip; Blend blend = Blend::Cover; };

  /// `pixelsPerUnit`: how many pixels one unit of this list covers on the screen.
  explicit DrawList(float pixelsPerUnit) : pixelsPerUnit(pixelsPerUnit) {}
  void Clear(float newPixelsPerUnit);  ///< keeps the memory for the next frame

  /// Begins a new piece of the list. FramePasses compares each piece with the last frame, and paints only where they differ.
  void BeginPiece() { pieces.push_back({static_cast<int>(vertices.size()), static_cast<int>(indices.size())}); }
  struct Piece { int firstVertex, firstIndex; };
  const std::vector<Piece>& Pieces() const { return pieces; }
  std::span<Vertex> VerticesOf(size_t piece);
  std::span<const Vertex> VerticesOf(size_t piece) const { return const_cast<DrawList*>(this)->VerticesOf(piece); }
  /// Removes the triangles of all pieces for which `wanted` is 0.
  void KeepPieces(const std::vector<char>& wanted);

  void AddPicture(const Picture& picture, const Affine& place, const Color& tint, bool flipX = false, bool flipY = false);
  /// Adds a picture that brightens what is behind it instead of covering it.
  void AddLight(const Picture& picture, const Affine& place, const Color& tint);
  /// Makes a picture stay bright in the dark. Call this right after AddPicture or AddLight, with the same values. AddLamplight
  /// later gives back the brightness that AddShade has taken from the picture, except where something covers it.
  void AddLamp(const Picture& picture, const Affine& place, const Color& tint);
  void AddLamplight();
  /// Adds a picture that is stretched over `area`. `border` is the size of corners that aren't stretched (left, bottom, right, top),
  /// in SVG units. Only canvases, which have the same units, may use it.
  void AddPicture(const Picture& picture, const Rect& area, const Affine& place, const Color& tint, const Rect* border = nullptr);
  void AddTexture(const Texture& texture, const Rect& area, const Affine& place, const Color& tint);
  void AddText(const TextLayout& text, Vec2 topLeft, const Affine& place, const Color& tint);
  /// Adds a region of the atlas that the caller has filled, such as letters.
  void AddRegion(const AtlasRegion& region, const Rect& area, const Affine& place, const Color& tint);
  void AddRect(const Rect& area, const Affine& place, const Color& color, float cornerRadius = 0);
  /// Tints what is behind the area, like coloured glass. White changes nothing.
  void AddShade(const Rect& area, const Affine& place, const Color& glass);
  /// The line has round joints and ends.
  void AddLine(std::span<const Vec2> points, float startWidth, float endWidth, const Affine& place, const Color& color);
  void AddTriangles(std::span<const Vec2> points, std::span<const std::uint16_t> indices, const Affine& place, const Color& color);

  /// Limits drawing to this rectangle, in pixels, until the matching PopClip. Of nested rectangles, only the common part counts.
  void PushClip(const Rect& pixels);
  void PopClip();

  const std::vector<Vertex>& Vertices() const { return vertices; }
  const std::vector<std::uint32_t>& Indices() const { return indices; }
  const std::vector<Batch>& Batches() const { return batches; }
  /// Returns how many pixels one unit of `place` covers on the screen.
  float PixelsPerUnit(const Affine& place) const { return PixelsPerUnit(Flat(place)); }

  /// Applies `to` to everything that is added from here on. Needed for cameras that are tilted or have perspective.
  void SetView(const Affine& to) { view = to; hasView = true; }
  /// From here on, cuts off parts of pictures far outside the view, as software renderers distort very large pictures. Turned
  /// pictures stay whole. `toClip` comes from CameraEye::ToClip.
  void CutOutsideView(const float (&toClip)[6]);

 private:
  struct Place { Vec2 x, y, origin; };  // the two-dimensional part of an Affine
  Place Flat(const Affine& place) const;
  float PixelsPerUnit(const Place& place) const;
  void Use(unsigned texture);
  void AddWhole(const Picture& picture, const Affine& place, std::uint32_t color, bool flipX, bool flipY);
  std::uint32_t UseWhite(Vec2& uv);     // selects a white spot for plain shapes, and returns the index of the next vertex
  /// Adds a part of a picture so that it fills `area`. `wanted` is that part, 0 to 1 from the lower left.
  void AddPart(const Raster& raster, const Place& place, const Rect& area, const Rect& wanted, std::uint32_t color);
  void Quad(const Place& place, const Rect& area, const Rect& uv, std::uint32_t color);
  bool StaysWhole(const Place& place, const Rect& area) const;
  /// Cuts off what lies far outside the view. Returns false if nothing is left.
  bool Cut(const Place& place, Rect& area, Rect& uv) const;
  /// Adds a rectangle whose edges fade over one pixel, for turned pictures.
  void SoftQuad(const Place& place, const Rect& area, const Rect& uv, std::uint32_t color);
  void WithoutCorners(const Raster& raster, const Place& place, const Rect& area, const Rect& uv, std::uint32_t color);
  void SoftPolygon(std::span<const Vec2> outline, std::uint32_t color);
  float pixelsPerUnit;
  Affine view;
  bool hasView = false;
  Blend blend = Blend::Cover;
  struct Lamp {
    const Picture* picture;
    Affine place;
    Color tint;
    Bounds reach;
    Color shade = White;  // product of all colours by which AddShade has tinted the lamp
  };
  std::vector<Lamp> lamps;  // pictures that the next AddLamplight() brightens
  Bounds room;  // pictures are cut outside of this, see CutOutsideView; empty: nothing is cut
  std::vector<Vertex> vertices;
  std::vector<std::uint32_t> indices;
  std::vector<Batch> batches;
  std::vector<Piece> pieces;
  std::vector<Rect> clips;
};

}  // namespace engine
