#pragma once
#include <utility>
#include <vector>

#include "engine/math/Vec.h"

namespace engine {

class Body2D;
class Collider2D;
class Hinge2D;

/// The moving bodies' side of the physics library: carries what the scene says into it, lets it take a
/// step, and carries the movement back. Empty until a body comes to life.
class BodyWorld {
 public:
  static void Add(Body2D& body);
  static void Remove(Body2D& body);
  /// Takes over its settings now, where the next call needs them; false when it isn't alive.
  static bool Update(Body2D& body);
  static void Add(Hinge2D& hinge);
  static void Remove(Hinge2D& hinge);
  static void Step();
  /// Colliders that bumped into each other in the last step, even if they are apart again.
  static std::vector<std::pair<Collider2D*, Collider2D*>> Bumps();
  static void Reset();
  static Vec2 Gravity();
  static void SetGravity(Vec2 gravity);

 private:
  static void Update(Hinge2D& hinge);
};

}  // namespace engine
