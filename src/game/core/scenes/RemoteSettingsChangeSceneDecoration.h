#pragma once
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/scenes/VeskSeason.h"

namespace QX::Vesk::Core {

/// Shows the decoration of the current season, and hides that of all others.
class RemoteSettingsChangeSceneDecoration : public ObjectInitializer {
  DESCRIBED(RemoteSettingsChangeSceneDecoration, ObjectInitializer, "QX.Vesk.Core.RemoteSettingsChangeSceneDecoration")
 public:
  struct SeasonDecorationData {
    VeskSeason season = VeskSeason::Normal;
    std::vector<Ref<SceneObject>> decoratioinList;
    void Describe(Description& d);
  };
  VeskSeason season = VeskSeason::Normal;
  std::vector<SeasonDecorationData> dataList;

  void Initialize() override;
  void ChangeDecoration(VeskSeason to);
};

}  // namespace QX::Vesk::Core
