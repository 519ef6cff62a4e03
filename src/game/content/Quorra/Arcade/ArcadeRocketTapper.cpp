/*
 * Shows the rocket's button and passes presses on to `onTouch` while it is enabled. While it is
 * disabled, Update counts down and restarts BlinkButton at a new random speed each time. Pressing,
 * blinking and ToggleEnable write the same picture, so a touch or enabling stops the blinking
 * first.
 */
#include "game/content/Quorra/Arcade/ArcadeRocketTapper.h"

#include "common/touch/QXInput.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

void ArcadeRocketTapper::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("recevier", recevier)("svgRender", svgRender)("svgDisable", svgDisable)("svgEnable", svgEnable)("svgPressed", svgPressed);
  d("onTouch", onTouch)("isEnable", isEnable);
}

void ArcadeRocketTapper::Initialize() {
  ObjectInitializer::Initialize();
  svgRender->picture = svgDisable;
  recevier->OnTouch.AddOnce(this, &ArcadeRocketTapper::OnTouch);
  QXInput::Instance().OnTouchUp.AddOnce(this, &ArcadeRocketTapper::OnRelease);
}

void ArcadeRocketTapper::ToggleEnable(bool enable) {
  // After a game the button rests for five seconds before it blinks. When the scene starts, the
  // interval is 0, so the first Update starts the blinking.
  if (enable) StopBlinking();
  else blinkStateChangeInterval = 5;
  isEnable = enable;
  svgRender->picture = enable ? svgEnable : svgDisable;
}

void ArcadeRocketTapper::OnTouch(QXRaycastHit touch) {
  fingerID = touch.touch->fingerId;
  StopBlinking();
  svgRender->picture = svgPressed;
  if (isEnable) onTouch();
  else PlaceSounds::Play("SpaceRocket_Button_Press", Owner());
}

void ArcadeRocketTapper::OnRelease(QXTouch* touch) {
  // Other fingers may be lifted meanwhile; only the one that pressed the button may reset the
  // picture.
  if (touch->fingerId != fingerID) return;
  fingerID = QXTouch::freeFingerId;
  svgRender->picture = isEnable ? svgEnable : svgDisable;
}

void ArcadeRocketTapper::Update() {
  if (isEnable) return;
  if (blinkStateChangeInterval > 0) {
    blinkStateChangeInterval -= Time::Delta();
    return;
  }
  // The old routine has no end of its own, and two of them would flip the same picture.
  StopBlinking();
  blinking = StartRoutine(BlinkButton(Random::Range(0.1f, 1.0f)));
  blinkStateChangeInterval = Random::Range(4.0f, 5.0f);
}

Routine ArcadeRocketTapper::BlinkButton(float interval) {
  for (;;) {
    co_await Seconds(interval);
    svgRender->picture = svgRender->picture == svgEnable ? svgDisable : svgEnable;
  }
}

}  // namespace QX::Vesk::Quorra
