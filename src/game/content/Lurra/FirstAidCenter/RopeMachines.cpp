/*
 * Lets a finger pull a machine's head on its rope, and makes the animals and pets whose mouths it
 * reaches react. A touch on the head moves a separate handle under the finger and starts the
 * handle's drag. The handle's events then go two ways: the head checks each new position against
 * its limits and follows it, while the machine switches its screen, sounds and drawing order and
 * sends the head home at the end. The rope merely redraws its line through its points. Handle,
 * head and machine are connected in their Initialize methods.
 */
#include "game/content/Lurra/FirstAidCenter/RopeMachines.h"

#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundInfo.h"
#include "engine/drawing/Camera.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Lurra {
namespace {

// A head 10 units from its target is 8 away after one step and 6.4 after two, so it trails the
// finger smoothly.
constexpr float FollowPart = 0.2f;      // share of the remaining way that a head moves in each step
constexpr float RopeThickness = 0.5f;
constexpr float SleepTime = 0.5f, SmileTime = 0.5f;
constexpr int InFront = 2;

}  // namespace

// Handle

void FirstAidCenterDraggableTarget::Initialize() {
  drag = Get<QXDrag2D>();
  if (!drag) return;
  drag->OnDragStart.AddOnce(this, &FirstAidCenterDraggableTarget::HandleOnDragStart);
  drag->OnDragging.AddOnce(this, &FirstAidCenterDraggableTarget::HandleOnDragging);
  drag->OnDragEnd.AddOnce(this, &FirstAidCenterDraggableTarget::HandleOnDragEnd);
}

void FirstAidCenterDraggableTarget::HandleOnDragStart(QXDrag*) {
  // Set before the listeners run, and at the end of the drag cleared after them, so both events
  // reach them while the drag still counts as active.
  isDragging = true;
  OnItemDragStart(&Owner());
}
void FirstAidCenterDraggableTarget::HandleOnDragging(QXDrag*) { OnItemDragging(&Owner()); }
void FirstAidCenterDraggableTarget::HandleOnDragEnd(QXDrag*) {
  OnItemDragEnd(&Owner());
  isDragging = false;
}

// Rope

void FirstAidCenterRope::Describe(Description& d) {
  Component::Describe(d);
  d("lineRender", lineRender)("points", points);
}

void FirstAidCenterRope::Initialize() {
  if (!lineRender) return;
  lineRender->inWorld = true;
  // Gives the line one point for each rope point; LateUpdate does nothing while the two counts
  // differ.
  lineRender->points.assign(points.size(), {});
}

void FirstAidCenterRope::LateUpdate() {
  if (!lineRender || lineRender->points.size() != points.size()) return;
  // An empty entry leaves its point of the line as it was.
  for (size_t i = 0; i < points.size(); ++i)
    if (points[i]) lineRender->points[i] = points[i]->Position().XY();
}

// Heads

void FirstAidCenterRopeHead::Describe(Description& d) {
  Component::Describe(d);
  d("root", root)("topLimitPoint", topLimitPoint)("checkPoints", checkPoints)("maxDistance", maxDistance);
  d("draggableTarget", draggableTarget)("dragEffect", dragEffect);
  d("OnTouch", &FirstAidCenterRopeHead::OnTouch)("OnRelease", &FirstAidCenterRopeHead::OnRelease);
}

void FirstAidCenterRopeHead::Initialize() {
  if (draggableTarget) draggableTarget->OnItemDragging.AddOnce(this, &FirstAidCenterRopeHead::OnDragging);
  // A drag that the limits refuse before any touch then leaves the head where it is.
  targetPosition = Position();
}

void FirstAidCenterRopeHead::OnTouch(QXRaycastHit hit) {
  // While the handle is being dragged, a second finger can't take over the head.
  if (!draggableTarget || draggableTarget->IsDragging() || !hit.touch) return;
  fingerID = hit.touch->fingerId;
  targetPosition = hit.worldPosition;
  // The handle has to be under the finger before its drag is started from the same hit.
  draggableTarget->Owner().SetPosition(hit.worldPosition);
  if (draggableTarget->Drag()) draggableTarget->Drag()->ForceStartDragging(hit);
  PlayTouchSound();
  ToggleDragEffect(true);
}

