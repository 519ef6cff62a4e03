/*
 * Answers ray, point and area queries by testing the active 2D colliders one by one. Rays and
 * points go through EachHit, boxes and circles through Overlapping, and both filter by layer and
 * CanBeFound. A point query is a ray with zero direction and zero length. Before() gives the
 * shared order of results.
 */
#include "engine/physics/Physics2D.h"

#include <algorithm>

#include "engine/physics/Body2D.h"
#include "engine/physics/BodyWorld.h"
#include "engine/physics/Contacts.h"

namespace engine {
namespace {

/// True if queries report hit `a` before hit `b`.
bool Before(const Hit2D& a, const Hit2D& b) {
  // Sorting with std::ranges::sort doesn't keep equal hits in place, so depth and then activation
  // order settle ties.
  if (a.distance != b.distance) return a.distance < b.distance;
  const float depthA = a.collider->Position().z, depthB = b.collider->Position().z;
  if (depthA != depthB) return depthA < depthB;
  return a.collider->ActivationOrder() < b.collider->ActivationOrder();
}

bool Counts(const Collider2D& c, LayerMask mask) { return CanBeFound(c) && mask.Has(c.Owner().Layer()); }

/// Calls `found` for each collider that the ray hits, or that contains `origin` if `direction` is zero. Testing all colliders is
/// fast, as each one caches its shape.
template <class Found> void EachHit(Vec2 origin, Vec2 direction, float limit, LayerMask mask, Found&& found) {
  // With length 1, hit distances are in world units, however long the caller's vector was.
  direction = direction.Normalized();
  const bool point = direction == Vec2{};
  limit = std::max(limit, 0.0f);
  for (Collider2D* c : Collider2D::Active()) {
    // Tested first so that colliders on other layers skip the shape test. CanBeFound is asked only
    // about those that meet the ray.
    if (!mask.Has(c->Owner().Layer())) continue;
    Hit2D hit{c};
    const bool meets = point ? c->Contains(origin) : c->Shape().Hit(origin, direction, limit, hit.distance, hit.normal);
    if (!meets || !Counts(*c, mask)) continue;
    hit.point = origin + direction * hit.distance;
    // A hit at 5 with a limit of 20 gives 0.25. The check avoids dividing by zero in point
    // queries.
    hit.fraction = limit > 0 ? hit.distance / limit : 0;
    found(hit);
  }
}

std::vector<Collider2D*> Overlapping(const Shape2D& area, LayerMask mask) {
  std::vector<Hit2D> hits;
  for (Collider2D* c : Collider2D::Active()) {
    if (!mask.Has(c->Owner().Layer())) continue;
    const Shape2D& shape = c->Shape();
    // Overlaps() doesn't look at `solid`, so it is checked here for the collider. The query area
    // isn't checked, so a circle of radius 0 works as a point.
    if (shape.solid && shape.Overlaps(area) && Counts(*c, mask)) hits.push_back({c});
  }
  // These hits all have distance 0, so the order is by z and then by activation.
  std::ranges::sort(hits, Before);
  std::vector<Collider2D*> colliders;
  for (auto& h : hits) colliders.push_back(h.collider);
  return colliders;
}

}  // namespace

SceneObject* Hit2D::Owner() const {
  if (!collider) return nullptr;
  Body2D* body = BodyAbove<Body2D>(collider->Owner());
  return body ? &body->Owner() : &collider->Owner();
}

Hit2D Physics2D::Raycast(Vec2 origin, Vec2 direction, float distance, LayerMask mask) {
  Hit2D first;
  // Keeps just the best hit, which needs neither a list nor a sort.
  EachHit(origin, direction, distance, mask, [&](const Hit2D& hit) { if (!first || Before(hit, first)) first = hit; });
  return first;
}

std::vector<Hit2D> Physics2D::RaycastAll(Vec2 origin, Vec2 direction, float distance, LayerMask mask) {
  std::vector<Hit2D> hits;
  EachHit(origin, direction, distance, mask, [&](const Hit2D& hit) { hits.push_back(hit); });
  std::ranges::sort(hits, Before);
  return hits;
}

int Physics2D::Raycast(Vec2 origin, Vec2 direction, std::span<Hit2D> buffer, float distance, LayerMask mask) {
  // Collects and sorts all hits first, since the nearest ones may come last in the active list.
  // Hits beyond the buffer's size are dropped.
  const std::vector<Hit2D> hits = RaycastAll(origin, direction, distance, mask);
  const size_t count = std::min(hits.size(), buffer.size());
  std::copy_n(hits.begin(), count, buffer.begin());
  return static_cast<int>(count);
}

// Each hit has distance 0 here, so the collider with the smallest z wins. Returns null if there is
// none.
Collider2D* Physics2D::PointQuery(Vec2 point, LayerMask mask) { return Raycast(point, {}, 0, mask).collider; }

std::vector<Collider2D*> Physics2D::PointQueryAll(Vec2 point, LayerMask mask) {
  std::vector<Collider2D*> colliders;
  for (auto& hit : RaycastAll(point, {}, 0, mask)) colliders.push_back(hit.collider);
  return colliders;
}

std::vector<Collider2D*> Physics2D::BoxQueryAll(Vec2 center, Vec2 size, float angle, LayerMask mask) {
  return Overlapping(Shape2D::Box(center, size, angle), mask);
}

std::vector<Collider2D*> Physics2D::CircleQueryAll(Vec2 center, float radius, LayerMask mask) {
  return Overlapping(Shape2D::Circle(center, radius), mask);
}

// Ignores layers and CanBeFound, unlike the queries above.
bool Physics2D::Overlap(const Collider2D& a, const Collider2D& b) {
  const Shape2D &first = a.Shape(), &second = b.Shape();
  return first.solid && second.solid && first.Overlaps(second);
}

Vec2 Physics2D::Gravity() { return BodyWorld::Gravity(); }
void Physics2D::SetGravity(Vec2 gravity) { BodyWorld::SetGravity(gravity); }

}  // namespace engine
