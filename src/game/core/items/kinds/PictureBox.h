#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Fits the touch box and the areas of a thing to its new picture. `size`: the picture's size in units. The box stands on the
/// thing's origin, and is never too small for a finger. `side`: 0 centres the box, and -1 puts it to the left of the origin.
void FitBoxes(ItemDraggable& item, Vec2 size, float side = 0);

}  // namespace QX::Vesk::Core
