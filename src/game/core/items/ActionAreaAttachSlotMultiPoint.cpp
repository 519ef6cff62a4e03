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
  for (auto& setting : attachPointSettings)
    if (setting.IsItemSizeAccepted(item->Size())) {
      if (setting.slotAttachPoint) return setting.slotAttachPoint;
      break;
    }
  return ActionAreaAttachSlot::GetSlotAttachPoint(item);
}

void ActionAreaAttachSlotMultiPoint::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2>) {
  TakeUnder(item, ItemHolder());
  const Vec2 target = RestingPointOf(*item, {});
  if (useTween) {
    StartPositionItemSequence(item, target);
  } else {
    PlaceAt(item, target);
    OnItemPositioned(item);
  }
  SortInArea(item, target);
}

}  // namespace QX::Vesk::Core
