#pragma once
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/TimeState.h"

namespace QX::Vesk::Core {

/// Day or night in a place.
class DayNightController : public SaveableObjectStatic {
  NAMED(DayNightController, SaveableObjectStatic, "QX.Vesk.Core.DayNightController")
 public:
  TimeState GetTimeState() const { return state; }
  void SetTimeState(TimeState to) { state = to; }  ///< at once

 private:
  TimeState state = TimeState::Day;
};

}  // namespace QX::Vesk::Core
