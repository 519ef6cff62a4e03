/*
 * Carries friends and items between floors on a pair of escalators that point at each other. An
 * item gets on at `inScreenPoint`, rides to `outScreenPoint` and is handed to the linked
 * escalator, which moves it from its own `outScreenPoint` to its `inScreenPoint` and lets it jump
 * off. `riders` keeps the direction and running tween of an item. The direction must be known
 * before the item is positioned, because `OnItemPositioned` starts the ride from it. Before the
 * scene is saved, `SettleRiders` puts riders down at their goals.
 */
#include "game/content/Quorra/Hall/ActionAreaEscalator.h"

#include <algorithm>
#include <cmath>

#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Hall/EscalatorSteps.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/RestingPlace.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskAnalyticsHelper.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float RideTime = 2;
constexpr float BeforeOpening = 1.2f, OnLanding = 0.2f;
constexpr float JumpHeight = 2, JumpTime = 0.75f;
constexpr int LandingTries = 50;

}  // namespace

const EnumInfo& EnumOf(ActionAreaEscalator::EscalatorFloorLevel) {
  // The order counts: a higher number is a higher floor, and comparing two levels tells whether
  // the ride goes up.
  static const EnumInfo info("EscalatorFloorLevel", {{"Floor1", 1}, {"Floor2", 2}, {"Floor3", 3}, {"Floor4", 4}});
  return info;
}

void ActionAreaEscalator::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("inScreenPoint", inScreenPoint)("outScreenPoint", outScreenPoint)("viewPoint", viewPoint);
  d("escalatorFloorLevel", escalatorFloorLevel)("linkedFloorLevel", linkedFloorLevel);
  d("jumpOffActionArea", jumpOffActionArea)("jumpOffArea", jumpOffArea)("linkedFloorEscalator", linkedFloorEscalator)("steps", steps);
}

void ActionAreaEscalator::Initialize() {
  ActionAreaAttach::Initialize();
  if (!linkedFloorEscalator) FindOtherEnd();
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  place->OnScenePreparingSave.AddOnce(this, &ActionAreaEscalator::SettleRiders);
  if (auto* camera = place->CameraController()) camera->OnTryingToMoveCameraFloor.AddOnce(this, &ActionAreaEscalator::OnCameraMoves);
}

void ActionAreaEscalator::FindOtherEnd() {
  // Both links must match: for Floor1 to Floor2, only an escalator from Floor2 to Floor1 fits.
  // Inactive ones are searched too.
  for (auto* other : Scenes::FindAll<ActionAreaEscalator>(Inactive::Include))
    if (other->escalatorFloorLevel == linkedFloorLevel && other->linkedFloorLevel == escalatorFloorLevel) {
      linkedFloorEscalator = other;
      return;
    }
  Log::Error("This escalator links to " + NameOf(linkedFloorLevel) + " but no suitable escalator is found in scene!");
}

// Getting on

bool ActionAreaEscalator::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> /*desiredPosition*/) {
  // Ignores the wished position, as a ride starts at the opening.
  const bool taken = ActionAreaAttach::TriggerAction(item, useTween, inScreenPoint->Position().XY());
  if (taken && Holds(item) && item->AsAnimal()) cameraHasMovedSinceAreaTriggered = false;
  return taken;
}

void ActionAreaEscalator::MoveOnEscalator(ItemDraggable* item, EscalatorFloorLevel direction) {
  RiderOf(item).direction = direction;
  const auto& start = direction == escalatorFloorLevel ? outScreenPoint : inScreenPoint;
  // Calls the base class directly, since the override above would put an arriving item at
  // `inScreenPoint` and reset the camera flag.
  ActionAreaAttach::TriggerAction(item, true, start->Position().XY());
  if (Holds(item)) return;
  // The area didn't keep the item, so its entry goes, and it looks for another place if it has
  // none.
  std::erase_if(riders, [&](auto& rider) { return rider.item == item; });
  if (!item->HoldingArea()) item->TryToAttach({&ActionAreaEscalator::Info()});
}

bool ActionAreaEscalator::Invites(const Animal& animal) const {
  const Vec2 face = animal.FacePosition();
  const Vec3 opening = inScreenPoint->Position();
  // False for a friend who is only led past on the ground.
  const bool isLifted = animal.Position().y > opening.y - OnLanding;
  // With the opening at (5, 3), the friend must be above y = 2.8, with the face inside the
  // collider and between x = 3.8 and 6.2.
  return isLifted && areaCollider && areaCollider->Contains(face) && std::abs(face.x - opening.x) < BeforeOpening;
}

/// Puts the item exactly onto the steps, even if others hide it there.
void ActionAreaEscalator::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  TakeUnder(item, ItemHolder());
  SettleAt(item, desiredPosition.value_or(inScreenPoint->Position().XY()), useTween);
}

void ActionAreaEscalator::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  StartEscalatorMovement(item, RiderOf(item).direction);
}

// Items without an entry start out towards the linked floor. Don't keep the reference while
// `riders` grows or shrinks.
ActionAreaEscalator::Rider& ActionAreaEscalator::RiderOf(ItemDraggable* item) {
  const auto known = std::ranges::find(riders, item, [](auto& rider) { return rider.item.Get(); });
  return known != riders.end() ? *known : riders.emplace_back(item, linkedFloorLevel);
}

// Riding

