#pragma once
#include <limits>
#include <span>
#include <vector>

#include "engine/objects/Layers.h"
#include "engine/physics/Collider2D.h"

namespace engine {

class Body2D;

struct Hit2D {
  Collider2D* collider = nullptr;  ///< null: nothing hit
  Vec2 point;
  Vec2 normal;                     ///< zero when the ray began inside
  float distance = 0;
  float fraction = 0;
  explicit operator bool() const { return collider; }
  /// The object of the moving body that the collider belongs to, or its own.
  SceneObject* Owner() const;
};

/// Questions to all active colliders, where they are right now. Triggers count. A ray that begins inside
/// a collider reports it at distance 0; a ray without direction asks for its point alone.
class Physics2D {
 public:
  static constexpr float Far = std::numeric_limits<float>::max();
  static Hit2D Raycast(Vec2 origin, Vec2 direction, float distance = Far, LayerMask mask = LayerMask::Default());
  /// Nearest first; at the same distance the one in front (smaller z) first, then by order of activation.
  static std::vector<Hit2D> RaycastAll(Vec2 origin, Vec2 direction, float distance = Far, LayerMask mask = LayerMask::Default());
  /// Fills the buffer as far as it goes and gives the number of hits written.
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
