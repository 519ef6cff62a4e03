/*
 * Carries a friend between two storeys in timed steps. PositionItem makes him inactive, hangs him
 * under the area where he will land and moves the view; after a delay LetAnimalJumpIn starts the
 * jump, and OnAnimalLanded hands him to that area. Between these steps his parent object is the
 * only note of the destination. A finger may take him at any moment, so each later step first
 * checks that these stairs still hold him. ForceTriggerAction and LandAll reach the same end
 * without waiting for the animation.
 */
#include "game/core/items/areas/ActionAreaChangeFloor.h"

#include <algorithm>
#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/RestingPlace.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelUtils.h"
#include "game/core/world/RideView.h"

namespace QX::Vesk::Core {
namespace {

constexpr float ArrowSize = 1.5f, ArrowTime = 1;
constexpr float TimeAtExit = 0.25f;
constexpr float JumpTime = 1;

CameraController* PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place ? place->CameraController() : nullptr;
}

}  // namespace

void ActionAreaChangeFloor::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("direction", direction)("animalStairsExitPoint", animalStairsExitPoint)("animalTargetPosition", animalTargetPosition);
  d("animalTargetArea", animalTargetArea)("arrow", arrow);
  d("jumpUpHeight", jumpUpHeight)("invitesWithin", invitesWithin)("jumpDownHeight", jumpDownHeight)("viewStays", viewStays)("soundName", soundName)("secondsInPipe", secondsInPipe);
}

void ActionAreaChangeFloor::Initialize() {
  ActionAreaAttach::Initialize();
  Animal::OnAnimalDragToggled.AddOnce(this, &ActionAreaChangeFloor::OnAnimalDragToggled);
  HideArrow();
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &ActionAreaChangeFloor::LandAll);
}

void ActionAreaChangeFloor::OnDestroy() {
  ActionAreaAttach::OnDestroy();
  Animal::OnAnimalDragToggled.Remove(this, &ActionAreaChangeFloor::OnAnimalDragToggled);
  // Also ends the arrow's endless tween, which would otherwise go on after the stairs are gone.
  HideArrow();
}

void ActionAreaChangeFloor::OnAnimalDragToggled(bool drag) {
  if (drag) TryShowArrow();
  else HideArrow();
}

void ActionAreaChangeFloor::ShowArrow() {
  // The old tween must end and the scale return to 1 first, or the arrow would start from whatever
  // size it had. It then swings between 1 and 1.5, one second each way, until HideArrow.
  arrowTweener.Kill();
  arrow->SetEnabled(true);
  arrow->Owner().SetLocalScale({1, 1, 1});
  arrowTweener = tween::Scale(&arrow->Owner(), ArrowSize, ArrowTime).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
}

void ActionAreaChangeFloor::HideArrow() {
  if (!arrow) return;
  arrow->SetEnabled(false);
  arrowTweener.Kill();
}

bool ActionAreaChangeFloor::Invites(const Animal& animal) const {
  return arrow && arrow->IsActive() && Distance(animal.FacePosition(), arrow->Position().XY()) < invitesWithin;
}

/// Returns the other end of the same stairs. Null if there is none, or if the two storeys can't be seen at the same time.
ActionAreaChangeFloor* ActionAreaChangeFloor::OtherEnd() const {
  // Without `viewStays` the view moves to the other storey, so a finger can't have brought a
  // friend from there within one view.
  if (!viewStays || !Owner()) return nullptr;
  for (auto* area : Owner()->GetSaveableAreas())
    if (auto* end = dynamic_cast<ActionAreaChangeFloor*>(area); end && end->direction != direction) return end;
  return nullptr;
}

// This is the height to which this end sends friends, not the height of the end itself. Without a
// target box, the stairs' own height stands in.
float ActionAreaChangeFloor::HeightOfLanding() const {
  return (animalTargetPosition ? animalTargetPosition->Owner() : Transform()).Position().y;
}

bool ActionAreaChangeFloor::HasComeFromThere(const ItemDraggable& item) const {
  const auto* drag = item.Drag();
  const auto* other = OtherEnd();
  const auto* camera = Camera::Main();
  if (!other || !camera || !drag || !drag->IsLettingGo()) return false;
  // Takes the finger's way back on the screen to find where the item was picked up. If this end
  // lands at height 8 and the other at 0, an item taken at 7 is 1 away from this landing and 7
  // from the other, so it came from the storey to which this end leads. Equal distances count as
  // not having come from there.
  const Vec3 taken = camera->ScreenToWorld(camera->WorldToScreen(item.Position()) - Vec3(drag->FingerWay()));
  return std::abs(taken.y - HeightOfLanding()) < std::abs(taken.y - other->HeightOfLanding());
}

bool ActionAreaChangeFloor::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // OtherEnd() can't be null here, as HasComeFromThere has checked it. With two ends the call
  // can't bounce back, because the other end makes the same comparison the other way round, and 7
  // < 1 is false.
  if (item && HasComeFromThere(*item)) return OtherEnd()->TriggerAction(item, useTween, desiredPosition);
  return ActionAreaAttach::TriggerAction(item, useTween, desiredPosition);
}

