// What moves the camera's target: fingers on empty ground, and things dragged to the edges of the view.
#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/CameraControllerTouchCalculator.h"
#include "game/core/world/CameraFloorLevel.h"

namespace QX::Vesk::Core {
namespace {

constexpr float EdgeStart = 0.3f;  // from the middle of the view, in views
constexpr float EdgePush = 5;      // units a step for each view beyond that
constexpr float NarrowestLying = 4.0f / 3;  // a screen's width by its height; narrower ones see less of the place
constexpr float FriendHalfWidth = 1.5f;

}  // namespace

using Direction = CameraControllerDirection;

void CameraController::Update() {
  if (!initialized || !MainCamera) return;
  if (state == CameraControllerState::Idle) {
    if (currentFloorLevel && MainCamera->Aspect() != boundsAspect) {  // the window has another shape
      CalculateCameraTargetPositionMinMax();
      SetTarget(cameraTarget->Position());
    }
    UpdateNavigation();
    MoveCamera();
  } else if (state == CameraControllerState::MovingToFloorLevel) {
    MoveCamera();
    TryFinishFloorMove();
  }
}

void CameraController::MoveCamera() {
  const Vec3 from = Position();
  const Vec3 eased = Lerp(from, cameraTarget->Position(), Clamp01(Time::Delta() * CameraLerp));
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
  const Vec3 target = cameraTarget->Position();
  const float width = MainCamera->View().width;
  const float room = Clamp(width / 2 - FriendHalfWidth, 0, EdgeStart * width);
  SetTarget({Clamp(target.x, spot.x - room, spot.x + room), target.y, target.z});
}

// Fingers

bool CameraController::IsCameraBlocked(const QXTouch& touch) const {
  std::vector<ICameraBlocker*> blockers;
  const Vec2 point = MainCamera->ScreenToWorld(Vec3(touch.touchPosition)).XY();
  return SortedRaycaster<ICameraBlocker>::RaycastForwardUnsorted(point, LayerMask{}, blockers);
}

Vec3 CameraController::TouchToWorld(Vec2 screen) const {
  return {MainCamera->ScreenRay(screen).origin.XY(), currentFloorLevel ? currentFloorLevel->Position().z : 0};
}

void CameraController::HandleOnTouchDown(QXTouch* touch) {
  if (currentTouchId || !MainCamera || IsCameraBlocked(*touch)) return;
  isTouchDistanceChecked = isTouchVertical = false;
  totalTouchDistance = 0;
  cameraTargetDeltaPosition = {};
  currentTouchId = touch->fingerId;
  startTouchPosition = lastTouchPosition = touch->touchPosition;
}

void CameraController::HandleOnTouching(QXTouch* touch) {
  if (state != CameraControllerState::Idle || currentTouchId != touch->fingerId || touch->touchPhase != TouchPhase::Moved) return;
  const Vec2 position = touch->touchPosition;
  const Vec3 last = TouchToWorld(lastTouchPosition);
  totalTouchDistance += Distance(lastTouchPosition, position);
  lastTouchPosition = position;
  if (!isTouchDistanceChecked && CameraControllerTouchCalculator::AssertMinTouchDistance(totalTouchDistance)) {
    isTouchDistanceChecked = true;
    const Direction direction = CameraControllerTouchCalculator::GetTouchDirection(startTouchPosition, lastTouchPosition);
    isTouchVertical = direction == Direction::Up || direction == Direction::Down;
  }
  MoveCameraTarget(last, TouchToWorld(position), isTouchVertical);
}

void CameraController::MoveCameraTarget(Vec3 last, Vec3 current, bool moveVertically) {
  cameraTargetDeltaPosition = last - current;  // the world follows the finger
  if (onlyMoveAlongAxes) (moveVertically ? cameraTargetDeltaPosition.x : cameraTargetDeltaPosition.y) = 0;
  SetTarget(cameraTarget->Position() + cameraTargetDeltaPosition);
}

void CameraController::HandleOnTouchUp(QXTouch* touch) {
  if (currentTouchId != touch->fingerId) return;
  if (onlyMoveAlongAxes && state == CameraControllerState::Idle && isTouchVertical) {
    TryMoveCameraVertically();
    cameraTargetDeltaPosition.y = 0;
  }
  ForgetTouch();
  SetTarget(cameraTarget->Position() + cameraTargetDeltaPosition * RollOutSpeed);
}

void CameraController::TryMoveCameraVertically() {
  if (!currentFloorLevel) return;
  const Vec3 target = cameraTarget->Position();
  const float height = currentFloorLevel->Size().y, home = currentFloorLevel->Position().y;
  const float way = height > 0 ? (target.y - home) / height : 0;
  if (std::abs(way) >= FLOOR_LEVEL_MIN_DISTANCE_TO_MOVE) MoveToFloorLevel(way > 0);
  else cameraTarget->SetPosition(Vec3(target.x, home, target.z));
}

// Dragged things

void CameraController::AddDynamicTarget(ItemDraggable* target) {
  for (auto& item : navigationItems) if (item->Item() == target) return;
  navigationItems.push_back(std::make_shared<CameraControllerNavigationItem>(target));
}

void CameraController::RemoveDynamicTarget(ItemDraggable* target) {
  std::erase_if(navigationItems, [=](auto& item) {
    if (item->Item() && item->Item() != target) return false;  // those that are gone go too
    item->LeaveQueue();
    return true;
  });
}

void CameraController::UpdateNavigation() {
  if (navigationItems.empty()) return;
  RemoveDynamicTarget(nullptr);
  for (auto& item : navigationItems) item->UpdateDirection(MainCamera->WorldToViewport(item->Item()->Position()).XY());
  if (CameraControllerNavigationItem::ItemQueue.empty()) return;

  const auto item = CameraControllerNavigationItem::ItemQueue.front();
  item->UpdateTime();
  const float fromMiddle = item->ViewportPosition().x - 0.5f;
  const float speed = EdgePush * std::min(1.0f, MainCamera->Aspect() / NarrowestLying);
  const float push = std::abs(fromMiddle) <= EdgeStart ? 0 : (fromMiddle - std::copysign(EdgeStart, fromMiddle)) * speed;
  if (item->IsAnimal() && item->ItemTime() > FLOOR_LEVEL_TRIGGER_TIME) {
    if (item->ItemDirection() == Direction::Down) MoveToFloorLevel(false);
    if (item->ItemDirection() == Direction::Up) MoveToFloorLevel(true);
    item->ResetTime();
  }
  if (push != 0) SetTarget(cameraTarget->Position() + Vec3(push, 0, 0));
}

}  // namespace QX::Vesk::Core
