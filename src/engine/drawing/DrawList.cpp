/*
 * Collects pictures, textures and light as vertices, indices and batches, in the order in which
 * they are to be drawn. Clear starts a new list; a view, a clip or a piece then affects what is
 * added after it. The Add methods flatten a place to two axes and an origin, look up the raster or
 * texture, and let Use choose the batch. Quad, SoftQuad or WithoutCorners then writes the shape
 * and raises the index count of the last batch, so Use must come before them. Pieces mark sections
 * of the list, which KeepPieces can drop later.
 */
#include "engine/drawing/DrawList.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/DrawColor.h"
#include "engine/drawing/PictureCache.h"

namespace engine {
namespace {

constexpr float LargePicture = 1e6f;  // in pixels; stretched pictures that cover more are drawn less sharply
constexpr float Room = 1.5f;          // pictures are cut off this far from the view's middle; 1 is the view's edge

/// True if the axes are turned by 0, 90, 180 or 270 degrees. Edges then need no smoothing, which would leave gaps between adjacent
/// pictures.
bool IsStraight(Vec2 x, Vec2 y) {
  const float tiny = 1e-4f * (std::abs(x.x) + std::abs(x.y) + std::abs(y.x) + std::abs(y.y));
  return (std::abs(x.y) <= tiny && std::abs(y.x) <= tiny) || (std::abs(x.x) <= tiny && std::abs(y.y) <= tiny);
}

}  // namespace

DrawList::Place DrawList::Flat(const Affine& place) const {
  if (!hasView) return {place.x.XY(), place.y.XY(), place.origin.XY()};
  const Affine seen = view * place;
  return {seen.x.XY(), seen.y.XY(), seen.origin.XY()};
}

void DrawList::Clear(float newPixelsPerUnit) {
  pixelsPerUnit = newPixelsPerUnit;
  hasView = false;
  room = {};
  vertices.clear();
  indices.clear();
  batches.clear();
  clips.clear();
  lamps.clear();
  pieces.clear();
  BeginPiece();
}

std::span<DrawList::Vertex> DrawList::VerticesOf(size_t piece) {
  const size_t first = pieces[piece].firstVertex, end = piece + 1 < pieces.size() ? pieces[piece + 1].firstVertex : vertices.size();
  return std::span(vertices).subspan(first, end - first);
}

// Moves the wanted indices forward in place, splitting each batch where a new piece begins.
// Vertices stay where they are, so the remaining indices and VerticesOf stay valid. `wanted` needs
// an entry for each piece. With pieces starting at 0, 6 and 12 in one batch of 18 indices and the
// middle one unwanted, 12 to 18 moves to 6 and the batch shrinks to 12.
void DrawList::KeepPieces(const std::vector<char>& wanted) {
  int kept = 0;
  size_t piece = 0;
  for (Batch& batch : batches) {
    const int first = kept, end = batch.firstIndex + batch.indexCount;
    for (int at = batch.firstIndex; at < end;) {
      while (piece + 1 < pieces.size() && pieces[piece + 1].firstIndex <= at) ++piece;
      const int until = piece + 1 < pieces.size() ? std::min(end, pieces[piece + 1].firstIndex) : end;
      if (wanted[piece]) kept = static_cast<int>(std::copy(indices.begin() + at, indices.begin() + until, indices.begin() + kept) - indices.begin());
      at = until;
    }
    batch.firstIndex = first;
    batch.indexCount = kept - first;
  }
  // Sets the pieces' new starts, which are 0, 6 and 6 in that example. Each size comes from the
  // next piece's old start, so this must run upwards, and after the loop above, which needs the
  // old starts too.
  int first = 0;
  for (size_t i = 0; i < pieces.size(); ++i) {
    const int size = (i + 1 < pieces.size() ? pieces[i + 1].firstIndex : static_cast<int>(indices.size())) - pieces[i].firstIndex;
    pieces[i].firstIndex = first;
    if (wanted[i]) first += size;
  }
  indices.resize(kept);
  std::erase_if(batches, [](auto& batch) { return batch.indexCount == 0; });
}

float DrawList::PixelsPerUnit(const Place& place) const {
  return std::sqrt(std::max(place.x.LengthSquared(), place.y.LengthSquared())) * pixelsPerUnit;
}

// Continues the last batch if texture, blending and clip are the same, or else begins a new one.
// Only the last batch is compared, as joining an earlier one would change what lies in front.
void DrawList::Use(unsigned texture) {
  const int first = static_cast<int>(indices.size());
  if (!batches.empty()) {
    Batch& last = batches.back();
    if (last.texture == texture && last.blend == blend && last.scissor == !clips.empty() && (clips.empty() || last.clip == clips.back())) return;
    if (last.indexCount == 0) batches.pop_back();
  }
  batches.push_back({texture, first, 0, !clips.empty(), clips.empty() ? Rect{} : clips.back(), blend});
}

void DrawList::CutOutsideView(const float (&m)[6]) {
  room = {};
  if (m[1] != 0 || m[3] != 0 || m[0] == 0 || m[4] == 0) return;  // the view is turned
  // Solves x * m[0] + m[2] = side for x, and likewise for y. With m[0] = 0.2 and m[2] = 0, `room`
  // reaches from -7.5 to 7.5 units.
  for (const float side : {-Room, Room}) room.Add({(side - m[2]) / m[0], (side - m[5]) / m[4], 0});
}

bool DrawList::StaysWhole(const Place& place, const Rect& area) const {
  if (room.Empty()) return true;
  const Vec2 a = place.origin + place.x * area.x + place.y * area.y, b = a + place.x * area.width + place.y * area.height;
  // Two opposite corners are enough for a straight picture; one at another angle is never cut.
  return (room.Contains(a) && room.Contains(b)) || !IsStraight(place.x, place.y);
}

bool DrawList::Cut(const Place& place, Rect& area, Rect& uv) const {
  const Vec2 corner = place.origin + place.x * area.x + place.y * area.y, right = place.x * area.width, up = place.y * area.height;
  // Returns which part of a side lies within `room`: its beginning and end, as shares of the side's length.
  const auto within = [&](Vec2 side) {
    const bool level = std::abs(side.x) > std::abs(side.y);
    const float from = level ? corner.x : corner.y, length = level ? side.x : side.y;
    // With a side from 0 to 30 and `room` from -7.5 to 7.5, the shares are -0.25 and 0.25, clamped
    // to 0 and 0.25. A mirrored side swaps them, hence min and max.
    const float a = ((level ? room.min.x : room.min.y) - from) / length, b = ((level ? room.max.x : room.max.y) - from) / length;
    return std::pair{std::clamp(std::min(a, b), 0.0f, 1.0f), std::clamp(std::max(a, b), 0.0f, 1.0f)};
  };
  const auto [left, rightEnd] = within(right);
  const auto [low, high] = within(up);
  if (!(rightEnd > left && high > low)) return false;
  area = {area.x + area.width * left, area.y + area.height * low, area.width * (rightEnd - left), area.height * (high - low)};
  // Texture rows run downwards while the area runs upwards, so the upper end `high` decides where
  // v starts.
  uv = {uv.x + uv.width * left, uv.y + uv.height * (1 - high), uv.width * (rightEnd - left), uv.height * (high - low)};
  return true;
}

void DrawList::Quad(const Place& place, const Rect& whole, const Rect& wholeUv, std::uint32_t color) {
  Rect area = whole, uv = wholeUv;
  if (!StaysWhole(place, area) && !Cut(place, area, uv)) return;
  const Vec2 corner = place.origin + place.x * area.x + place.y * area.y;
  const Vec2 right = place.x * area.width, up = place.y * area.height;
  const auto first = static_cast<std::uint32_t>(vertices.size());
  const float u1 = uv.x + uv.width, v1 = uv.y + uv.height;
  vertices.resize(first + 4);
  Vertex* v = &vertices[first];
  v[0] = {corner.x, corner.y, uv.x, v1, color};
  v[1] = {corner.x + right.x, corner.y + right.y, u1, v1, color};
  v[2] = {corner.x + right.x + up.x, corner.y + right.y + up.y, u1, uv.y, color};
  v[3] = {corner.x + up.x, corner.y + up.y, uv.x, uv.y, color};
  const size_t at = indices.size();
  indices.resize(at + 6);
  std::uint32_t* i = &indices[at];
  i[0] = first, i[1] = first + 1, i[2] = first + 2, i[3] = first, i[4] = first + 2, i[5] = first + 3;
  batches.back().indexCount += 6;
}

void DrawList::SoftQuad(const Place& place, const Rect& area, const Rect& uv, std::uint32_t color) {
  const Vec2 right = place.x * area.width, up = place.y * area.height;
  const float covered = std::abs(Cross(right, up));
  if (covered <= 0) return;
  // `dx` and `dy` are half a pixel, as shares of the rectangle's width and height.
  const float half = 0.5f / pixelsPerUnit;
  // `covered` divided by the length of `up` is the width measured at right angles to that side,
  // which also holds for slanted shapes. At 100 pixels per unit, a rectangle of 0.1 by 0.2 units
  // gets dx = 0.05, which is half a pixel of 10. Above 0.5 the inner corners would pass each
  // other.
  const float dx = std::min(half * up.Length() / covered, 0.5f), dy = std::min(half * right.Length() / covered, 0.5f);
  const Vec2 corner = place.origin + place.x * area.x + place.y * area.y;
  const auto first = static_cast<std::uint32_t>(vertices.size());
  for (const float out : {-1.0f, 1.0f})  // first the four inner corners, then the four outer ones
    for (const auto& [cx, cy] : {std::pair{0, 0}, {1, 0}, {1, 1}, {0, 1}}) {
      const float s = cx ? 1 + out * dx : -out * dx, t = cy ? 1 + out * dy : -out * dy;
      const Vec2 p = corner + right * s + up * t;
      // The outer colour is 0, which is transparent when premultiplied, so the edge fades out over
      // one pixel.
      vertices.push_back({p.x, p.y, uv.x + uv.width * s, uv.y + uv.height * (1 - t), out < 0 ? color : 0});
    }
  constexpr std::uint32_t shape[]{0, 1, 2, 0, 2, 3, 0, 4, 5, 0, 5, 1, 1, 5, 6, 1, 6, 2, 2, 6, 7, 2, 7, 3, 3, 7, 4, 3, 4, 0};
  for (auto i : shape) indices.push_back(first + i);
  batches.back().indexCount += std::size(shape);
}

// Draws the raster as a polygon of four to eight points that leaves out its corners, whose sizes
// are shares of the width and height. The points go round counterclockwise from the lower left,
// and a fan of triangles around the first one fills the shape.
void DrawList::WithoutCorners(const Raster& raster, const Place& place, const Rect& area, const Rect& uv, std::uint32_t color) {
  const auto first = static_cast<std::uint32_t>(vertices.size());
  const auto add = [&](float s, float t) {
    const Vec2 p = place.origin + place.x * (area.x + area.width * s) + place.y * (area.y + area.height * t);
    vertices.push_back({p.x, p.y, uv.x + uv.width * s, uv.y + uv.height * (1 - t), color});
  };
  const auto& c = raster.corners;
  add(0, c[0].y);
  if (c[0].x > 0) add(c[0].x, 0);
  add(1 - c[1].x, 0);
  if (c[1].x > 0) add(1, c[1].y);
  add(1, 1 - c[2].y);
  if (c[2].x > 0) add(1 - c[2].x, 1);
  add(c[3].x, 1);
  if (c[3].x > 0) add(0, 1 - c[3].y);
  const auto end = static_cast<std::uint32_t>(vertices.size());
  for (std::uint32_t i = first + 2; i < end; ++i) indices.insert(indices.end(), {first, i - 1, i});
  batches.back().indexCount += static_cast<int>(end - first - 2) * 3;
}

void DrawList::AddPicture(const Picture& picture, const Affine& at, const Color& tint, bool flipX, bool flipY) {
  AddWhole(picture, at, PackColor(tint), flipX, flipY);
}

void DrawList::AddLight(const Picture& picture, const Affine& at, const Color& tint) {
  AddWhole(picture, at, PackColor(tint) & 0xffffff, false, false);  // without alpha, the colours behind aren't darkened
}

void DrawList::AddLamp(const Picture& picture, const Affine& at, const Color& tint) {
  const size_t first = vertices.size();
  blend = Blend::NoteLamp;
  // Marks the lamp's pixels for AddLamplight by lowering the frame's alpha. Half-transparent parts need this several times.
  for (int i = 0; i < 4; ++i) AddWhole(picture, at, PackColor(tint), false, false);
  blend = Blend::Cover;
  // Keeps only a pointer, so the picture must live until AddLamplight has drawn the lamp.
  Lamp lamp{&picture, at, tint, {}};
  for (size_t i = first; i < vertices.size(); ++i) lamp.reach.Add({vertices[i].x, vertices[i].y, 0});
  if (vertices.size() > first) lamps.push_back(lamp);
}

void DrawList::AddLamplight() {
  blend = Blend::Lamplight;
  for (auto& [picture, place, tint, reach, shade] : lamps)
    AddWhole(*picture, place, PackColor(tint * Color{1 - shade.r, 1 - shade.g, 1 - shade.b, 1}) & 0xffffff, false, false);
  for (auto& lamp : lamps) {  // resets the frame's alpha, which AddLamp has lowered; adding black changes no colours
    Vec2 uv;
    UseWhite(uv);
    const Vec2 low = lamp.reach.min.XY(), size = lamp.reach.Size().XY();
    Quad({{1, 0}, {0, 1}, {}}, {low.x, low.y, size.x, size.y}, {uv.x, uv.y, 0, 0}, PackColor(Black));
  }
  blend = Blend::Cover;
  lamps.clear();
}

void DrawList::AddWhole(const Picture& picture, const Affine& at, std::uint32_t color, bool flipX, bool flipY) {
  Rect area = picture.Area();
  if (flipX) area = {-area.x, area.y, -area.width, area.height};
  if (flipY) area = {area.x, -area.y, area.width, -area.height};
  const Place place = Flat(at);
  // The longer axis decides. With axes of 50 and 1 at 100 pixels per unit this is 5000, and a
  // picture of 1 by 1 unit would cover 25 million pixels, so the limit below lowers it to 200.
  float scale = PixelsPerUnit(place);
  // A large picture may be stretched along one side, such as a wide sky. It gets at most twice the resolution that its other side
  // needs.
  if (const Vec2 size = picture.Size() * scale; size.x * size.y > LargePicture)
    scale = std::min(scale, 2 * std::sqrt(std::min(place.x.LengthSquared(), place.y.LengthSquared())) * pixelsPerUnit);
  if (!(scale > 0) || color == 0) return;
  const Raster& raster = *PictureCache::Find(picture, scale);
  if (!raster.place) return;
  AddPart(raster, place, area, {0, 0, 1, 1}, color);
}

void DrawList::AddPart(const Raster& raster, const Place& place, const Rect& area, const Rect& wanted, std::uint32_t color) {
  // Finds the wanted part in the raster, which lacks the picture's empty margins.
  const Rect &held = raster.part, &uv = raster.uv;
  const Vec2 low{std::max(held.x, wanted.x), std::max(held.y, wanted.y)};
  const Vec2 high{std::min(held.Max().x, wanted.Max().x), std::min(held.Max().y, wanted.Max().y)};
  // This also catches a wanted part without width or height, such as the column of a border of 0,
  // which would cause a division by zero below.
  if (high.x <= low.x || high.y <= low.y) return;
  const float sx = area.width / wanted.width, sy = area.height / wanted.height;
  // If the raster holds 0.2 to 0.8 of the picture's width and all of it is wanted on an area from
  // 0 to 10, the quad reaches from 2 to 8.
  const Rect shown{area.x + (low.x - wanted.x) * sx, area.y + (low.y - wanted.y) * sy, (high.x - low.x) * sx, (high.y - low.y) * sy};
  const float ux = uv.width / held.width, uy = uv.height / held.height;
  const Rect from{uv.x + (low.x - held.x) * ux, uv.y + (held.Max().y - high.y) * uy, (high.x - low.x) * ux, (high.y - low.y) * uy};
  Use(raster.place->texture);
  // WithoutCorners is only for whole pictures, as its corners are shares of the whole raster, and
  // only if nothing must be cut off, since Quad alone does that.
  if (raster.fillsEdge && !IsStraight(place.x, place.y)) SoftQuad(place, shown, from, color);
  else if (raster.roundish && wanted.width == 1 && wanted.height == 1 && StaysWhole(place, shown)) WithoutCorners(raster, place, shown, from, color);
  else Quad(place, shown, from, color);
}

void DrawList::AddPicture(const Picture& picture, const Rect& area, const Affine& at, const Color& tint, const Rect* border) {
  const Place place = Flat(at);
  const std::uint32_t color = PackColor(tint);
  const float scale = PixelsPerUnit(place);
  if (!(scale > 0) || color == 0 || !(area.width > 0 && area.height > 0)) return;
  const Vec2 size = picture.Size();
  // With a border, one unit of the picture equals 100 units of `area`, here and in the calls of
  // `cut`, so the corners keep their size however large the area is.
  const float stretch = border ? 100 : std::max(area.width / size.x, area.height / size.y);
  const Raster& raster = *PictureCache::Find(picture, scale * stretch);
  if (!raster.place) return;
  if (!border) return AddPart(raster, place, area, {0, 0, 1, 1}, color);
  // Divides the area into three columns and rows. The corners shrink if the area is too small for them.
  const auto cut = [](float low, float high, float length, float units, float (&to)[4], float (&from)[4]) {
    low = std::max(low, 0.0f), high = std::max(high, 0.0f);
    const float both = std::max(low + high, 1e-6f);
    // With borders of 20 and 20 in a length of 30, `fit` is 0.75 and `to` becomes 0, 15, 15, 30.
    // `source` does the same for a picture that is smaller than its borders.
    const float fit = std::min(1.0f, length / both), source = std::min(1.0f, units / both) / units;
    to[0] = 0, to[1] = low * fit, to[2] = length - high * fit, to[3] = length;
    from[0] = 0, from[1] = low * source, from[2] = 1 - high * source, from[3] = 1;
  };
  float x[4], y[4], u[4], v[4];
  // `border` holds four widths rather than a rectangle: x and width are the left and right ones, y
  // and height the lower and upper ones.
  cut(border->x, border->width, area.width, size.x * 100, x, u);
  cut(border->y, border->height, area.height, size.y * 100, y, v);
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column)
      AddPart(raster, place, {area.x + x[column], area.y + y[row], x[column + 1] - x[column], y[row + 1] - y[row]},
              {u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]}, color);
}

