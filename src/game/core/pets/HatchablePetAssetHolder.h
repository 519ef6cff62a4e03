#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/pets/PetVisualSettings.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

struct HatchablePetPatternAsset {
  PetPattern pattern{};
  LatePicture asset;
  void Describe(Description& d);
};

/// One part in one colour: plain, and with each pattern.
struct HatchablePetColorAsset {
  std::string label;  ///< for whoever reads the data
  PetColor color{};
  LatePicture asset;
  std::vector<HatchablePetPatternAsset> patterns;

  PetColor Color() const { return color; }
  LatePicture BaseAsset() const { return asset; }
  LatePicture PatternAsset(PetPattern pattern) const;  ///< none when it isn't listed
  void Describe(Description& d);
};

/// What is found for a colour and a pattern. Any of it may be missing.
struct HatchablePetAsset {
  LatePicture Head, Body, HeadPattern, BodyPattern;
};

/// The colours in which a species comes out of an egg.
struct HatchablePetAssetHolder {
  ItemPetType type{};
  std::vector<HatchablePetColorAsset> headColors, bodyColors;

  ItemPetType Type() const { return type; }
  HatchablePetAsset GetHatchablePetAsset(PetColor baseColor, PetPattern pattern, PetColor patternColor) const;
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
