/*
 * Turns taps and mostly vertical pulls on the dock's button into OnButtonTouch, and lets friends
 * in through the same spot. The button's resting scale is `size`, fitted to the view, times
 * `growth`, which Update() moves towards a target. A friend hovering over the closed dock's door
 * leads to KeepLarge(), which sets a deadline that Update() compares with the clock. The hint and
 * the swallowing animation share one tween handle, so the running tween is stopped before another
 * takes over the scale.
 */
#include "game/core/world/AnimalDockButton.h"

#include <algorithm>
#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/Seen.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"

namespace QX::Vesk::Core {
namespace {

constexpr float HintHeight = 1.04f, HintTime = 2;
constexpr float Widest = 0.3f;      // largest width of the button, as a share of the view's width
// While a friend is held over the button, it grows to InvitingSize times its size.
constexpr float InvitingSize = 1.2f, GrowthRate = 10;
constexpr double StaysLargeFor = 0.1;  // seconds from the last call of KeepLarge until the button shrinks
// Swallowing waits 0.225 seconds, squashes the button for 0.15 and lets it spring back for 0.45,
// so it takes 0.825 seconds in all.
constexpr float SwallowTime = 0.45f;

}  // namespace

void AnimalDockButton::Describe(Description& d) {
  Component::Describe(d);
  d("svgRender", svgRender)("svgOpen", svgOpen)("svgClose", svgClose)("scaleCurve", scaleCurve)("OnTouch", &AnimalDockButton::OnTouch);
}

void AnimalDockButton::Initialize() {
  if (!svgRender) svgRender = Get<PictureRenderer>();
  if (auto* receiver = Get<QXRaycastReceiver>()) {
    receiver->OnTouchAndRelease.AddOnce(this, &AnimalDockButton::OnTouch);
    receiver->OnTouch.AddOnce(this, &AnimalDockButton::OnFinger);
  }
  // Fit() measures the renderer's bounds, so the picture must be set first.
  SwitchSvg(false);
  Fit();
}

void AnimalDockButton::Fit() {
  const auto* camera = Camera::Main();
  if (!camera || !svgRender || camera->Aspect() == fittedAspect) return;
  fittedAspect = camera->Aspect();
  // Dividing by the local scale gives the width at scale 1, whatever growth is applied now. A
  // picture 4 units wide in a view of 10 gets 0.3 * 10 / 4 = 0.75; in a view of 20, the result 1.5
  // is cut to 1.
  size = std::min(1.0f, Widest * camera->View().width / (svgRender->WorldBounds().Size().x / Owner().LocalScale().x));
  StopScale();
  ResetScaleTween();
}

void AnimalDockButton::Update() {
  Fit();
  const float wanted = Time::Now() < largeUntil ? InvitingSize : 1;
  // While the growth is at rest, the tweens own the scale; StopScale() below would end them.
  if (growth == wanted) return;
  growth = Lerp(growth, wanted, Clamp01(GrowthRate * Time::Delta()));
  // Lerp only approaches the target, so the last bit is skipped. The exact comparisons with
  // `wanted` and 1 rely on this.
  if (std::abs(growth - wanted) < 0.01f) growth = wanted;
  StopScale();
  if (growth == 1) ResetScaleTween();
}

void AnimalDockButton::OnDestroy() {
  KillScaleTween();
  ForgetFinger();
}

void AnimalDockButton::SwitchSvg(bool isOpen) {
  if (svgRender) svgRender->picture = isOpen ? svgClose : svgOpen;
}

// Pulling the button

void AnimalDockButton::OnFinger(QXRaycastHit hit) {
  if (finger) return;
  finger = hit.touch->fingerId;
  QXInput::Instance().OnTouching.AddOnce(this, &AnimalDockButton::OnPulled);
  QXInput::Instance().OnTouchUp.AddOnce(this, &AnimalDockButton::OnLetGo);
}

void AnimalDockButton::OnPulled(QXTouch* touch) {
  if (touch->fingerId != finger || touch->HasStayed()) return;
  // The finger is forgotten before the direction is judged, so that one pull counts once. A way of
  // (10, -30) pixels calls OnTouch(); (30, 10) uses up the pull without effect.
  ForgetFinger();
  const Vec2 way = touch->touchPosition - touch->startPosition;
  if (std::abs(way.y) > std::abs(way.x)) OnTouch();
}

void AnimalDockButton::OnLetGo(QXTouch* touch) {
  if (touch->fingerId != finger) return;
  OnPulled(touch);  // a quick finger may be lifted before OnPulled was called
  ForgetFinger();
}

void AnimalDockButton::ForgetFinger() {
  finger.reset();
  QXInput::Instance().OnTouching.Remove(this, &AnimalDockButton::OnPulled);
  QXInput::Instance().OnTouchUp.Remove(this, &AnimalDockButton::OnLetGo);
}

// Size

void AnimalDockButton::ResetScaleTween() {
  // Each call restarts the wait. The scale stays as it is, so Fit() and Update() call StopScale()
  // before this.
  KillScaleTween();
  InvokeHelper::CancelInvoke(scaleInvoke);
  scaleInvoke = InvokeHelper::Invoke(this, &AnimalDockButton::ScaleDockButton, scaleDelayTime);
}

void AnimalDockButton::ScaleDockButton() {
  KillScaleTween();
  scaleTween = tween::Scale(&Owner(), {size, size * HintHeight, 1}, HintTime).SetLoops(-1, LoopKind::Yoyo);
  if (!scaleCurve.Empty()) scaleTween.SetEase(scaleCurve);
}

void AnimalDockButton::StopScale() {
  KillScaleTween();
  InvokeHelper::CancelInvoke(scaleInvoke);
  Owner().SetLocalScale({size * growth, size * growth, 1});
}

void AnimalDockButton::KeepLarge() { largeUntil = Time::Now() + StaysLargeFor; }

void AnimalDockButton::Swallow() {
  // `growth` is reset only after this call, so that the animation starts at the enlarged size
  // without a jump.
  StopScale();
  // Update() mustn't shrink the button now, as that would end this animation.
  growth = 1;
  largeUntil = 0;
  scaleTween = tween::Scale(&Owner(), {size * 1.15f, size * 0.85f, 1}, SwallowTime / 3).SetDelay(SwallowTime / 2).OnComplete([this] {
    scaleTween = tween::Scale(&Owner(), {size, size, 1}, SwallowTime).SetEase(Ease::OutElastic).OnComplete([this] { ResetScaleTween(); });
  });
}

int AnimalDockButton::GetSortingLayerValue() { return svgRender ? svgRender->sortingLayer.value : 0; }
int AnimalDockButton::GetOrderInLayer() { return svgRender ? svgRender->sortingOrder : 0; }

// The door

bool AnimalDockDoor::CanItemTriggerArea(ItemDraggable* item, bool /*ignoreActiveStatus*/) {
  const auto* dock = dynamic_cast<AnimalDock*>(ActionArea::Owner());
  if (!item->AsAnimal() || !dock || !areaCollider) return false;
  const auto finger = Seen::FingerOn(*item);
  const bool isOn = finger && areaCollider->Contains(*finger);
  if (!dock->IsShut()) return isOn && dock->DockArea()->WouldTake(item);
  // The closed dock only takes `awaited`, who was held over its button long enough.
  if (item->Drag()->IsLettingGo()) return isOn && awaited == item;
  // Asking has a side effect: while the friend is dragged, each call remembers him, or forgets him
  // once he leaves the button. The answer on release rests on the last such call.
  if (isOn && item->CheckIfMeantFor(*this)) awaited = item;
  else if (awaited == item) awaited = nullptr;
  return awaited == item;
}

bool AnimalDockDoor::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (!item || !CanItemTriggerArea(item, false)) return false;
  // The cast holds because CanItemTriggerArea() has already checked the dock's type.
  auto* dock = static_cast<AnimalDock*>(ActionArea::Owner());
  return dock->IsShut() ? dock->LetIn(item) : dock->DockArea()->TriggerAction(item, useTween, desiredPosition);
}

void AnimalDockDoor::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  auto* dock = static_cast<AnimalDock*>(ActionArea::Owner());
  if (dock->IsShut()) dock->DockButton()->KeepLarge();
}

}  // namespace QX::Vesk::Core
