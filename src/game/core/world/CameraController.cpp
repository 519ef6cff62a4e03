/*
 * Works out where the view may go and puts it there, either at once or by moving a target that the
 * camera follows. The bounds come from the current storey, its neighbours and the size of the
 * view, so they are calculated again whenever the storey changes. A change of storey has two
 * halves: GoToFloorLevel moves the target and sets the state, and TryFinishFloorMove makes the new
 * storey current once the camera is close. Saving stores the view that was asked for, which may
 * differ from the one that the bounds allowed.
 */
#include "game/core/world/CameraController.h"

#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"
#include "game/core/world/CameraSaveData.h"

// This file sets the camera's position and bounds. In CameraScrolling.cpp, fingers and held things scroll the view.
namespace QX::Vesk::Core {
namespace {

// Two views closer than this, in world units, count as the same.
constexpr float SameView = 0.01f;

}  // namespace

void CameraController::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("currentFloorLevel", currentFloorLevel)("floorLevelContainer", floorLevelContainer)("MainCamera", MainCamera);
  d("cameraTarget", cameraTarget)("onlyMoveAlongAxes", onlyMoveAlongAxes)("CameraLerp", CameraLerp);
  d("CameraMaxSpeed", CameraMaxSpeed)("RollOutSpeed", RollOutSpeed)("saveCameraPosition", saveCameraPosition);
  d("portraitStart", portraitStart);
}

// May run again: the view is then set up anew, but the touch handlers are added only the first
// time.
void CameraController::Initialize() {
  SaveableObjectStatic::Initialize();
  // Must be read before AlignCameraImmediately, which can move the rig to fit the bounds.
  // ApplySaveData compares saved views with it.
  designed = Position().XY();
  if (floorLevelContainer) {
    floorLevelContainer->Initialize();
    CameraFloorLevel* nearest = nullptr;
    if (!currentFloorLevel && floorLevelContainer->TryGetFloor(floorLevelContainer->GetNearestLevelIndex(Position().XY()), nearest))
      currentFloorLevel = nearest;
  }
  InitializeCameraTarget();
  AlignCameraImmediately();
  EnableFloorEdgeLinker(currentFloorLevel);
  if (initialized) return;
  auto& input = QXInput::Instance();
  input.OnTouchDown.Add(this, &CameraController::HandleOnTouchDown);
  input.OnTouching.Add(this, &CameraController::HandleOnTouching);
  input.OnTouchUp.Add(this, &CameraController::HandleOnTouchUp);
  initialized = true;
}

void CameraController::OnDestroy() {
  if (initialized) {
    auto& input = QXInput::Instance();
    input.OnTouchDown.Remove(this, &CameraController::HandleOnTouchDown);
    input.OnTouching.Remove(this, &CameraController::HandleOnTouching);
    input.OnTouchUp.Remove(this, &CameraController::HandleOnTouchUp);
  }
  cameraMovingTween.Kill();
  for (auto& item : navigationItems) item->LeaveQueue();
  SaveableObjectStatic::OnDestroy();
}

void CameraController::ResetStatics() { CameraControllerNavigationItem::ItemQueue.clear(); }

// Saving and loading

void CameraController::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<CameraSaveData>(data);
  if (!saveCameraPosition || !record) return;
  // A view counts as new if nobody had moved it when it was saved, or if it lies where the scene
  // file put the camera. A reload still restores the exact saved spot.
  const bool isNew = record->AsItOpened || Distance(record->Position.XY(), designed) < SameView;
  if (isNew && !VeskLoader::IsReload()) {
    const bool isPortrait = portraitStart != 0 && MainCamera && MainCamera->Aspect() < 1;
    SetCameraPosition({isPortrait ? portraitStart : designed.x, designed.y});
  } else {
    SetCameraPosition(record->Position.XY(), record->FloorIndex);
  }
  // Marks this view as untouched, so that IsAtStart holds until the target moves away.
  if (isNew) StartHere();
}

std::shared_ptr<SaveData> CameraController::GetSaveData() {
  auto record = std::make_shared<CameraSaveData>(*SaveableObjectStatic::GetSaveData());
  if (!saveCameraPosition || !cameraTarget) return record;
  record->Position = ChosenSpot();
  if (floorLevelContainer) record->FloorIndex = floorLevelContainer->GetFloorIndex(currentFloorLevel);
  record->AsItOpened = IsAtStart();
  return record;
}

bool CameraController::IsAtStart() const {
  return start && cameraTarget && Distance(cameraTarget->Position().XY(), *start) < SameView;
}

