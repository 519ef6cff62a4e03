#pragma once
#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(BalloonTypeEnum, Red, Yellow, Blue, Green, Orange)
NAMED_ENUM(BalloonLevelEnum, Small, Big, Special)

/// What balloons look like, by colour and by how far they are blown up: assets/data/Managers/BalloonManager.json.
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

  static ItemBalloonManager& Instance();                            ///< empty when the asset is missing
  static const BalloonItemData* GetBalloonItemData(BalloonTypeEnum type);  ///< null when there is no such colour
  static std::shared_ptr<Picture> GetBalloonItemSVGAsset(BalloonTypeEnum type, BalloonLevelEnum level);  ///< or null
};

}  // namespace QX::Vesk::Quorra
