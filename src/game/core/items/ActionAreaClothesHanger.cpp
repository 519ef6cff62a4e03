#include "game/core/items/ActionAreaClothesHanger.h"

#include "game/core/items/ItemWearable.h"

namespace QX::Vesk::Core {

bool ActionAreaClothesHanger::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !item->IsWrapped();
}

void ActionAreaClothesHanger::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2>) {
  auto& object = item->Owner();
  TakeUnder(item, &Transform());
  object.SetLocalRotation({});
  Vec2 target = (slotAttachPoint ? *slotAttachPoint : Transform()).Position().XY();
  if (item->GetClass().IsKindOf(ItemWearable::Info()))
    target -= static_cast<ItemWearable*>(item)->HangerAttachOffset().XY();
  if (useTween) {
    StartPositionItemSequence(item, target);
  } else {
    object.SetPosition(target);
    OnItemPositioned(item);
  }
  SortInArea(item, target);
}

}  // namespace QX::Vesk::Core