void FirstAidCenterRopeHead::OnRelease(QXTouch* touch) {
  // Only the finger that took the head can release it; -1 means that no finger holds it.
  if (!touch || touch->fingerId != fingerID) return;
  fingerID = -1;
  PlayReleaseSound();
  ToggleDragEffect(false);
}

void FirstAidCenterRopeHead::OnDragging(SceneObject* targetItem) {
  TryToUpdateTargetPosition(targetItem->Position());
  // Runs even if the new target was refused, so the head keeps closing in on the last accepted
  // one.
  UpdateHeadPosition();
}

void FirstAidCenterRopeHead::UpdateHeadPosition() { Owner().SetPosition(Lerp(Position(), targetPosition, FollowPart)); }

// Keeps the old target if the new one is too far from the root, above the top limit, close to the
// start of a checkpoint segment, or on the other side of one. Limits that aren't set are skipped.
void FirstAidCenterRopeHead::TryToUpdateTargetPosition(Vec3 to) {
  if (to == targetPosition || (root && Distance(root->Position().XY(), to.XY()) > maxDistance)) return;
  if (topLimitPoint && topLimitPoint->Position().y < to.y) return;
  for (size_t i = 0; i + 1 < checkPoints.size(); ++i) {
    if (!checkPoints[i] || !checkPoints[i + 1]) continue;
    const Vec2 from = checkPoints[i]->Position().XY(), next = checkPoints[i + 1]->Position().XY();
    // The whole way from the old target to the new one is tested, because a fast finger can jump
    // over a segment within one step.
    if (Distance(from, to.XY()) <= RopeThickness || IsIntersecting(targetPosition.XY(), to.XY(), from, next)) return;
  }
  targetPosition = to;
}

bool FirstAidCenterRopeHead::IsParallel(Vec2 a, Vec2 b) { return Cross(a, b) == 0; }
bool FirstAidCenterRopeHead::IsOrthogonal(Vec2 a, Vec2 b) { return std::abs(Dot(a, b)) < 0.000001f; }
// Expects c on the line through a and b; excludes a but includes b. For a (0,0) and b (4,0), the
// point (3,0) passes, (5,0) fails on length and (-1,0) on direction.
bool FirstAidCenterRopeHead::IsBetween(Vec2 a, Vec2 b, Vec2 c) {
  return Dot(b - a, c - a) > 0 && (b - a).LengthSquared() >= (c - a).LengthSquared();
}

// Writes both lines as Dot(normal, point) = c, solves for their common point and checks that it
// lies within both segments. For (0,0)-(4,0) and (2,-1)-(2,1) the normals are (0,1) and (-1,0), c1
// is 0, c2 is -2 and the determinant is 1, which gives (2,0): they cross.
bool FirstAidCenterRopeHead::IsIntersecting(Vec2 start1, Vec2 end1, Vec2 start2, Vec2 end2) {
  const auto normal = [](Vec2 from, Vec2 to) {
    const Vec2 way = (to - from).Normalized();
    return Vec2{-way.y, way.x};
  };
  const Vec2 normal1 = normal(start1, end1), normal2 = normal(start2, end2);
  // Parallel lines have a determinant of 0, so they must leave before the division.
  if (IsParallel(normal1, normal2) || IsOrthogonal(start1 - start2, normal1)) return false;
  const float c1 = Dot(normal1, start1), c2 = Dot(normal2, start2), determinant = Cross(normal1, normal2);
  const Vec2 meeting{(normal2.y * c1 - normal1.y * c2) / determinant, (normal1.x * c2 - normal2.x * c1) / determinant};
  return IsBetween(start1, end1, meeting) && IsBetween(start2, end2, meeting);
}

