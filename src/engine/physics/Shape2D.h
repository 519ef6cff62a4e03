#pragma once
#include <vector>

#include "engine/math/Shapes.h"

namespace engine {

/// A flat shape in world coordinates: a line through `points`, closed or open, thickened on all sides by `radius`. Boxes, circles
/// (one point), polygons and edges are all stored like this, so each query is written only once.
struct Shape2D {
  std::vector<Vec2> points;
  float radius = 0;
  bool closed = true;
  /// True if the shape can be touched. Without a radius, a closed shape needs an area, and an open line a length.
  bool solid = false;
  Bounds bounds;

  static Shape2D Circle(Vec2 center, float radius);
  static Shape2D Box(Vec2 center, Vec2 size, float degrees);

  /// True if the point is inside or on the border.
  bool Contains(Vec2 p) const;
  Vec2 ClosestPoint(Vec2 p) const;  ///< returns the point itself if it is inside
  bool Overlaps(const Shape2D& other) const;
  /// True if the ray hits the shape within `limit` units. `direction` must have length 1. If the ray begins inside, `distance` and
  /// `normal` are zero.
  bool Hit(Vec2 origin, Vec2 direction, float limit, float& distance, Vec2& normal) const;
  std::vector<Vec2> Outline() const;  ///< the edge, including `radius`; of an open line, only `points`
  void Measure();                     ///< sets `bounds` and `solid` from the other fields

 private:
  int EdgeCount() const;
  Vec2 End(int edge) const { return points[(edge + 1) % points.size()]; }
  bool Encloses(Vec2 p) const;
  Vec2 ClosestOnLine(Vec2 p) const;
};

}  // namespace engine
