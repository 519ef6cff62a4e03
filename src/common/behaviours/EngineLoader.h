#pragma once
#include <memory>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Scenes.h"

namespace QXCommon {

/// The engine's four ways to load a scene, by the names that scripts know.
class EngineLoader {
 public:
  static void LoadLevel(std::string_view scene) { Scenes::Load(scene); }
  static std::shared_ptr<SceneLoad> LoadLevelAsync(std::string_view scene) { return Scenes::LoadSoon(scene); }
  static void LoadLevelAdditive(std::string_view scene) { Scenes::Load(scene, true); }
  static std::shared_ptr<SceneLoad> LoadLevelAdditiveAsync(std::string_view scene) { return Scenes::LoadSoon(scene, true); }
};

}  // namespace QXCommon
