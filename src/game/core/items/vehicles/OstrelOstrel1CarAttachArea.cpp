/*
 * Seats riders, throws out the previous one, and keeps the vehicle's draggable colliders,
 * particles, sound and shaking in step with that. A newcomer passes CanItemTriggerArea, then
 * OnActionTriggered, and OnItemPositioned starts the motor; `isFallingDown` bars others in
 * between. A rider who is thrown out stays in `listAnimal` until OnSwapAnimalMoveComplete has
 * found them another place. OnActionInterrupted stops the motor only when nobody is left on the
 * seat.
 */
#include "game/core/items/vehicles/OstrelOstrel1CarAttachArea.h"

#include <algorithm>

#include "common/drag/QXDrag.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {
namespace {

// Times are in seconds. The flight and the return to normal size share PushOutTime, so both end
// together.
constexpr float PushOutTime = 0.5f, PushOutHeight = 2;
constexpr float SoundDelay = 0.1f, WobbleTime = 0.1f;
constexpr Vec3 Wobbled{1.01f, 0.98f, 0};

}  // namespace

void OstrelOstrel1CarAttachArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("attachPointChild", attachPointChild)("attachPointAdult", attachPointAdult)("edgeCollider2d", edgeCollider2d);
  d("dragColliders", dragColliders)("particlePlayer", particlePlayer)("drag", drag)("playShakeAnimation", playShakeAnimation);
}

void OstrelOstrel1CarAttachArea::Initialize() {
  ActionAreaAttachSlot::Initialize();
  listAnimal.clear();
  isFallingDown = false;
  SetCarDrag(false);
  if (particlePlayer) particlePlayer->Stop();
  // Before each save, riders who were thrown out must have landed.
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &OstrelOstrel1CarAttachArea::OnScenePrepareSave);
}

bool OstrelOstrel1CarAttachArea::IsLeaving(const ItemDraggable* item) const {
  return std::ranges::any_of(listAnimal, [&](auto& rider) { return rider && rider.Get() == item; });
}

bool OstrelOstrel1CarAttachArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // A taken seat is no obstacle, as IsSlotTaken returns false. Only a rider on the way in or the
  // one being thrown out is refused here, before the base class decides.
  return !isFallingDown && !IsLeaving(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void OstrelOstrel1CarAttachArea::OnActionTriggered(ItemDraggable* item) {
  const auto held = PossessedObjects();
  auto* rider = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  // The old rider must go before the base class handles the new one.
  if (rider && rider != item && !IsLeaving(rider)) PushOut(rider);
  // The newcomer stays inactive during the move, until OnItemPositioned activates them again.
  item->ToggleObject(ObjectState::InActive, true);
  isFallingDown = true;
  ActionAreaAttachSlot::OnActionTriggered(item);
}

void OstrelOstrel1CarAttachArea::PushOut(ItemDraggable* rider) {
  rider->ToggleObject(ObjectState::InActive, true);
  SceneObject& body = rider->Owner();
  body.SetParent(nullptr);
  auto* animal = rider->AsAnimal();
  if (!animal) return;
  // Must come before the new tween is stored, as OnSwapAnimalMoveComplete clears `swapTween`.
  swapTween.Kill(true);  // ends the flight of the previous rider
  listAnimal.push_back(animal);
  if (auto* limbs = animal->AnimalLimpManager()) {
    limbs->SetPose(AnimalPose::Normal);
    limbs->RotateToNormal();
  }
  const Vec3 from = body.Position();
  // Without an edge line, the rider's path ends where it began.
  const Vec3 to = edgeCollider2d ? Vec3(OstrelUtils::GetRandomPointFromEdgeCollider2d(*edgeCollider2d)) : from;
  tween::Scale(&body, 1, PushOutTime);  // back to normal size: the rider of a flying plane is drawn smaller
  const auto arc = OstrelUtils::Get3PointPathFrom2Point(from, to, PushOutHeight);
  swapTween = tween::Path(&body, {arc.begin(), arc.end()}, PushOutTime, tween::PathKind::Curved)
                  .SetEase(Ease::Linear)
                  .OnComplete([seat = Ref(this), animal = Ref(animal)] { if (seat && animal) seat->OnSwapAnimalMoveComplete(animal); });
}

void OstrelOstrel1CarAttachArea::OnSwapAnimalMoveComplete(Animal* animal) {
  InterruptAction(animal);
  // The rider is still in `listAnimal` here, so IsLeaving keeps this seat from taking them back.
  // Other seats of this class are ruled out by the ignored kind.
  animal->TryToAttach({&OstrelOstrel1CarAttachArea::Info()});
  std::erase_if(listAnimal, [=](auto& rider) { return !rider || rider == animal; });
  animal->ToggleObject(ObjectState::Active, true);
  swapTween = {};
}

SceneObject* OstrelOstrel1CarAttachArea::GetSlotAttachPoint(ItemDraggable* item) {
  // Only child animals use the child's point. Adults and things that aren't animals share the
  // other one, and the seat itself serves if the point isn't set.
  SceneObject* point = item->AsAnimal() && item->IsChildAnimal() ? attachPointChild : attachPointAdult;
  return point ? point : &Transform();
}

void OstrelOstrel1CarAttachArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  isFallingDown = false;
  item->ToggleObject(ObjectState::Active, true);
  SetCarDrag(true);
  StartMotor();
}

