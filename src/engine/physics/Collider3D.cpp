/*
 * Computes ray hits, bounds and support points of 3D colliders in world coordinates, from the
 * object's current transformation on each call. Hit only writes the distance and normal if it
 * returns true, and the normal faces against the ray. A ray that starts inside a box or sphere
 * misses it, while a mesh is hit from both sides of its triangles.
 */
#include <algorithm>
#include <array>

#include "engine/physics/Physics3D.h"

namespace engine {
namespace {

std::array<Vec3, 8> Corners(const BoxCollider3D& box) {
  std::array<Vec3, 8> corners;
  for (int i = 0; i < 8; ++i) {
    // Each bit of i selects the side on one axis: 5 is binary 101, so x and z are positive and y
    // is negative.
    const Vec3 half{i & 1 ? 0.5f : -0.5f, i & 2 ? 0.5f : -0.5f, i & 4 ? 0.5f : -0.5f};
    corners[i] = box.Owner().ToWorld(box.center + half * box.size);
  }
  return corners;
}

float WorldRadius(const SphereCollider3D& sphere) {
  const Affine& w = sphere.Owner().World();
  return std::abs(sphere.radius) * std::max({w.x.Length(), w.y.Length(), w.z.Length()});
}

template <class Points> Bounds BoundsOf(const Points& points) {
  Bounds bounds;
  for (Vec3 p : points) bounds.Add(p);
  return bounds;
}

template <class Points> Vec3 Outermost(const Points& points, Vec3 direction) {
  // The list must not be empty, as the result of max_element is dereferenced.
  return *std::ranges::max_element(points, {}, [&](Vec3 p) { return Dot(p, direction); });
}

}  // namespace

void Collider3D::Describe(Description& d) {
  Component::Describe(d);
  d("isTrigger", isTrigger);
}
void BoxCollider3D::Describe(Description& d) {
  Collider3D::Describe(d);
  d("center", center)("size", size);
}
void SphereCollider3D::Describe(Description& d) {
  Collider3D::Describe(d);
  d("center", center)("radius", radius);
}
void MeshCollider3D::Describe(Description& d) {
  Collider3D::Describe(d);
  d("points", points)("triangles", triangles);
}

bool BoxCollider3D::Hit(const Ray& ray, float& distance, Vec3& normal) const {
  const Affine& w = Owner().World();
  // Dividing a dot product with these by the volume converts a vector to the box's own axes, even
  // if they are skewed. With an x scale of 2, a world offset of (4, 0, 0) becomes 2.
  const Vec3 across[] = {Cross(w.y, w.z), Cross(w.z, w.x), Cross(w.x, w.y)};  // normals of the three pairs of faces
  const float volume = Dot(w.x, across[0]);
  if (volume == 0) return false;
  const Vec3 from = ray.origin - w.Point(center);
  const float half[] = {std::abs(size.x) / 2, std::abs(size.y) / 2, std::abs(size.z) / 2};
  // Stays negative if the box is around or behind the origin, which then counts as a miss.
  float enter = -1, leave = Physics3D::Far;
  int face = 0;
  for (int i = 0; i < 3; ++i) {
    const float at = Dot(across[i], from) / volume, way = Dot(across[i], ray.direction) / volume;
    // The ray is parallel to this pair of faces, so it misses unless it runs between them.
    if (std::abs(way) < 1e-12f) {
      if (std::abs(at) > half[i]) return false;
      continue;
    }
    // With half = 0.5, at = -3 and way = 1, the ray is between the two faces from 2.5 to 3.5. It
    // is in the box where the ranges of all three axes overlap, so the face entered last is the
    // one that it hits.
    const float a = (-half[i] - at) / way, b = (half[i] - at) / way;
    if (std::min(a, b) > enter) enter = std::min(a, b), face = i;
    leave = std::min(leave, std::max(a, b));
  }
  if (enter < 0 || enter > leave) return false;
  distance = enter;
  normal = across[face] / across[face].Length();
  if (Dot(normal, ray.direction) > 0) normal = -normal;
  return true;
}

bool SphereCollider3D::Hit(const Ray& ray, float& distance, Vec3& normal) const {
  const Vec3 middle = Owner().ToWorld(center), to = middle - ray.origin;
  const float size = WorldRadius(*this), along = Dot(to, ray.direction);
  // The square of half the ray's path through the sphere; negative for a miss. This needs a
  // direction of length 1. For radius 1 and a centre 5 ahead and 0.6 aside, it is 0.64, so the
  // distance is 5 - 0.8 = 4.2.
  const float rest = size * size - (to - ray.direction * along).LengthSquared();
  if (size == 0 || rest < 0 || along - std::sqrt(rest) < 0) return false;
  distance = along - std::sqrt(rest);
  normal = (ray.At(distance) - middle) / size;
  return true;
}

bool MeshCollider3D::Hit(const Ray& ray, float& distance, Vec3& normal) const {
  const Affine& w = Owner().World();
  bool hit = false;
  auto known = [&](int i) { return i >= 0 && i < static_cast<int>(points.size()); };
  for (size_t i = 0; i + 2 < triangles.size(); i += 3) {
    // Skips triangles with an index outside the points.
    if (!known(triangles[i]) || !known(triangles[i + 1]) || !known(triangles[i + 2])) continue;
    const Vec3 a = w.Point(points[triangles[i]]), b = w.Point(points[triangles[i + 1]]) - a, c = w.Point(points[triangles[i + 2]]) - a;
    const Vec3 across = Cross(b, c), from = ray.origin - a;
    const float slant = -Dot(ray.direction, across);
    // The ray is parallel to the triangle, or the triangle has no area.
    if (slant == 0) continue;
    const Vec3 turned = Cross(from, ray.direction);
    // Solves origin + at * direction = a + u * b + v * c. The point is in the triangle if u and v
    // aren't negative and their sum is at most 1.
    const float at = Dot(from, across) / slant, u = Dot(c, turned) / slant, v = -Dot(b, turned) / slant;
    // Negated as a whole, so that NaN values are also rejected.
    if (!(at >= 0 && u >= 0 && v >= 0 && u + v <= 1) || (hit && at >= distance)) continue;
    hit = true;
    distance = at;
    normal = across / (slant > 0 ? across.Length() : -across.Length());
  }
  return hit;
}

Bounds BoxCollider3D::WorldBounds() const { return BoundsOf(Corners(*this)); }
Bounds SphereCollider3D::WorldBounds() const {
  const Vec3 middle = Owner().ToWorld(center);
  const float r = WorldRadius(*this);
  return {middle - Vec3{r, r, r}, middle + Vec3{r, r, r}};
}
Bounds MeshCollider3D::WorldBounds() const {
  Bounds bounds;
  for (Vec3 p : points) bounds.Add(Owner().ToWorld(p));
  return bounds;
}

Vec3 BoxCollider3D::Support(Vec3 direction) const { return Outermost(Corners(*this), direction); }
Vec3 SphereCollider3D::Support(Vec3 direction) const {
  return Owner().ToWorld(center) + direction.Normalized() * WorldRadius(*this);
}
Vec3 MeshCollider3D::Support(Vec3 direction) const {
  // Outermost can't handle an empty list.
  if (points.empty()) return Position();
  // Converting the direction to the mesh's space is faster than converting every point to the world.
  const Affine& w = Owner().World();
  // The object's position adds the same amount to each point's dot product, so it can't change
  // which one is outermost and is left out.
  return w.Point(Outermost(points, {Dot(w.x, direction), Dot(w.y, direction), Dot(w.z, direction)}));
}

}  // namespace engine
