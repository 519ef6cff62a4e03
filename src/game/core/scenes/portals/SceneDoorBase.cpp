#include "game/core/scenes/portals/SceneDoorBase.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaDoorPortal.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float LookEvery = 0.05f;  // seconds between two checks for a friend at the door
constexpr float OpensAfter = 0.2f;  // seconds that a friend must be held in the air at the door, and not just be carried past
constexpr float StopsFor = 0.6f;    // seconds that a friend who is moved along the ground must stop at the door
constexpr float Stopped = 0.15f;    // a friend who moves less than this many units counts as standing still
constexpr float ShutsAfter = 1;     // seconds after the friend has left
constexpr float Knees = 0.6f;       // units above the feet

/// True if a floor lies at the guest's feet or up to 0.6 units above them: a child often holds a friend slightly too low.
bool IsOnGround(const Animal& guest) {
  const Vec2 feet = guest.Position().XY();
  return std::ranges::any_of(Physics2D::BoxQueryAll(feet + Vec2{0, Knees / 2}, {Knees / 2, Knees}), [](auto* collider) {
    auto* area = collider->template Get<ActionArea>();
    return area && area->IsFloorArea();
  });
}

}  // namespace

void SceneDoorBase::SceneDoorReceiverHelper::Initialize() {
  receiverColliders.clear();
  for (auto* collider : Owner().GetAll<Collider2D>()) receiverColliders.push_back(collider);
}
void SceneDoorBase::SceneDoorReceiverHelper::ToggleReceiver(bool on) {
  for (auto& collider : receiverColliders) if (collider) collider->SetEnabled(on);
}

void SceneDoorBase::Describe(Description& d) {
  ScenePortal::Describe(d);
  d("isOpen", isOpen)("soundOpening", soundOpening)("soundClosing", soundClosing)("receiverDoorOpen", receiverDoorOpen);
  d("receiverDoorClosed", receiverDoorClosed)("receiverEntrance", receiverEntrance)("extraColliders", extraColliders);
  d("ToggleFunction", &SceneDoorBase::ToggleFunction)("ToggleEntranceFunction", &SceneDoorBase::ToggleEntranceFunction);
}

void SceneDoorBase::Initialize() {
  ScenePortal::Initialize();
  if (!receiverDoorOpen || !receiverDoorClosed || !receiverEntrance) return Log::Error(Name() + " is missing door receiver!");
  receiverDoorOpen->OnTouchAndRelease.AddOnce(this, &SceneDoorBase::HandleDoorOnTouch);
  receiverDoorClosed->OnTouchAndRelease.AddOnce(this, &SceneDoorBase::HandleDoorOnTouch);
  receiverEntrance->OnTouchAndRelease.AddOnce(this, &SceneDoorBase::HandleEntranceOnTouch);
  const auto helperFor = [](QXRaycastReceiver* receiver) {
    auto* helper = receiver->Owner().GetOrAdd<SceneDoorReceiverHelper>();
    helper->Initialize();
    return helper;
  };
  helperDoorOpen = helperFor(receiverDoorOpen);
  helperDoorClosed = helperFor(receiverDoorClosed);
  helperEntrance = helperFor(receiverEntrance);
  ToggleDoor(isOpen, false);
  InitializeDoorArea();
  Animal::OnAnimalDragToggled.AddOnce(this, &SceneDoorBase::OnAnimalDragToggled);
}

void SceneDoorBase::OnAnimalDragToggled(bool drag) {
  isAnybodyCarried = drag;
  if (drag && !isOpen && LeadsSomewhere() && !openingForFriend.Running()) openingForFriend = StartRoutine(OpenForFriend());
}

const Animal* SceneDoorBase::WhoIsBefore() const {
  auto* front = ItemDraggableFrontPlan::GetInstance();
  if (!front) return nullptr;
  for (ItemDraggable* held : front->Dragged()) {
    const auto* guest = held ? held->AsAnimal() : nullptr;
    if (!guest) continue;
    for (ActionArea* area : ownedAreas)
      if (area && area->Invites(*guest)) return guest;
  }
  return nullptr;
}

