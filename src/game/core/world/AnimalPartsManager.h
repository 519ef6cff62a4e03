#pragma once
#include "engine/data/Asset.h"
#include "game/core/world/AnimalParts.h"

namespace QX::Vesk::Core {

/// Everything of which characters are made and what they can wear. One data asset, generated from the figures'
/// own table by tools/characters; of several entries for the same thing the first one counts.
class AnimalPartsManager : public DataAsset {
  DESCRIBED(AnimalPartsManager, DataAsset, "QX.Vesk.Core.AnimalPartsManager")
 public:
  static constexpr const char* location = "Managers/AnimalVisualManagement/AnimalPartManager";

  std::vector<AnimalSVGs> animalSVGs;
  std::vector<AnimalHairData> hairSVGs;
  AnimalHairColorData hairColors;
  std::vector<AnimalCostume> costumes;
  AnimalDecorationList animalGlassesList, animalHatList;

  static AnimalPartsManager& Instance();  ///< empty when the asset is missing

  // Null for what isn't listed.
  static const AnimalSVGs* GetSVG(AnimalType animalType) { return Instance().GetAnimalSVGs(animalType); }
  static const AnimalCostume* GetCostume(AnimalCostumeType type) { return Instance().GetAnimalCostume(type); }
  static Color GetHairColor(AnimalHairColorType type) { return Instance().GetHairColorData(type); }
  static const std::vector<LatePicture>& GetAllGlasses() { return Instance().animalGlassesList.visuals; }
  static const std::vector<LatePicture>& GetAllHats() { return Instance().animalHatList.visuals; }
  /// Also writes null where the catalogue gives no box.
  static std::shared_ptr<Picture> GetGlasses(int index, const AnimalDecorationOverrideColldier*& overrideCollider) {
    return Instance().GetAnimalGlasses(index, overrideCollider);
  }
  static bool TryGetHat(int index, std::shared_ptr<Picture>& svg, const AnimalDecorationOverrideColldier*& overrideCollider,
                        std::shared_ptr<Picture>& foldSvg) {
    return Instance().GetAnimalHat(index, svg, overrideCollider, foldSvg);
  }

  const AnimalSVGs* GetAnimalSVGs(AnimalType animalType) const;
  const AnimalHairData* GetHairData(AnimalHairType hairType) const;
  const AnimalCostume* GetAnimalCostume(AnimalCostumeType costumeType) const;
  Color GetHairColorData(AnimalHairColorType type) const { return hairColors.GetColor(type); }
  /// What `Default` stands for.
  AnimalHairType ResolveHair(AnimalType animalType, AnimalHairType hairType) const;
  AnimalHairColorType ResolveHairColor(AnimalType animalType, AnimalHairType hairType, AnimalHairColorType color) const;
  std::shared_ptr<Picture> GetAnimalGlasses(int index, const AnimalDecorationOverrideColldier*& overrideCollider) const;
  bool GetAnimalHat(int index, std::shared_ptr<Picture>& svg, const AnimalDecorationOverrideColldier*& overrideCollider,
                    std::shared_ptr<Picture>& foldSvg) const;
};

}  // namespace QX::Vesk::Core
