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

/// What one camera or canvas shows, in painting order. Consecutive pieces from the same atlas page or
/// texture become one draw call.
class DrawList {
 public:
  struct Vertex { float x, y, u, v; std::uint32_t color; };  // colour premultiplied
  enum class Blend : char { Cover, Shade, NoteLamp, Lamplight };
  struct Batch { unsigned texture; int firstIndex, indexCount; bool scissor; Rect clip; Blend blend = Blend::Cover; };

  /// `pixelsPerUnit` tells how large one unit of the target space is seen.
  explicit DrawList(float pixelsPerUnit) : pixelsPerUnit(pixelsPerUnit) {}
  void Clear(float newPixelsPerUnit);  ///< keeps the memory for the next frame

  /// What is added from here on is compared by itself with the frame before.
  void BeginPiece() { pieces.push_back({static_cast<int>(vertices.size()), static_cast<int>(indices.size())}); }
  struct Piece { int firstVertex, firstIndex; };
  const std::vector<Piece>& Pieces() const { return pieces; }
  std::span<Vertex> VerticesOf(size_t piece);
  std::span<const Vertex> VerticesOf(size_t piece) const { return const_cast<DrawList*>(this)->VerticesOf(piece); }
  /// Leaves out all other pieces, for a list that is drawn once more in places.
  void KeepPieces(const std::vector<char>& wanted);

  void AddPicture(const Picture& picture, const Affine& place, const Color& tint, bool flipX = false, bool flipY = false);
  /// Brightens what lies behind instead of covering it.
  void AddLight(const Picture& picture, const Affine& place, const Color& tint);
  /// Keeps a picture bright in the dark. Call it with the same values right after the picture was added. AddLamplight then
  /// gives back the brightness that shades have taken since, except where the picture is covered by something that came later.
  void AddLamp(const Picture& picture, const Affine& place, const Color& tint);
  void AddLamplight();
  /// Stretched over `area`. With `border` (left, bottom, right, top) the corners keep their size: for canvases,
  /// where a unit is one of the picture's drawing.
  void AddPicture(const Picture& picture, const Rect& area, const Affine& place, const Color& tint, const Rect* border = nullptr);
  void AddTexture(const Texture& texture, const Rect& area, const Affine& place, const Color& tint);
  void AddText(const TextLayout& text, Vec2 topLeft, const Affine& place, const Color& tint);
  /// A region packed by oneself: letters and the like. All its pixels fill `area`.
  void AddRegion(const AtlasRegion& region, const Rect& area, const Affine& place, const Color& tint);
  void AddRect(const Rect& area, const Affine& place, const Color& color, float cornerRadius = 0);
  /// Over what lies behind, like coloured glass: white changes nothing, and dark colours stay clean.
  void AddShade(const Rect& area, const Affine& place, const Color& glass);
  /// Through the points, with round joints and ends.
  void AddLine(std::span<const Vec2> points, float startWidth, float endWidth, const Affine& place, const Color& color);
  void AddTriangles(std::span<const Vec2> points, std::span<const std::uint16_t> indices, const Affine& place, const Color& color);

  /// Only what lies within is drawn until the matching Pop. Target pixels; clips narrow each other.
  void PushClip(const Rect& pixels);
  void PopClip();

  const std::vector<Vertex>& Vertices() const { return vertices; }
  const std::vector<std::uint32_t>& Indices() const { return indices; }
  const std::vector<Batch>& Batches() const { return batches; }
  /// How large one unit of `place` is seen.
  float PixelsPerUnit(const Affine& place) const { return PixelsPerUnit(Flat(place)); }

  /// Everything added from here on is first moved into the space of a camera that the list's own units can't
  /// express: one that tilts or has perspective.
  void SetView(const Affine& to) { view = to; hasView = true; }
  /// Upright pictures are cut a quarter of a view beyond the sides of what `toClip` (two rows of three) shows: software
  /// renderers distort what reaches far out.
  void CutBeyond(const float (&toClip)[6]);

 private:
  struct Place { Vec2 x, y, origin; };  // the flat part of an Affine
  Place Flat(const Affine& place) const;
  float PixelsPerUnit(const Place& place) const;
  void Use(unsigned texture);
  void AddWhole(const Picture& picture, const Affine& place, std::uint32_t color, bool flipX, bool flipY);
  std::uint32_t UseWhite(Vec2& uv);     // gives the first new vertex' index
  /// The wanted part of the picture (0 to 1) over the area.
  void AddPart(const Raster& raster, const Place& place, const Rect& area, const Rect& wanted, std::uint32_t color);
  void Quad(const Place& place, const Rect& area, const Rect& uv, std::uint32_t color);
  bool HasRoom(const Place& place, const Rect& area) const;
  /// Leaves only what lies within the room. False when nothing does.
  bool Cut(const Place& place, Rect& area, Rect& uv) const;
  /// With edges that fade over one pixel, for what is turned.
  void SoftQuad(const Place& place, const Rect& area, const Rect& uv, std::uint32_t color);
  void WithoutCorners(const Raster& raster, const Place& place, const Rect& area, const Rect& uv, std::uint32_t color);
  void SoftOutline(std::span<const Vec2> outline, std::uint32_t color);
  float pixelsPerUnit;
  Affine view;
  bool hasView = false;
  Blend blend = Blend::Cover;
  struct Lamp {
    const Picture* picture;
    Affine place;
    Color tint;
    Bounds reach;
    Color shade = White;  // product of all shades that were added over the lamp
  };
  std::vector<Lamp> lamps;  // since the last AddLamplight
  Bounds room;  // for upright pictures; empty: they may be of any size
  std::vector<Vertex> vertices;
  std::vector<std::uint32_t> indices;
  std::vector<Batch> batches;
  std::vector<Piece> pieces;
  std::vector<Rect> clips;
};

}  // namespace engine
