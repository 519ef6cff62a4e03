#include "game/core/items/ActionAreaClothesHanger.h"

#include "game/core/items/ItemWearable.h"

namespace QX::Vesk::Core {

bool ActionAreaClothesHanger::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !item->IsWrapped();
}

Vec2 ActionAreaClothesHanger::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  const Vec2 hook = ActionAreaSwap::RestingPointOf(item, letGo);
  auto* garment = dynamic_cast<ItemWearable*>(&item);
  return garment ? hook - garment->HangerAttachOffset().XY() : hook;
}

void ActionAreaClothesHanger::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2>) {
  auto& object = item->Owner();
  TakeUnder(item, &Transform());
  object.SetLocalRotation({});
  const Vec2 target = RestingPointOf(*item, {});
  if (useTween) {
    StartPositionItemSequence(item, target);
  } else {
    object.SetPosition(target);
    OnItemPositioned(item);
  }
  SortInArea(item, target);
}

}  // namespace QX::Vesk::Core
