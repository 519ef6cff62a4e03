/*
 * Names the three fields for the description; the order is described without the shift, which
 * BaseSortingOrder() adds.
 */
#include "game/core/items/SortedRendererData.h"

namespace QX::Vesk::Core {

void SortedRendererData::Describe(Description& d) {
  Component::Describe(d);
  d("baseSortingOrder", baseSortingOrder)("isSortingShiftingEnabled", isSortingShiftingEnabled)
   ("sortingOrderLevelsToShift", sortingOrderLevelsToShift);
}

}  // namespace QX::Vesk::Core