// Here the rope's length is the one limit; the top limit and the checkpoints don't apply. Without
// a root, the head may go anywhere.
void FirstAidCenterBreathMachineHead::TryToUpdateTargetPosition(Vec3 to) {
  if (!root || Distance(root->Position().XY(), to.XY()) <= maxDistance) targetPosition = to;
}

void FirstAidCenterBreathMachineHead::ToggleDragEffect(bool isEnable) {
  if (dragEffect) isEnable ? dragEffect->Play() : dragEffect->Stop();
}

void FirstAidCenterBreathMachineHead::OnDragging(SceneObject* targetItem) {
  // Moves the head first, because the search below starts from the head's new position and not
  // from the finger.
  FirstAidCenterRopeHead::OnDragging(targetItem);
  std::vector<ActionArea*> areas;
  SortedRaycaster<ActionArea>::RaycastForwardUnsorted(Position().XY(), LayerMask::Of({"Area"}), areas);
  for (auto* area : areas) {
    if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area)) return TriggerAnimalFace(mouth);
    // The first mouth found ends the search, even a pet's mouth that has no parent pet.
    if (auto* mouth = dynamic_cast<ActionAreaPetMouth*>(area)) {
      if (mouth->ParentPet()) TriggerLurraFace(mouth->ParentPet());
      return;
    }
  }
}

void FirstAidCenterBreathMachineHead::TriggerAnimalFace(ActionAreaAnimalMouth* mouthArea) {
  auto* animal = mouthArea->Transform().GetAbove<Animal>();
  const auto* limbs = animal ? animal->AnimalLimpManager() : nullptr;
  // This is called in each drag step over the mouth, so the pose is checked to avoid starting the
  // fall into sleep again.
  if (limbs && limbs->CurrentPose() != AnimalPose::Sleep) animal->ToogleAnimalStandSleep(true, SleepTime);
}

void FirstAidCenterBreathMachineHead::TriggerLurraFace(ItemPet* pet) {
  if (!pet->PetVisual()->IsSleeping()) pet->ToggleSleep(true, true);
}

void FirstAidCenterBreathMachineHead::RevertLurraFace(ItemPet* pet) {
  if (pet->PetVisual()->IsSleeping()) pet->ToggleSleep(false, true);
}

void FirstAidCenterSoundMachineHead::TriggerAnimalFace(ActionAreaAnimalMouth* mouthArea) {
  mouthArea->ToggleAnimalFace(true, SmileTime);
}

void FirstAidCenterSoundMachineHead::TriggerLurraFace(ItemPet* pet) {
  // A sleeping pet isn't disturbed: it gets neither the sound nor the change of face.
  if (pet->PetVisual()->IsSleeping()) return;
  // A pet that already looks happy stays quiet, so holding the head over it doesn't repeat the
  // sound.
  if (pet->PetVisual()->GetPetFaceType() != ItemPetFaceType::Happy) pet->PlaySound();
  pet->ToggleSleep(false, false);
}

// Machines

void FirstAidCenterBreathingMachine::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("screen", screen)("dragTarget", dragTarget)("head", head)("headSvgRenderer", headSvgRenderer)("ropeRenderer", ropeRenderer);
  d("turnOnSound", turnOnSound)("runningSound", runningSound)("turnOffSound", turnOffSound)("headResetSound", headResetSound);
}

void FirstAidCenterBreathingMachine::Initialize() {
  ItemDraggable::Initialize();
  if (dragTarget) {
    dragTarget->OnItemDragStart.AddOnce(this, &FirstAidCenterBreathingMachine::OnHeadDragStart);
    dragTarget->OnItemDragEnd.AddOnce(this, &FirstAidCenterBreathingMachine::OnHeadDragEnd);
  }
  if (sortedRendererController)
    sortedRendererController->OnControllerUpdated.AddOnce(this, &FirstAidCenterBreathingMachine::KeepHeadInFront);
  // Kept in local coordinates, so the head finds its way home wherever the machine has been moved.
  if (head) headPosition = head->LocalPosition();
}

