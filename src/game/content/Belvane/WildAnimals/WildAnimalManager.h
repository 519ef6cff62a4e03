#pragma once
#include <vector>

#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Belvane {

NAMED_ENUM(WildAnimalTypes, Butterfly1 = 1, Butterfly2, Cockatoo, Woodpecker, Bee, Ladybug, Penguin, Alien, Owl, Scarab)

/// The pictures and animations of all small wild animals, from assets/data/Managers/WildAnimalManager.json.
class WildAnimalManager : public DataAsset {
  DESCRIBED(WildAnimalManager, DataAsset, "QX.Vesk.Belvane.WildAnimalManager")
 public:
  static constexpr const char* location = "Managers/WildAnimalManager";
  struct WildAnimalAnimationData {
    std::vector<LatePicture> SVGList;
    int loopTimes = 1;  ///< how often the animation is played; -1: for ever
    void Describe(Description& d);
  };
  struct WildAnimalData {
    WildAnimalTypes type{};
    std::vector<WildAnimalAnimationData> idleAnimations;  ///< the first animation's first picture is shown between animations
    std::vector<WildAnimalAnimationData> activeAnimations;
    bool customCollider = false;                            ///< false: the collider is as large as the picture
    Vec2 colliderOffset, colliderSize;
    Vec3 treatPosition;
    void Describe(Description& d);
  };
  std::vector<WildAnimalData> listWildAnimalData;

  static WildAnimalManager& Instance();
  static WildAnimalData GetWildAnimalData(WildAnimalTypes type);  ///< returns empty data if the type isn't listed
};

}  // namespace QX::Vesk::Belvane
