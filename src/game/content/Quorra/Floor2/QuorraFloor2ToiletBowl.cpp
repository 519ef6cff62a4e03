/*
 * Runs a toilet bowl whose lid opens for things held over it and which flushes after something
 * leaves. Arrivals open the lid and switch off the checking colliders; departures start a chain of
 * two timers, first the flush and then its end, where the lid may close. The lid closes by itself
 * only if it was opened automatically and both slots are empty. A delegate tells listeners when
 * the bowl is taken or free. The door class at the end moves the lid between drawing layers, so
 * that it appears in front of or behind the bowl's front.
 */
#include "game/content/Quorra/Floor2/QuorraFloor2ToiletBowl.h"

#include "engine/data/Log.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

// Seconds until the lid closes after a thing was held over it, until the toilet flushes after a visit, and until the flushing ends.
constexpr float LidLingers = 0.2f, FlushDelay = 0.5f, FlushTime = 1;

ObjectState StateOf(bool isEnable) { return isEnable ? ObjectState::Active : ObjectState::InActive; }

}  // namespace

void QuorraFloor2ToiletBowl::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("doorMechanism", doorMechanism)("particle", particle)("toiletTapCollider", toiletTapCollider);
  d("areaSitCollider", areaSitCollider)("toiletClapDoor", toiletClapDoor);
}

void QuorraFloor2ToiletBowl::Initialize() {
  SaveableObjectStatic::Initialize();
  // Gives null for an index past the end, so a short list leaves the later areas null instead of
  // reading out of bounds.
  const auto area = [this](size_t i) { return i < ownedAreas.size() ? ownedAreas[i].Get() : nullptr; };
  checkArea = dynamic_cast<ActionAreaAttach*>(area(0));
  animalSlot = dynamic_cast<ActionAreaAttachSlot*>(area(1));
  itemSlot = dynamic_cast<ActionAreaAttachSlot*>(area(2));
  if (!checkArea || !animalSlot || !itemSlot)
    Log::Error(Path() + ": ownedAreas must contain three areas in this order: one that notices things, a slot to sit on, and a slot for things");
  if (toiletClapDoor) cachedToiletDoorLayer = toiletClapDoor->sortingOrder;
}

void QuorraFloor2ToiletBowl::Toggle(bool isEnable) {
  if (!animalSlot) return;
  // An enabled bowl with a friend on it keeps its checking colliders off, while the seat itself
  // becomes active.
  SetCheckingCollidersEnable(isEnable && animalSlot->PossessedObjects().empty());
  animalSlot->ToggleArea(StateOf(isEnable), true);
}

void QuorraFloor2ToiletBowl::SetCheckingCollidersEnable(bool isEnable) {
  if (checkArea) checkArea->ToggleArea(StateOf(isEnable), true);
  if (toiletTapCollider) toiletTapCollider->SetEnabled(isEnable);
}

// Restarts the wait if the call is already pending. With a delay of 0.5 seconds, calls at 0 and
// 0.3 lead to one run at 0.8.
void QuorraFloor2ToiletBowl::CallAnew(void (QuorraFloor2ToiletBowl::*method)(), float seconds) {
  CancelCall(method);
  CallLater(method, seconds);
}

void QuorraFloor2ToiletBowl::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
  if (area == checkArea && area->CurrentState() == ObjectState::Active) HeldOver(*item, *area, LidLingers);
}

void QuorraFloor2ToiletBowl::OpenForHeld() {
  doorMechanism->ToggleDoor(true);
  // Marks the lid as opened by the bowl itself. FlushedOver leaves a lid without this mark open.
  isAutoOpen = true;
}

void QuorraFloor2ToiletBowl::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  // A thing can arrive while the lid is still closed. Opening it here also makes it close again
  // after the flush.
  if (!doorMechanism->IsOpen()) OpenForHeld();
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
  StayOpen();
  SetCheckingCollidersEnable(false);
  delegateOnItemAttached(true);
}

void QuorraFloor2ToiletBowl::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemDetachedFromOwnedArea(area, item);
  // Only a friend who leaves the seat makes no splash.
  if (area != animalSlot) {
    if (particle) particle->Play(0);
    PlaceSounds::Play("WaterSplash", Owner());
  }
  // An earlier flush may still be about to end, and its FlushedOver could close the lid before the
  // new flush. After a departure at 0, the flush starts at 0.5 seconds and ends at 1.5.
  CancelCall(&QuorraFloor2ToiletBowl::FlushedOver);
  CallAnew(&QuorraFloor2ToiletBowl::FlushTheToilet, FlushDelay);
  if (!animalSlot->PossessedObjects().empty()) return;  // a thing was flushed away, but a friend still sits here
  SetCheckingCollidersEnable(true);
  delegateOnItemAttached(false);
}

void QuorraFloor2ToiletBowl::FlushTheToilet() {
  PlaceSounds::Play("Toilet", Owner());
  CallAnew(&QuorraFloor2ToiletBowl::FlushedOver, FlushTime);
  if (areaSitCollider) areaSitCollider->SetEnabled(true);
}

void QuorraFloor2ToiletBowl::FlushedOver() {
  // If a slot is still taken, the mark stays set, so the flush after the next departure can close
  // the lid.
  if (!isAutoOpen || !animalSlot->PossessedObjects().empty() || !itemSlot->PossessedObjects().empty()) return;
  CloseTheDoor();
  isAutoOpen = false;
}

void QuorraFloor2ToiletBowl::CloseTheDoor() {
  if (doorMechanism->IsOpen()) doorMechanism->ToggleDoor(false);
}

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Ostrel {

void QuorraFloor2ToiletBowlDoor::Describe(Description& d) {
  DoorMechanism::Describe(d);
  d("toiletBack", toiletBack)("toiletFront", toiletFront)("toiletDoor", toiletDoor);
  d("ToggleDoor", &QuorraFloor2ToiletBowlDoor::ToggleDoor)("OnAnimationPlayedOver", &QuorraFloor2ToiletBowlDoor::OnAnimationPlayedOver);
}

void QuorraFloor2ToiletBowlDoor::ToggleDoor() {
  // Calls during the animation are ignored, so the direction can't change halfway.
  if (IsAnimating()) return;
  DoorMechanism::ToggleDoor(!IsOpen());
  // A closing lid has to be in front from the start of its movement. An opening one keeps its
  // layer until OnAnimationPlayedOver.
  if (!IsOpen()) toiletDoor->sortingOrder = toiletFront->sortingOrder + 1;
}

void QuorraFloor2ToiletBowlDoor::OnAnimationPlayedOver() {
  // Puts the lid just above the back or just above the front, depending on the direction played.
  // With the back at 3 and the front at 6, it gets 4 if direction is true and 7 if not.
  if (animation) toiletDoor->sortingOrder = (animation->direction ? toiletBack : toiletFront)->sortingOrder + 1;
}

}  // namespace QX::Vesk::Ostrel
