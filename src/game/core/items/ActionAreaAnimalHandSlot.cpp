/*
 * Decides what a hand takes, where a held thing rests and whether it would be seen there. The
 * resting place follows from the item's own attach point for this hand's side, so the spot where
 * the item was let go plays no part. WouldHide builds on that place and subtracts Swing, so that a
 * hand reaching out is judged as if it hung at rest.
 */
#include "game/core/items/ActionAreaAnimalHandSlot.h"

#include <algorithm>

#include "engine/time/Tween.h"
#include "game/core/items/Glance.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/RestingPlace.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/world/AnimalLimpMovement.h"

namespace QX::Vesk::Core {

void ActionAreaAnimalHandSlot::Describe(Description& d) {
  ActionAreaSwap::Describe(d);
  d("handSide", handSide)("CanBeForceAttachItem", CanBeForceAttachItem);
}

void ActionAreaAnimalHandSlot::Initialize() {
  ActionAreaSwap::Initialize();
  // Only the first call stores the sizes, so a repeated call restores them instead of adopting a
  // set that has been changed since.
  if (!originalSizeAccept) originalSizeAccept = acceptedItemSizes;
  ResetAcceptedItemSize();
}

bool ActionAreaAnimalHandSlot::CanAttach() { return PossessedObjects().empty() && currentState == ObjectState::Active; }

bool ActionAreaAnimalHandSlot::HoldsOldOutfit() const {
  const auto* clothes = FirstHeld<ItemWearable>(this);
  return clothes && clothes->IsTakenOff();
}

bool ActionAreaAnimalHandSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaSwap::CanItemTriggerArea(item, ignoreActiveStatus) && !IsAnimalContainerWithAnimal(item) &&
         CanBeForceAttachItem;
}

Vec2 ActionAreaAnimalHandSlot::RestingPointOf(ItemDraggable& item, Vec2 /*letGo*/) {
  const SceneObject *hand = ItemHolder(), *now = item.Owner().Parent();
  // `way` is the vector from the item's attach point to its origin, without the item's present rotation.
  const Vec3 held = item.GetAnimalAttachOffset(handSide);
  const Vec3 way = item.Owner().LocalRotation().Inverse() * (now ? now->ToLocal(held) : held);
  // Only the rotation that this area requires enters the result, as the present one has been
  // removed above.
  return hand->ToWorld(Quaternion::Euler(item.GetRotationByType(itemRotationType)) * way).XY();
}

Vec2 ActionAreaAnimalHandSlot::Swing() const {
  const SceneObject* shoulder = Transform().Parent();
  const auto* arm = shoulder ? shoulder->Get<AnimalLimpMovement>() : nullptr;
  if (!arm || arm->Locked() || !PossessedObjects().empty()) return {};
  // With the shoulder at (0, 1), the hand at (0, -1) from it and a default angle of 0, the hand
  // hangs at (0, 0) in the space of the shoulder's parent.
  const Vec3 hanging = shoulder->LocalPosition() + Quaternion::Turn(arm->DefaultAngle()) * Transform().LocalPosition();
  return (Position() - shoulder->Parent()->ToWorld(hanging)).XY();
}

bool ActionAreaAnimalHandSlot::WouldHide(ItemDraggable& item, const Glance& glance) {
  // Vector from the hand up to the wrist, in units. The hand only counts as behind furniture if the wrist is hidden, too: water
  // hides a swimmer's hands, but not his wrists.
  constexpr Vec2 Wrist{0, 0.2f};
  const Vec2 swing = Swing(), hand = Position().XY() - swing;
  const bool isBehindRim = glance.IsBehindFurniture(Owner(), hand) && glance.IsBehindFurniture(Owner(), hand + Wrist);
  // Without an effect manager the item's points aren't tested, and the hand's own position
  // decides.
  if (!item.EffectManager()) return isBehindRim;
  const Vec3 origin = ItemHolder()->ToLocal(Vec3(RestingPointOf(item, {})));
  const auto points = RestingPlace::PointsOf(item, item.GetRotationByType(itemRotationType));
  const auto isHidden = [&](Vec2 point) { return glance.IsCovered(Owner(), ItemHolder()->ToWorld(origin + Vec3(point)).XY() - swing); };
  const float hidden = float(std::ranges::count_if(points, isHidden)) / float(points.size());
  // In the open, 6 hidden points of 8 make 0.75, which still passes as visible. Behind a rim, 5 of
  // 8 make 0.625, which is too much.
  return hidden > (isBehindRim ? 0.5f : 0.75f);
}

void ActionAreaAnimalHandSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  tween::Kill(&item->Owner());
  ActionAreaSwap::PositionItem(item, useTween, desiredPosition);
}

}  // namespace QX::Vesk::Core
