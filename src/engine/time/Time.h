#pragma once

namespace engine {

/// The game's clocks. One step of game logic is always 1/60 s.
class Time {
 public:
  static constexpr float Step = 1.0f / 60;
  static float Delta();        ///< game time of this step: Step times the scale
  static float RealDelta();    ///< always Step
  static float SmoothDelta();  ///< a running mean of Delta
  static double Now();         ///< game time since start
  /// Time since start that goes on at scale 0 and while a step is slow. Under a script it counts steps.
  static double Real();
  static long long Frame();    ///< steps since start
  static float Scale();
  static void SetScale(float scale);  ///< 0 stops everything but real-time waits
};

}  // namespace engine
