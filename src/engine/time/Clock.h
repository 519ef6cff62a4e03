#pragma once

namespace engine {

/// Advances the clocks of Time.
class Clock {
 public:
  static void Advance();
  static void Reset();
  /// If on, Time::Real() is calculated from the number of steps, so that runs can be repeated exactly.
  static void UseStepTime(bool on);
  static bool UsesStepTime();
};

}  // namespace engine
