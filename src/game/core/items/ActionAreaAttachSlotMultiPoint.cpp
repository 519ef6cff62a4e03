/*
 * Replaces the slot's single attach point with one chosen by the item's size; the base class does
 * the rest of the placement.
 */
#include "game/core/items/ActionAreaAttachSlotMultiPoint.h"

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

void ActionAreaAttachSlotMultiPoint::ActionAreaAttachSlotMultiPointSettings::Describe(Description& d) {
  d("acceptedItemSizes", acceptedItemSizes)("slotAttachPoint", slotAttachPoint);
}

void ActionAreaAttachSlotMultiPoint::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("attachPointSettings", attachPointSettings);
}

SceneObject* ActionAreaAttachSlotMultiPoint::GetSlotAttachPoint(ItemDraggable* item) {
  // Entries are tried in order, so an earlier one wins if several accept the size.
  for (auto& setting : attachPointSettings)
    if (setting.IsItemSizeAccepted(item->Size())) {
      if (setting.slotAttachPoint) return setting.slotAttachPoint;
      // A matching entry without a point ends the search, and the base slot's point is used.
      break;
    }
  return ActionAreaAttachSlot::GetSlotAttachPoint(item);
}

}  // namespace QX::Vesk::Core
