#pragma once
#include <limits>
#include <span>
#include <vector>

#include "engine/objects/Layers.h"
#include "engine/physics/Collider2D.h"

namespace engine {

class Body2D;

struct Hit2D {
  Collider2D* collider = nullptr;  ///< null: nothing was hit
  Vec2 point;
  Vec2 normal;                     ///< zero if the ray began inside the collider
  float distance = 0;
  float fraction = 0;
  explicit operator bool() const { return collider; }
  /// Returns the object whose body the collider belongs to. Without a body, returns the collider's own object.
  SceneObject* Owner() const;
};

/// Finds active colliders at their current positions, including triggers. A ray that begins inside a collider hits it at distance
/// 0. A ray with a zero direction finds the colliders at its origin.
class Physics2D {
 public:
  static constexpr float Far = std::numeric_limits<float>::max();
  static Hit2D Raycast(Vec2 origin, Vec2 direction, float distance = Far, LayerMask mask = LayerMask::Default());
  /// Returns all hits, nearest first. At the same distance, colliders in front (smaller z) come first, then those that became
  /// active first.
  static std::vector<Hit2D> RaycastAll(Vec2 origin, Vec2 direction, float distance = Far, LayerMask mask = LayerMask::Default());
  /// Writes the nearest hits to the buffer until it is full, and returns their number.
  static int Raycast(Vec2 origin, Vec2 direction, std::span<Hit2D> buffer, float distance = Far, LayerMask mask = LayerMask::Default());
  static Collider2D* PointQuery(Vec2 point, LayerMask mask = LayerMask::Default());
  static std::vector<Collider2D*> PointQueryAll(Vec2 point, LayerMask mask = LayerMask::Default());
  static std::vector<Collider2D*> BoxQueryAll(Vec2 center, Vec2 size, float angle = 0, LayerMask mask = LayerMask::Default());
  static std::vector<Collider2D*> CircleQueryAll(Vec2 center, float radius, LayerMask mask = LayerMask::Default());
  static bool Overlap(const Collider2D& a, const Collider2D& b);

  static Vec2 Gravity();
  static void SetGravity(Vec2 gravity);
};

}  // namespace engine
