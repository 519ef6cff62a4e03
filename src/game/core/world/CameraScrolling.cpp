// The part of CameraController in which fingers and held things scroll the view.
#include <algorithm>
#include <utility>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/CameraControllerTouchCalculator.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/ILeadsToNextStorey.h"
#include "game/core/world/OpeningView.h"
#include "game/core/world/RideView.h"

namespace QX::Vesk::Core {
namespace {

// Speed of the view while a thing is held at the outermost edge, in view widths per second. Objects must stay in view for at
// least 0.8 seconds, so that a child can react.
constexpr float FastPull = 1.05f;
constexpr float PulledLerp = 30;      // replaces the slower CameraLerp while a held thing moves the view, so that it stops with the finger
constexpr float Remainder = 0.05f;    // the view is at the place's end if it can scroll by less than this share of its width
constexpr float InView = 0.3f;        // up to this share of the view's width from its middle, a friend is well in view
constexpr float RestingSpeed = 0.5f;  // units per second; a slower finger counts as resting
constexpr float FriendHalfWidth = 1.5f;
constexpr float Patience = 3;         // seconds for which Show waits for a finger to let go

/// True if the friend is held over a door, a slide or the like that would take him away. The view then stays on its storey. The
/// dock's button doesn't count, as every friend who is carried down passes it.
bool IsOverExit(ItemDraggable& friendHeld, CameraControllerDirection edge) {
  const auto* meant = DropAim(friendHeld, {&AnimalDockDoor::Info()}).FindTaker();
  if (!meant || meant->OnlyHolds() || meant->IsFloorArea() || PlaceEdges::IsInDock(meant->Transform())) return false;
  const auto* stairs = dynamic_cast<const ILeadsToNextStorey*>(meant);
  if (stairs && !stairs->IsSlide()) return false;
  // If a pipe continues above the view, the view must first move up to its opening.
  const auto* piece = edge == CameraControllerDirection::Up ? meant->Owner() : nullptr;
  const auto* pipe = piece ? piece->Get<PictureRenderer>() : nullptr;
  return !pipe || pipe->WorldBounds().max.y < PlaceEdges::View().max.y;
}

/// True if a friend is held over stairs, or a thing over a hand or an area that is made for it. The view should then stay still.
bool IsOverTarget(ItemDraggable& held) {
  const auto* meant = DropAim(held).FindTaker();
  if (held.AsAnimal()) return dynamic_cast<const ILeadsToNextStorey*>(meant);
  return meant && (meant->IsMadeFor(held) || meant->IsAnimalHand());
}

}  // namespace

using Direction = CameraControllerDirection;

void CameraController::Update() {
  if (!initialized || !MainCamera) return;
  if (toShow && !IsHoldingSomething()) Show(*toShow);
  if (toShow && (patience -= Time::Delta()) < 0) toShow.reset();
  for (auto& item : navigationItems) item->NoteView(*MainCamera);
  if (currentFloorLevel && MainCamera->Aspect() != boundsAspect) FitToScreen();
  if (state == CameraControllerState::Idle) {
    UpdateNavigation();
    MoveCamera();
  } else if (state == CameraControllerState::MovingToFloorLevel) {
    MoveCamera();
    TryFinishFloorMove();
  }
}

/// Adapts the view to a new window shape. If the child hasn't moved the view yet, this also keeps a friend in view.
void CameraController::FitToScreen() {
  const Vec3 target = cameraTarget->Position(), half{MainCamera->size * boundsAspect, MainCamera->size};
  if (IsAtStart() && !IsSomebodyIn({target - half, target + half})) start.reset();
  const bool opensAnew = IsAtStart() && !IsHoldingSomething();
  if (opensAnew && !opened) opened = start;
  chosen = ChosenSpot();
  CalculateCameraTargetPositionMinMax();
  SetTarget(chosen);
  fitted = cameraTarget->Position();
  lastCameraPosition.x = fitted.x;  // no gliding, as that would show what is beside the place
  Rig().SetPosition(lastCameraPosition);
  if (!opensAnew) return;
  SetTarget(*opened);
  AlignCameraImmediately();
  StartHere();
  if (auto* place = LocalSceneManager::Find()) MoveViewToFriend(*place);
}

void CameraController::MoveCamera() {
  const Vec3 from = Position();
  const Vec3 eased = Lerp(from, cameraTarget->Position(), Clamp01(Time::Delta() * (isPulled ? PulledLerp : CameraLerp)));
  Vec3 step = eased - lastCameraPosition;
  if (step.Length() > CameraMaxSpeed) step = step.Normalized() * CameraMaxSpeed;
  lastCameraPosition = from + step;
  Rig().SetPosition(lastCameraPosition);
}

void CameraController::SetTarget(Vec3 position) {
  cameraTargetPosition = position;
  ClampCameraTargetPosition();
}

void CameraController::Show(Vec2 spot) {
  if (!MainCamera || !cameraTarget) return;
  if (IsHoldingSomething()) {
    toShow = spot;
    patience = Patience;
    return;
  }
  toShow.reset();
  isRollingOut = false;
  const Vec3 target = cameraTarget->Position();
  const float width = MainCamera->View().width;
  const float room = Clamp(width / 2 - FriendHalfWidth, 0, InView * width);
  SetTarget({Clamp(target.x, spot.x - room, spot.x + room), target.y, target.z});
}

// Fingers

bool CameraController::IsCameraBlocked(const QXTouch& touch) const {
  std::vector<ICameraBlocker*> blockers;
  std::vector<Hit2D> hits;
  const Vec2 point = MainCamera->ScreenToWorld(Vec3(touch.touchPosition)).XY();
  SortedRaycaster<ICameraBlocker>::RaycastAllTargets(point, {}, LayerMask{}, false, blockers, hits);
  return std::ranges::any_of(hits, [](auto& hit) { return ItemDraggable::IsInReach(*hit.collider); });
}

Vec3 CameraController::TouchToWorld(Vec2 screen) const {
  return {MainCamera->ScreenRay(screen).origin.XY(), currentFloorLevel ? currentFloorLevel->Position().z : 0};
}

/// Stops only sideways movement. The view always completes its way to another storey.
void CameraController::StopGliding() {
  isRollingOut = false;
  const Vec3 target = cameraTarget->Position();
  SetTarget({Position().x, target.y, target.z});
}

CameraController::Finger* CameraController::FindFinger(const QXTouch& touch) {
  const auto at = std::ranges::find(fingers, touch.fingerId, &Finger::id);
  return at == fingers.end() ? nullptr : &*at;
}

void CameraController::HandleOnTouchDown(QXTouch* touch) {
  RideView::NoteTouch();
  if (isRollingOut) StopGliding();
  if (!MainCamera || IsCameraBlocked(*touch)) return;
  if (fingers.empty()) swipe.Begin();
  fingers.push_back({touch->fingerId, touch->touchPosition, touch->touchPosition});
}

/// True if the view follows this finger. If the leading finger rests, another one that moves takes the lead: a thumb may lie on the
/// screen's edge.
bool CameraController::Leads(Finger& finger, const QXTouch& touch) {
  if (&finger == &fingers.front()) return true;
  if (swipe.AtEnd().Length() > RestingSpeed) {
    finger.last = touch.touchPosition;
    return false;
  }
  if (!CameraControllerTouchCalculator::AssertMinTouchDistance(Distance(finger.last, touch.touchPosition))) return false;
  if (onlyMoveAlongAxes && fingers.front().isVertical) TryMoveCameraVertically();
  if (fingers.empty()) return false;  // empty if the view now moves to another storey
  std::swap(finger, fingers.front());
  swipe.Begin();
  return true;
}

void CameraController::HandleOnTouching(QXTouch* touch) {
  if (state != CameraControllerState::Idle || touch->touchPhase != TouchPhase::Moved) return;
  if (IsHoldingSomething() && touch->HasStayed()) return;  // ignores a hand that only rests on the screen
  Finger* found = FindFinger(*touch);
  // A finger on an ICameraBlocker's picture doesn't scroll the view, even outside the blocker's collider.
  if (found && touch->raycastReceiver && touch->raycastReceiver->Get<ICameraBlocker>()) {
    fingers.erase(fingers.begin() + (found - fingers.data()));
    return;
  }
  if (!found || !Leads(*found, *touch)) return;
  Finger& finger = fingers.front();
  const Vec2 position = touch->touchPosition;
  const Vec3 last = TouchToWorld(finger.last);
  finger.way += Distance(finger.last, position);
  finger.last = position;
  if (!finger.isAxisFixed && CameraControllerTouchCalculator::AssertMinTouchDistance(finger.way)) {
    finger.isAxisFixed = true;
    const Direction direction = CameraControllerTouchCalculator::GetTouchDirection(finger.start, position);
    finger.isVertical = direction == Direction::Up || direction == Direction::Down;
  }
  MoveCameraTarget(last, TouchToWorld(position), finger.isVertical);
}

void CameraController::MoveCameraTarget(Vec3 last, Vec3 current, bool moveVertically) {
  Vec3 step = last - current;  // the place follows the finger
  if (onlyMoveAlongAxes) (moveVertically ? step.x : step.y) = 0;
  swipe.Move(step);
  SetTarget(cameraTarget->Position() + step);
}

void CameraController::HandleOnTouchUp(QXTouch* touch) {
  Finger* finger = FindFinger(*touch);
  if (!finger) return;
  const bool led = finger == &fingers.front();
  const bool isVertical = onlyMoveAlongAxes && finger->isVertical && state == CameraControllerState::Idle;
  fingers.erase(fingers.begin() + (finger - fingers.data()));
  if (!led) return;
  // Forgets other fingers that have moved, or they would start a new swipe.
  std::erase_if(fingers, [](auto& other) { return !QXInput::GetTouch(other.id) || !QXInput::GetTouch(other.id)->HasStayed(); });
  Vec3 rollOut = swipe.AtEnd() * Time::Step * RollOutSpeed;
  if (isVertical) {
    TryMoveCameraVertically();
    rollOut.y = 0;
  }
  swipe.Begin();
  if (rollOut == Vec3{} || IsHoldingSomething()) return;
  isRollingOut = true;
  SetTarget(cameraTarget->Position() + rollOut);
}

void CameraController::TryMoveCameraVertically() {
  if (!currentFloorLevel) return;
  const Vec3 target = cameraTarget->Position();
  const float height = currentFloorLevel->Size().y, home = currentFloorLevel->Position().y;
  const float way = height > 0 ? (target.y - home) / height : 0;
  if (std::abs(way) >= FLOOR_LEVEL_MIN_DISTANCE_TO_MOVE) GoToFloorLevel(way > 0);
  else cameraTarget->SetPosition(Vec3(target.x, home, target.z));
}

// Held things

void CameraController::AddDynamicTarget(ItemDraggable* target, QXDrag* drag) {
  for (auto& item : navigationItems) if (item->Item() == target) return;
  if (!drag) drag = target->Drag();
  navigationItems.push_back(std::make_shared<CameraControllerNavigationItem>(target, drag));
  if (initialized && state == CameraControllerState::Idle) StopGliding();
}

void CameraController::RemoveDynamicTarget(ItemDraggable* target) {
  std::erase_if(navigationItems, [=](auto& item) {
    if (item->Item() && item->Item() != target) return false;  // keeps other things that still exist
    item->LeaveQueue();
    return true;
  });
}

bool CameraController::IsHoldingSomething() const {
  return std::ranges::any_of(navigationItems, [](auto& item) { return item->Item() && item->IsHeld(); });
}

bool CameraController::CarriesAlong(const ItemDraggable& item) const {
  return std::ranges::any_of(navigationItems, [&](auto& held) { return held->Item() == &item && held->IsCarriedAlong(); });
}

void CameraController::UpdateNavigation() {
  if (navigationItems.empty()) {
    isPulled = false;
    return;
  }
  RemoveDynamicTarget(nullptr);
  const float x = Position().x, little = Remainder * MainCamera->View().width;
  const CameraControllerNavigationItem::Room room{x - cameraTargetPositionMin.x > little, cameraTargetPositionMax.x - x > little};
  for (auto& item : navigationItems) item->Update(*MainCamera, room);
  const auto& queue = CameraControllerNavigationItem::ItemQueue;
  const auto item = queue.empty() ? nullptr : queue.front();
  const Direction edge = item ? item->ItemDirection() : Direction::None;
  const bool isUpOrDown = edge == Direction::Up || edge == Direction::Down;
  const bool setsOff = item && item->Pull() > 0 && !isPulled && !isUpOrDown;
  if (setsOff && IsOverTarget(*item->Item())) CameraControllerNavigationItem::KeepViewStill(*item->Item(), CameraControllerNavigationItem::Rim);
  const float pull = item ? item->Pull() : 0;
  const bool wasPulled = std::exchange(isPulled, pull > 0);
  if (wasPulled && !isPulled) StopGliding();  // otherwise, the view would glide on under the finger
  if (!isPulled) return;
  if (isUpOrDown) {
    // While the dock is open, a friend at the lower edge is meant for the dock, not for the storey below.
    const bool isDockOpen = MainCamera->Owner().LocalPosition().y < 0;
    if (!item->WantsNextStorey() || (edge == Direction::Down && isDockOpen) || IsOverExit(*item->Item(), edge)) return;
    GoToFloorLevel(edge == Direction::Up);
    item->ResetTime();
  } else {
    const float fromMiddle = item->ViewportPosition().x - 0.5f;
    const float fromEdge = Clamp01((0.5f - std::abs(fromMiddle)) / CameraControllerNavigationItem::EdgeZone);
    const float way = FastPull * (1 - fromEdge * fromEdge * fromEdge) * pull * Time::Delta() * MainCamera->View().width;
    SetTarget(cameraTarget->Position() + Vec3(std::copysign(way, fromMiddle), 0, 0));
  }
}

}  // namespace QX::Vesk::Core
