#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Beside a receiver: a tap on it changes day and night in its place. For the sun, the moon and whatever shows the sky,
/// like windows.
class DayNightSwitch : public Component {
  NAMED(DayNightSwitch, Component, "QX.Vesk.Core.DayNightSwitch")
 public:
  void Start() override;

 private:
  void OnTouchAndRelease();
};

}  // namespace QX::Vesk::Core
