#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "engine/physics/Shape2D.h"

namespace engine {

/// A flat shape for collisions and queries. It moves with its object. Queries don't find inactive colliders, but their shape can
/// still be read. A radius uses the larger of the object's x and y scale, so circles stay round.
class Collider2D : public Component {
  DESCRIBED(Collider2D, Component, "Collider2D")
 public:
  Vec2 offset;
  bool isTrigger = false;  ///< bodies pass through a trigger, but queries find it

  Bounds WorldBounds() const;
  /// True if a query for this point finds the collider. Subclasses may use other rules than the shape.
  virtual bool Contains(Vec2 world) const { return Shape().Contains(world); }
  /// Returns the outline's points in world coordinates. It is closed, except for an EdgeCollider2D.
  std::vector<Vec2> Outline() const { return Shape().Outline(); }
  Vec2 ClosestPoint(Vec2 world) const { return Shape().ClosestPoint(world); }  ///< returns the point itself if it is inside
  /// Returns the current shape in world coordinates. Valid until the object moves or the collider changes.
  const Shape2D& Shape() const { return IsShapeCurrent() ? shape : UpdateShape(); }

  void OnEnable() override;
  void OnDisable() override;

  /// Returns the active colliders in order of activation.
  static const std::vector<Collider2D*>& Active();
  unsigned long long ActivationOrder() const { return order; }

 protected:
  /// Points to the fields of a subclass that define its shape. Unused pointers are null. The shape is made of `points`, or else a
  /// box of `size`, or else a single point. `radius` thickens it.
  struct Form {
    const Vec2* size = nullptr;
    const float* radius = nullptr;
    const std::vector<Vec2>* points = nullptr;
    bool closed = true;
  };
  explicit Collider2D(Form form) : form(form) {}

 private:
  bool IsShapeCurrent() const {
    return seenMoves == Owner().MoveCount() && seen.offset == offset && (!form.size || seen.size == *form.size) &&
           (!form.radius || seen.radius == *form.radius) && (!form.points || SamePoints());
  }
  bool SamePoints() const;
  const Shape2D& UpdateShape() const;

  const Form form;
  unsigned long long order = 0;
  // The values from which `shape` was last computed.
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

/// A closed polygon. It may be concave, but its edges must not cross.
class PolygonCollider2D : public Collider2D {
  DESCRIBED(PolygonCollider2D, Collider2D, "PolygonCollider2D")
 public:
  PolygonCollider2D() : Collider2D({nullptr, nullptr, &points}) {}
  std::vector<Vec2> points;
};

/// An open line, such as a floor. It contains the points that are within `edgeRadius` of the line.
class EdgeCollider2D : public Collider2D {
  DESCRIBED(EdgeCollider2D, Collider2D, "EdgeCollider2D")
 public:
  EdgeCollider2D() : Collider2D({nullptr, &edgeRadius, &points, false}) {}
  std::vector<Vec2> points{{-0.5f, 0}, {0.5f, 0}};
  float edgeRadius = 0;
};

}  // namespace engine
