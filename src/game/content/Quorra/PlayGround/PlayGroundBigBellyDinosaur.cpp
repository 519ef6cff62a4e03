/*
 * Animates the big dinosaur in two independent parts. The belly switches between three drawings:
 * the events of its area choose the state, and Update makes the drawings follow it. The head
 * answers a touch with a chain of steps: it moves up, lets leaves fall, waits and comes down,
 * while its own Update stretches the neck towards the current goal. A new touch starts that chain
 * again from the beginning.
 */
#include "game/content/Quorra/PlayGround/PlayGroundBigBellyDinosaur.h"

#include <cmath>

#include "engine/time/Time.h"
#include "game/content/Quorra/PlayGround/PlayGroundDinosaurAnimation.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

// Seconds from the end of the upward movement until the head is lowered.
constexpr float RaisedTime = 2;
// The neck's speed in units per second is this many times the remaining way, so it slows down at the end.
constexpr float StretchSpeed = 7;

}  // namespace

void PlayGroundDinosaurLadder::Describe(Description& d) { SaveableObjectStatic::Describe(d); }

void PlayGroundBigBellyDinosaur::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("normalAnimation", normalAnimation)("idleAnimation", idleAnimation)("jumpAnition", jumpAnition);
  d("dinosaurArea", dinosaurArea);
}

void PlayGroundBigBellyDinosaur::Initialize() {
  SaveableObjectStatic::Initialize();
  currentAnimationState = AnimationStateEnum::Normal;
  dinosaurArea->OnItemInPosition.AddOnce(this, &PlayGroundBigBellyDinosaur::OnItemInPosition);
  dinosaurArea->OnItemDetached.AddOnce(this, &PlayGroundBigBellyDinosaur::OnItemDetached);
  idleAnimation->DisableSVG();
  jumpAnition->DisableSVG();
}

void PlayGroundBigBellyDinosaur::OnItemInPosition(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {
  // Only the state changes here. The next Update swaps the drawings.
  currentAnimationState = AnimationStateEnum::Jump;
}

void PlayGroundBigBellyDinosaur::OnItemDetached(ActionAreaAttach* area, ItemDraggable* /*item*/) {
  // The dinosaur goes on bouncing until the last guest has left.
  if (!area->PossessedObjects().empty()) return;
  currentAnimationState = AnimationStateEnum::Normal;
  jumpAnition->DisableSVG();
  normalAnimation->EnableSVG();
}

void PlayGroundBigBellyDinosaur::Update() {
  switch (currentAnimationState) {
    case AnimationStateEnum::Normal:
      // The time only runs in this state and isn't reset by a jump. If guests arrive after 3
      // seconds, the next movement comes 2 seconds after the belly is empty again.
      addTime += Time::Delta();
      if (addTime >= intervalTime) {
        addTime = 0;
        normalAnimation->PlayAnimation();
      }
      // Normal and Idle only record which of the two drawings is in view; the switch between them
      // isn't made here.
      if (idleAnimation->IsShowTheAnimation()) currentAnimationState = AnimationStateEnum::Idle;
      break;
    case AnimationStateEnum::Idle:
      if (normalAnimation->IsShowTheAnimation()) currentAnimationState = AnimationStateEnum::Normal;
      break;
    case AnimationStateEnum::Jump:
      // Makes the swap happen once, not in each step of a long jump.
      if (jumpAnition->IsShowTheAnimation()) break;
      idleAnimation->DisableSVG();
      normalAnimation->DisableSVG();
      jumpAnition->EnableSVG();
      break;
  }
}

// The dinosaur's head

void PlayGroundBigDinosaurHead::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("headMoveUp", headMoveUp)("headMoveDown", headMoveDown)("leafEffect", leafEffect)("neck", neck)("reach", reach);
}

void PlayGroundBigDinosaurHead::Initialize() {
  ObjectInitializer::Initialize();
  // Update takes a null `tapReceiver` as the sign that this method hasn't run yet.
  tapReceiver = Get<QXRaycastReceiver>();
  tapReceiver->OnTouchAndRelease.AddOnce(this, &PlayGroundBigDinosaurHead::OnTouch);
  if (neck) neckAtRest = neck->LocalPosition();
}

void PlayGroundBigDinosaurHead::OnTouch(QXRaycastHit /*hit*/) {
  lowering.Stop();  // stops the timer of an earlier touch, which would lower the head
  raised = true;
  headMoveDown->Stop();
  headMoveUp->Restart();
  headMoveUp->OnComplete.AddOnce(this, &PlayGroundBigDinosaurHead::OnCompleteHeadMoveUp);
}

void PlayGroundBigDinosaurHead::OnCompleteHeadMoveUp(OstrelSVGAnimator* /*animator*/) {
  // OnTouch adds the handler again for the next movement.
  headMoveUp->OnComplete.Remove(this, &PlayGroundBigDinosaurHead::OnCompleteHeadMoveUp);
  leafEffect->Play(0);
  lowering = InvokeExtensions::Invoke(this, [this] { Lower(); }, RaisedTime);
}

void PlayGroundBigDinosaurHead::Lower() {
  raised = false;
  headMoveDown->Restart();
  leafEffect->Stop();
}

void PlayGroundBigDinosaurHead::Update() {
  if (!neck || !tapReceiver) return;  // Initialize, which stores `neckAtRest`, is only called when the place has been loaded
  // Covers a share of the remaining way that depends on the time passed, so the frame rate doesn't
  // matter. In a step of 0.1 seconds, the share is 1 - exp(-0.7), about 0.5: `stretched` goes from
  // 0 to 0.5, then to 0.75, and doesn't overshoot. A change of `raised` halfway simply turns the
  // movement round.
  stretched += ((raised ? 1 : 0) - stretched) * (1 - std::exp(-StretchSpeed * Time::Delta()));
  neck->SetLocalPosition(neckAtRest + reach * stretched);
}

}  // namespace QX::Vesk::Quorra
