#include "engine/physics/Collider2D.h"

#include <algorithm>

#include "engine/physics/Body2D.h"
#include "engine/physics/Contacts.h"

namespace engine {
namespace {
constexpr Vec2 Corners[] = {{-0.5f, -0.5f}, {0.5f, -0.5f}, {0.5f, 0.5f}, {-0.5f, 0.5f}};
constexpr Vec2 Middle[] = {{0, 0}};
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

Collider2D::Form BoxCollider2D::LocalForm() const { return {Corners, size, edgeRadius}; }
Collider2D::Form CircleCollider2D::LocalForm() const { return {Middle, {1, 1}, radius}; }
Collider2D::Form PolygonCollider2D::LocalForm() const { return {points}; }
Collider2D::Form EdgeCollider2D::LocalForm() const { return {points, {1, 1}, edgeRadius, false}; }

const std::vector<Collider2D*>& Collider2D::Active() { return active.members; }
void Collider2D::OnEnable() { active.Add(this, order); }
void Collider2D::OnDisable() {
  active.Remove(this);
  Contacts2D().Leave(*this);
}

bool Collider2D::Fresh() const {
  if (!seen || seenMoves != Owner().MoveCount() || seenOffset != offset) return false;
  const Form form = LocalForm();
  return seenSize == form.size && seenRadius == form.radius && std::ranges::equal(seenPoints, form.points);
}

const Shape2D& Collider2D::UpdateShape() const {
  const Form form = LocalForm();
  const Affine& world = Owner().World();  // from here on any movement is counted
  seenMoves = Owner().MoveCount();
  seenOffset = offset;
  seenSize = form.size;
  seenRadius = form.radius;
  seenPoints.assign(form.points.begin(), form.points.end());
  seen = true;

  const Vec2 x = world.x.XY(), y = world.y.XY();
  shape.points.clear();
  for (Vec2 p : form.points) shape.points.push_back(world.Point(p * form.size + offset).XY());
  shape.radius = std::max(form.radius, 0.0f) * std::max(x.Length(), y.Length());
  shape.closed = form.closed;
  shape.Measure();
  shape.solid = shape.solid && Cross(x, y) != 0;
  return shape;
}

Bounds Collider2D::WorldBounds() const {
  const Vec3 at = Position();
  Bounds bounds = Shape().bounds;
  if (bounds.Empty()) bounds.Add(at);  // a polygon without points
  bounds.min.z = bounds.max.z = at.z;
  return bounds;
}

}  // namespace engine