void ActionAreaEscalator::StartEscalatorMovement(ItemDraggable* item, EscalatorFloorLevel direction) {
  const bool arriving = direction == escalatorFloorLevel;
  const Vec3 goal = (arriving ? inScreenPoint : outScreenPoint)->Position();
  RiderOf(item).ride = tween::Move(&item->Component::Owner(), goal, RideTime)
                           .OnComplete([area = Ref<ActionAreaEscalator>(this), item = Ref<ItemDraggable>(item), arriving] {
                             if (area && item) area->OnMovingFinished(item, arriving);
                           });
  // Both halves run the same way. From Floor1 to Floor2, 1 < 2 is true and `arriving` is false,
  // which gives true; on the Floor2 side, 2 < 1 is false and `arriving` is true, which gives true
  // again.
  if (steps) steps->Run((escalatorFloorLevel < linkedFloorLevel) != arriving, RideTime);
  // One sound serves all riders; -1 means that none is playing.
  if (soundID == -1) soundID = PlaceSounds::Play("General_Escalator", Transform());
  VeskAnalyticsHelper::LogSpecialInteraction("ShoppingQuorra_EscalatorUsed");
}

void ActionAreaEscalator::OnMovingFinished(ItemDraggable* item, bool arriving) {
  if (arriving) {
    JumpOff(item);
  } else if (linkedFloorEscalator) {
    // Lets go first, so that the other escalator can take the item. That one gets its own floor as
    // the direction and so treats the item as arriving.
    InterruptAction(item);
    linkedFloorEscalator->MoveOnEscalator(item, linkedFloorLevel);
    MoveCamera(escalatorFloorLevel < linkedFloorLevel);
  } else {
    Land(item, *this);
  }
  StopSoundIfEmpty();
}

void ActionAreaEscalator::StopSoundIfEmpty() {
  // A jump isn't stored in `ride`, so it doesn't keep the sound on.
  if (soundID == -1 || std::ranges::any_of(riders, [](auto& rider) { return rider.ride.IsActive(); })) return;
  PlaceSounds::Stop(soundID);
  soundID = -1;
}

void ActionAreaEscalator::MoveCamera(bool up) {
  if (cameraHasMovedSinceAreaTriggered) return;
  auto* place = LocalSceneManager::Find();
  auto* camera = place ? place->CameraController() : nullptr;
  if (!camera) return;
  camera->MoveToFloorLevel(up);
  SceneObject* view = linkedFloorEscalator->viewPoint;
  const auto* lens = Camera::Main();
  // A portrait screen is too narrow to show the next escalator, too.
  if (lens && lens->Aspect() < 1 && linkedFloorEscalator->jumpOffArea) view = &linkedFloorEscalator->jumpOffArea->Owner();
  // The view point only corrects x, and only for a camera that has really started towards the
  // other floor.
  if (!view || camera->State() != CameraController::CameraControllerState::MovingToFloorLevel) return;
  const Vec3 target = camera->GetCameraTarget()->Position();
  camera->GetCameraTarget()->SetPosition({view->Position().x, target.y, target.z});
}

// Getting off

Vec2 ActionAreaEscalator::GetRandomJumpLocation() const {
  auto* ground = jumpOffActionArea ? jumpOffActionArea->AreaCollider() : nullptr;
  if (!jumpOffArea) return inScreenPoint->Position().XY();
  const Bounds box = jumpOffArea->WorldBounds();
  // If half of the box lies off the ground, 50 tries in a row miss about once in 2^50 times. After
  // that, the box's centre is clamped to the ground.
  for (int i = 0; i < LandingTries; ++i) {
    const Vec2 point{Random::Range(box.min.x, box.max.x), Random::Range(box.min.y, box.max.y)};
    if (!ground || ground->Contains(point)) return point;
  }
  return GetClampPositionInArea(ground, box.Center().XY());
}

Vec2 ActionAreaEscalator::LandingFor(ItemDraggable& item) const {
  const Vec2 landing = GetRandomJumpLocation();
  return jumpOffActionArea ? RestingPlace::Near(landing, item, {}, *jumpOffActionArea, {}) : landing;
}

void ActionAreaEscalator::JumpOff(ItemDraggable* item) {
  auto jump = tween::Jump(&item->Component::Owner(), Vec3(LandingFor(*item)), JumpHeight, 1, JumpTime);
  // During a placement, RestingPlace also keeps the landing spot free.
  SetPlacementTween(item, jump.OnComplete([area = Ref<ActionAreaEscalator>(this), item = Ref<ItemDraggable>(item)] {
    if (area && item) area->Land(item, *area);
  }));
}

// This escalator lets go of the item; `at` only decides where it lands, and may be the other end.
void ActionAreaEscalator::Land(ItemDraggable* item, ActionAreaEscalator& at) {
  InterruptAction(item);
  if (!at.jumpOffActionArea || !at.jumpOffActionArea->TriggerAction(item, false)) item->TryToAttach({&ActionAreaEscalator::Info()});
}

void ActionAreaEscalator::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  // Goes through a copy, so the loop stays valid even if a kill leads to a change of `riders`.
  for (auto& rider : std::vector(riders))
    if (rider.item == item) rider.ride.Kill();
  std::erase_if(riders, [&](auto& rider) { return !rider.item || rider.item == item; });
  StopSoundIfEmpty();
}

void ActionAreaEscalator::SettleRiders() {
  for (auto* object : PossessedObjects()) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!item) continue;
    // A tween still running would pull the item away from its landing again.
    tween::Kill(&item->Component::Owner());
    // A rider halfway from Floor1 to Floor2 is put down on Floor2. Without a linked escalator, it
    // gets off on this floor.
    auto* end = RiderOf(item).direction == escalatorFloorLevel ? this : linkedFloorEscalator.Get();
    if (!end) end = this;
    item->Component::Owner().SetPosition(Vec3(end->LandingFor(*item)));
    Land(item, *end);
  }
}

}  // namespace QX::Vesk::Quorra
