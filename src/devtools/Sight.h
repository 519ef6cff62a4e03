#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/RenderOrder.h"
#include "engine/math/Vec.h"

namespace engine { class Camera; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// Tells what an eye would see of a thing, without drawing anything: pictures hide what is behind their opaque parts.
class Sight {
 public:
  struct Spot {
    Vec2 at;
    bool isHidden;
  };
  /// Other things and friends can be moved away, so they needn't count. What the thing carries never hides it.
  enum class Hides { Furniture, Everything };
  /// The points of the thing that are drawn where the camera looks, and whether something or a button lies over each.
  std::vector<Spot> Of(const ItemDraggable& thing, const Camera& camera, Hides hides = Hides::Furniture);

 private:
  RenderOrder order;
};

}  // namespace QX::Vesk::Core
