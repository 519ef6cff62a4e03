/*
 * Hides the new places or lets them grow on the map, depending on a global flag and a saved one.
 * Awake refreshes the global flag if it isn't set yet, and Start acts on the result. SharedOstrel
 * asks SecondsUntilThere, so that a sign doesn't appear before its place.
 */
#include "game/core/scenes/map/NewIslandInShareMap.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/map/SharedOstrelPortal.h"

namespace QX::Vesk::Core {

namespace {

constexpr float IslandsWait = 2, IslandsGrow = 1;  // seconds until new places appear on the map, and seconds in which they grow

}  // namespace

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
  // A start at second 10 gives 13: two seconds of waiting and one of growing.
  if (popUp) thereAt = Time::Now() + IslandsWait + IslandsGrow;
  for (auto& island : islandParts)
    for (SceneObject* part : island.part) {
      if (!part) continue;
      if (!LinkerGameGlobalManager::ShowAtlantisAndDesert) {
        part->SetActive(false);
      } else if (popUp) {
        part->SetLocalScale({});
        // The saved flag is cleared only after the growth. SharedOstrelCamera::Initialize makes no
        // tour while it is set.
        tween::Scale(part, 1, IslandsGrow).SetDelay(IslandsWait).OnComplete([] { VeskPlayerPrefsHelper::Instance().SaveFirstlyOpenShareMap(false); });
      }
    }
}

float NewIslandInShareMap::SecondsUntilThere(int place) const {
  const auto leadsThere = [place](SceneObject* part) {
    const auto* portal = part ? part->GetBelow<SharedOstrelPortal>(Inactive::Include) : nullptr;
    return portal && portal->portalInfo.SceneID() == place;
  };
  const bool isNew = std::ranges::any_of(islandParts, [&](auto& island) { return std::ranges::any_of(island.part, leadsThere); });
  // Once `thereAt` has passed, the difference is negative and becomes 0.
  return isNew ? float(std::max(thereAt - Time::Now(), 0.0)) : 0;
}

}  // namespace QX::Vesk::Core
