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

/// Geometry for areas and thrown things.
class OstrelUtils {
 public:
  static ParticleSystem* InstantiateParticle(const ParticleSystem& original, SceneObject* parent);
  static ParticleSystem* InstantiateParticle(const Template& original, SceneObject* parent);

  /// Anywhere in the box around it; without one, at the other point.
  static Vec2 GetRandomPointInBounds(const Collider2D* region, Vec3 otherwise);
  static Vec2 GetRandomPointFromLine(Vec2 start, Vec2 end);
  /// In world units, within the edge's radius. Never on its last part, unless that is its only one.
  static Vec2 GetRandomPointFromEdgeCollider2d(const EdgeCollider2D& edge);
  /// An arc to throw along.
  static std::array<Vec3, 3> Get3PointPathFrom2Point(Vec3 start, Vec3 end, float middleHeight);

  static Vec2 FindClosestToPolygonCollider2d(const PolygonCollider2D& polygon, Vec2 point);  ///< on its outline
  static Vec2 FindClosestToEdgeCollider2d(const EdgeCollider2D& edge, Vec2 point);
  /// On the lines between the points, and back to the first one unless it is an edge.
  static Vec2 ClosestPointToPolygon(const std::vector<Vec2>& points, Vec2 point, bool isEdge);
  static Vec2 PointToSegDist(Vec2 point, Vec2 point1, Vec2 point2);

  template <class T> static void RandomArray(std::vector<T>& array) {
    const int count = static_cast<int>(array.size());
    for (int i = 0; i < count; ++i) std::swap(array[i], array[Random::Range(i, count)]);
  }
  /// Throws std::out_of_range when there are not so many.
  template <class T> static std::vector<T> SubArray(const std::vector<T>& array, int index, int length) {
    if (index < 0 || length < 0 || index > static_cast<int>(array.size()) - length) throw std::out_of_range("SubArray");
    return {array.begin() + index, array.begin() + index + length};
  }
};

}  // namespace QX::Vesk::Core
