#pragma once
#include <optional>
#include <vector>

#include "engine/data/Asset.h"
#include "game/core/pets/HatchablePetAssetHolder.h"
#include "game/core/pets/PetSVGs.h"

namespace QX::Vesk::Core {

/// The looks of all pets and necklaces: assets/data/Managers/PetVisualManager.json, made by tools/petlooks.py.
class PetVisualManager : public DataAsset {
  DESCRIBED(PetVisualManager, DataAsset, "QX.Vesk.Quorra.PetVisualManager")
 public:
  static constexpr const char* location = "Managers/PetVisualManager";

  std::vector<PetSVGs> petSVGs;
  std::vector<LatePicture> petNecklaces;  ///< saves know them by their place here
  std::vector<HatchablePetAssetHolder> hatchableAssets;
  std::vector<HatchablePetAssetHolder> dyedAssets;  ///< whose fur takes colour; they come out of no egg

  static PetVisualManager& Instance();  ///< empty when the asset is missing
  static const PetSVGs* GetSVG(ItemPetType type) { return Instance().GetPetSVGs(type); }
  /// None for a species that has only its own colours.
  static std::optional<HatchablePetAsset> GetHatchablePetAsset(ItemPetType type, PetColor color, PetPattern pattern,
                                                               PetColor patternColor);

  const PetSVGs* GetPetSVGs(ItemPetType type) const;  ///< null, and logged, when it isn't listed
  const std::vector<LatePicture>& PetNecklaces() const { return petNecklaces; }
};

}  // namespace QX::Vesk::Core
