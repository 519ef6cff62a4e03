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

Vec2 ActionAreaAnimalHandSlot::RestingPointOf(ItemDraggable& item, Vec2 /*letGo*/) {
  const SceneObject *hand = ItemHolder(), *now = item.Owner().Parent();
  if (!now) return hand->Position().XY();
  // From the point by which it is held to its own, as it is turned now, and then as this hand turns it.
  const Vec3 way = item.Owner().LocalRotation().Inverse() * now->ToLocal(item.GetAnimalAttachOffset(handSide));
  return hand->ToWorld(Quaternion::Euler(item.GetRotationByType(itemRotationType)) * way).XY();
}

void ActionAreaAnimalHandSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  tween::Kill(&item->Owner());
  ActionAreaSwap::PositionItem(item, useTween, desiredPosition);
}

}  // namespace QX::Vesk::Core
