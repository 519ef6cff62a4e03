/*
 * Implements queries on outlines thickened by a radius, mostly by comparing distances to the bare
 * line with that radius. Edge i runs from points[i] to End(i), which wraps around, so a circle is
 * one edge from its point to itself. Measure() must run after the points, radius or `closed`
 * change, because Contains, Hit and Overlaps reject early by `bounds`, and the first two also by
 * `solid`.
 */
#include "engine/physics/Shape2D.h"

#include <cmath>

namespace engine {
namespace {

Vec2 ClosestOnSegment(Vec2 p, Vec2 a, Vec2 b) {
  const Vec2 along = b - a;
  const float length = along.LengthSquared();
  // Projects p onto the line and clamps to the ends. For p = (3,4) and a segment from (0,0) to
  // (10,0), the factor is 30 / 100, giving (3,0). A segment without length gives `a`.
  return length > 0 ? a + along * Clamp01(Dot(p - a, along) / length) : a;
}

bool SegmentsCross(Vec2 a, Vec2 b, Vec2 c, Vec2 d) {
  auto side = [](Vec2 from, Vec2 to, Vec2 p) { return engine::Cross(to - from, p - from); };
  // Strict, so segments that merely touch or lie on one line don't count as crossing. The end
  // point distances in SegmentDistanceSquared cover those.
  return side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0;
}

float SegmentDistanceSquared(Vec2 a, Vec2 b, Vec2 c, Vec2 d) {
  if (SegmentsCross(a, b, c, d)) return 0;
  auto to = [](Vec2 p, Vec2 from, Vec2 end) { return (p - ClosestOnSegment(p, from, end)).LengthSquared(); };
  // If two segments don't cross, the shortest distance between them starts at one of the four
  // ends.
  return std::min({to(a, c, d), to(b, c, d), to(c, a, b), to(d, a, b)});
}

/// Tests one ray against several lines and circles, and keeps the nearest hit.
struct RayTest {
  Vec2 origin, direction;
  float nearest;
  Vec2 normal;
  bool hit = false;

