#pragma once
#include <utility>
#include <vector>

#include "engine/math/Vec.h"

namespace engine {

class Body2D;
class Collider2D;
class Hinge2D;

/// Simulates all Body2D and Hinge2D components with the Box2D library. Each step passes positions and settings to Box2D and then
/// moves the objects. The Box2D world only exists while there are bodies.
class BodyWorld {
 public:
  static void Add(Body2D& body);
  static void Remove(Body2D& body);
  /// Passes the body's settings to Box2D immediately, not only in the next step. False if the body isn't active.
  static bool Update(Body2D& body);
  static void Add(Hinge2D& hinge);
  static void Remove(Hinge2D& hinge);
  static void Step();
  /// Returns the pairs of colliders that touched in the last step, even if only for a moment.
  static std::vector<std::pair<Collider2D*, Collider2D*>> Bumps();
  static void Reset();
  static Vec2 Gravity();
  static void SetGravity(Vec2 gravity);

 private:
  static void Update(Hinge2D& hinge);
};

}  // namespace engine
