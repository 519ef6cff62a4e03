#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Beside a receiver: a tap on it changes day and night in its place. For the sun, the moon and whatever shows the sky,
/// like windows. A finger that scrolls the view from there is no tap.
class DayNightSwitch : public Component {
  NAMED(DayNightSwitch, Component, "QX.Vesk.Core.DayNightSwitch")
 public:
  void Start() override;

 private:
  void OnTouch(QXRaycastHit hit);
  void OnTouchAndRelease(QXRaycastHit hit);
  Vec2 startPosition;  // pixels
};

}  // namespace QX::Vesk::Core
