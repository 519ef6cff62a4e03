/*
 * Sets a renderer's picture by season, using the global manager's current season when Initialize()
 * runs.
 */
#include "game/core/scenes/RemoteSettingsChangeItemVisual.h"

#include <algorithm>

#include "game/core/scenes/LinkerGameGlobalManager.h"

namespace QX::Vesk::Core {

void RemoteSettingsChangeItemVisual::SeasonalVisualData::Describe(Description& d) { d("season", season)("svgAsset", svgAsset); }

void RemoteSettingsChangeItemVisual::Describe(Description& d) {
  Component::Describe(d);
  d("targetRenderer", targetRenderer)("seasonalVisuals", seasonalVisuals);
}

void RemoteSettingsChangeItemVisual::Initialize() { SetSeasonalVisual(LinkerGameGlobalManager::CurrentSeason); }

void RemoteSettingsChangeItemVisual::SetSeasonalVisual(VeskSeason season) {
  const auto visual = std::ranges::find(seasonalVisuals, season, &SeasonalVisualData::season);
  // Without an entry for the season, or with one that has no picture, the renderer keeps what it
  // shows now, which may be another season's picture.
  if (visual != seasonalVisuals.end() && visual->svgAsset && targetRenderer) targetRenderer->picture = visual->svgAsset;
}

}  // namespace QX::Vesk::Core