void FirstAidCenterBreathingMachine::SetDragPlane(QXPlane* dragPlane) {
  ItemDraggable::SetDragPlane(dragPlane);
  // The handle has a drag of its own, so it needs the same plane as the machine, and likewise the
  // same camera below.
  if (auto* handle = dragTarget ? dragTarget->Get<QXDrag2D>() : nullptr) handle->dragAreaController.fallbackPlane = dragPlane;
}

void FirstAidCenterBreathingMachine::SetDragCamera(Camera* camera) {
  ItemDraggable::SetDragCamera(camera);
  if (auto* handle = dragTarget ? dragTarget->Get<QXDrag2D>() : nullptr) handle->settings.raycastCamera = camera;
}

void FirstAidCenterBreathingMachine::TakeOut(bool out) {
  if (isOut == out) return;
  isOut = out;
  // Applies the machine's present sorting values again. isOut must be set by then, because
  // KeepHeadInFront reads it when the sorting controller reports an update.
  SetSortingLayerValueAndOrder(GetSortingLayerValue(), GetOrderInLayer());
}

void FirstAidCenterBreathingMachine::KeepHeadInFront() {
  if (!isOut) return;
  for (Renderer* part : {headSvgRenderer.Get(), ropeRenderer.Get()}) {
    if (!part) continue;
    // Added to the order that the part has at that moment, so head and rope keep their order
    // relative to each other.
    part->sortingOrder += InFront;
    part->sortingLayer.value = SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan);
  }
}

void FirstAidCenterBreathingMachine::Play(int& id, const std::shared_ptr<SoundInfo>& sound, SceneObject* at) {
  // Without a sound the id stays as it was; without a place, the sound plays at the machine.
  if (sound) id = ThingSounds::Play(sound->Name(), at ? *at : Owner());
}

void FirstAidCenterBreathingMachine::Stop(int& id) {
  ThingSounds::Stop(id);
  id = -1;
}

void FirstAidCenterBreathingMachine::OnHeadDragStart(SceneObject*) {
  // A head still on its way home would otherwise be pulled by the tween and the finger at once.
  moveBackTween.Kill();
  TakeOut(true);
  if (screen) screen->SetActive(true);
  // Cuts off what the last release started, so that the sounds of switching off and on don't
  // overlap.
  Stop(turnOffSoundID);
  Stop(headResetSoundID);
  Play(turnOnSoundID, turnOnSound, screen);
  Play(runningSoundID, runningSound, nullptr);
}

void FirstAidCenterBreathingMachine::OnHeadDragEnd(SceneObject*) {
  moveBackTween.Kill();
  TakeOut(false);
  if (screen) screen->SetActive(false);
  Stop(turnOnSoundID);
  Stop(runningSoundID);
  Play(turnOffSoundID, turnOffSound, screen);
  if (!head) return;
  // The time depends on the distance left, and the reset sound waits until the head has arrived.
  const float seconds = ItemTweener::GetMoveTime(head->LocalPosition().XY(), headPosition.XY());
  moveBackTween = tween::MoveLocal(head, headPosition, seconds).OnComplete([machine = Ref(this)] {
    if (machine) machine->Play(machine->headResetSoundID, machine->headResetSound, machine->head);
  });
}

void FirstAidCenterBreathingMachine::Reset() {
  ItemDraggable::Reset();
  // Killed before the head is put back at once, or the tween would go on moving it.
  moveBackTween.Kill();
  TakeOut(false);
  if (head) head->SetLocalPosition(headPosition);
  if (screen) screen->SetActive(false);
  for (int* id : {&turnOnSoundID, &runningSoundID, &turnOffSoundID, &headResetSoundID}) Stop(*id);
}

void FirstAidCenterBreathingMachine::OnDestroy() {
  ItemDraggable::OnDestroy();
  moveBackTween.Kill();
}

}  // namespace QX::Vesk::Lurra
