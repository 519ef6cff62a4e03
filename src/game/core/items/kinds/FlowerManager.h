#pragma once
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "game/core/items/FlowerTypeEnum.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// The pictures of all flowers, from assets/data/Managers/FlowerManager.json. Of several entries for a kind, the first one counts.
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

  static FlowerManage& Instance();  ///< returns an empty catalogue if the file is missing
  /// Returns an entry without a picture if the kind isn't listed.
  static FlowerItemData GetFlowerItemData(FlowerTypeEnum flowerType);
};

}  // namespace QX::Vesk::Core
