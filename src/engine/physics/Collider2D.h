#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "engine/physics/Shape2D.h"

namespace engine {

/// A flat shape that queries and bodies can meet. It is always where its object is at this moment.
/// Disabled and inactive ones are not found, but still know their shape. A radius grows with the larger
/// scale of its object, so circles stay round.
class Collider2D : public Component {
  DESCRIBED(Collider2D, Component, "Collider2D")
 public:
  Vec2 offset;
  bool isTrigger = false;  ///< found by queries all the same; bodies pass through

  Bounds WorldBounds() const;
  /// Whether a question for this point finds it. A kind may be felt where its shape doesn't reach.
  virtual bool Contains(Vec2 world) const { return Shape().Contains(world); }
  /// The outline in world units. Closed, but for an edge.
  std::vector<Vec2> Outline() const { return Shape().Outline(); }
  Vec2 ClosestPoint(Vec2 world) const { return Shape().ClosestPoint(world); }  ///< the point itself when it lies within
  /// In world units, right now; valid until something changes.
  const Shape2D& Shape() const { return Fresh() ? shape : UpdateShape(); }

  void OnEnable() override;
  void OnDisable() override;

  /// All that queries can find, by order of activation.
  static const std::vector<Collider2D*>& Active();
  unsigned long long ActivationOrder() const { return order; }

 protected:
  /// A kind is made of points times size, thickened by a radius: each tells which of its fields these are.
  /// Whoever doesn't use one leaves it out; without points it is a box, or round when it has no size either.
  struct Form {
    const Vec2* size = nullptr;
    const float* radius = nullptr;
    const std::vector<Vec2>* points = nullptr;
    bool closed = true;
  };
  explicit Collider2D(Form form) : form(form) {}

 private:
  bool Fresh() const {
    return seenMoves == Owner().MoveCount() && seen.offset == offset && (!form.size || seen.size == *form.size) &&
           (!form.radius || seen.radius == *form.radius) && (!form.points || SamePoints());
  }
  bool SamePoints() const;
  const Shape2D& UpdateShape() const;

  const Form form;
  unsigned long long order = 0;
  // The shape as last asked for, and what it was made from.
  struct Seen {
    Vec2 offset, size;
    float radius = 0;
    std::vector<Vec2> points;
  };
  mutable long long seenMoves = -1;
  mutable Seen seen;
  mutable Shape2D shape;
};

class BoxCollider2D : public Collider2D {
  DESCRIBED(BoxCollider2D, Collider2D, "BoxCollider2D")
 public:
  BoxCollider2D() : Collider2D({&size, &edgeRadius}) {}
  Vec2 size{1, 1};
  float edgeRadius = 0;
};

class CircleCollider2D : public Collider2D {
  DESCRIBED(CircleCollider2D, Collider2D, "CircleCollider2D")
 public:
  CircleCollider2D() : Collider2D({nullptr, &radius}) {}
  float radius = 0.5f;
};

/// A closed shape; it may be hollow inwards, not cross itself.
class PolygonCollider2D : public Collider2D {
  DESCRIBED(PolygonCollider2D, Collider2D, "PolygonCollider2D")
 public:
  PolygonCollider2D() : Collider2D({nullptr, nullptr, &points}) {}
  std::vector<Vec2> points;
};

/// An open line, such as a floor. It contains a point within its edge radius.
class EdgeCollider2D : public Collider2D {
  DESCRIBED(EdgeCollider2D, Collider2D, "EdgeCollider2D")
 public:
  EdgeCollider2D() : Collider2D({nullptr, &edgeRadius, &points, false}) {}
  std::vector<Vec2> points{{-0.5f, 0}, {0.5f, 0}};
  float edgeRadius = 0;
};

}  // namespace engine