/// Opens the door when a friend is held in front of it for a moment, and shuts it a second after she has gone. The door stays shut
/// if she is only carried past or put down in front of it.
Routine SceneDoorBase::OpenForFriend() {
  float stays = 0, stops = 0;
  Vec2 stop;
  for (bool opens = false; !opens;) {
    co_await Seconds(LookEvery);
    if (!isAnybodyCarried) co_return;
    const auto* guest = canInteract && !isOpen ? WhoIsBefore() : nullptr;  // while the door is open, ToggleDoor() below would shut it
    const Vec2 at = guest ? guest->Position().XY() : Vec2{};
    stays = guest ? stays + LookEvery : 0;
    if (guest && Distance(at, stop) < Stopped) stops += LookEvery;
    else stop = at, stops = 0;
    opens = guest && (IsOnGround(*guest) ? stops >= StopsFor : stays >= OpensAfter);
  }
  ToggleDoor();
  for (float away = 0; isOpen && away < ShutsAfter; away = WhoIsBefore() ? 0 : away + LookEvery) co_await Seconds(LookEvery);
  if (!isOpen || !canInteract || VeskLoader::IsLoading()) co_return;  // if a finger has shut the door, it stays shut
  ToggleDoor();
  openingForFriend = {};
  OnAnimalDragToggled(isAnybodyCarried);  // the same finger may bring her back
}

void SceneDoorBase::OnDestroy() {
  Animal::OnAnimalDragToggled.Remove(this, &SceneDoorBase::OnAnimalDragToggled);
  ScenePortal::OnDestroy();
}

void SceneDoorBase::InitializeDoorArea() {
  for (ActionArea* area : ownedAreas)
    if (auto* doorway = dynamic_cast<ActionAreaDoorPortal*>(area))
      doorway->OnItemInPosition.AddOnce(this, &SceneDoorBase::OnAnimalPositioned);
}

void SceneDoorBase::ToggleDoor() {
  isOpen = !isOpen;
  ToggleDoor(isOpen, true);
}

void SceneDoorBase::ToggleDoor(bool on, bool playSound) {
  ToggleDoorVisual(on);
  ToggleReceivers(on, !on);
  if (playSound) PlayDoorSound(on);
  OnDoorToggle(on);
}

void SceneDoorBase::ToggleReceivers(bool open, bool shut) {
  // Doesn't switch off friends in the doorway (`false`), as they also arrive there while the door is shut.
  for (ActionArea* area : ownedAreas)
    if (area && area->GetClass().IsKindOf(ActionAreaDoorPortal::Info()))
      area->ToggleArea(open ? ObjectState::Active : ObjectState::InActive, false);
  if (!helperDoorOpen) return;
  helperDoorOpen->ToggleReceiver(open);
  helperEntrance->ToggleReceiver(open);
  helperDoorClosed->ToggleReceiver(shut);
  for (auto& collider : extraColliders) if (collider) collider->SetEnabled(open);
}

void SceneDoorBase::ToggleFunction(bool on) { ToggleReceivers(on && isOpen, on && !isOpen); }
void SceneDoorBase::ToggleEntranceFunction(bool on) {
  if (helperEntrance) helperEntrance->ToggleReceiver(on);
}

void SceneDoorBase::PlayDoorSound(bool open) {
  PlaceSounds::Stop(soundID);
  soundID = PlaceSounds::Play(open ? soundOpening : soundClosing, Owner());
}

void SceneDoorBase::HandleDoorOnTouch() {
  if (canInteract) ToggleDoor();
}

void SceneDoorBase::HandleEntranceOnTouch() {
  if (canInteract && isOpen) SwitchScene(PortalData(), nullptr);
}

void SceneDoorBase::OnAnimalPositioned(ActionAreaAttach* area, ItemDraggable* animal) { SwitchScene(animal, area); }

}  // namespace QX::Vesk::Core
