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
  /// The points of the thing that are drawn where the camera looks, and whether furniture or a button lies over each.
  /// Things and friends hide nothing, as they can be moved away.
  struct Spot {
    Vec2 at;
    bool isHidden;
  };
  std::vector<Spot> Of(const ItemDraggable& thing, const Camera& camera);

 private:
  RenderOrder order;
};

}  // namespace QX::Vesk::Core
