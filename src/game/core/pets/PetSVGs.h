#pragma once
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// The pictures and measures of one species. The head's pictures and the offsets of hat, glasses and mouth are relative to the
/// middle of the head. So is `neckOffset` if `necklaceAttachToHead` is true. All others are relative to the pet's feet.
struct PetSVGs {
  struct PetFace {
    ItemPetFaceType type{};
    LatePicture SVG;
    void Describe(Description& d);
  };
  ItemPetType petType{};
  std::vector<PetFace> face;
  /// `extraHead` is drawn behind the head, and `extraBody` behind the body. Both may be empty.
  LatePicture head, extraHead, body, extraBody;
  LatePicture poop, mud, sleepMud;
  float hatOffset = 0, glassesOffset = 0, neckOffset = 0, mouthOffset = 0;
  Vec3 poopHoleOffset;
  /// The head's height above the feet. 0: the usual height of PetVisual.
  float overrideHeadHeight = 0, overrideHeadSleepHeight = 0;
  bool necklaceAttachToHead = false;
  Vec3 treatPosition;

  LatePicture GetFace(ItemPetFaceType faceType) const;
  LatePicture GetPoop() const { return poop; }
  LatePicture GetBodyPart(ItemPetBodyPart part) const;
  ItemPetType PetType() const { return petType; }
  float HatOffset() const { return hatOffset; }
  float GlassesOffset() const { return glassesOffset; }
  float NeckOffset() const { return neckOffset; }
  float MouthOffset() const { return mouthOffset; }
  Vec3 PoopHoleOffset() const { return poopHoleOffset; }
  std::optional<float> OverrideHeadHeight() const;
  std::optional<float> OverrideHeadSleepHeight() const;
  bool NecklaceAttachToHead() const { return necklaceAttachToHead; }
  Vec3 TreatPosition() const { return treatPosition; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
