#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Darkens a place with a veil. Dark() adds `amount` to the veil's alpha, and Light() subtracts it. If `amount` is 0, `lightAmount`
/// is used.
class LightControllerBase : public Component {
  DESCRIBED(LightControllerBase, Component, "QX.Vesk.Core.LightControllerBase")
 public:
  float lightAmount = 0.1f;  ///< usual change in darkness, as an alpha value
  float duration = 0.5f;     ///< seconds for each change
  float maxAlpha = 0.6f;

  void Dark(float amount);
  void Light(float amount);
  Color GetColor();
  void SetColor(const Color& color);
  void TryInitialize();
  void TryKillTweener() { currentTweener.Kill(); }
  void DisableRenderWhenAlphZero();
  void OnDestroy() override { TryKillTweener(); }

 protected:
  virtual Renderer* Veil() const = 0;
  virtual void FindVeil() = 0;  ///< stores this object's renderer, which darkens the place

 private:
  void FadeTo(float alpha);
  float targetAlpha = 0;  // the veil's alpha after the fade; set in scene files whose place begins dark
  Tween currentTweener;
};

class LightController : public LightControllerBase {
  DESCRIBED(LightController, LightControllerBase, "QX.Vesk.Core.LightController")
 public:
  Ref<PictureRenderer> svgRenderer;

 protected:
  Renderer* Veil() const override { return svgRenderer; }
  void FindVeil() override { svgRenderer = Get<PictureRenderer>(); }
};

class LightControllerForSprite : public LightControllerBase {
  DESCRIBED(LightControllerForSprite, LightControllerBase, "QX.Vesk.Core.LightControllerForSprite")
 public:
  Ref<Renderer> spriteRenderer;

 protected:
  Renderer* Veil() const override { return spriteRenderer; }
  void FindVeil() override { spriteRenderer = Get<Renderer>(); }
};

}  // namespace QX::Vesk::Core
