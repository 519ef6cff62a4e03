/*
 * Animates a door between a sleeping, shut state and an open one. ToggleDoorVisual blocks
 * interaction and starts OpenDoor or CloseDoor, which both move the mouth through MoveMouth. The
 * callback at the end of that movement switches pictures or idle clips and allows interaction
 * again. Meanwhile, Update repeats a blink or a wag of the tail on a timer.
 */
#include "game/content/Quorra/Floor4/Floor4BigDinosaurDoorAnimation.h"

#include "engine/time/Time.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float OpeningFPS = 33, ClosingFPS = 24;

}  // namespace

void Floor4BigDinosaurDoorAnimation::Describe(Description& d) {
  SceneDoorBase::Describe(d);
  d("openDoor", openDoor)("blinkEyes", blinkEyes)("destroyBubble", destroyBubble)("wagTail", wagTail);
  d("bodyIdle", bodyIdle)("bubbleIdle", bubbleIdle)("headIdle", headIdle)("openEffect", openEffect);
  d("tailAnimationIntervalTime", tailAnimationIntervalTime)("blinkAnimationIntervalTime", blinkAnimationIntervalTime);
}

void Floor4BigDinosaurDoorAnimation::Initialize() {
  openDoorSVG = openDoor->SvgRender();
  blinkEyesSVG = blinkEyes->SvgRender();
  bubbleSVG = destroyBubble->SvgRender();
  SceneDoorBase::Initialize();
}

void Floor4BigDinosaurDoorAnimation::Update() {
  addTime += Time::Delta();
  if (addTime <= (isOpen ? blinkAnimationIntervalTime : tailAnimationIntervalTime)) return;
  (isOpen ? blinkEyes : wagTail)->Restart();
  addTime = 0;
}

void Floor4BigDinosaurDoorAnimation::ToggleDoorVisual(bool on) {
  canInteract = false;
  if (on) OpenDoor();
  else CloseDoor();
}

void Floor4BigDinosaurDoorAnimation::MoveMouth(bool open, float fps) {
  // Without this, callbacks of earlier movements would pile up, and the end of a closing would run
  // OnCompleteOpen as well.
  openDoor->OnComplete.Clear();
  openDoor->OnComplete.Add(this, open ? &Floor4BigDinosaurDoorAnimation::OnCompleteOpen : &Floor4BigDinosaurDoorAnimation::OnCompleteClose);
  openDoor->useStandardFPS = false;
  openDoor->direction = open;
  openDoor->SetFramePerSecond(fps);
  openDoor->Restart();
}

void Floor4BigDinosaurDoorAnimation::OpenDoor() {
  for (auto& idle : {bodyIdle, bubbleIdle, headIdle}) idle->Stop();
  wagTail->Stop();
  destroyBubble->OnComplete.AddOnce(this, &Floor4BigDinosaurDoorAnimation::OnBubbleGone);
  destroyBubble->Restart();
  MoveMouth(true, OpeningFPS);
  // Time counted towards a wag must not bring the first blink forward.
  addTime = 0;
}

void Floor4BigDinosaurDoorAnimation::OnBubbleGone(OstrelSVGAnimator*) { bubbleSVG->SetEnabled(false); }

void Floor4BigDinosaurDoorAnimation::OnCompleteOpen(OstrelSVGAnimator*) {
  openDoorSVG->SetEnabled(false);
  blinkEyesSVG->SetEnabled(true);
  blinkEyes->Restart();
  openEffect->Play();
  canInteract = true;
}

void Floor4BigDinosaurDoorAnimation::CloseDoor() {
  // OnCompleteOpen hid the mouth's picture, so it must be shown again before MoveMouth plays the
  // closing.
  openDoorSVG->SetEnabled(true);
  blinkEyesSVG->SetEnabled(false);
  blinkEyes->Stop();
  MoveMouth(false, ClosingFPS);
  openEffect->Play();
}

void Floor4BigDinosaurDoorAnimation::OnCompleteClose(OstrelSVGAnimator*) {
  for (auto& idle : {bodyIdle, bubbleIdle, headIdle}) idle->Play();
  bubbleSVG->SetEnabled(true);
  // Rewinds the bubble that OpenDoor burst, so that it is whole again while the dinosaur sleeps.
  destroyBubble->Stop();
  destroyBubble->ResetFrame();
  canInteract = true;
}

}  // namespace QX::Vesk::Quorra
