/*
 * Maps seasons to pictures for one renderer, which Initialize() sets to the match for the current
 * season.
 */
#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/VeskSeason.h"

namespace QX::Vesk::Core {

/// Gives an object another picture in some seasons.
class RemoteSettingsChangeItemVisual : public Component, public IInitializeable {
  DESCRIBED(RemoteSettingsChangeItemVisual, Component, "QX.Vesk.Core.RemoteSettingsChangeItemVisual")
 public:
  struct SeasonalVisualData {
    VeskSeason season = VeskSeason::Normal;
    std::shared_ptr<Picture> svgAsset;
    void Describe(Description& d);
  };
  Ref<PictureRenderer> targetRenderer;
  // If a season occurs twice, the first entry counts. Seasons that need no change can be left out.
  std::vector<SeasonalVisualData> seasonalVisuals;
  void Initialize() override;
  void SetSeasonalVisual(VeskSeason season);
};

}  // namespace QX::Vesk::Core