void OstrelOstrel1CarAttachArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // After a swap the new rider may already be here when the old one is released. The motor must
  // then go on.
  if (!PossessedObjects().empty()) return;
  SetCarDrag(false);
  StopMotor();
  isFallingDown = false;
}

void OstrelOstrel1CarAttachArea::StartMotor() {
  if (particlePlayer) particlePlayer->Play();
  if (!playShakeAnimation) return;
  // Drops a start that is still waiting, so that two quick calls don't leave two of them pending.
  InvokeHelper::CancelInvoke(soundStart);
  soundStart = InvokeExtensions::Invoke(this, [this] { PlaySound(); }, SoundDelay);
  Wobble(true);
}

void OstrelOstrel1CarAttachArea::StopMotor() {
  if (particlePlayer) particlePlayer->Stop();
  TryStopSound();
  if (playShakeAnimation) Wobble(false);
}

void OstrelOstrel1CarAttachArea::Wobble(bool on) {
  SceneObject* body = Parent();
  if (!body) return;
  // The old tween must end and the scale return to 1 first, or each new wobble would start from a
  // size in mid-swing. The new one then swings without end between 1 and 1.01 in width and 1 and
  // 0.98 in height.
  tween::Kill(body);
  body->SetLocalScale({1, 1, 1});
  if (on) tween::Scale(body, Wobbled, WobbleTime).SetEase(Ease::Linear).SetLoops(-1, LoopKind::Yoyo);
}

void OstrelOstrel1CarAttachArea::PlaySound() {
  // Tests whether an ID is present, not its value, so an ID of 0 also counts as a playing sound.
  if (soundID || !LocalSceneManager::Find()) return;
  soundID = PlaceSounds::Play("Car", Transform());
}

void OstrelOstrel1CarAttachArea::TryStopSound() {
  // A sound that is still waiting for its delay must be cancelled, too, or it would start after
  // the motor has stopped.
  InvokeHelper::CancelInvoke(soundStart);
  if (soundID) PlaceSounds::Stop(*soundID);
  soundID.reset();
}

void OstrelOstrel1CarAttachArea::SetCarDrag(bool enable) {
  for (auto& collider : dragColliders)
    if (collider) collider->SetEnabled(enable);
  // Disabling the colliders is not relied on to end a drag that is already under way.
  if (!enable && drag) drag->ForceStopDragging();
}

void OstrelOstrel1CarAttachArea::OnScenePrepareSave() { swapTween.Complete(); }

void OstrelOstrel1CarAttachArea::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  // These tweens move other objects than the seat, and the parent's wobble has no end of its own,
  // so they are stopped here.
  for (auto& rider : listAnimal)
    if (rider) tween::Kill(&rider->Owner());
  if (Parent()) tween::Kill(Parent());
}

}  // namespace QX::Vesk::Core
