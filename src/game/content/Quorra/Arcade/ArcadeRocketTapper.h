#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Quorra {

/// The big button of the rocket. While there is no game it blinks, now slowly, now fast, and
/// clicks without any effect.
class ArcadeRocketTapper : public ObjectInitializer {
  DESCRIBED(ArcadeRocketTapper, ObjectInitializer, "QX.Vesk.Quorra.ArcadeRocketTapper")
 public:
  WiredEvent<> onTouch;

  void Initialize() override;
  void OnTouch(QXRaycastHit touch);
  void OnRelease(QXRaycastHit touch);
  void ToggleEnable(bool enable);
  void Update() override;

 private:
  Routine BlinkButton(float interval);
  void StopBlinking() { blinking.Stop(); }
  Ref<QXRaycastReceiver> recevier;
  Ref<PictureRenderer> svgRender;
  std::shared_ptr<Picture> svgDisable, svgEnable, svgPressed;
  bool isEnable = false;
  int fingerID = 0;                 ///< of the last press
  float blinkStateChangeInterval = 0;  ///< seconds until it blinks at another pace
  RoutineHandle blinking;
};

}  // namespace QX::Vesk::Quorra
