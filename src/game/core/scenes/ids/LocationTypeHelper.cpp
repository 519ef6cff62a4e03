/*
 * Translates the active scene's name into a number by searching the running pack's scenes.
 */
#include "game/core/scenes/ids/LocationTypeHelper.h"

#include "engine/objects/Scenes.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {

std::string LocationTypeHelper::GetCurrentSceneName() {
  const Scene* scene = Scenes::Active();
  return scene ? scene->Name() : "";
}

int LocationTypeHelper::GetCurrentSceneId() {
  const EnumInfo* scenes = ItemTypeHelper::GetSceneType(static_cast<int>(VeskGameName::GameName()));
  // The fallback is so low that adding a pack's number keeps it negative: 10000 - 1000000 is
  // -990000, which can't pass for a place's id.
  return (scenes ? scenes->ValueOf(GetCurrentSceneName()) : std::nullopt).value_or(-1000000);
}

int LocationTypeHelper::GetCurrentLocationId() { return static_cast<int>(VeskGameName::GameName()) + GetCurrentSceneId(); }

}  // namespace QX::Vesk::Core
