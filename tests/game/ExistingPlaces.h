#pragma once
#include <gtest/gtest.h>

#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "game/Module.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {

/// The ids of all places that are built, for tests that take each as a case of its own. A new scene is found by
/// itself.
inline std::vector<int> ExistingPlaces() {
  std::vector<int> places;
  for (auto& pack : EnumOf(Games{}).members)
    if (const auto* scenes = ItemTypeHelper::GetSceneType(pack.value))
      for (auto& scene : scenes->members)
        if (QXApplicationLinkerManager::HasPlace(pack.value + scene.value)) places.push_back(pack.value + scene.value);
  return places;
}

inline std::string PlaceName(const testing::TestParamInfo<int>& info) { return ItemTypeHelper::GetSceneName(info.param); }

/// Starts the place's own edition there.
inline void GoTo(Stage& stage, int place) {
  Loop::Reset();
  VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
  VeskLoader::LoadSceneWithId(place);
  ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  stage.Run(1);
}

}  // namespace QX::Vesk::Core
