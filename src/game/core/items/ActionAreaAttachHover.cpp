/*
 * Decides which things held over the area make it react.
 */
#include "game/core/items/ActionAreaAttachHover.h"

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

bool ActionAreaAttachHover::CanItemTriggerHooverArea(ItemDraggable* item) {
  if (IsListed(*item)) return true;
  // If ids are the only filter, an unlisted thing is refused; otherwise it must pass both other
  // tests.
  const bool isForListedOnly = IsFilteredByItemId() && !IsFilteredByItemType() && !IsFilteredBySize();
  return !isForListedOnly && PassesTypeTest(*item) && PassesSizeTest(*item);
}

}  // namespace QX::Vesk::Core
