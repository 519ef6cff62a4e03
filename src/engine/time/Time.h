#pragma once

namespace engine {

/// The game's clocks, in seconds. One step of game logic is always 1/60 s.
class Time {
 public:
  static constexpr float Step = 1.0f / 60;
  static float Delta();        ///< game time that passes in this step: Step * Scale()
  static float RealDelta();    ///< real time that passes in this step: always Step
  static float SmoothDelta();  ///< running average of Delta()
  static double Now();         ///< game time since the start
  /// Real time since the start, also at time scale 0. In tests and play scripts, it is calculated from the number of steps.
  static double Real();
  static long long Frame();    ///< number of steps since the start
  static float Scale();
  static void SetScale(float scale);  ///< speed of game time: 1 is normal, 0 stops it
};

}  // namespace engine
