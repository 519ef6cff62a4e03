/*
 * Turns touches on the dinosaur's controls into calls of the callback given to Setup. An accepted
 * touch sets `touching`, starts the control's own animation and then calls the callback. Further
 * touches are dropped until the flag is cleared, by a timer for the body and the button and by the
 * end of the clip for the stick.
 */
#include "game/content/Quorra/ToyStore/ToyStoreDinosaurController.h"

#include "engine/drawing/Animation.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float TouchTime = 0.1f;

}  // namespace

void ToyStoreDinosaurController::Describe(Description& d) { Component::Describe(d); }
void ToyStoreDinosaurBody::Describe(Description& d) { ToyStoreDinosaurController::Describe(d); }

void ToyStoreDinosaurController::Setup(std::function<void()> onTouchCallback) {
  OnTouchDelegate = std::move(onTouchCallback);
  Get<QXRaycastReceiver>()->OnTouchAndRelease.AddOnce(this, &ToyStoreDinosaurController::HandleOnTouch);
  DoInitialize();
}

void ToyStoreDinosaurController::HandleOnTouch(QXRaycastHit) {
  if (touching) return;
  touching = true;
  OnTouchAnimation();
  // The control reacts even while the dinosaur is busy, since the callback decides whether an
  // activity starts.
  if (OnTouchDelegate) OnTouchDelegate();
}

void ToyStoreDinosaurBody::OnTouchAnimation() {
  InvokeExtensions::Invoke(this, [this] { OnTouchAnimationFinish(); }, TouchTime);
}

void ToyStoreDinosaurButton::Describe(Description& d) {
  ToyStoreDinosaurController::Describe(d);
  d("onSVG", onSVG)("offSVG", offSVG);
}

void ToyStoreDinosaurButton::Show(bool lit) {
  onSVG->SetEnabled(lit);
  offSVG->SetEnabled(!lit);
}

void ToyStoreDinosaurButton::OnTouchAnimation() {
  PlaceSounds::Play("ToyStore_Button", Owner());
  Show(true);
  InvokeExtensions::Invoke(this, [this] { Reset(); }, TouchTime);
}

void ToyStoreDinosaurButton::Reset() {
  Show(false);
  touching = false;
}

void ToyStoreDinosaurStick::Describe(Description& d) {
  ToyStoreDinosaurController::Describe(d);
  // Registered by name so that the clip can call it. Without that call `touching` stays true and
  // the lever takes no more touches.
  d("OnAnimationFinish", &ToyStoreDinosaurStick::OnAnimationFinish);
}

void ToyStoreDinosaurStick::DoInitialize() { stickAnimation = Get<ClipPlayer>(); }

void ToyStoreDinosaurStick::OnTouchAnimation() {
  if (!stickAnimation->IsPlaying()) stickAnimation->Play();
  PlaceSounds::Play("ToyStore_Lever", Owner());
}

}  // namespace QX::Vesk::Quorra
