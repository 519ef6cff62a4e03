/*
 * Keeps the list of active colliders and computes their shapes in world coordinates. Shape() calls
 * UpdateShape() only if the object has moved or a field differs from the copy in `seen`, so fields
 * can be changed directly without a notification.
 */
#include "engine/physics/Collider2D.h"

#include <algorithm>
#include <cstring>

#include "engine/physics/Body2D.h"
#include "engine/physics/Contacts.h"

namespace engine {
namespace {
constexpr Vec2 Corners[] = {{-0.5f, -0.5f}, {0.5f, -0.5f}, {0.5f, 0.5f}, {-0.5f, 0.5f}};
ActiveList<Collider2D> active;
}  // namespace

void Collider2D::Describe(Description& d) {
  Component::Describe(d);
  d("offset", offset)("isTrigger", isTrigger);
}
void BoxCollider2D::Describe(Description& d) {
  Collider2D::Describe(d);
  d("size", size)("edgeRadius", edgeRadius);
}
void CircleCollider2D::Describe(Description& d) {
  Collider2D::Describe(d);
  d("radius", radius);
}
void PolygonCollider2D::Describe(Description& d) {
  Collider2D::Describe(d);
  d("points", points);
}
void EdgeCollider2D::Describe(Description& d) {
  Collider2D::Describe(d);
  d("points", points)("edgeRadius", edgeRadius);
}

const std::vector<Collider2D*>& Collider2D::Active() { return active.members; }
void Collider2D::OnEnable() { active.Add(this, order); }
void Collider2D::OnDisable() {
  // Leaves the list first, so that listeners notified by Leave no longer find this collider in
  // Active().
  active.Remove(this);
  Contacts2D().Leave(*this);
}

bool Collider2D::SamePoints() const {
  const auto &a = seen.points, &b = *form.points;
  // Compares bytes, so a NaN equals itself and doesn't cause a new computation on every call.
  return a.size() == b.size() && (a.empty() || std::memcmp(a.data(), b.data(), a.size() * sizeof(Vec2)) == 0);
}

const Shape2D& Collider2D::UpdateShape() const {
  const Affine& world = Owner().World();
  seenMoves = Owner().MoveCount();
  seen.offset = offset;
  if (form.size) seen.size = *form.size;
  if (form.radius) seen.radius = *form.radius;
  if (form.points) seen.points = *form.points;

  const Vec2 x = world.x.XY(), y = world.y.XY();
  shape.points.clear();
  // The offset is added before the transformation, so it turns and scales with the object.
  auto add = [&](Vec2 p) { shape.points.push_back(world.Point(p + offset).XY()); };
  if (form.points) for (Vec2 p : seen.points) add(p);
  else if (form.size) for (Vec2 corner : Corners) add(corner * seen.size);
  else add({});
  // A negative radius counts as 0. With a radius of 0.5 and a scale of (2, 3), the result is 1.5.
  shape.radius = std::max(seen.radius, 0.0f) * std::max(x.Length(), y.Length());
  shape.closed = form.closed;
  shape.Measure();
  // The cross product is 0 if the object is scaled to nothing or seen edge-on. The shape then has
  // no area.
  shape.solid = shape.solid && Cross(x, y) != 0;
  return shape;
}

Bounds Collider2D::WorldBounds() const {
  const Vec3 at = Position();
  Bounds bounds = Shape().bounds;
  if (bounds.Empty()) bounds.Add(at);  // for a polygon without points
  bounds.min.z = bounds.max.z = at.z;
  return bounds;
}

}  // namespace engine
