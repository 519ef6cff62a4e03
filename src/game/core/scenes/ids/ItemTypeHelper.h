#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

/// Takes apart the ids of items and places: 10107 is pack 10000, scene 100 (so the place is 10100), item 7.
class ItemTypeHelper {
 public:
  static int GetGameId(int id) { return id / 10000 * 10000; }
  static Games GetGame(int id) { return static_cast<Games>(GetGameId(id)); }
  static int GetSceneId(int id) { return id % 10000 / 100 * 100; }
  static int GetItemId(int id) { return id % 100; }

  static std::string GetGameName(int id);         ///< digits when there is no such pack
  static const EnumInfo* GetSceneType(int id);    ///< the places of its pack; null when there is no such pack
  static const EnumInfo* GetItemType(int id);     ///< the items of its place; null when it has none
  /// Also the name of the engine's scene. Empty when the pack has no such place; throws for an unknown pack.
  static std::string GetSceneName(int id);
  static std::string GetItemName(int id);         ///< empty when there is none
  static std::vector<int> GetItemIDByGame(Games game);  ///< place by place; none for Shared
};

}  // namespace QX::Vesk::Core
