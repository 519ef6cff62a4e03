#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// For things that change their picture: they and their areas get a box of its size that stands on the thing's foot,
/// but none too small for a finger. `side`: 0 in the middle, -1 all to the left of the foot.
void FitBoxes(ItemDraggable& item, Vec2 size, float side = 0);

}  // namespace QX::Vesk::Core
