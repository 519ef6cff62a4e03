#include "game/content/Quorra/Arcade/ArcadeRocketTapper.h"

#include "engine/math/Random.h"
#include "engine/time/Time.h"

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
  recevier->OnRelease.AddOnce(this, &ArcadeRocketTapper::OnRelease);
}

void ArcadeRocketTapper::ToggleEnable(bool enable) {
  if (enable) StopBlinking();
  else blinkStateChangeInterval = 5;
  isEnable = enable;
  svgRender->picture = enable ? svgEnable : svgDisable;
}

void ArcadeRocketTapper::OnTouch(QXRaycastHit touch) {
  if (!isEnable) return;
  fingerID = touch.touch->fingerId;
  svgRender->picture = svgPressed;
  onTouch();
}

void ArcadeRocketTapper::OnRelease(QXRaycastHit touch) {
  if (isEnable && touch.touch->fingerId == fingerID) svgRender->picture = svgEnable;
}

void ArcadeRocketTapper::Update() {
  if (isEnable) return;
  if (blinkStateChangeInterval > 0) {
    blinkStateChangeInterval -= Time::Delta();
    return;
  }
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
