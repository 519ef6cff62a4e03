#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace engine {
class Camera;
class Collider2D;
}  // namespace engine

namespace QX::Vesk::Core {

/// A button that covers a part of the place: a round one in a corner, or the dock's button.
struct ViewButton {
  const Camera* camera;
  const Collider2D* shape;
  bool Covers(Vec2 viewport) const;

  static std::vector<ViewButton> All(const Camera& view);
  /// Returns the parts of the place that buttons hide when the view shows this area.
  static std::vector<Bounds> Over(const Bounds& view);
};

}  // namespace QX::Vesk::Core