  void Segment(Vec2 a, Vec2 b) {
    const Vec2 along = b - a, to = a - origin;
    const float slant = engine::Cross(direction, along);
    if (slant == 0) return;
    // Solves origin + direction * at = a + along * part. A ray from (0,0) along (1,0) meets the
    // segment (5,-1) to (5,1) at 10 / 2 = 5, with part 1 / 2.
    const float at = engine::Cross(to, along) / slant, part = engine::Cross(to, direction) / slant;
    if (!(part >= 0 && part <= 1)) return;
    Vec2 across = Vec2{-along.y, along.x} / along.Length();
    // Turns the normal against the ray, so the winding of the outline doesn't matter.
    Keep(at, Dot(across, direction) > 0 ? -across : across);
  }
  void Circle(Vec2 center, float radius) {
    const Vec2 to = center - origin;
    const float middle = Dot(to, direction), aside = engine::Cross(to, direction), rest = radius * radius - aside * aside;
    if (rest < 0) return;
    // Takes only the entry point, as Hit() has already dealt with rays that begin inside. For
    // center (10,3), radius 5 and a ray along x from (0,0), it is 10 - sqrt(25 - 9) = 6.
    const float at = middle - std::sqrt(rest);
    Keep(at, (origin + direction * at - center) / radius);
  }
  void Keep(float at, Vec2 facing) {
    // `nearest` starts as the ray's limit, so this rejects hits behind the origin, beyond the
    // limit and beyond a closer hit.
    if (!(at >= 0 && at <= nearest)) return;
    nearest = at;
    normal = facing;
    hit = true;
  }
};

bool RayMeets(const Bounds& box, Vec2 origin, Vec2 direction, float limit) {
  // Narrows the stretch of the ray that lies within the box on both axes. If x allows 2 to 4 and y
  // only begins at 5, nothing is left and the ray misses.
  float enter = 0, leave = limit;
  auto axis = [&](float from, float along, float min, float max) {
    // Avoids dividing by almost zero. With a zero direction, both axes come here and the test
    // becomes whether the box contains the origin.
    if (std::abs(along) < 1e-12f) return from >= min && from <= max;
    const float a = (min - from) / along, b = (max - from) / along;
    enter = std::max(enter, std::min(a, b));
    leave = std::min(leave, std::max(a, b));
    return true;
  };
  // The tolerance keeps rounding from rejecting a ray along the box's border.
  return axis(origin.x, direction.x, box.min.x, box.max.x) && axis(origin.y, direction.y, box.min.y, box.max.y) &&
         enter <= leave + 1e-5f * (1 + leave);
}

}  // namespace

Shape2D Shape2D::Circle(Vec2 center, float radius) {
  Shape2D s{{center}, std::abs(radius)};
  s.Measure();
  return s;
}

Shape2D Shape2D::Box(Vec2 center, Vec2 size, float degrees) {
  // Halved, so that x and y below reach from the center to the sides. Size (4,2) at 90 degrees
  // gives x = (0,2) and y = (-1,0).
  const float c = std::cos(degrees * DegToRad) / 2, s = std::sin(degrees * DegToRad) / 2;
  const Vec2 x = Vec2{c, s} * size.x, y = Vec2{-s, c} * size.y;
  Shape2D box{{center - x - y, center + x - y, center + x + y, center - x + y}};
  box.Measure();
  return box;
}

void Shape2D::Measure() {
  bounds = {};
  float area = 0, length = 0;
  for (size_t i = 0; i < points.size(); ++i) {
    bounds.Add(points[i]);
    area += engine::Cross(points[i] - points[0], End(i) - points[0]);
    // Sums squared distances from the first point, which is zero if all points coincide.
    length += (points[i] - points[0]).LengthSquared();
  }
  if (!points.empty()) {
    bounds.min -= {radius, radius, 0};
    bounds.max += {radius, radius, 0};
  }
  solid = radius > 0 ? !points.empty() : closed ? area != 0 : length > 0;
}

int Shape2D::EdgeCount() const {
  const int count = static_cast<int>(points.size());
  // Four points have four edges if closed and three if open. A single point keeps one edge, so
  // loops over edges also handle circles.
  return count > 1 && !closed ? count - 1 : count;
}

bool Shape2D::Encloses(Vec2 p) const {
  if (!closed || points.size() < 3) return false;
  bool inside = false;
  for (size_t i = 0, j = points.size() - 1; i < points.size(); j = i++) {
    const Vec2 a = points[i], b = points[j];
    // Counts the edges to the right of p; an odd number means inside. Using > for both ends counts
    // a shared corner once and skips level edges, so the division is never by zero.
    if ((a.y > p.y) != (b.y > p.y) && p.x < (b.x - a.x) * (p.y - a.y) / (b.y - a.y) + a.x) inside = !inside;
  }
  return inside;
}

Vec2 Shape2D::ClosestOnLine(Vec2 p) const {
  Vec2 best = points.empty() ? p : points[0];
  for (int i = 0; i < EdgeCount(); ++i) {
    const Vec2 q = ClosestOnSegment(p, points[i], End(i));
    if ((q - p).LengthSquared() < (best - p).LengthSquared()) best = q;
  }
  return best;
}

bool Shape2D::Contains(Vec2 p) const {
  // The cheap bounds test comes first. Encloses() ignores the radius, so the distance to the line
  // covers the thickened border.
  return solid && bounds.Contains(p) && (Encloses(p) || (ClosestOnLine(p) - p).LengthSquared() <= radius * radius);
}

Vec2 Shape2D::ClosestPoint(Vec2 p) const {
  if (Contains(p)) return p;
  const Vec2 core = ClosestOnLine(p);
  return core + (p - core).Normalized() * radius;
}

bool Shape2D::Overlaps(const Shape2D& other) const {
  if (points.empty() || other.points.empty() || !bounds.Overlaps(other.bounds)) return false;
  const float reach = radius + other.radius;
  for (int i = 0; i < EdgeCount(); ++i)
    for (int j = 0; j < other.EdgeCount(); ++j)
      if (SegmentDistanceSquared(points[i], End(i), other.points[j], other.End(j)) <= reach * reach) return true;
  // With no edges in reach, one shape may still lie wholly inside the other, and then any of its
  // points shows it.
  return Encloses(other.points[0]) || other.Encloses(points[0]);
}

bool Shape2D::Hit(Vec2 origin, Vec2 direction, float limit, float& distance, Vec2& normal) const {
  if (!solid || !RayMeets(bounds, origin, direction, limit)) return false;
  // Set before the Contains() test, so a ray that begins inside reports zeros.
  distance = 0;
  normal = {};
  if (Contains(origin)) return true;
  if (direction == Vec2{}) return false;
  RayTest ray{origin, direction, limit};
  for (int i = 0; i < EdgeCount(); ++i) {
    const Vec2 a = points[i], b = End(i);
    // The thickened border consists of a circle around each end and the edge shifted by the radius
    // to both sides.
    if (radius > 0) ray.Circle(a, radius), ray.Circle(b, radius);
    if (a == b) continue;
    // At right angles to the edge and as long as the radius: (0,0) to (4,0) with radius 1 gives
    // (0,1). It is zero without a radius, so one segment is enough then.
    const Vec2 aside = Vec2{a.y - b.y, b.x - a.x} * (radius / Distance(a, b));
    ray.Segment(a + aside, b + aside);
    if (radius > 0) ray.Segment(a - aside, b - aside);
  }
  distance = ray.nearest;
  normal = ray.normal;
  return ray.hit;
}

std::vector<Vec2> Shape2D::Outline() const {
  if (radius == 0 || !closed || points.empty()) return points;
  std::vector<Vec2> outline;
  constexpr int Steps = 32;
  for (int i = 0; i < Steps; ++i) {
    const Vec2 out{std::cos(i * 2 * Pi / Steps), std::sin(i * 2 * Pi / Steps)};
    // Takes the point furthest in each direction and moves it out by the radius. A circle of
    // radius 2 around (0,0) starts at (2,0).
    outline.push_back(*std::ranges::max_element(points, {}, [&](Vec2 p) { return Dot(p, out); }) + out * radius);
  }
  return outline;
}

}  // namespace engine
