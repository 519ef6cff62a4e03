#pragma once
#include <memory>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/math/Curve.h"
#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/world/ICameraBlocker.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class Picture;
class PictureRenderer;
}  // namespace engine

namespace QX::Vesk::Core {

/// Opens and closes the dock. Left alone it breathes a little, to be found. Narrow screens have a smaller one, so that
/// friends can stand beside it.
class AnimalDockButton : public Component, public ICameraBlocker, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(AnimalDockButton, Component, "QX.Vesk.Core.AnimalDockButton")
 public:
  static constexpr float scaleDelayTime = 10;
  Event<> OnButtonTouch;

  void Initialize();
  void OnTouch() { OnButtonTouch(); }
  void SwitchSvg(bool isOpen);
  void ResetScaleTween();  ///< the hint comes a while from now
  void ScaleDockButton();
  void StopScale();
  void KillScaleTween() { scaleTween.Kill(); }
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  void Update() override;
  void OnDestroy() override;

 private:
  float size = 1;
  float fittedAspect = 0;                      // of the screen
  Ref<PictureRenderer> svgRender;
  std::shared_ptr<Picture> svgOpen, svgClose;  ///< what a touch would do
  Curve scaleCurve;
  Tween scaleTween;
  InvokeHelper::Handle scaleInvoke;
};

}  // namespace QX::Vesk::Core
