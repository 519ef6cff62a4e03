#pragma once
#include "game/core/scenes/ISortingProxy.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// Gives a thing the depth of a place: what lies lower on the screen is drawn in front.
struct ObjectSorter {
  static void SortInArea(ISortingProxy* sortingProxy, Vec2 targetPosition);
};

}  // namespace QX::Vesk::Core
