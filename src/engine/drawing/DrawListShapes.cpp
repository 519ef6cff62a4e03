/*
 * Turns rectangles, lines and triangle lists into vertices and indices of the DrawList. AddRect,
 * AddLine and AddTriangles stop early if the packed colour is 0, move their points with the result
 * of Flat, and fill the triangles from a white spot that UseWhite selects. Vertices are appended
 * before the indices that refer to them, and the last batch's index count then grows by the same
 * number. Soft edges are strips one pixel wide, half inside and half outside the shape, whose
 * outer vertices have colour 0.
 */
#include <algorithm>
#include <cmath>

#include "engine/drawing/Atlas.h"
#include "engine/drawing/DrawColor.h"
#include "engine/drawing/DrawList.h"

// Shapes in one colour. Edges fade over one pixel, except those of AddTriangles and of upright rectangles with sharp corners.
namespace engine {
namespace {

Vec2 Left(Vec2 v) { return {-v.y, v.x}; }

/// Returns into how many straight lines an arc must be divided to look round.
int ArcSteps(float radiusInPixels, float angle) {
  // A chord may stray from the arc by 0.12 pixels at most, until the limits below take over. With
  // a radius of 10 pixels, a step is 2 * acos(0.988) = 0.31, so a quarter circle gets 6 lines. The
  // result is at least 1, so callers can divide by it.
  const float step = 2 * std::acos(1 - std::min(0.12f / std::max(radiusInPixels, 0.12f), 1.0f));
  return std::clamp(static_cast<int>(std::ceil(std::abs(angle) / std::max(step, 0.05f))), 1, 64);
}

}  // namespace

std::uint32_t DrawList::UseWhite(Vec2& uv) {
  // Staying with the last batch's texture lets a shape join that batch instead of starting another
  // one for its white spot.
  unsigned texture = batches.empty() ? 0 : batches.back().texture;
  uv = Atlas::White(texture);
  Use(texture);
  return static_cast<std::uint32_t>(vertices.size());
}

// The inside is filled as a fan around the first point, so the outline must be convex. It may run
// in either direction, as the sign of its area decides which side is outside.
void DrawList::SoftPolygon(std::span<const Vec2> outline, std::uint32_t color) {
  const size_t n = outline.size();
  float area = 0;
  for (size_t i = 0; i < n; ++i) area += Cross(outline[i], outline[(i + 1) % n]);
  if (n < 3 || area == 0) return;
  // Half a pixel; negative for a counterclockwise outline, where Left() points inwards.
  const float half = std::copysign(0.5f / pixelsPerUnit, -area);
  Vec2 uv;
  const std::uint32_t first = UseWhite(uv);
  for (size_t i = 0; i < n; ++i) {
    const Vec2 a = Left((outline[i] - outline[(i + n - 1) % n]).Normalized());
    const Vec2 b = Left((outline[(i + 1) % n] - outline[i]).Normalized());
    // Moves the corner along the middle of both edge normals, so that each edge shifts by half a
    // pixel. At a right angle the corner itself moves 0.71 pixels. The lower limit of 0.2 keeps
    // very sharp corners from growing long spikes.
    const Vec2 out = (a + b) * (half / std::max(1 + Dot(a, b), 0.2f));
    const Vec2 in = outline[i] - out, far = outline[i] + out;
    vertices.push_back({in.x, in.y, uv.x, uv.y, color});
    vertices.push_back({far.x, far.y, uv.x, uv.y, 0});
  }
  const size_t before = indices.size();
  for (std::uint32_t i = 0; i < n; ++i) {
    const std::uint32_t a = first + 2 * i, b = first + 2 * ((i + 1) % n);
    if (i > 0 && i + 1 < n) indices.insert(indices.end(), {first, a, b});
    indices.insert(indices.end(), {a, a + 1, b + 1, a, b + 1, b});
  }
  batches.back().indexCount += static_cast<int>(indices.size() - before);
}

void DrawList::AddRect(const Rect& area, const Affine& at, const Color& tint, float cornerRadius) {
  const std::uint32_t color = PackColor(tint);
  if (color == 0 || !(area.width > 0 && area.height > 0)) return;
  const Place place = Flat(at);
  const float radius = std::clamp(cornerRadius, 0.0f, std::min(area.width, area.height) / 2);
  // True also for quarter turns, where the edges still follow the pixel rows and columns and need
  // no fading.
  const bool straight = (place.x.y == 0 && place.y.x == 0) || (place.x.x == 0 && place.y.y == 0);
  if (radius == 0 && straight) {
    Vec2 uv;
    UseWhite(uv);
    Quad(place, area, {uv.x, uv.y, 0, 0}, color);
    return;
  }
  std::vector<Vec2> outline;
  const int steps = radius > 0 ? ArcSteps(radius * place.x.Length() * pixelsPerUnit, Pi / 2) : 0;
  // Goes counterclockwise from the upper right corner. Without a radius, steps is 0 and each
  // corner gives a single point.
  for (int corner = 0; corner < 4; ++corner) {
    const Vec2 center{corner == 1 || corner == 2 ? area.x + radius : area.x + area.width - radius,
                      corner >= 2 ? area.y + radius : area.y + area.height - radius};
    for (int i = 0; i <= steps; ++i) {
      const float angle = Pi / 2 * (corner + (steps ? float(i) / steps : 0));
      const Vec2 p = center + Vec2(std::cos(angle), std::sin(angle)) * radius;
      outline.push_back(place.origin + place.x * p.x + place.y * p.y);
    }
  }
  SoftPolygon(outline, color);
}

void DrawList::AddShade(const Rect& area, const Affine& place, const Color& glass) {
  blend = Blend::Shade;
  AddRect(area, place, {glass.r, glass.g, glass.b, 1});
  blend = Blend::Cover;
  const Place at = Flat(place);
  Bounds shaded;
  for (const Vec2 corner : {area.Min(), area.Max()}) shaded.Add(Vec3(at.origin + at.x * corner.x + at.y * corner.y));
  // A lamp counts as shaded as a whole if its centre lies in the area. Only lamps added before
  // this shade are affected.
  for (auto& lamp : lamps)
    if (shaded.Contains(lamp.reach.Center().XY())) lamp.shade = lamp.shade * glass;
}

void DrawList::AddTriangles(std::span<const Vec2> points, std::span<const std::uint16_t> shape, const Affine& at, const Color& tint) {
  const std::uint32_t color = PackColor(tint);
  if (color == 0 || shape.empty()) return;
  const Place place = Flat(at);
  Vec2 uv;
  const std::uint32_t first = UseWhite(uv);
  for (Vec2 p : points) {
    const Vec2 to = place.origin + place.x * p.x + place.y * p.y;
    vertices.push_back({to.x, to.y, uv.x, uv.y, color});
  }
  for (auto i : shape) indices.push_back(first + i);
  batches.back().indexCount += static_cast<int>(shape.size());
}

void DrawList::AddLine(std::span<const Vec2> points, float startWidth, float endWidth, const Affine& at, const Color& tint) {
  const std::uint32_t color = PackColor(tint);
  const Place place = Flat(at);
  const float scale = std::sqrt(std::abs(Cross(place.x, place.y)));
  if (color == 0 || !(scale > 0)) return;
  std::vector<Vec2> way;
  for (Vec2 p : points) {
    const Vec2 to = place.origin + place.x * p.x + place.y * p.y;
    // Dropping points that nearly coincide leaves every segment with a usable direction, and keeps
    // the total length above 0 for the division below.
    if (way.empty() || Distance(way.back(), to) * pixelsPerUnit > 0.05f) way.push_back(to);
  }
  if (way.empty()) return;
  if (way.size() == 1) way.push_back(way[0] + Vec2(0.1f / pixelsPerUnit, 0));  // draws a single point as a dot

  float length = 0, gone = 0;
  for (size_t i = 1; i < way.size(); ++i) length += Distance(way[i - 1], way[i]);
  Vec2 uv;
  const std::uint32_t first = UseWhite(uv);
  const float half = 0.5f / pixelsPerUnit;
  // Adds a cross section of the line. Its four points are outer, inner, inner and outer; the edge fades between outer and inner.
  const auto section = [&](Vec2 middle, Vec2 side, float radius) {
    // With a radius of 2 pixels, the full colour ends at 1.5 and the fading at 2.5.
    const float inner = std::max(radius - half, 0.0f), outer = radius + half;
    // A line thinner than a pixel becomes paler instead of thinner.
    const std::uint32_t c = radius >= half ? color : PackColor(tint.WithAlpha(tint.a * radius / half));
    for (auto [r, shade] : {std::pair{outer, 0u}, {inner, c}, {-inner, c}, {-outer, 0u}}) {
      const Vec2 p = middle + side * r;
      vertices.push_back({p.x, p.y, uv.x, uv.y, shade});
    }
  };
  const auto radiusAt = [&](float t) { return std::max(Lerp(startWidth, endWidth, t) * scale / 2, 0.0f); };
  const auto cap = [&](Vec2 end, Vec2 outwards, Vec2 side, float radius, bool starting) {
    const int steps = ArcSteps(radius * pixelsPerUnit, Pi / 2);
    for (int i = 0; i <= steps; ++i) {
      // A starting cap runs from its tip to the full width, an ending cap the other way, so the
      // cross sections stay in order along the line.
      const float angle = Pi / 2 * (starting ? steps - i : i) / steps;
      const float out = std::sin(angle), across = std::cos(angle);
      const float inner = std::max(radius - half, 0.0f), outer = radius + half;
      for (auto [r, shade] : {std::pair{outer, 0u}, {inner, color}, {-inner, color}, {-outer, 0u}}) {
        const Vec2 p = end + outwards * (std::abs(r) * out) + side * (r * across);
        vertices.push_back({p.x, p.y, uv.x, uv.y, shade});
      }
    }
  };
  for (size_t i = 0; i < way.size(); ++i) {
    const Vec2 before = i > 0 ? (way[i] - way[i - 1]).Normalized() : Vec2();
    const Vec2 after = i + 1 < way.size() ? (way[i + 1] - way[i]).Normalized() : Vec2();
    if (i > 0) gone += Distance(way[i - 1], way[i]);
    const float radius = radiusAt(gone / length);
    if (i == 0) {
      cap(way[i], -after, Left(after), radius, true);
    } else if (i + 1 == way.size()) {
      cap(way[i], before, Left(before), radius, false);
    } else if (const float turn = std::atan2(Cross(before, after), Dot(before, after)); std::abs(turn) < 0.35f) {
      // A gentle bend needs just one cross section, widened slightly so that the line keeps its
      // width on both sides.
      section(way[i], Left(before + after).Normalized() * (1 / std::cos(turn / 2)), radius);
    } else {
      // Sharper bends turn the cross section around the point in small steps, which rounds the
      // outer side.
      const int steps = ArcSteps(radius * pixelsPerUnit, turn);
      for (int s = 0; s <= steps; ++s) {
        const float angle = turn * s / steps, c = std::cos(angle), si = std::sin(angle);
        section(way[i], Left({before.x * c - before.y * si, before.x * si + before.y * c}), radius);
      }
    }
  }
  const size_t before = indices.size();
  // Joins each cross section to the next with three bands: fading, solid, fading. This relies on
  // all vertices since `first` coming in groups of four, in the same order across the line.
  for (auto i = first; i + 4 < vertices.size(); i += 4)
    for (std::uint32_t band = 0; band < 3; ++band) {
      const std::uint32_t a = i + band, b = a + 4;
      indices.insert(indices.end(), {a, a + 1, b + 1, a, b + 1, b});
    }
  batches.back().indexCount += static_cast<int>(indices.size() - before);
}

}  // namespace engine
