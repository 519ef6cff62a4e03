#pragma once
#include <algorithm>

#include "engine/math/Vec.h"

namespace engine {
class Description;

/// A rectangle, given by its lower left corner and its size.
struct Rect {
  float x = 0, y = 0, width = 0, height = 0;
  Vec2 Min() const { return {x, y}; }
  Vec2 Max() const { return {x + width, y + height}; }
  Vec2 Center() const { return {x + width / 2, y + height / 2}; }
  Vec2 Size() const { return {width, height}; }
  bool Contains(Vec2 p) const { return p.x >= x && p.y >= y && p.x < x + width && p.y < y + height; }
  bool Overlaps(const Rect& o) const {
    return o.x < x + width && x < o.x + o.width && o.y < y + height && y < o.y + o.height;
  }
  bool operator==(const Rect&) const = default;
  void Describe(Description& d);
};

/// A box along the axes. While it is empty, `min` is greater than `max`.
struct Bounds {
  Vec3 min{1e30f, 1e30f, 1e30f}, max{-1e30f, -1e30f, -1e30f};
  bool Empty() const { return min.x > max.x; }
  Vec3 Center() const { return (min + max) * 0.5f; }
  Vec3 Size() const { return Empty() ? Vec3{} : max - min; }
  void Add(Vec3 p) {
    min = {std::min(min.x, p.x), std::min(min.y, p.y), std::min(min.z, p.z)};
    max = {std::max(max.x, p.x), std::max(max.y, p.y), std::max(max.z, p.z)};
  }
  void Add(const Bounds& b) { if (!b.Empty()) { Add(b.min); Add(b.max); } }
  /// Contains and Overlaps only compare x and y.
  bool Contains(Vec2 p) const { return p.x >= min.x && p.x <= max.x && p.y >= min.y && p.y <= max.y; }
  bool Overlaps(const Bounds& o) const {
    return min.x <= o.max.x && o.min.x <= max.x && min.y <= o.max.y && o.min.y <= max.y;
  }
};

struct Ray {
  Vec3 origin, direction{0, 0, 1};
  Vec3 At(float distance) const { return origin + direction * distance; }
};

}  // namespace engine
