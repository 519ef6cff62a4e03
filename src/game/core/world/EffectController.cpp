/*
 * Plays a particle effect from a template, which is copied into the scene when first needed and
 * then reused. Play, Effect and UpdateEffect all go through CreatEffectInstance, which fills `fx`
 * with the copy's particle systems; the other methods work on that list. The drawing order follows
 * either a plain renderer, read again at each start, or a SortedRendererController, which reports
 * its changes through OnControllerUpdated.
 */
#include "game/core/world/EffectController.h"

#include "engine/data/Log.h"

namespace QX::Vesk::Core {

void FX::Describe(Description& d) { d("particles", particles); }

void EffectData::Describe(Description& d) {
  Component::Describe(d);
  d("fx", fx);
}

const EnumInfo& EnumOf(EffectController::EffectSortingMode) {
  static const EnumInfo info("EffectSortingMode", {{"RendererController", 0}, {"Renderer", 1}});
  return info;
}

void EffectController::Describe(Description& d) {
  Component::Describe(d);
  d("fxPrefab", fxPrefab)("attachFXpoint", attachFXpoint)("playOnAwake", playOnAwake)("sortingMode", sortingMode)
   ("sortingRenderer", sortingRenderer)("renderer", renderer)("sortingOrderOffset", sortingOrderOffset)
   ("isResetRotation", isResetRotation)("isResetScale", isResetScale);
  // Play is overloaded, so the cast picks the version that takes only a delay.
  d("Play", static_cast<void (EffectController::*)(float)>(&EffectController::Play))("Stop", &EffectController::Stop);
}

void EffectController::OnEnable() {
  if (!playEffectWhenEnabled) return;
  // Cleared before the call, because PlayEffect sets it again if the object is still inactive.
  playEffectWhenEnabled = false;
  PlayEffect();
}

void EffectController::Start() {
  if (playOnAwake) Play(0);
  if (sortingRenderer) SetSortingRendererController(sortingRenderer);
}

// The copy is made at once, even with a delay, so a missing effect is logged now and not when the
// delay is over.
void EffectController::Play(float delay) {
  CreatEffectInstance();
  if (!newEffectInstance) Log::Once(Log::Level::Warning, Path() + " has no effect to play");
  if (delay == 0) return PlayEffect();
  // A second delayed call replaces the first, so the effect does not start twice.
  InvokeHelper::CancelInvoke(currentInvoke);
  currentInvoke = InvokeHelper::Invoke(this, &EffectController::PlayEffect, delay);
}

void EffectController::Play(Color tintColor, float delay) {
  Play(delay);
  SetColor(tintColor);
}

void EffectController::PlayEffect() {
  if (!Owner().IsActive()) {
    // An inactive object only notes the request, and OnEnable carries it out later. Stop withdraws
    // it.
    playEffectWhenEnabled = true;
    return;
  }
  if (sortingMode == EffectSortingMode::Renderer) UpdateRenderOrder();  // `renderer` may have been moved since the last time
  for (ParticleSystem* particles : fx.particles)
    if (particles) particles->Play();
}

void EffectController::Stop() {
  if (!newEffectInstance) return;
  for (ParticleSystem* particles : fx.particles)
    if (particles) particles->Stop();
  playEffectWhenEnabled = false;
}

// The first particle system stands for the whole effect; the others are not asked.
bool EffectController::IsPlaying() const {
  return newEffectInstance && !fx.particles.empty() && fx.particles.front() && fx.particles.front()->IsPlaying();
}

void EffectController::SetColor(Color color) {
  for (ParticleSystem* particles : Effect().particles)
    if (particles) particles->startColor = color;
}

// Makes the copy if needed, so SetColor also works before the first Play.
const FX& EffectController::Effect() {
  CreatEffectInstance();
  return fx;
}

void EffectController::SetSortingRendererController(SortedRendererController* controller) {
  // The old controller must be left first, or it would go on changing this effect's order. Passing
  // the current controller, as Start does, just removes and adds the handler again.
  if (sortingRenderer)
    sortingRenderer->OnControllerUpdated.Remove(this, &EffectController::OnRenderControllerUpdated);
  sortingRenderer = controller;
  if (controller) controller->OnControllerUpdated.AddOnce(this, &EffectController::OnRenderControllerUpdated);
}

void EffectController::UpdateEffect(std::shared_ptr<Template> effect) {
  if (newEffectInstance) Destroy(newEffectInstance);
  // Both the pointer and `fx` must be reset: CreatEffectInstance returns early while an instance
  // is set, and `fx` still lists particle systems of the destroyed copy.
  newEffectInstance = nullptr;
  fx = {};
  fxPrefab = std::move(effect);
  CreatEffectInstance();
}

void EffectController::CreatEffectInstance() {
  if (newEffectInstance || !fxPrefab) return;
  SceneObject* made = Copy(*fxPrefab, attachFXpoint ? attachFXpoint.Get() : &Owner());
  made->SetLocalPosition({});
  if (isResetRotation) made->SetLocalRotation({});
  if (isResetScale) made->SetLocalScale({1, 1, 1});
  newEffectInstance = made;
  // Without an EffectData on the copy's top object, `fx` stays empty and PlayEffect has nothing to
  // start.
  if (auto* data = made->Get<EffectData>()) fx = data->GetFxData();
  for (ParticleSystem* particles : fx.particles)
    if (particles) particles->playOnStart = false;  // the effect waits for PlayEffect
  UpdateRenderOrder();
  if (sortingRenderer) SetSortingRendererController(sortingRenderer);
}

// An offset of 2 on a renderer with order 5 gives 7, in that renderer's layer. If the chosen
// source is missing, the particles keep the order they have.
void EffectController::UpdateRenderOrder() {
  if (!newEffectInstance) return;
  SortingLayer layer;
  int order = sortingOrderOffset;
  if (sortingMode == EffectSortingMode::Renderer) {
    if (!renderer) return;
    layer = renderer->sortingLayer;
    order += renderer->sortingOrder;
  } else {
    if (!sortingRenderer) return;
    layer.value = sortingRenderer->GetTopSortingLayerValue();
    order += sortingRenderer->GetTopOrderInLayer();
  }
  const auto sort = [&](ParticleSystem* particles) {
    if (!particles) return;
    particles->sortingLayer = layer;
    particles->sortingOrder = order;
  };
  for (ParticleSystem* particles : fx.particles) {
    sort(particles);
    // Sub-emitters get the same layer and order, so that they are not drawn apart from their
    // parent.
    if (particles)
      for (ParticleSystem* sub : particles->subEmitters) sort(sub);
  }
}

}  // namespace QX::Vesk::Core
