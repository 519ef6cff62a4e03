#include "game/core/world/AnimalDockButton.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"

namespace QX::Vesk::Core {
namespace {

constexpr float HintHeight = 1.04f, HintTime = 2;
constexpr float Widest = 0.3f;  // of the view

}  // namespace

void AnimalDockButton::Describe(Description& d) {
  Component::Describe(d);
  d("svgRender", svgRender)("svgOpen", svgOpen)("svgClose", svgClose)("scaleCurve", scaleCurve)("OnTouch", &AnimalDockButton::OnTouch);
}

void AnimalDockButton::Initialize() {
  if (!svgRender) svgRender = Get<PictureRenderer>();
  if (auto* receiver = Get<QXRaycastReceiver>()) receiver->OnTouchAndRelease.AddOnce(this, &AnimalDockButton::OnTouch);
  SwitchSvg(false);
}

void AnimalDockButton::Update() {
  const auto* camera = Camera::Main();
  if (!camera || !svgRender || camera->Aspect() == fittedAspect) return;
  fittedAspect = camera->Aspect();
  size = std::min(1.0f, Widest * camera->View().width / (svgRender->WorldBounds().Size().x / Owner().LocalScale().x));
  StopScale();
  ResetScaleTween();
}

void AnimalDockButton::OnDestroy() { KillScaleTween(); }

void AnimalDockButton::SwitchSvg(bool isOpen) {
  if (svgRender) svgRender->picture = isOpen ? svgClose : svgOpen;
}

void AnimalDockButton::ResetScaleTween() {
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
  Owner().SetLocalScale({size, size, 1});
}

int AnimalDockButton::GetSortingLayerValue() { return svgRender ? svgRender->sortingLayer.value : 0; }
int AnimalDockButton::GetOrderInLayer() { return svgRender ? svgRender->sortingOrder : 0; }

}  // namespace QX::Vesk::Core
