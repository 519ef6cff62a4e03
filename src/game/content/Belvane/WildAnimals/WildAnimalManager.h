#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Belvane {

NAMED_ENUM(WildAnimalTypes, Butterfly1 = 1, Butterfly2, Cockatoo, Woodpecker, Bee, Ladybug, Penguin, Alien, Owl, Scarab)

/// What the small wild animals look like and how they move: assets/data/Managers/WildAnimalManager.json.
class WildAnimalManager : public DataAsset {
  DESCRIBED(WildAnimalManager, DataAsset, "QX.Vesk.Belvane.WildAnimalManager")
 public:
  static constexpr const char* location = "Managers/WildAnimalManager";
  struct WildAnimalAnimationData {
    std::vector<LatePicture> SVGList;
    int loopTimes = 1;  ///< -1: for ever
    void Describe(Description& d);
  };
  struct WildAnimalData {
    WildAnimalTypes type{};
    std::vector<WildAnimalAnimationData> idleAnimations;    ///< the very first frame is its still picture
    std::vector<WildAnimalAnimationData> activeAnimations;
    bool customCollider = false;                            ///< else as large as the picture
    Vec2 colliderOffset, colliderSize;
    Vec3 treatPosition;
    void Describe(Description& d);
  };
  std::vector<WildAnimalData> listWildAnimalData;

  static WildAnimalManager& Instance();
  static WildAnimalData GetWildAnimalData(WildAnimalTypes type);  ///< empty when there is none
};

}  // namespace QX::Vesk::Belvane