void DrawList::AddTexture(const Texture& texture, const Rect& area, const Affine& at, const Color& tint) {
  const unsigned id = texture.Id();
  const std::uint32_t color = PackColor(tint);
  if (!id || color == 0) return;
  Use(id);
  const Place place = Flat(at);
  if (IsStraight(place.x, place.y)) Quad(place, area, {0, 0, 1, 1}, color);
  else SoftQuad(place, area, {0, 0, 1, 1}, color);
}

void DrawList::AddRegion(const AtlasRegion& region, const Rect& area, const Affine& place, const Color& tint) {
  const std::uint32_t color = PackColor(tint);
  if (color == 0) return;
  Use(region.texture);
  Quad(Flat(place), area, region.uv, color);
}

void DrawList::PushClip(const Rect& pixels) {
  Rect clip = pixels;
  if (!clips.empty()) {
    const Rect& outer = clips.back();
    const Vec2 low{std::max(clip.x, outer.x), std::max(clip.y, outer.y)};
    const Vec2 high{std::min(clip.Max().x, outer.Max().x), std::min(clip.Max().y, outer.Max().y)};
    // Clips that don't overlap give an empty one instead of a negative size. It is still pushed,
    // so that each PopClip matches its PushClip.
    clip = {low.x, low.y, std::max(high.x - low.x, 0.0f), std::max(high.y - low.y, 0.0f)};
  }
  clips.push_back(clip);
}

// Batches hold their own copy of the clip, so this only affects what is added later.
void DrawList::PopClip() {
  if (!clips.empty()) clips.pop_back();
}

}  // namespace engine
