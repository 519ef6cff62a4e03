#include "game/core/world/AnimalDockButton.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"

namespace QX::Vesk::Core {
namespace {

constexpr float HintHeight = 1.04f, HintTime = 2;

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
  scaleTween = tween::Scale(&Owner(), {1, HintHeight, 1}, HintTime).SetLoops(-1, LoopKind::Yoyo);
  if (!scaleCurve.Empty()) scaleTween.SetEase(scaleCurve);
}

void AnimalDockButton::StopScale() {
  KillScaleTween();
  InvokeHelper::CancelInvoke(scaleInvoke);
  Owner().SetLocalScale({1, 1, 1});
}

int AnimalDockButton::GetSortingLayerValue() { return svgRender ? svgRender->sortingLayer.value : 0; }
int AnimalDockButton::GetOrderInLayer() { return svgRender ? svgRender->sortingOrder : 0; }

}  // namespace QX::Vesk::Core
