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

// The entries of AnimalPartsManager, the catalogue of what friends are made of. Offsets are measured from the crown, in units.

NAMED_ENUM(AnimalPartType, Arm, Leg, Body, Head, Hair, Mud)

/// The pictures and measures of one friend.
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
  AnimalHairColorType defaultHairColor{};  ///< colour of the friend's own hairstyle; `Default`: that hairstyle's usual colour
  LatePicture arm, leg, body, mud, childMud;
  LatePicture fingers;                     ///< drawn in front of a thing that the hand holds
  LatePicture bodySitting;                 ///< the body with a lap, for sitting; if empty, `body` is used
  bool isChild = false;
  float bodyScale = 0;                     ///< 0: the usual scale of a child or a grown-up
  float glassesOffset = 0, hatOffset = 0, mouthOffset = 0;
  int hidesAt = 0;                         ///< id of the place where a monster hides at first, or 0
  std::shared_ptr<SoundInfo> voice;        ///< played when the friend is picked up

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
  float hatHeight = 0;  ///< how much higher a hat sits on this hair, in units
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
  Color GetColor(AnimalHairColorType type) const;  ///< returns white if the colour isn't listed
  void Describe(Description& d);
};

/// An outfit: pictures that are drawn over the friend's body, arms and legs, and pictures of the garment itself.
struct AnimalCostume {
  std::string costumeTypeName;
  AnimalCostumeType costumeType{};
  LatePicture body, leg, arm, folded, unfolded;
  LatePicture bodySitting;  ///< replaces `body` while the friend sits; may be empty
  float hangerHeight = 0;  ///< from the garment's lower edge up to the point where it hangs, in units

  AnimalCostumeType CostumeType() const { return costumeType; }
  LatePicture GetBodyPart(AnimalPartType partType) const;
  LatePicture GetFoldedSVG() const { return folded; }
  LatePicture GetUnfoldedSVG() const { return unfolded; }
  float GetHangerHeight() const { return hangerHeight; }
  void Describe(Description& d);
};

/// The touch box of a hat or glasses. If none is listed, it is as large as the picture.
struct AnimalDecorationOverrideColldier {
  int Index = 0;
  Vec2 Size, Offset;
  void Describe(Description& d);
};
/// The picture of a hat that is neither worn nor on a hanger.
struct OverrideFoldStatus {
  int Index = 0;
  LatePicture visuals;
  void Describe(Description& d);
};
/// All hats or all glasses. Saves store the index in `visuals`.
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
