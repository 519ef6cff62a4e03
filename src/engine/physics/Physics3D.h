#pragma once
#include <limits>
#include <vector>

#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"

namespace engine {

/// A 3D shape for rays and contact listeners. Bodies pass through it. A ray that begins inside a box or sphere doesn't hit it. A
/// mesh is hit from both sides.
class Collider3D : public Component {
  DESCRIBED(Collider3D, Component, "Collider3D")
 public:
  bool isTrigger = false;
  /// True if the ray hits the collider. Then sets `distance` and `normal`. The ray's direction must have length 1.
  virtual bool Hit(const Ray& ray, float& distance, Vec3& normal) const = 0;
  virtual Bounds WorldBounds() const = 0;
  /// Returns the outermost point in a direction. Contacts are found with these points only, so a mesh counts as its convex hull.
  virtual Vec3 Support(Vec3 direction) const = 0;
  void OnEnable() override;
  void OnDisable() override;
  unsigned long long ActivationOrder() const { return order; }

 private:
  unsigned long long order = 0;
};
class BoxCollider3D : public Collider3D {
  DESCRIBED(BoxCollider3D, Collider3D, "BoxCollider3D")
 public:
  Vec3 center, size{1, 1, 1};
  bool Hit(const Ray& ray, float& distance, Vec3& normal) const override;
  Bounds WorldBounds() const override;
  Vec3 Support(Vec3 direction) const override;
};
class SphereCollider3D : public Collider3D {
  DESCRIBED(SphereCollider3D, Collider3D, "SphereCollider3D")
 public:
  Vec3 center;
  float radius = 0.5f;
  bool Hit(const Ray& ray, float& distance, Vec3& normal) const override;
  Bounds WorldBounds() const override;
  Vec3 Support(Vec3 direction) const override;
};
class MeshCollider3D : public Collider3D {
  DESCRIBED(MeshCollider3D, Collider3D, "MeshCollider3D")
 public:
  std::vector<Vec3> points;
  std::vector<int> triangles;  ///< three indices into `points` for each triangle
  bool Hit(const Ray& ray, float& distance, Vec3& normal) const override;
  Bounds WorldBounds() const override;
  Vec3 Support(Vec3 direction) const override;
};

/// An infinite plane for calculations. It isn't a collider.
struct Plane {
  Vec3 normal{0, 0, -1};
  float distance = 0;  ///< for every point on the plane, normal · point + distance = 0
  Plane() = default;
  Plane(Vec3 normal, Vec3 point) : normal(normal.Normalized()), distance(-Dot(normal.Normalized(), point)) {}
  bool Hit(const Ray& ray, float& distance) const;  ///< the ray may come from either side
  float DistanceTo(Vec3 point) const { return Dot(normal, point) + distance; }
};

struct Hit3D {
  Collider3D* collider = nullptr;
  Vec3 point, normal;
  float distance = 0;
  explicit operator bool() const { return collider; }
};

class Physics3D {
 public:
  static constexpr float Far = std::numeric_limits<float>::max();
  static Hit3D Raycast(const Ray& ray, float distance = Far, LayerMask mask = LayerMask::Default());
  static std::vector<Hit3D> RaycastAll(const Ray& ray, float distance = Far, LayerMask mask = LayerMask::Default());
};

/// Moves its object by velocity, spin and gravity. It passes through everything. A kinematic body doesn't move by itself.
class Body3D : public Component {
  DESCRIBED(Body3D, Component, "Body3D")
 public:
  Vec3 velocity;
  Vec3 spin;  ///< in radians per second about each axis
  bool useGravity = true, isKinematic = false;
  float drag = 0;
  void FixedUpdate() override;
};

/// Notifies a component when its 3D colliders begin to touch others, in each step while they touch, and when they stop. One of the
/// two colliders must have a body.
struct IContactListener3D {
  IContactListener3D();
  IContactListener3D(const IContactListener3D&) = delete;
  virtual ~IContactListener3D();
  enum class Contact { Enter, Stay, Exit };
  virtual void OnContact(Contact contact, Collider3D& mine, Collider3D& other) = 0;
};

}  // namespace engine
