/*
 * Switches scene objects on or off by season, using the global manager's current season in
 * Initialize().
 */
#include "game/core/scenes/RemoteSettingsChangeSceneDecoration.h"

#include "game/core/scenes/LinkerGameGlobalManager.h"

namespace QX::Vesk::Core {

void RemoteSettingsChangeSceneDecoration::SeasonDecorationData::Describe(Description& d) {
  d("season", season)("decoratioinList", decoratioinList);
}

void RemoteSettingsChangeSceneDecoration::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("season", season)("dataList", dataList);
}

void RemoteSettingsChangeSceneDecoration::Initialize() { ChangeDecoration(LinkerGameGlobalManager::CurrentSeason); }

// Goes through the entries in order, so an object listed under two seasons ends up in the state
// that the later entry gives it.
void RemoteSettingsChangeSceneDecoration::ChangeDecoration(VeskSeason to) {
  for (auto& data : dataList)
    for (auto& object : data.decoratioinList) if (object) object->SetActive(data.season == to);
}

}  // namespace QX::Vesk::Core
