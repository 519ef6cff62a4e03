#pragma once
#include <vector>

#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {

/// A flat shape that queries and bodies can meet. It is always where its object is at this moment.
/// Disabled and inactive ones are not found, but still know their shape.
class Collider2D : public Component {
  DESCRIBED(Collider2D, Component, "Collider2D")
 public:
  Vec2 offset;
  bool isTrigger = false;  ///< found by queries all the same; bodies pass through

  Bounds WorldBounds() const;
  virtual bool Contains(Vec2 world) const = 0;
  /// The outline in world units. Closed, but for an edge.
  virtual std::vector<Vec2> Outline() const = 0;
  Vec2 ClosestPoint(Vec2 world) const;  ///< the point itself when it lies within

  void OnEnable() override;
  void OnDisable() override;
};

class BoxCollider2D : public Collider2D {
  DESCRIBED(BoxCollider2D, Collider2D, "BoxCollider2D")
 public:
  Vec2 size{1, 1};
  float edgeRadius = 0;
  bool Contains(Vec2 world) const override;
  std::vector<Vec2> Outline() const override;
};

class CircleCollider2D : public Collider2D {
  DESCRIBED(CircleCollider2D, Collider2D, "CircleCollider2D")
 public:
  float radius = 0.5f;
  bool Contains(Vec2 world) const override;
  std::vector<Vec2> Outline() const override;
};

/// A closed shape; it may be hollow inwards, not cross itself.
class PolygonCollider2D : public Collider2D {
  DESCRIBED(PolygonCollider2D, Collider2D, "PolygonCollider2D")
 public:
  std::vector<Vec2> points;
  bool Contains(Vec2 world) const override;
  std::vector<Vec2> Outline() const override;
};

/// An open line, such as a floor. It contains a point within its edge radius.
class EdgeCollider2D : public Collider2D {
  DESCRIBED(EdgeCollider2D, Collider2D, "EdgeCollider2D")
 public:
  std::vector<Vec2> points{{-0.5f, 0}, {0.5f, 0}};
  float edgeRadius = 0;
  bool Contains(Vec2 world) const override;
  std::vector<Vec2> Outline() const override;
};

}  // namespace engine
