/*
 * Fades the alpha of a veil and switches its renderer off once the place is fully light. Dark()
 * and Light() calculate from targetAlpha, the goal of the last fade, not from the alpha on screen,
 * so quick calls in a row add up. The subclasses supply the renderer through Veil() and
 * FindVeil().
 */
#include "game/core/scenes/props/LightController.h"

#include <algorithm>

namespace QX::Vesk::Core {

void LightControllerBase::Describe(Description& d) {
  Component::Describe(d);
  d("lightAmount", lightAmount)("duration", duration)("maxAlpha", maxAlpha)("targetAlpha", targetAlpha);
  d("Dark", &LightControllerBase::Dark)("Light", &LightControllerBase::Light);
}
void LightController::Describe(Description& d) {
  LightControllerBase::Describe(d);
  d("svgRenderer", svgRenderer);
}
void LightControllerForSprite::Describe(Description& d) {
  LightControllerBase::Describe(d);
  d("spriteRenderer", spriteRenderer);
}

void LightControllerBase::TryInitialize() {
  if (Veil()) return;
  Owner().SetActive(true);
  FindVeil();
}

void LightControllerBase::Dark(float amount) {
  TryInitialize();
  if (Veil()) Veil()->SetEnabled(true);
  // With the default values, a goal of 0.55 rises to 0.6, not 0.65. Negative amounts count as 0
  // and use lightAmount.
  FadeTo(std::min(targetAlpha + (amount > 0 ? amount : lightAmount), maxAlpha));
}

void LightControllerBase::Light(float amount) {
  TryInitialize();
  FadeTo(std::max(targetAlpha - (amount > 0 ? amount : lightAmount), 0.0f));
  // Must follow FadeTo(), which replaces the tweener. If Dark() interrupts the fade, this callback
  // goes with the killed tween.
  currentTweener.OnComplete([this] { DisableRenderWhenAlphZero(); });
}

void LightControllerBase::FadeTo(float alpha) {
  targetAlpha = alpha;
  // Two running fades would both write the alpha.
  TryKillTweener();
  currentTweener = tween::Value([this] { return GetColor().a; },
                                [this](float a) {
                                  Color color = GetColor();
                                  color.a = a;
                                  SetColor(color);
                                },
                                alpha, duration).SetTarget(this);
}

void LightControllerBase::DisableRenderWhenAlphZero() {
  if (targetAlpha <= 0 && Veil()) Veil()->SetEnabled(false);
}

Color LightControllerBase::GetColor() { return Veil() ? Veil()->color : Color(); }
void LightControllerBase::SetColor(const Color& color) {
  if (Veil()) Veil()->color = color;
}

}  // namespace QX::Vesk::Core
