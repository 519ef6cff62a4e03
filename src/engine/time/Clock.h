#pragma once

namespace engine {

/// The inside of Time: moves the clocks on by one step.
class Clock {
 public:
  static void Advance();
  static void Reset();
  /// Real time then comes from the counted steps, so that runs repeat exactly.
  static void CountSteps(bool on);
  static bool CountsSteps();
};

}  // namespace engine
