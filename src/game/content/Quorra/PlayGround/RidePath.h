#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// A path that carries friends and things through a place.
struct RidePath {
  std::vector<Ref<SceneObject>> waypoints;
  float duration = 1;  ///< seconds for the whole path
  bool curved = true;
  Ease ease = Ease::Linear;

  std::vector<Vec3> Points() const;
  /// Moves the object along `points`. If `lookAhead` isn't 0, the object turns along the path.
  Tween Carry(SceneObject* object, const std::vector<Vec3>& points, float lookAhead = 0) const;
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Quorra
