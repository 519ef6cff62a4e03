#pragma once
#include "game/core/scenes/ISortingProxy.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// Sets an object's depth by its position in the place: the lower it is on the screen, the further in front.
struct ObjectSorter {
  static void SortInArea(ISortingProxy* sortingProxy, Vec2 targetPosition);
};

}  // namespace QX::Vesk::Core
