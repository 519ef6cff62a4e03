#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Quorra {

/// The big button of the rocket. Between games it blinks at changing speeds, and a press only makes it click.
class ArcadeRocketTapper : public ObjectInitializer {
  DESCRIBED(ArcadeRocketTapper, ObjectInitializer, "QX.Vesk.Quorra.ArcadeRocketTapper")
 public:
  WiredEvent<> onTouch;

  void Initialize() override;
  void OnTouch(QXRaycastHit touch);
  void OnRelease(QXTouch* touch);  ///< the finger may be lifted beside the button
  void ToggleEnable(bool enable);
  void Update() override;

 private:
  Routine BlinkButton(float interval);
  void StopBlinking() { blinking.Stop(); }
  Ref<QXRaycastReceiver> recevier;
  Ref<PictureRenderer> svgRender;
  std::shared_ptr<Picture> svgDisable, svgEnable, svgPressed;
  bool isEnable = false;
  int fingerID = QXTouch::freeFingerId;
  float blinkStateChangeInterval = 0;  ///< seconds until the button blinks at another speed
  RoutineHandle blinking;
};

}  // namespace QX::Vesk::Quorra
