#pragma once
#include <vector>

#include "engine/math/Shapes.h"

namespace engine {

/// A flat shape in world units: a line through points, closed to an area or open, thickened all round by
/// a radius. Boxes, circles (one point), polygons and edges are all of this form, so that each question
/// has one answer for all kinds.
struct Shape2D {
  std::vector<Vec2> points;
  float radius = 0;
  bool closed = true;
  bool solid = false;  ///< false when squeezed to nothing: then it meets nobody
  Bounds bounds;

  static Shape2D Circle(Vec2 center, float radius);
  static Shape2D Box(Vec2 center, Vec2 size, float degrees);

  /// The border belongs to the shape.
  bool Contains(Vec2 p) const;
  Vec2 ClosestPoint(Vec2 p) const;  ///< the point itself when it lies within
  bool Overlaps(const Shape2D& other) const;
  /// `direction` has length 1. A ray that begins inside gives distance 0 and a zero normal.
  bool Hit(Vec2 origin, Vec2 direction, float limit, float& distance, Vec2& normal) const;
  std::vector<Vec2> Outline() const;  ///< with the radius, but for an open line
  void Measure();                     ///< sets bounds and solid from the rest

 private:
  int EdgeCount() const;
  Vec2 End(int edge) const { return points[(edge + 1) % points.size()]; }
  bool Encloses(Vec2 p) const;
  Vec2 ClosestOnLine(Vec2 p) const;
};

}  // namespace engine
