#pragma once
#include <optional>
#include <vector>

#include "engine/data/Asset.h"
#include "game/core/pets/HatchablePetAssetHolder.h"
#include "game/core/pets/PetSVGs.h"

namespace QX::Vesk::Core {

/// The pictures of all pets and necklaces. Loaded from assets/data/Managers/PetVisualManager.json, which tools/petlooks.py
/// generates.
class PetVisualManager : public DataAsset {
  DESCRIBED(PetVisualManager, DataAsset, "QX.Vesk.Quorra.PetVisualManager")
 public:
  static constexpr const char* location = "Managers/PetVisualManager";

  std::vector<PetSVGs> petSVGs;
  std::vector<LatePicture> petNecklaces;  ///< saves contain indices into this list, so add new entries at the end
  std::vector<HatchablePetAssetHolder> hatchableAssets;
  std::vector<HatchablePetAssetHolder> dyedAssets;  ///< species that don't hatch from eggs, but can be dyed

  static PetVisualManager& Instance();  ///< returns an empty catalogue if the file is missing
  static const PetSVGs* GetSVG(ItemPetType type) { return Instance().GetPetSVGs(type); }
  /// Returns no value if the species neither hatches from eggs nor can be dyed.
  static std::optional<HatchablePetAsset> GetHatchablePetAsset(ItemPetType type, PetColor color, PetPattern pattern,
                                                               PetColor patternColor);

  const PetSVGs* GetPetSVGs(ItemPetType type) const;  ///< logs an error and returns null if the species isn't listed
  const std::vector<LatePicture>& PetNecklaces() const { return petNecklaces; }
};

}  // namespace QX::Vesk::Core
