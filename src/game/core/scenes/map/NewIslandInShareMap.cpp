#include "game/core/scenes/map/NewIslandInShareMap.h"

#include "engine/time/Tween.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"

namespace QX::Vesk::Core {

void NewIslandInShareMap::IslandPart::Describe(Description& d) { d("part", part); }

void NewIslandInShareMap::Describe(Description& d) {
  Component::Describe(d);
  d("islandParts", islandParts);
}

void NewIslandInShareMap::Awake() {
  if (!LinkerGameGlobalManager::ShowAtlantisAndDesert) LinkerGameGlobalManager::UpdateBelvaneAtlantisAndDesertState();
}

void NewIslandInShareMap::Start() {
  const bool popUp = VeskPlayerPrefsHelper::Instance().firstlyOpenShareMap;
  for (auto& island : islandParts)
    for (SceneObject* part : island.part) {
      if (!part) continue;
      if (!LinkerGameGlobalManager::ShowAtlantisAndDesert) {
        part->SetActive(false);
      } else if (popUp) {
        part->SetLocalScale({});
        tween::Scale(part, 1, 1).SetDelay(2).OnComplete([] { VeskPlayerPrefsHelper::Instance().SaveFirstlyOpenShareMap(false); });
      }
    }
}

}  // namespace QX::Vesk::Core
