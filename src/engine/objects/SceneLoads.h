#pragma once

namespace engine {

/// The inside of Scenes::LoadSoon: finishes loads at the end of a step.
class SceneLoads {
 public:
  static void Update();
  static void Reset();
};

}  // namespace engine
