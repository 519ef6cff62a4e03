#pragma once
#include <string>
#include <vector>

#include "common/sound/SoundInfo.h"
#include "game/core/world/AnimalCostumeType.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalHairColorType.h"
#include "game/core/world/AnimalHairType.h"
#include "game/core/world/AnimalType.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

// The entries of the parts catalogue. Heights are measured from the crown, in the figure's own units.

NAMED_ENUM(AnimalPartType, Arm, Leg, Body, Head, Hair, Mud)

/// The body of one character.
struct AnimalSVGs {
  struct AnimalFace {
    AnimalFaceType type{};
    LatePicture SVG;
    void Describe(Description& d);
  };
  Core::AnimalType animalType{};
  std::vector<AnimalFace> face;
  LatePicture head;
  AnimalHairType defaultHairType{};
  AnimalHairColorType defaultHairColor{};  ///< with that style; `Default`: the style's own
  LatePicture arm, leg, body, mud, childMud;
  LatePicture fingers;                     ///< lie over what a hand holds
  LatePicture bodySitting;                 ///< with its lap; none: as when it stands
  bool isChild = false;
  float bodyScale = 0;                     ///< 0: as usual for a child or a grown-up
  float glassesOffset = 0, hatOffset = 0, mouthOffset = 0;
  int hidesAt = 0;                         ///< where a secret one is at first, a location id; 0: not a secret one
  std::shared_ptr<SoundInfo> voice;        ///< what it says when it is picked up

  LatePicture GetFace(AnimalFaceType faceType) const;
  LatePicture GetBodyPart(AnimalPartType partType) const;
  Core::AnimalType AnimalType() const { return animalType; }
  AnimalHairType DefaultHairType() const { return defaultHairType; }
  bool IsChild() const { return isChild; }
  float GlassesOffset() const { return glassesOffset; }
  float HatOffset() const { return hatOffset; }
  float MouthOffset() const { return mouthOffset; }
  void Describe(Description& d);
};

struct AnimalHairData {
  struct CustomHairHeightData {
    AnimalType animal{};
    float height = 0;
    void Describe(Description& d);
  };
  AnimalHairType hairType{};
  LatePicture frontHairSVG, backHairSVG;
  AnimalHairColorType defaultColor{};
  float hatHeight = 0;  ///< how much higher a hat sits on it
  std::vector<CustomHairHeightData> customFrontHairHeights;

  AnimalHairType HairType() const { return hairType; }
  AnimalHairColorType DefaultColor() const { return defaultColor; }
  LatePicture FrontHairSVG() const { return frontHairSVG; }
  LatePicture BackHairSVG() const { return backHairSVG; }
  float GetFrontHairHeight(AnimalType animalType) const;
  float GetHatHeight(AnimalType /*animalType*/) const { return hatHeight; }
  void Describe(Description& d);
};

struct AnimalHairColorData {
  struct HairColorData {
    AnimalHairColorType type{};
    Color color = White;
    void Describe(Description& d);
  };
  std::vector<HairColorData> hairColors;
  Color GetColor(AnimalHairColorType type) const;  ///< white when it isn't listed
  void Describe(Description& d);
};

/// An outfit: drawn over body, arms and legs, and as the garment itself.
struct AnimalCostume {
  std::string costumeTypeName;
  AnimalCostumeType costumeType{};
  LatePicture body, leg, arm, folded, unfolded;
  LatePicture bodySitting;  ///< over the lap; none: as when standing
  float hangerHeight = 0;  ///< above the garment's foot

  AnimalCostumeType CostumeType() const { return costumeType; }
  LatePicture GetBodyPart(AnimalPartType partType) const;
  LatePicture GetFoldedSVG() const { return folded; }
  LatePicture GetUnfoldedSVG() const { return unfolded; }
  float GetHangerHeight() const { return hangerHeight; }
  void Describe(Description& d);
};

/// The touch box of one hat or pair of glasses, where that of its picture doesn't do.
struct AnimalDecorationOverrideColldier {
  int Index = 0;
  Vec2 Size, Offset;
  void Describe(Description& d);
};
/// How one hat looks when it lies about.
struct OverrideFoldStatus {
  int Index = 0;
  LatePicture visuals;
  void Describe(Description& d);
};
/// Hats or glasses. Saves know them by their place in the list.
struct AnimalDecorationList {
  std::vector<LatePicture> visuals;
  std::vector<AnimalDecorationOverrideColldier> overrideColliders;
  std::vector<OverrideFoldStatus> overrideFoldStatuss;
  const std::vector<LatePicture>& Visuals() const { return visuals; }
  const std::vector<AnimalDecorationOverrideColldier>& OverrideColliders() const { return overrideColliders; }
  const std::vector<OverrideFoldStatus>& OverrideFoldStatuss() const { return overrideFoldStatuss; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