// While the target still stands where the bounds put it, the original wish is returned. If x = 10
// was asked for and the bounds allowed 8, this gives 10 as long as the target stays at 8, so a
// wider range can honour the wish later.
Vec3 CameraController::ChosenSpot() const {
  const Vec3 target = cameraTarget->Position();
  return Distance(target, fitted) < SameView ? chosen : target;
}

void CameraController::StartAt(Vec2 spot) {
  SetCameraPosition({cameraTarget->Position().x, spot.y});
  Show(spot);
  // Jumps to the target that was just set, so that the place doesn't open with a glide.
  AlignCameraImmediately();
  StartHere();
}

// Placing

void CameraController::SetCameraPosition(Vec2 position, std::optional<int> floorIndex) {
  if (floorLevelContainer) {
    CameraFloorLevel* floor = nullptr;
    // The saved storey may not exist any more.
    if (!floorIndex || !floorLevelContainer->TryGetFloor(*floorIndex, floor))
      floorLevelContainer->TryGetFloor(floorLevelContainer->GetNearestLevelIndex(position), floor);
    if (floor != currentFloorLevel) DisableFloorEdgeLinker(currentFloorLevel);
    currentFloorLevel = floor;
  }
  // Drops a storey change that is still under way, since its target would otherwise replace the
  // storey chosen here. A lock stays in force.
  targetFloorLevel = nullptr;
  if (state == CameraControllerState::MovingToFloorLevel) state = CameraControllerState::Idle;
  // With a storey, the height is the storey's own and position.y only helps to choose the storey.
  Rig().SetPosition(Vec3(position.x, currentFloorLevel ? currentFloorLevel->Position().y : Position().y, 0));
  InitializeCameraTarget();
  AlignCameraImmediately();
  // Read after the clamping above: `fitted` is what the bounds allowed, and `chosen` keeps the x
  // that was asked for. ChosenSpot relies on this difference.
  fitted = cameraTarget->Position();
  chosen = {position.x, fitted.y, fitted.z};
  EnableFloorEdgeLinker(currentFloorLevel);
}

// Puts the target on the rig, so the rig must already be in place. The bounds are renewed here but
// not yet applied; AlignCameraImmediately does that.
void CameraController::InitializeCameraTarget() {
  if (!cameraTarget) cameraTarget = SceneObject::Create("CameraTarget", Parent());
  cameraTarget->SetPosition(Position());
  cameraTarget->SetRotation(Rig().Rotation());
  cameraTargetPosition = cameraTarget->Position();
  CalculateCameraTargetPositionMinMax();
}

void CameraController::AlignCameraImmediately() {
  cameraTargetPosition = cameraTarget->Position();
  ClampCameraTargetPosition();
  // The remembered camera position must jump as well, as TryFinishFloorMove measures the remaining
  // way from it.
  lastCameraPosition = cameraTargetPosition;
  Rig().SetPosition(lastCameraPosition);
}

void CameraController::CalculateCameraTargetPositionMinMax() {
  if (!currentFloorLevel || !MainCamera) {  // without a storey, the view can't move
    cameraTargetPositionMin = cameraTargetPositionMax = Position().XY();
    return;
  }
  boundsAspect = MainCamera->Aspect();
  // The view's centre minus its lower left corner gives half the view's size in world units.
  const Vec2 halfView = (MainCamera->ViewportToWorld({0.5f, 0.5f}) - MainCamera->ViewportToWorld({0, 0})).XY();
  CameraFloorLevel *lower = nullptr, *upper = nullptr;
  // At the lowest or highest storey, the current one stands in for the missing neighbour, so the
  // view can't leave the building there.
  if (!GetPreviousFloorLevel(lower)) lower = currentFloorLevel;
  if (!GetNextFloorLevel(upper)) upper = currentFloorLevel;
  const Vec2 size = currentFloorLevel->Size() / 2, offset = currentFloorLevel->Offset();
  // If the view is larger than the storey, half the view is used instead, which keeps the minimum
  // from exceeding the maximum. For a storey at x = 0 that is 40 wide, half a view of 8 gives
  // bounds of -12 and 12, while half a view of 25 gives 0 and 0.
  const Vec2 half{std::max(size.x, halfView.x), std::max(size.y, halfView.y)};
  cameraTargetPositionMin = lower->Position().XY() - half + offset + halfView;
  cameraTargetPositionMax = upper->Position().XY() + half + offset - halfView;
}

void CameraController::ClampCameraTargetPosition() {
  cameraTargetPosition.x = Clamp(cameraTargetPosition.x, cameraTargetPositionMin.x, cameraTargetPositionMax.x);
  cameraTargetPosition.y = Clamp(cameraTargetPosition.y, cameraTargetPositionMin.y, cameraTargetPositionMax.y);
  cameraTarget->SetPosition(cameraTargetPosition);
}

