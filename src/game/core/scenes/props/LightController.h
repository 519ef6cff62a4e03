#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Dims a place: each Dark lays more of a dark veil over it, each Light takes some away. 0 is the usual step.
class LightControllerBase : public Component {
  DESCRIBED(LightControllerBase, Component, "QX.Vesk.Core.LightControllerBase")
 public:
  float lightAmount = 0.1f;  ///< a step, of opacity
  float duration = 0.5f;     ///< seconds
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
  virtual void FindVeil() = 0;  ///< on its own object

 private:
  void FadeTo(float alpha);
  float targetAlpha = 0;  // a scene that begins dark says how dark
  Tween currentTweener;
};

/// Over a vector picture.
class LightController : public LightControllerBase {
  DESCRIBED(LightController, LightControllerBase, "QX.Vesk.Core.LightController")
 public:
  Ref<PictureRenderer> svgRenderer;

 protected:
  Renderer* Veil() const override { return svgRenderer; }
  void FindVeil() override { svgRenderer = Get<PictureRenderer>(); }
};

/// Over any other renderer.
class LightControllerForSprite : public LightControllerBase {
  DESCRIBED(LightControllerForSprite, LightControllerBase, "QX.Vesk.Core.LightControllerForSprite")
 public:
  Ref<Renderer> spriteRenderer;

 protected:
  Renderer* Veil() const override { return spriteRenderer; }
  void FindVeil() override { spriteRenderer = Get<Renderer>(); }
};

}  // namespace QX::Vesk::Core
