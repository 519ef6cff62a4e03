#pragma once
#include <limits>
#include <vector>

#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"

namespace engine {

/// The little depth this game needs: shapes for rays, and a body that flies without bumping. Rays have a
/// direction of length 1. One that begins inside a box or sphere leaves it unseen; a mesh is hit from
/// both sides.
class Collider3D : public Component {
  DESCRIBED(Collider3D, Component, "Collider3D")
 public:
  bool isTrigger = false;
  /// In world units; `distance` and `normal` are set when it is hit.
  virtual bool Hit(const Ray& ray, float& distance, Vec3& normal) const = 0;
  virtual Bounds WorldBounds() const = 0;
  /// The outermost point that way; contacts ask for it, so a mesh touches as if wrapped in paper.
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
  std::vector<int> triangles;  ///< three indices each
  bool Hit(const Ray& ray, float& distance, Vec3& normal) const override;
  Bounds WorldBounds() const override;
  Vec3 Support(Vec3 direction) const override;
};

/// An endless plane for sums, not a collider.
struct Plane {
  Vec3 normal{0, 0, -1};
  float distance = 0;  ///< normal · point + distance = 0
  Plane() = default;
  Plane(Vec3 normal, Vec3 point) : normal(normal.Normalized()), distance(-Dot(normal.Normalized(), point)) {}
  bool Hit(const Ray& ray, float& distance) const;  ///< from either side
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

/// Flies on with its velocity, spin and gravity. A kinematic one stays where it is put.
class Body3D : public Component {
  DESCRIBED(Body3D, Component, "Body3D")
 public:
  Vec3 velocity;
  Vec3 spin;  ///< radians a second about each axis
  bool useGravity = true, isKinematic = false;
  float drag = 0;
  void FixedUpdate() override;
};

/// Told when two 3D colliders, one of them with a body, begin, go on or cease to touch.
struct IContactListener3D {
  IContactListener3D();
  IContactListener3D(const IContactListener3D&) = delete;
  virtual ~IContactListener3D();
  enum class Contact { Enter, Stay, Exit };
  virtual void OnContact(Contact contact, Collider3D& mine, Collider3D& other) = 0;
};

}  // namespace engine
