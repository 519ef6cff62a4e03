#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

/// Splits the ids of things and places: 10107 is thing 7 of place 100 in pack 10000. The id of that place is 10100.
class ItemTypeHelper {
 public:
  static int GetGameId(int id) { return id / 10000 * 10000; }
  static Games GetGame(int id) { return static_cast<Games>(GetGameId(id)); }
  static int GetSceneId(int id) { return id % 10000 / 100 * 100; }
  static int GetItemId(int id) { return id % 100; }

  static std::string GetGameName(int id);         ///< returns the pack's name or, if it doesn't exist, its number as text
  static const EnumInfo* GetSceneType(int id);    ///< lists the places of the id's pack; null if there is no such pack
  static const EnumInfo* GetItemType(int id);     ///< lists the things of the id's place; null if it has none
  /// Returns the name of the id's place, which is also its scene's. Empty if the pack has no such place. Throws if there is no such
  /// pack.
  static std::string GetSceneName(int id);
  static std::string GetItemName(int id);         ///< empty if there is no such thing
  static std::vector<int> GetItemIDByGame(Games game);  ///< grouped by place; empty for `Shared`
};

}  // namespace QX::Vesk::Core
