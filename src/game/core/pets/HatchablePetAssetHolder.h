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

/// The pictures of a pet's head or body in one colour: without a pattern, and with each pattern.
struct HatchablePetColorAsset {
  std::string label;  ///< only for people who read the data file
  PetColor color{};
  LatePicture asset;
  std::vector<HatchablePetPatternAsset> patterns;

  PetColor Color() const { return color; }
  LatePicture BaseAsset() const { return asset; }
  LatePicture PatternAsset(PetPattern pattern) const;  ///< returns an empty picture if the pattern isn't listed
  void Describe(Description& d);
};

/// The pictures for a pair of colours and a pattern. Each of them may be missing.
struct HatchablePetAsset {
  LatePicture Head, Body, HeadPattern, BodyPattern;
};

/// All pictures of one species that hatches from eggs or can be dyed.
struct HatchablePetAssetHolder {
  ItemPetType type{};
  std::vector<HatchablePetColorAsset> headColors, bodyColors;

  ItemPetType Type() const { return type; }
  HatchablePetAsset GetHatchablePetAsset(PetColor baseColor, PetPattern pattern, PetColor patternColor) const;
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
