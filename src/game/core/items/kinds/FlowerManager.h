#pragma once
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "game/core/items/FlowerTypeEnum.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// What the flowers look like: assets/data/Managers/FlowerManager.json. Of several entries for a kind the first counts.
class FlowerManage : public DataAsset {
  DESCRIBED(FlowerManage, DataAsset, "QX.Vesk.Core.FlowerManage")
 public:
  static constexpr const char* location = "Managers/FlowerManager";
  struct FlowerItemData {
    FlowerTypeEnum flowerType{};
    LatePicture svgNormal;
    void Describe(Description& d);
  };
  std::vector<FlowerItemData> listFlowerItemData;

  static FlowerManage& Instance();  ///< empty when the asset is missing
  /// Without a picture when it isn't there.
  static FlowerItemData GetFlowerItemData(FlowerTypeEnum flowerType);
};

}  // namespace QX::Vesk::Core
