#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// A way through the place, laid out in its scene.
struct RidePath {
  std::vector<Ref<SceneObject>> waypoints;
  float duration = 1;  ///< seconds, for the whole way
  bool curved = true;
  Ease ease = Ease::Linear;

  std::vector<Vec3> Points() const;
  /// Through these points at this path's pace; `lookAhead` as in tween::Path.
  Tween Carry(SceneObject* object, const std::vector<Vec3>& points, float lookAhead = 0) const;
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Quorra
