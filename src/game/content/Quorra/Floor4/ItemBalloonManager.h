#pragma once
#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(BalloonTypeEnum, Red, Yellow, Blue, Green, Orange)
NAMED_ENUM(BalloonLevelEnum, Small, Big, Special)

/// The pictures of balloons: limp, inflated, or knotted into an animal. Loaded from assets/data/Managers/BalloonManager.json.
class ItemBalloonManager : public DataAsset {
  DESCRIBED(ItemBalloonManager, DataAsset, "QX.Vesk.Quorra.ItemBalloonManager")
 public:
  static constexpr const char* location = "Managers/BalloonManager";
  struct BalloonLevel {
    BalloonLevelEnum balloonLevel{};
    LatePicture svgNormal;
    void Describe(Description& d);
  };
  struct BalloonItemData {
    BalloonTypeEnum balloonType{};
    std::vector<BalloonLevel> balloonLevelData;
    void Describe(Description& d);
  };
  std::vector<BalloonItemData> listBalloonItemData;

  static ItemBalloonManager& Instance();  ///< returns an empty catalogue if the file is missing
  static const BalloonItemData* GetBalloonItemData(BalloonTypeEnum type);  ///< returns null if the colour isn't listed
  /// Returns null if there is no such picture.
  static std::shared_ptr<Picture> GetBalloonItemSVGAsset(BalloonTypeEnum type, BalloonLevelEnum level);
};

}  // namespace QX::Vesk::Quorra
