/*
 * Decides whether a finger on a friend in the dock scrolls the row or pulls the friend out.
 * Touches are passed on to the dock until the finger has risen far and steeply enough; then the
 * dock is told that the finger is gone, and the friend's own drag takes over. The switch between
 * the two is the drag's `autoStartStop`, which stays off while the dock has the finger. When the
 * drag starts, the component destroys itself, and OnDestroy() undoes what Initialize() set up.
 */
#include "game/core/world/AnimalDockable.h"

#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"
#include "game/core/world/AnimalLimpManager.h"

namespace QX::Vesk::Core {
namespace {

// A friend leaves the dock when dragged up by the screen's height divided by this.
constexpr float DragLeavePart = 17;
// If friends stand close together, a finger must move at least this steeply (height by width) to pull one out. A thumb that scrolls
// the row rises a little, too.
constexpr float Steepness = 0.25f;

}  // namespace

QXRaycastReceiver* AnimalDockable::Receiver() const {
  auto* drag = animal ? animal->Drag() : nullptr;
  return drag && !drag->settings.raycastReceivers.empty() ? drag->settings.raycastReceivers.front().Get() : nullptr;
}

void AnimalDockable::Initialize(AnimalDock* dock) {
  animalDock = dock;
  animal = Get<Animal>();
  isDestroy = false;
  // A hidden friend, or one without a drag, gets no listeners and can't be pulled out.
  if (!animal || animal->IsHidden || !animal->Drag()) return;
  animal->Drag()->settings.autoStartStop = false;
  animal->Drag()->OnDragStart.AddOnce(this, &AnimalDockable::OnDragStart);
  if (auto* receiver = Receiver()) receiver->OnTouch.AddOnce(this, &AnimalDockable::OnTouch);
}

void AnimalDockable::OnDestroy() {
  scaleSequence.Kill();
  if (!animal || animal->IsHidden) return;
  if (auto* receiver = Receiver()) receiver->OnTouch.Remove(this, &AnimalDockable::OnTouch);
  QXInput::Instance().OnTouching.Remove(this, &AnimalDockable::OnTouching);
  QXInput::Instance().OnTouchUp.Remove(this, &AnimalDockable::OnTouchUp);
  // The normal pose unlocks the limbs; the angle has no meaning for it.
  if (auto* limbs = animal->AnimalLimpManager()) limbs->SetPose(AnimalPose::Normal, -1);
  if (!animal->Drag()) return;
  animal->Drag()->OnDragStart.Remove(this, &AnimalDockable::OnDragStart);
  animal->Drag()->settings.autoStartStop = true;
}

void AnimalDockable::OnTouch(QXRaycastHit hit) {
  // Further fingers on the same friend are ignored until the first one is lifted.
  if (isTouch || fingerID != -1) return;
  animal->Drag()->settings.autoStartStop = false;
  isDestroy = false;
  isTouch = true;
  fingerID = hit.touch->fingerId;
  touchPosition = hit.touch->touchPosition;
  // On a screen 1020 pixels high, the finger must rise by more than 1020 / 17 = 60 pixels.
  dragLeaveDistance = static_cast<float>(Screen::Height()) / DragLeavePart;
  QXInput::Instance().OnTouching.AddOnce(this, &AnimalDockable::OnTouching);
  QXInput::Instance().OnTouchUp.AddOnce(this, &AnimalDockable::OnTouchUp);
  if (animalDock) animalDock->OnTouch(hit);
  scaleSequence.Kill();
  scaleSequence = ItemTweener::ScaleUpItemDraggable(animal);
}

void AnimalDockable::OnTouching(QXTouch* touch) {
  if (!isTouch || touch->fingerId != fingerID) return;
  if (animalDock) animalDock->OnTouching(touch);
  const Vec2 way = touch->touchPosition - touchPosition;
  // With a limit of 60 pixels in a crowded dock, a way of (300, 70) still scrolls, as 70 is less
  // than 300 * 0.25 = 75; (200, 70) pulls the friend out.
  if (way.y <= dragLeaveDistance || (animalDock && animalDock->DockArea()->IsCrowded() && way.y < std::abs(way.x) * Steepness)) return;
  // Ends the dock's scrolling, so that the row no longer follows the finger. The dock ignores
  // later calls for this touch.
  if (animalDock) animalDock->OnTouchUp(touch);
  animal->Drag()->settings.autoStartStop = true;  // from now on, the friend is dragged like any other thing
}

void AnimalDockable::OnTouchUp(QXTouch* touch) {
  if (!isTouch || touch->fingerId != fingerID) return;
  OnTouchFinished();
  if (animalDock) animalDock->OnTouchUp(touch);
}

void AnimalDockable::OnTouchFinished() {
  // Only a friend who was touched has been scaled up, so a repeated call doesn't scale him down
  // again.
  const bool wasTouched = std::exchange(isTouch, false);
  fingerID = -1;
  QXInput::Instance().OnTouching.Remove(this, &AnimalDockable::OnTouching);
  QXInput::Instance().OnTouchUp.Remove(this, &AnimalDockable::OnTouchUp);
  if (!wasTouched) return;
  scaleSequence.Kill();
  scaleSequence = ItemTweener::ScaleDownItemDraggable(animal);
}

void AnimalDockable::OnDragStart(QXDrag*) {
  if (std::exchange(isDestroy, true)) return;
  DestroyNow(this);
}

}  // namespace QX::Vesk::Core
