#include "game/core/items/ActionAreaAnimalHandSlot.h"

#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

void ActionAreaAnimalHandSlot::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("handSide", handSide)("CanBeForceAttachItem", CanBeForceAttachItem);
}

void ActionAreaAnimalHandSlot::Initialize() {
  ActionAreaSwap::Initialize();
  if (!originalSizeAccept) originalSizeAccept = acceptedItemSizes;
  ResetAcceptedItemSize();
}

bool ActionAreaAnimalHandSlot::CanAttach() { return PossessedObjects().empty() && currentState == ObjectState::Active; }

bool ActionAreaAnimalHandSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !IsAnimalContainerWithAnimal(item) &&
         CanBeForceAttachItem;
}

void ActionAreaAnimalHandSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2>) {
  auto& object = item->Owner();
  tween::Kill(&object);
  TakeUnder(item, ItemHolder());
  // The point by which it is held depends on how it is turned in this hand.
  const Quaternion before = object.LocalRotation();
  object.SetLocalRotation(Quaternion::Euler(item->GetRotationByType(itemRotationType)));
  const Vec2 target = item->GetAnimalAttachOffset(handSide).XY();
  object.SetLocalRotation(before);
  SettleAt(item, target, useTween);
}

}  // namespace QX::Vesk::Core
