#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/RenderOrder.h"
#include "engine/math/Vec.h"

namespace engine { class Camera; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// Finds out which points of a thing are visible. Pictures hide what is behind their opaque parts.
class Sight {
 public:
  struct Spot {
    Vec2 at;
    bool isHidden;
  };
  /// What can hide a thing: only furniture, or also other things and friends. A basket is never hidden by its contents.
  enum class Hides { Furniture, Everything };
  /// Returns some points of the thing. A point is hidden if it is out of view, behind a button, or behind what `hides` names.
  std::vector<Spot> Of(const ItemDraggable& thing, const Camera& camera, Hides hides = Hides::Furniture);

 private:
  RenderOrder order;
};

}  // namespace QX::Vesk::Core
