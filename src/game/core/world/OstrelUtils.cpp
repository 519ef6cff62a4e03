/*
 * Places copied particle systems at their parent's origin, picks random points, and finds nearest
 * points on outlines. Both collider searches end in ClosestPointToPolygon(), which tries the
 * segments one by one with PointToSegDist() and differs for them only in whether the outline is
 * closed.
 */
#include "game/core/world/OstrelUtils.h"

#include <cmath>

#include "engine/drawing/Particles.h"

namespace QX::Vesk::Core {
namespace {

Vec2 RandomPointInCircle() {
  // The square root spreads the points evenly over the area. The inner circle of radius 0.5 has a
  // quarter of the area, and gets the random values below 0.25.
  const float angle = Random::Range(0.0f, 2 * Pi), radius = std::sqrt(Random::Value());
  return Vec2{std::cos(angle), std::sin(angle)} * radius;
}

SceneObject* ResetPlacement(SceneObject* copy) {
  copy->SetLocalPosition({});
  copy->SetLocalRotation({});
  return copy;
}

}  // namespace

ParticleSystem* OstrelUtils::InstantiateParticle(const ParticleSystem& original, SceneObject* parent) {
  auto* copy = CopyWithOwner(original, parent);
  ResetPlacement(&copy->Owner());
  return copy;
}

ParticleSystem* OstrelUtils::InstantiateParticle(const Template& original, SceneObject* parent) {
  return ResetPlacement(Copy(original, parent))->Get<ParticleSystem>();
}

Vec2 OstrelUtils::GetRandomPointInBounds(const Collider2D* region, Vec3 otherwise) {
  const Bounds within = region ? region->WorldBounds() : Bounds{otherwise, otherwise};
  const float x = Random::Range(within.min.x, within.max.x);
  return {x, Random::Range(within.min.y, within.max.y)};
}

Vec2 OstrelUtils::GetRandomPointFromLine(Vec2 start, Vec2 end) { return Lerp(start, end, Random::Value()); }

Vec2 OstrelUtils::GetRandomPointFromEdgeCollider2d(const EdgeCollider2D& edge) {
  const auto& points = edge.points;
  if (points.empty()) return edge.Position().XY();
  const int start = Random::Range(0, static_cast<int>(points.size()) - 2);
  const Vec2 end = points[std::min<size_t>(start + 1, points.size() - 1)];
  // Offset and radius are added in local coordinates, before ToWorld(), so that the owner's
  // placement applies to them too.
  const Vec2 local = GetRandomPointFromLine(points[start], end) + edge.offset + RandomPointInCircle() * edge.edgeRadius;
  return edge.Owner().ToWorld(local).XY();
}

std::array<Vec3, 3> OstrelUtils::Get3PointPathFrom2Point(Vec3 start, Vec3 end, float middleHeight) {
  // The middle point's z is 0, whatever the ends have. From (0, 0) to (4, 2) with height 3, it is
  // (2, 4).
  return {start, Vec3{(start.x + end.x) / 2, (start.y + end.y) / 2 + middleHeight, 0}, end};
}

Vec2 OstrelUtils::FindClosestToPolygonCollider2d(const PolygonCollider2D& polygon, Vec2 point) {
  return ClosestPointToPolygon(polygon.Outline(), point, false);
}

Vec2 OstrelUtils::FindClosestToEdgeCollider2d(const EdgeCollider2D& edge, Vec2 point) {
  return ClosestPointToPolygon(edge.Outline(), point, true);
}

Vec2 OstrelUtils::ClosestPointToPolygon(const std::vector<Vec2>& points, Vec2 point, bool isEdge) {
  if (points.empty()) return {};
  Vec2 closest = points.front();
  // A closed outline takes one more step, in which the modulo leads back to the first point: three
  // points give three segments, but only two for an edge.
  for (size_t i = 1; i < points.size() + !isEdge; ++i) {
    const Vec2 candidate = PointToSegDist(point, points[i - 1], points[i % points.size()]);
    if ((candidate - point).LengthSquared() < (closest - point).LengthSquared()) closest = candidate;
  }
  return closest;
}

Vec2 OstrelUtils::PointToSegDist(Vec2 point, Vec2 point1, Vec2 point2) {
  const Vec2 way = point2 - point1;
  const float t = Dot(point - point1, way);
  // Also catches two equal points, where t is 0, before the division by the squared length. For
  // (1, 3) and the segment from (0, 0) to (4, 0), t is 4, and 4 / 16 leads to (1, 0).
  if (t <= 0) return point1;
  if (t >= way.LengthSquared()) return point2;
  return point1 + way * (t / way.LengthSquared());
}

}  // namespace QX::Vesk::Core
