/*
 * Keeps a folding seat's colliders, animation and sound in step with whether somebody sits on it.
 * The first check, taps and the seat's slot all go through SetClose, which starts an animation;
 * isBusy then holds back taps until it completes. The slot unfolds the seat when a friend arrives,
 * hides the tap inputs while he sits, and shows the matching one when he leaves.
 */
#include "game/content/Quorra/Cinema/CinemaSeats.h"

#include "engine/physics/Collider2D.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float CheckDelay = 0.1f, InputPause = 0.5f;

void Show(SceneObject* object, bool on) {
  if (object) object->SetActive(on);
}

}  // namespace

void CinemaToggleSeats::Describe(Description& d) {
  Component::Describe(d);
  d("isClose", isClose)("openCollider", openCollider)("closedCollider", closedCollider)("openAnimation", openAnimation);
  d("closedAnimation", closedAnimation)("areaToDisable", areaToDisable)("Toggle", &CinemaToggleSeats::Toggle);
}

void CinemaToggleSeats::Initialize() { CallLater(&CinemaToggleSeats::CheckSeatContent, CheckDelay); }

// Overrides whatever isClose held before. A seat without areaToDisable counts as empty.
void CinemaToggleSeats::CheckSeatContent() { SetClose(!areaToDisable || areaToDisable->PossessedObjects().empty()); }

void CinemaToggleSeats::SetClose(bool close) {
  isClose = close;
  Show(openCollider, close);
  Show(closedCollider, !close);
  OstrelSVGAnimator* shown = close ? openAnimation : closedAnimation;
  OstrelSVGAnimator* hidden = close ? closedAnimation : openAnimation;
  if (hidden) hidden->Owner().SetActive(false);
  // Without an animation, OnDoorAnimationComplete wouldn't run for this change, so the seat
  // mustn't count as busy, or Toggle would go on refusing taps.
  isBusy = shown;
  if (shown) {
    shown->Owner().SetActive(true);
    shown->progress = 0;
    shown->OnComplete.AddOnce(this, &CinemaToggleSeats::OnDoorAnimationComplete);
    shown->Play();
  }
  PlaceSounds::Play(close ? openSound : closeSound, Owner());
}

void CinemaToggleSeats::OnDoorAnimationComplete(OstrelSVGAnimator* animator) {
  animator->OnComplete.Remove(this, &CinemaToggleSeats::OnDoorAnimationComplete);
  isBusy = false;
}

void CinemaToggleSeats::Toggle() {
  if (isBusy || (areaToDisable && !areaToDisable->PossessedObjects().empty())) return;
  SetClose(!isClose);
}

void CinemaSeatArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("doorLogic", doorLogic)("inputOpened", inputOpened)("inputClosed", inputClosed)("inputOpenCollider", inputOpenCollider);
}

void CinemaSeatArea::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  // Calls SetClose and not Toggle, which refuses while the seat is taken or an animation runs.
  if (doorLogic && doorLogic->isClosed()) doorLogic->SetClose(false);
  Show(inputOpened, false);
  Show(inputClosed, false);
  StartRoutine(PauseInput());
}

void CinemaSeatArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  if (!doorLogic) return;
  Show(inputOpened, doorLogic->isClosed());
  Show(inputClosed, !doorLogic->isClosed());
}

Routine CinemaSeatArea::PauseInput() {
  if (!inputOpenCollider) co_return;
  inputOpenCollider->SetEnabled(false);
  co_await Seconds(InputPause);
  // The collider may be gone after the pause, so the reference is checked again.
  if (inputOpenCollider) inputOpenCollider->SetEnabled(true);
}

}  // namespace QX::Vesk::Quorra
