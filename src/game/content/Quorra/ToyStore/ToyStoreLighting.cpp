/*
 * Darkens the shop with a mask whose opacity depends on the share of lamp weight that is switched
 * on. Initialize sums the weights and sets the brightness at once. Later toggles only move the
 * target, and Update fades towards it.
 */
#include "game/content/Quorra/ToyStore/ToyStoreLighting.h"

#include "engine/time/Time.h"

namespace QX::Vesk::Quorra {
namespace {

// The shop's brightness with all lamps off and on, and its change per second.
constexpr float Darkest = 0.3f, Brightest = 1, LightSpeed = 1;

}  // namespace

void ToyStoreLight::Describe(Description& d) { VeskLight::Describe(d); }

void ToyStoreLighting::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("lights", lights)("darkMask", darkMask);
}

void ToyStoreLighting::Initialize() {
  SaveableObjectStatic::Initialize();
  totalWeight = lightValue = 0;
  for (ToyStoreLight* light : lights) {
    const ToyStoreLightInfo info = light->Initialize([self = Ref<ToyStoreLighting>(this)](const ToyStoreLightInfo& changed) {
      if (self) self->OnLightToggle(changed);
    });
    totalWeight += info.Weight;
    if (info.On) lightValue += info.Weight;
  }
  lightValue = totalWeight > 0 ? lightValue / totalWeight : 1;  // a shop without lamps is always bright
  darkMask->SetEnabled(true);
  SetLightValue(lightValue, true);
}

void ToyStoreLighting::OnLightToggle(const ToyStoreLightInfo& info) {
  if (totalWeight <= 0) return;
  // Each call must report a real change, since the weight is added or taken away without a look at
  // the lamp's earlier state.
  lightValue += (info.On ? info.Weight : -info.Weight) / totalWeight;
  SetLightValue(lightValue, false);
}

void ToyStoreLighting::SetLightValue(float value, bool immediately) {
  // With weights 1 and 3 and only the first lamp on, the share is 0.25, the target 0.3 + 0.7 *
  // 0.25 = 0.475 and the mask's alpha, once there, 0.525.
  targetLightValue = Lerp(Darkest, Brightest, Clamp01(value));
  if (!immediately) return;
  currentLightValue = targetLightValue;
  UpdateLightValue();
}

void ToyStoreLighting::UpdateLightValue() { darkMask->color.a = 1 - currentLightValue; }

void ToyStoreLighting::Update() {
  if (currentLightValue == targetLightValue) return;
  const float step = LightSpeed * Time::Delta();
  // The clamp keeps the last step from passing the target.
  currentLightValue += Clamp(targetLightValue - currentLightValue, -step, step);
  UpdateLightValue();
}

}  // namespace QX::Vesk::Quorra
