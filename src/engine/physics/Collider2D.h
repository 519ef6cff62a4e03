#pragma once
#include <span>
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
  bool Contains(Vec2 world) const { return Shape().Contains(world); }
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
  /// What a kind is made of: points times size, thickened by the radius.
  struct Form {
    std::span<const Vec2> points;
    Vec2 size{1, 1};
    float radius = 0;
    bool closed = true;
  };
  virtual Form LocalForm() const = 0;

 private:
  bool Fresh() const;
  const Shape2D& UpdateShape() const;

  unsigned long long order = 0;
  // The shape as last asked for, and what it was made from.
  mutable Shape2D shape;
  mutable std::vector<Vec2> seenPoints;
  mutable Vec2 seenSize, seenOffset;
  mutable float seenRadius = 0;
  mutable unsigned seenMoves = 0;
  mutable bool seen = false;
};

class BoxCollider2D : public Collider2D {
  DESCRIBED(BoxCollider2D, Collider2D, "BoxCollider2D")
 public:
  Vec2 size{1, 1};
  float edgeRadius = 0;

 protected:
  Form LocalForm() const override;
};

class CircleCollider2D : public Collider2D {
  DESCRIBED(CircleCollider2D, Collider2D, "CircleCollider2D")
 public:
  float radius = 0.5f;

 protected:
  Form LocalForm() const override;
};

/// A closed shape; it may be hollow inwards, not cross itself.
class PolygonCollider2D : public Collider2D {
  DESCRIBED(PolygonCollider2D, Collider2D, "PolygonCollider2D")
 public:
  std::vector<Vec2> points;

 protected:
  Form LocalForm() const override;
};

/// An open line, such as a floor. It contains a point within its edge radius.
class EdgeCollider2D : public Collider2D {
  DESCRIBED(EdgeCollider2D, Collider2D, "EdgeCollider2D")
 public:
  std::vector<Vec2> points{{-0.5f, 0}, {0.5f, 0}};
  float edgeRadius = 0;

 protected:
  Form LocalForm() const override;
};

}  // namespace engine
