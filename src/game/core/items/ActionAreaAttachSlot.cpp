/*
 * Holds one thing at a marked point and plays the sounds that go with it. PositionItem puts the
 * thing under the holder and settles it at RestingPointOf, which starts from GetSlotAttachPoint,
 * so a derived class can choose another point. The move itself runs in the holder's local space.
 * The flag forceTrigger carries the way a thing was placed over to OnItemPositioned, which is why
 * both trigger methods set it before calling the base class.
 */
#include "game/core/items/ActionAreaAttachSlot.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* ChairSound = "ChairSound";
constexpr float Chin = 1.3f;  // from the top of a grown-up friend's head down to the chin, in units

/// Returns how far a small friend is moved towards the foot of the bed, in units, so that the blanket ends at his chin.
float ShiftDownBed(const Animal& sleeper) { return Chin * (1 - sleeper.HeightHead() / AnimalLimpManager::headPosition); }

}  // namespace

void ActionAreaAttachSlot::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("slotAttachPoint", slotAttachPoint)("itemParent", itemParent)("attachSound", attachSound)("dettachSound", dettachSound);
}

void ActionAreaAttachSlot::Initialize() {
  ActionAreaAttach::Initialize();
  sortAbsoluteInside = false;
  // The slot's own transform serves as the marker if none was described.
  if (!slotAttachPoint) slotAttachPoint = &Transform();
}

bool ActionAreaAttachSlot::IsSlotTaken() { return !PossessedObjects().empty(); }

bool ActionAreaAttachSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // Stains skip the occupancy test, so a taken slot can still get one.
  if (item->IsBlot()) return AcceptsStains();
  // A taken slot refuses things even when the active status is ignored.
  return ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus) && !IsSlotTaken();
}

bool ActionAreaAttachSlot::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  forceTrigger = false;
  return ActionAreaAttach::TriggerAction(item, useTween, desiredPosition);
}

bool ActionAreaAttachSlot::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  forceTrigger = true;
  return ActionAreaAttach::ForceTriggerAction(item, desiredPosition);
}

void ActionAreaAttachSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  TakeUnder(item, ItemHolder());
  // A stain stays where it was put. For anything else the desired position is ignored.
  SettleAt(item, item->IsBlot() && desiredPosition ? *desiredPosition : RestingPointOf(*item, {}), useTween);
}

SceneObject* ActionAreaAttachSlot::GetSlotAttachPoint(ItemDraggable* /*item*/) {
  return slotAttachPoint ? slotAttachPoint.Get() : &Transform();
}

Vec2 ActionAreaAttachSlot::RestingPointOf(ItemDraggable& item, Vec2 /*letGo*/) {
  const Vec2 rest = GetSlotAttachPoint(&item)->Position().XY() + GetAnimalTargetPositionOffset(&item);
  // Only an animal that is put to sleep here needs the shift along the bed.
  if (!item.AsAnimal() || !triggerAnimalPose || animalPose != Core::AnimalPose::Sleep) return rest;
  // For a head height of half headPosition, the shift is 1.3 * (1 - 0.5) = 0.65 units, or 1.3 if
  // the holder's scale is 2. At full head height it is 0. The sign of sleepDirection chooses the
  // side.
  const float lower = ShiftDownBed(*item.AsAnimal()) * std::abs(ItemHolder()->WorldScale().x);
  return rest + Vec2{lower * static_cast<float>(sleepDirection), 0};
}

void ActionAreaAttachSlot::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  SceneObject* holder = item->Owner().Parent();
  // The target is a world position, so the item must already be under its holder when it is
  // converted. Without a parent, world and local positions are the same.
  StartLocalPositionItemSequence(item, holder ? holder->ToLocal(Vec3(targetPosition)).XY() : targetPosition);
}

void ActionAreaAttachSlot::StartLocalPositionItemSequence(ItemDraggable* item, Vec2 targetLocalPosition) {
  const bool sitsDown = item->AsAnimal() && animalPose == Core::AnimalPose::Sit;
  StartPlacement(item, ItemTweener::MoveItemDraggable(item, targetLocalPosition, isItemTransitionSmooth || sitsDown,
                                                      ArrivalCallback()));
  // A sitting animal makes no attach sound at the start; OnItemPositioned plays the chair sound
  // when it has arrived.
  if (!sitsDown) PlaySlotSound(attachSound);
}

void ActionAreaAttachSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  // Things placed by ForceTriggerAction arrive without the chair sound.
  if (forceTrigger || !item->AsAnimal() || animalPose != Core::AnimalPose::Sit) return;
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound(ChairSound, &Transform(), true);
}

void ActionAreaAttachSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  PlaySlotSound(dettachSound);
}

void ActionAreaAttachSlot::PlaySlotSound(const std::string& name) {
  PlaceSounds::Play(name, Transform());
}

}  // namespace QX::Vesk::Core
