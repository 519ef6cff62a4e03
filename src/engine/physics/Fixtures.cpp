/*
 * Turns one shape into Box2D fixtures on a body: a circle for a single point, polygons for a
 * closed outline, edges for a line. A closed outline is first cleaned and wound counter-clockwise,
 * because the convexity test and the triangle cutter both take a left turn for an outward corner.
 * If it yields no polygon, it falls through to the edges.
 */
#include "engine/physics/Fixtures.h"

#include <box2d/box2d.h>

#include <algorithm>
#include <functional>

#include "engine/physics/Shape2D.h"

namespace engine {
namespace {

using Points = std::vector<Vec2>;

// Sums signed triangles fanned out from the first point, positive if counter-clockwise. The square
// (0,0), (1,0), (1,1), (0,1) gives 1 + 1 = 2. Fewer than three points give 0.
float TwiceArea(const Points& p) {
  float area = 0;
  for (size_t i = 2; i < p.size(); ++i) area += Cross(p[i - 1] - p[0], p[i] - p[0]);
  return area;
}

/// Returns the points in counter-clockwise order. Leaves out points that nearly coincide with the one before.
Points Cleaned(const Points& from) {
  Points p;
  // Compares with the last point kept, not the last one read, so a long run of tiny steps still
  // leaves points behind.
  for (Vec2 v : from) if (p.empty() || Distance(p.back(), v) > b2_linearSlop) p.push_back(v);
  while (p.size() > 1 && Distance(p.front(), p.back()) <= b2_linearSlop) p.pop_back();
  if (TwiceArea(p) < 0) std::ranges::reverse(p);
  return p;
}

bool IsConvex(const Points& p) {
  for (size_t i = 0, n = p.size(); i < n; ++i)
    if (Cross(p[(i + 1) % n] - p[i], p[(i + 2) % n] - p[(i + 1) % n]) < 0) return false;
  return true;
}

/// Cuts a polygon into triangles. Each cut removes a corner whose triangle contains no other point of the polygon.
std::vector<Points> Triangles(Points p) {
  std::vector<Points> triangles;
  auto isEar = [&](size_t i) {
    const size_t n = p.size();
    const Vec2 a = p[(i + n - 1) % n], b = p[i], c = p[(i + 1) % n];
    // An inward or straight corner can't be cut off.
    if (Cross(b - a, c - b) <= 0) return false;
    return std::ranges::none_of(p, [&](Vec2 v) {
      // Corners are skipped by value, so another point at the same position as a corner doesn't
      // block the cut.
      return v != a && v != b && v != c && Cross(b - a, v - a) >= 0 && Cross(c - b, v - b) >= 0 && Cross(a - c, v - c) >= 0;
    });
  };
  // Each pass removes one corner, so n corners end up as n - 2 triangles, the last being what
  // remains.
  while (p.size() > 3) {
    const size_t n = p.size();
    size_t ear = 0;
    while (ear < n && !isEar(ear)) ++ear;
    if (ear == n) ear = 0;  // the outline crosses itself, so any corner will do
    triangles.push_back({p[(ear + n - 1) % n], p[ear], p[(ear + 1) % n]});
    p.erase(p.begin() + ear);
  }
  triangles.push_back(p);
  return triangles;
}

}  // namespace

std::vector<b2Fixture*> MakeFixtures(b2Body& body, const Shape2D& shape, void* owner) {
  std::vector<b2Fixture*> made;
  auto add = [&](const b2Shape& form) {
    b2FixtureDef def;
    // CreateFixture clones the shape, so `form` may be a local that dies right afterwards.
    def.shape = &form;
    def.density = 1;
    def.userData.pointer = reinterpret_cast<uintptr_t>(owner);
    made.push_back(body.CreateFixture(&def));
  };
  auto addPolygon = [&](const Points& points) {
    if (points.size() < 3 || std::abs(TwiceArea(points)) < 4 * b2_linearSlop * b2_linearSlop) return;
    // Has no room for more corners than this. Callers pass either an outline already checked
    // against the limit or a triangle.
    b2Vec2 corners[b2_maxPolygonVertices];
    std::ranges::transform(points, corners, [](Vec2 p) { return b2Vec2(p.x, p.y); });
    b2PolygonShape polygon;
    polygon.Set(corners, static_cast<int>(points.size()));
    polygon.m_radius = b2_polygonRadius + shape.radius;
    add(polygon);
  };
  const Points& points = shape.points;
  // Also turns away NaN and infinite coordinates before they reach Box2D.
  if (!shape.solid || !std::isfinite(shape.bounds.Size().LengthSquared())) return made;
  if (points.size() == 1) {
    b2CircleShape circle;
    circle.m_p.Set(points[0].x, points[0].y);
    circle.m_radius = shape.radius;
    add(circle);
    return made;
  }
  if (shape.closed) {
    const Points clean = Cleaned(points);
    if (clean.size() <= b2_maxPolygonVertices && IsConvex(clean)) addPolygon(clean);
    else for (auto& triangle : Triangles(clean)) addPolygon(triangle);
    if (!made.empty()) return made;  // otherwise the shape is as thin as a line, and lines are added below
  }
  for (size_t i = 1; i < points.size(); ++i) {
    if (Distance(points[i - 1], points[i]) <= b2_linearSlop) continue;
    b2EdgeShape edge;
    edge.SetTwoSided({points[i - 1].x, points[i - 1].y}, {points[i].x, points[i].y});
    edge.m_radius = b2_polygonRadius + shape.radius;
    add(edge);
  }
  return made;
}

}  // namespace engine
