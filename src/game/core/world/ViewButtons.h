#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace engine {
class Camera;
class Collider2D;
}  // namespace engine

namespace QX::Vesk::Core {

/// A button that hangs over the view: the round ones in the corners and the friends' house. Nothing behind it can be
/// seen or touched.
struct ViewButton {
  const Camera* camera;
  const Collider2D* shape;
  bool Covers(Vec2 viewport) const;

  static std::vector<ViewButton> All(const Camera& view);
  /// What they cover of the place while this part of it is in view.
  static std::vector<Bounds> Over(const Bounds& view);
};

}  // namespace QX::Vesk::Core
