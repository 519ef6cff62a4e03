#pragma once
#include <algorithm>
#include <array>
#include <stdexcept>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Random.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"

namespace engine { class ParticleSystem; }

namespace QX::Vesk::Core {

/// Helper functions for particle effects, random and nearest points, and arrays.
class OstrelUtils {
 public:
  static ParticleSystem* InstantiateParticle(const ParticleSystem& original, SceneObject* parent);
  static ParticleSystem* InstantiateParticle(const Template& original, SceneObject* parent);

  /// Returns a random point in the collider's bounding box, or `otherwise` if there is no collider.
  static Vec2 GetRandomPointInBounds(const Collider2D* region, Vec3 otherwise);
  static Vec2 GetRandomPointFromLine(Vec2 start, Vec2 end);
  /// Returns a random point in the world, at most `edgeRadius` away from the line. Leaves out the line's last segment, unless it is
  /// the only one.
  static Vec2 GetRandomPointFromEdgeCollider2d(const EdgeCollider2D& edge);
  /// Returns the path of a throw. Its middle point is raised by `middleHeight`.
  static std::array<Vec3, 3> Get3PointPathFrom2Point(Vec3 start, Vec3 end, float middleHeight);

  /// Returns the nearest point on the outline.
  static Vec2 FindClosestToPolygonCollider2d(const PolygonCollider2D& polygon, Vec2 point);
  static Vec2 FindClosestToEdgeCollider2d(const EdgeCollider2D& edge, Vec2 point);
  /// Returns the nearest point on the lines between `points`. If `isEdge` is false, the last point is connected with the first.
  static Vec2 ClosestPointToPolygon(const std::vector<Vec2>& points, Vec2 point, bool isEdge);
  static Vec2 PointToSegDist(Vec2 point, Vec2 point1, Vec2 point2);

  template <class T> static void RandomArray(std::vector<T>& array) {
    const int count = static_cast<int>(array.size());
    for (int i = 0; i < count; ++i) std::swap(array[i], array[Random::Range(i, count)]);
  }
  /// Returns `length` elements, beginning at `index`. Throws std::out_of_range if there are fewer.
  template <class T> static std::vector<T> SubArray(const std::vector<T>& array, int index, int length) {
    if (index < 0 || length < 0 || index > static_cast<int>(array.size()) - length) throw std::out_of_range("SubArray");
    return {array.begin() + index, array.begin() + index + length};
  }
};

}  // namespace QX::Vesk::Core
