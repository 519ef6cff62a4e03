#pragma once
#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(PlucheToyType, Chicken, Frog, Pinguin, Elephant, Hippo, Pig, Fox, Bee, Bear, Cuddlefish, Baby)

/// What the plush toys look like: assets/data/Managers/PlucheToyManager.json.
class PlucheToyManager : public DataAsset {
  DESCRIBED(PlucheToyManager, DataAsset, "QX.Vesk.Quorra.PlucheToyManager")
 public:
  static constexpr const char* location = "Managers/PlucheToyManager";
  struct PlucheSVG {
    PlucheToyType plucheType{};
    LatePicture svg;
    void Describe(Description& d);
  };
  std::vector<PlucheSVG> plucheSVGs;

  static PlucheToyManager& Instance();  ///< empty when the asset is missing
  /// Without a picture when it isn't there.
  static PlucheSVG GetVisual(PlucheToyType type);
};

}  // namespace QX::Vesk::Quorra
