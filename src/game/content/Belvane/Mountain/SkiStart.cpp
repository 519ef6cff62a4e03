/*
 * Runs the rides down a slope and scrolls the view along with them. An item positioned in the
 * ready area is moved by a clip, from its start or, on a slope area, from where the item lies,
 * while a timer of the same length waits to end the ride. Ending a ride makes the item active
 * again and hands it to the area at the foot. The list of rides connects the start, the timer,
 * saving and destruction, and keeps an item from having two rides at once.
 */
#include "game/content/Belvane/Mountain/SkiStart.h"

#include <algorithm>

#include "engine/drawing/Animation.h"
#include "engine/time/Time.h"
#include "game/content/Belvane/Mountain/Skis.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Belvane {

// Scrolling the view

void CameraTweenerController::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("cameraController", cameraController)("block", block)("OnBlockTouch", &CameraTweenerController::OnBlockTouch);
}

void CameraTweenerController::Awake() {
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &CameraTweenerController::OnSceneInitialized);
}

void CameraTweenerController::OnSceneInitialized() {
  isSceneInit = true;
  auto* place = LocalSceneManager::Find();
  // A controller that is already set is kept; the one of the place is only the fallback.
  if (!cameraController && place) cameraController = place->cameraController;
  if (cameraController) cameraTarget = cameraController->GetCameraTarget();
}

void CameraTweenerController::MoveCamera(Vec3 targetPosition, float duration, Ease ease) {
  // A scroll that is still running is not replaced, so a second ride that starts meanwhile leaves
  // the view on its first course.
  if (!isSceneInit || tween.IsActive() || !cameraTarget || cameraController->IsHoldingSomething()) return;
  if (block) block->SetActive(true);
  tween = tween::MoveX(cameraTarget, targetPosition.x, duration).SetEase(ease).OnComplete([view = Ref(this)] {
    if (view && view->block) view->block->SetActive(false);
  });
}

void CameraTweenerController::OnBlockTouch() {
  // The block is switched off here as well as in the tween's OnComplete, so touches get through
  // again without relying on Kill to run that callback.
  if (block) block->SetActive(false);
  tween.Kill();
}

void CameraTweenerController::OnDestroy() {
  tween.Kill();
  ObjectInitializer::OnDestroy();
}

// Top of the slope

void BelvaneMountainSkiReadyArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("animationClip", animationClip)("targetArea", targetArea)("cameraTargetPoint", cameraTargetPoint);
  d("cameraTweenerController", cameraTweenerController)("soundName", soundName)("isOverwritePlayFunction", isOverwritePlayFunction)("isSlope", isSlope);
}

void BelvaneMountainSkiReadyArea::Awake() {
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  place->OnSceneInitialized.AddOnce(this, &BelvaneMountainSkiReadyArea::OnSceneInitialized);
  place->OnScenePreparingSave.AddOnce(this, &BelvaneMountainSkiReadyArea::OnScenePreparingSave);
}

void BelvaneMountainSkiReadyArea::OnSceneInitialized() { isSceneInit = true; }

/// Puts everything that slides, or is about to, at the foot of the slope before the place is saved.
void BelvaneMountainSkiReadyArea::OnScenePreparingSave() {
  for (auto* object : PossessedObjects()) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    if (!item || !animationClip || !(IsRiding(item) || CanPlayAnimation(item))) continue;
    animationClip->Apply(item->Component::Owner(), animationClip->length);
    if (IsRiding(item)) {
      OnItemMovedFinished(item);
      continue;
    }
    TryToAttachToTargetArea(item);
    RideView().Show(item->Position().XY());
  }
}

// False until the scene is initialized, so things positioned here before that do not set off. An
// empty sledge at the top also gives false; when a friend sits down on it later, the sledge calls
// PlayAnimation itself.
bool BelvaneMountainSkiReadyArea::CanPlayAnimation(ItemDraggable* item) const {
  auto* ski = ThingAs<ItemBelvaneMountainRectangleSki>(item);
  return isSceneInit && !isOverwritePlayFunction && (isSlope || !ski || ski->IsAnimalInside());
}

void BelvaneMountainSkiReadyArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (CanPlayAnimation(item)) PlayAnimation(item);
}

bool BelvaneMountainSkiReadyArea::IsRiding(const ItemDraggable* item) const {
  return std::ranges::any_of(rides, [&](auto& ride) { return ride.item == item; });
}

// Applies the clip to the object itself in steps of Time::Step until its x reaches the old one,
// which is why that x is read first. This relies on a clip that moves towards greater x. The
// result is one step after the pose that got there, or 0 if the first pose is already far enough.
float BelvaneMountainSkiReadyArea::FindClipTimeAt(ItemDraggable& item) const {
  auto& object = item.Component::Owner();
  const float x = object.LocalPosition().x;
  float time = 0;
  for (animationClip->Apply(object, time); time < animationClip->length && object.LocalPosition().x < x; time += Time::Step) animationClip->Apply(object, time);
  return time;
}

void BelvaneMountainSkiReadyArea::PlayAnimation(ItemDraggable* item) {
  if (!animationClip || IsRiding(item)) return;
  item->ToggleObject(ObjectState::InActive, true);
  // If the clip lasts 3 s and passes the item's place at 1 s, the ride starts at 1 s in the clip
  // and takes 2 s. The timer, the sorting in Update and the camera all use those 2 s.
  const float from = isSlope ? FindClipTimeAt(*item) : 0, length = animationClip->length - from;
  stopUpdatTime = Time::Now() + length;
  auto* player = item->Owner().GetOrAdd<ClipPlayer>();
  player->AddClip(animationClip, "moveAnimation");
  player->Find("moveAnimation")->time = from;
  player->Play("moveAnimation");
  if (cameraTweenerController && cameraTargetPoint)
    cameraTweenerController->MoveCamera(cameraTargetPoint->Position(), length, Ease::InOutQuad);
  if (auto* snowmobile = dynamic_cast<ItemBelvaneMountainSnowmobile*>(item)) snowmobile->StopAllSound();
  rides.push_back({item, InvokeHelper::Invoke(this, &BelvaneMountainSkiReadyArea::OnItemMovedFinished, item, length),
                   PlaceSounds::Play(soundName, Transform())});
}

void BelvaneMountainSkiReadyArea::OnItemMovedFinished(ItemDraggable* item) {
  const auto ride = std::ranges::find_if(rides, [&](auto& r) { return r.item == item; });
  // The timer and saving both end rides here. A ride that is no longer in the list has ended
  // already.
  if (ride == rides.end()) return;
  InvokeHelper::CancelInvoke(ride->end);
  PlaceSounds::Stop(ride->soundID);
  // The view is copied because erase destroys the ride. Erasing comes before attaching, so
  // IsRiding no longer holds back a new ride of this item.
  const RideView view = ride->view;
  rides.erase(ride);
  RevertItem(item);
  TryToAttachToTargetArea(item);
  view.Show(item->Position().XY());
}

void BelvaneMountainSkiReadyArea::RevertItem(ItemDraggable* item) {
  item->ToggleObject(ObjectState::Active, true);
  if (auto* player = item->Owner().Get<ClipPlayer>()) DestroyNow(player);
}

void BelvaneMountainSkiReadyArea::TryToAttachToTargetArea(ItemDraggable* item) {
  InterruptAction(item);
  // If there is no target area, or it does not take the item, the item looks for a place through
  // TryToAttach.
  if (!targetArea || !targetArea->TriggerAction(item, true)) item->TryToAttach({&BelvaneMountainSkiReadyArea::Info()});
}

void BelvaneMountainSkiReadyArea::Update() {
  if (Time::Now() < stopUpdatTime) SortChildObjects();
}

void BelvaneMountainSkiReadyArea::OnDestroy() {
  // The timers would otherwise call into an area that is gone, and the clips could go on moving
  // items that outlive it.
  for (auto& ride : rides) {
    InvokeHelper::CancelInvoke(ride.end);
    if (auto* player = ride.item ? ride.item->Owner().Get<ClipPlayer>() : nullptr) DestroyNow(player);
  }
  ActionAreaAttach::OnDestroy();
}

}  // namespace QX::Vesk::Belvane
