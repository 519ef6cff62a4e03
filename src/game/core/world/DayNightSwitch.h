#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// A tap on this object switches the place between day and night. Needs a QXRaycastReceiver on the same object.
class DayNightSwitch : public Component {
  NAMED(DayNightSwitch, Component, "QX.Vesk.Core.DayNightSwitch")
 public:
  void Start() override;

 private:
  void OnTouchAndRelease();
};

}  // namespace QX::Vesk::Core
