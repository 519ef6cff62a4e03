/*
 * Turns a position into a sorting layer and an order, and applies both to the given proxy, which
 * must not be null.
 */
#include "game/core/scenes/ObjectSorter.h"

#include "game/core/items/SortedRendererCalculator.h"

namespace QX::Vesk::Core {

void ObjectSorter::SortInArea(ISortingProxy* sortingProxy, Vec2 targetPosition) {
  const auto depth = SortedRendererCalculator::GetSortingCoordinatesInLocation(targetPosition);
  sortingProxy->SetSortingLayerValueAndOrder(depth.sortingLayerValue, depth.sortingOrder);
}

}  // namespace QX::Vesk::Core
