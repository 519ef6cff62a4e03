#pragma once

namespace engine {

/// Completes the loads that Scenes::LoadSoon has started. The main loop calls Update in each step.
class SceneLoads {
 public:
  static void Update();
  static void Reset();
};

}  // namespace engine