ActionAreaAttach* ActionAreaChangeFloor::TargetArea() const {
  // With `viewStays` a missing area stays null on purpose, as the camera's neighbouring storey
  // says nothing about stairs seen whole.
  if (animalTargetArea || viewStays) return animalTargetArea;
  CameraFloorLevel* neighbour = nullptr;
  if (auto* camera = PlaceCamera()) {
    if (direction == 1) camera->GetNextFloorLevel(neighbour);
    else camera->GetPreviousFloorLevel(neighbour);
  }
  return neighbour ? neighbour->floorActionAreaAttach.Get() : nullptr;
}

ActionAreaAttach* ActionAreaChangeFloor::Destination(const ItemDraggable& animal) const {
  // PositionItem has made the target area his parent. If the parent is the stairs themselves, no
  // target was found. TargetArea() can't be asked again, because the view has moved by now and its
  // neighbour is a different storey.
  auto* holder = animal.Component::Owner().Parent();
  return holder && holder != &Transform() ? holder->Get<ActionAreaAttach>() : nullptr;
}

Vec2 ActionAreaChangeFloor::LandingPoint(ItemDraggable& animal, ActionAreaAttach* target) const {
  const Vec2 landing = OstrelUtils::GetRandomPointInBounds(animalTargetPosition, (animalStairsExitPoint ? *animalStairsExitPoint : Transform()).Position());
  return target ? RestingPlace::Near(landing, animal, {}, *target, {}) : landing;
}

void ActionAreaChangeFloor::PositionItem(ItemDraggable* item, bool /*useTween*/, std::optional<Vec2> /*desiredPosition*/) {
  item->ToggleObject(secondsInPipe > 0 ? ObjectState::InActiveAndHiding : ObjectState::InActive, true);
  // Must be done before the view moves, as TargetArea() looks one storey above or below it.
  auto* target = TargetArea();
  item->Owner().SetParent(target ? &target->Transform() : &Transform());
  if (auto* camera = PlaceCamera(); camera && !viewStays) camera->MoveToFloorLevel(direction == 1);
  PlaceSounds::Play(soundName, Transform());
  if (animalStairsExitPoint) item->Owner().SetPosition(animalStairsExitPoint->Position());
  // The wait is at least 0.25 seconds: stairs with 0 seconds in the pipe wait 0.25, a slide with 2
  // waits 2. Stairs and friend are held by Ref and checked again, since either may be gone or the
  // friend taken away by then.
  InvokeHelper::Invoke([stairs = Ref<ActionAreaChangeFloor>(this), item = Ref<ItemDraggable>(item), view = RideView()] {
    if (!stairs || !item || !stairs->Holds(item)) return;
    view.Show((stairs->animalTargetPosition ? stairs->animalTargetPosition->Owner() : item->Owner()).Position().XY());
    stairs->LetAnimalJumpIn(item, stairs->direction == 1);
  }, std::max(TimeAtExit, secondsInPipe));
}

void ActionAreaChangeFloor::LetAnimalJumpIn(ItemDraggable* animal, bool moveUp) {
  if (!Holds(animal)) return;
  // Replaces the hiding state that a slide has set, so that the jump can be seen. He stays
  // inactive until he has landed.
  animal->ToggleObject(ObjectState::InActive, true);
  const Vec2 landing = LandingPoint(*animal, Destination(*animal));
  auto jump = tween::Jump(&animal->Owner(), Vec3(landing), moveUp ? jumpUpHeight : jumpDownHeight, 1, JumpTime);
  SetPlacementTween(animal, jump.OnComplete([stairs = Ref<ActionAreaChangeFloor>(this), animal = Ref<ItemDraggable>(animal)] {
    if (stairs && animal) stairs->OnAnimalLanded(animal);
  }));
}

void ActionAreaChangeFloor::OnAnimalLanded(ItemDraggable* animal) {
  if (!Holds(animal)) return;
  // Has to be read before the friend is released and attached elsewhere, as it depends on his
  // present parent.
  auto* target = Destination(*animal);
  animal->ToggleObject(ObjectState::Active, true);
  InterruptAction(animal);
  if (target) target->TriggerAction(animal, false);
  else animal->TryToAttach({&ActionAreaChangeFloor::Info()});
}

void ActionAreaChangeFloor::LandAll() {
  for (auto* object : PossessedObjects()) {
    auto* animal = dynamic_cast<ItemDraggable*>(object);
    if (!animal) continue;
    // Stops a running jump where it is, so that the save contains a friend who stands at his
    // landing point and not one in mid-air.
    tween::Kill(&animal->Owner());
    animal->Owner().SetPosition(LandingPoint(*animal, Destination(*animal)));
    OnAnimalLanded(animal);
  }
}

bool ActionAreaChangeFloor::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> /*desiredPosition*/) {
  if (!item) return false;
  OnActionTriggered(item);
  InterruptAction(item);
  auto* target = TargetArea();
  const Vec2 landing = LandingPoint(*item, target);
  // The target may refuse him. He is then put at the same landing point and looks for an area
  // himself, so only a null item makes this return false.
  if (target && target->ForceTriggerAction(item, landing)) return true;
  item->Owner().SetPosition(landing);
  item->TryToAttach({&ActionAreaChangeFloor::Info()});
  return true;
}

}  // namespace QX::Vesk::Core
