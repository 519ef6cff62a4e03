/*
 * Opens and closes a door by playing its animations, backwards to open and forwards to close, or
 * by jumping to the end. `isOpen` changes at the end of opening but at the start of closing, so a
 * moving door doesn't count as open. Taps are ignored while `animating` is set. The colliders of
 * the old state go off first, and those of the new state come on when the movement is over.
 */
#include "game/content/Quorra/ToyStore/ToyStoreDoor.h"

#include "engine/physics/Collider2D.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Closed = 1;  // seconds from the start of the doors' animations until the doors are closed

void ToggleColliders(QXRaycastReceiver* receiver, bool on) {
  if (receiver) for (auto* collider : receiver->Owner().GetAll<Collider2D>()) collider->SetEnabled(on);
}

}  // namespace

void ToyStoreDoor::Describe(Description& d) {
  Component::Describe(d);
  d("openCollider", openCollider)("closedCollider", closedCollider)("doors", doors)("openSound", openSound)("closeSound", closeSound);
  d("isOpen", isOpen);
}

void ToyStoreDoor::Initialize(Toggled callback) {
  ToggleDelegatee = std::move(callback);
  for (QXRaycastReceiver* receiver : {openCollider.Get(), closedCollider.Get()})
    if (receiver) receiver->OnTouchAndRelease.AddOnce(this, &ToyStoreDoor::HandleOnTouch);
}

void ToyStoreDoor::ToggleCurtain() {
  if (animating) return;
  isOpen ? CloseWithAnimation() : OpenWithAnimation();
}

void ToyStoreDoor::PlayDoors(bool closing) {
  for (OstrelSVGAnimator* door : doors) {
    // Progress 0 is open and 1 is closed. Closing starts at 0 with `direction` set, opening starts
    // at 1 with it cleared.
    door->progress = closing ? 0 : Closed;
    door->direction = closing;
    door->Play();
  }
  PlaceSounds::Play(closing ? closeSound : openSound, Owner());
}

void ToyStoreDoor::ShowDoors(float progress) {
  for (OstrelSVGAnimator* door : doors) {
    door->progress = progress;
    door->UpdateMesh();
  }
}

void ToyStoreDoor::OpenWithAnimation() {
  animating = true;
  ToggleColliders(closedCollider, false);
  // Only the first door reports the end, so the list needs at least one: `at` throws if it is
  // empty. The handler is in place before the doors start and removes itself when called.
  doors.at(0)->OnComplete.AddOnce(this, &ToyStoreDoor::OnOpenFinish);
  PlayDoors(false);
}

void ToyStoreDoor::OnOpenFinish(OstrelSVGAnimator* animator) {
  if (animator) animator->OnComplete.Remove(this, &ToyStoreDoor::OnOpenFinish);
  ToggleColliders(openCollider, true);
  isOpen = true;
  if (ToggleDelegatee) ToggleDelegatee(true);
  animating = false;
}

void ToyStoreDoor::OpenImmediately() {
  ToggleColliders(closedCollider, false);
  ShowDoors(0);
  // Null means that no animation ran and there is no handler to remove.
  OnOpenFinish(nullptr);
}

void ToyStoreDoor::CloseWithAnimation() {
  isOpen = false;
  animating = true;
  ToggleColliders(openCollider, false);
  if (ToggleDelegatee) ToggleDelegatee(false);
  doors.at(0)->OnComplete.AddOnce(this, &ToyStoreDoor::OnCloseFinsih);
  PlayDoors(true);
}

void ToyStoreDoor::OnCloseFinsih(OstrelSVGAnimator* animator) {
  if (animator) animator->OnComplete.Remove(this, &ToyStoreDoor::OnCloseFinsih);
  ToggleColliders(closedCollider, true);
  OnDoorClosed();
  animating = false;
}

void ToyStoreDoor::CloseImmediately() {
  isOpen = false;
  ToggleColliders(openCollider, false);
  if (ToggleDelegatee) ToggleDelegatee(false);
  ShowDoors(Closed);
  OnCloseFinsih(nullptr);
}

}  // namespace QX::Vesk::Quorra
