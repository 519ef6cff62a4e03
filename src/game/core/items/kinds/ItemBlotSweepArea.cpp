/*
 * Limits an area to items of a known kind whose id is in `sweepers`, so an empty list admits
 * nothing.
 */
#include "game/core/items/kinds/ItemBlotSweepArea.h"

#include <algorithm>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void ItemBlotSweepArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("sweepers", sweepers);
}

bool ItemBlotSweepArea::CanItemTriggerArea(ItemDraggable* item, bool) {
  return KnowsKindOf(*item) && std::ranges::count(sweepers, item->ItemId());
}

}  // namespace QX::Vesk::Core
