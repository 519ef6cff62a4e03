#pragma once
#include <memory>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Scenes.h"

namespace QXCommon {

/// Four ways to load a scene: immediately or in the background, in place of the open scenes or in addition to them.
class EngineLoader {
 public:
  static void LoadLevel(std::string_view scene) { Scenes::Load(scene); }
  static std::shared_ptr<SceneLoad> LoadLevelAsync(std::string_view scene) { return Scenes::LoadSoon(scene); }
  static void LoadLevelAdditive(std::string_view scene) { Scenes::Load(scene, true); }
  static std::shared_ptr<SceneLoad> LoadLevelAdditiveAsync(std::string_view scene) { return Scenes::LoadSoon(scene, true); }
};

}  // namespace QXCommon