float CameraController::GetCameraCurrentPercent() const {
  const float room = cameraTargetPositionMax.x - cameraTargetPositionMin.x;
  // With bounds of -12 and 12, a target at 6 gives 18 / 24 = 0.75. The check of `room` avoids a
  // division by zero.
  return room > 0 && cameraTarget ? (cameraTarget->Position().x - cameraTargetPositionMin.x) / room : 0;
}

Vec2 CameraController::WorldToClosestFloorportPoint(Vec2 point) const {
  if (floorLevelContainer && !floorLevelContainer->floorLevels.empty())
    return floorLevelContainer->WorldToClosestFloorportPoint(point);
  return MainCamera ? MainCamera->WorldToViewport({point, 0}).XY() : Vec2{};
}

void CameraController::CameraDownOrUp(bool isDown, float durationTime, std::function<void()> onComplete) {
  // A tween that is still running would pull the camera towards its old height at the same time.
  cameraMovingTween.Kill();
  // Only the local height of the child changes, so the rig's position and its bounds stay as they
  // are.
  cameraMovingTween = tween::MoveLocalY(&MainCamera->Owner(), isDown ? -DockDepth : 0, durationTime).OnComplete(std::move(onComplete));
}

void CameraController::LockCameraMovement() {
  // A lock is refused during a change of storey, so that the move can finish; the caller isn't
  // told.
  if (state == CameraControllerState::Idle) state = CameraControllerState::Locked;
}
void CameraController::UnlockCameraMovement() {
  if (state == CameraControllerState::Locked) state = CameraControllerState::Idle;
}

// Storeys

bool CameraController::GetNextFloorLevel(CameraFloorLevel*& floor) const {
  return floorLevelContainer && floorLevelContainer->GetFloorLevelNeighbour(floor, currentFloorLevel, true);
}
bool CameraController::GetPreviousFloorLevel(CameraFloorLevel*& floor) const {
  return floorLevelContainer && floorLevelContainer->GetFloorLevelNeighbour(floor, currentFloorLevel, false);
}

void CameraController::EnableFloorEdgeLinker(CameraFloorLevel* floor) {
  if (floor) floor->ToggleEdgeLinkers(true);
}
void CameraController::DisableFloorEdgeLinker(CameraFloorLevel* floor) {
  if (floor) floor->ToggleEdgeLinkers(false);
}

void CameraController::MoveToFloorLevel(bool moveToNext) {
  // GoToFloorLevel raises the event itself, so each attempt raises it once on either path.
  if (IsHoldingSomething()) return OnTryingToMoveCameraFloor();
  GoToFloorLevel(moveToNext);
}

void CameraController::GoToFloorLevel(bool next) {
  OnTryingToMoveCameraFloor();
  if (state != CameraControllerState::Idle) return;
  CameraFloorLevel* floor = nullptr;
  if (!(next ? GetNextFloorLevel(floor) : GetPreviousFloorLevel(floor))) return;
  targetFloorLevel = floor;
  state = CameraControllerState::MovingToFloorLevel;
  DisableFloorEdgeLinker(currentFloorLevel);
  // Forgets the fingers that were scrolling, so that they don't drag the target off its way to the
  // new storey.
  fingers.clear();
  const Vec3 target = cameraTarget->Position();
  // Only the height changes, so the sideways scroll is kept. currentFloorLevel stays the old one
  // until the camera arrives.
  cameraTarget->SetPosition(Vec3(target.x, floor->Position().y, target.z));
}

void CameraController::TryFinishFloorMove() {
  if (!targetFloorLevel) {  // the storey was destroyed while the camera moved there
    state = CameraControllerState::Idle;
    return;
  }
  // The lower limit avoids a division by zero for a storey without height. For a height of 10, the
  // move ends when less than 0.5 units are left.
  const float height = std::max(targetFloorLevel->Size().y, 1e-3f);
  if (std::abs(targetFloorLevel->Position().y - lastCameraPosition.y) / height >= FLOOR_LEVEL_COMPLETE_MOVE_DISTANCE) return;
  currentFloorLevel = targetFloorLevel;
  targetFloorLevel = nullptr;
  // Needs the new currentFloorLevel, as the bounds reach just one storey up and down from it.
  CalculateCameraTargetPositionMinMax();
  state = CameraControllerState::Idle;
  EnableFloorEdgeLinker(currentFloorLevel);
  // Raised last, when storey, bounds and state are settled, so a listener may start the next move
  // at once.
  OnMoveToFloorFInish(floorLevelContainer->GetFloorIndex(currentFloorLevel));
}

}  // namespace QX::Vesk::Core
