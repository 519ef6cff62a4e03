#pragma once
#include "common/NamedEnum.h"
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(PlucheToyType, Chicken, Frog, Pinguin, Elephant, Hippo, Pig, Fox, Bee, Bear, Cuddlefish, Baby)

/// The pictures of the plush toys. Loaded from assets/data/Managers/PlucheToyManager.json.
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

  static PlucheToyManager& Instance();  ///< has no pictures if the file is missing
  /// Returns an entry without a picture if the type isn't listed.
  static PlucheSVG GetVisual(PlucheToyType type);
};

}  // namespace QX::Vesk::Quorra
