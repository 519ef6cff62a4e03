/*
 * Holds the lookups and field lists of the catalogue's records: friends, hairstyles, hair colours,
 * outfits, hats and glasses. The lookups search from the front, so the first matching entry wins.
 * What isn't listed yields a neutral value, such as an empty picture, height 0 or white, and not a
 * failure.
 */
#include "game/core/world/AnimalParts.h"

#include <algorithm>

#include "engine/data/Log.h"

namespace QX::Vesk::Core {

void AnimalSVGs::AnimalFace::Describe(Description& d) { d("type", type)("SVG", SVG); }

void AnimalSVGs::Describe(Description& d) {
  d("animalType", animalType)("face", face)("head", head)("defaultHairType", defaultHairType);
  d("defaultHairColor", defaultHairColor)("arm", arm)("leg", leg)("fingers", fingers)("body", body)("bodySitting", bodySitting);
  d("mud", mud)("childMud", childMud);
  d("isChild", isChild)("bodyScale", bodyScale)("glassesOffset", glassesOffset)("hatOffset", hatOffset);
  d("mouthOffset", mouthOffset)("hidesAt", hidesAt)("voice", voice);
}

LatePicture AnimalSVGs::GetFace(AnimalFaceType faceType) const {
  const auto found = std::ranges::find(face, faceType, &AnimalFace::type);
  // There is no fallback to the normal face.
  return found == face.end() ? LatePicture{} : found->SVG;
}

// Gives the standing body even for a sitting friend; `bodySitting` has to be read directly.
LatePicture AnimalSVGs::GetBodyPart(AnimalPartType partType) const {
  switch (partType) {
    case AnimalPartType::Arm: return arm;
    case AnimalPartType::Leg: return leg;
    case AnimalPartType::Body: return body;
    case AnimalPartType::Head: return head;
    // The flag decides, not the animal type. An empty `childMud` isn't replaced by `mud`.
    case AnimalPartType::Mud: return isChild ? childMud : mud;
    // Hair ends up here, since its pictures are kept in AnimalHairData.
    default: return {};
  }
}

void AnimalHairData::CustomHairHeightData::Describe(Description& d) { d("animal", animal)("height", height); }

void AnimalHairData::Describe(Description& d) {
  d("hairType", hairType)("frontHairSVG", frontHairSVG)("backHairSVG", backHairSVG)("defaultColor", defaultColor);
  d("hatHeight", hatHeight)("customFrontHairHeights", customFrontHairHeights);
}

float AnimalHairData::GetFrontHairHeight(AnimalType animalType) const {
  const auto found = std::ranges::find(customFrontHairHeights, animalType, &CustomHairHeightData::animal);
  // With a single entry of 0.3 for Cow, Cow gets 0.3 and Cat gets 0.
  return found == customFrontHairHeights.end() ? 0 : found->height;
}

void AnimalHairColorData::HairColorData::Describe(Description& d) { d("type", type)("color", color); }
void AnimalHairColorData::Describe(Description& d) { d("hairColors", hairColors); }

Color AnimalHairColorData::GetColor(AnimalHairColorType type) const {
  const auto found = std::ranges::find(hairColors, type, &HairColorData::type);
  // `Default` is searched for like any other colour, so resolve it with ResolveHairColor first.
  return found == hairColors.end() ? White : found->color;
}

void AnimalCostume::Describe(Description& d) {
  d("costumeTypeName", costumeTypeName)("costumeType", costumeType)("body", body);
  d("bodySitting", bodySitting)("leg", leg)("arm", arm);
  d("folded", folded)("unfolded", unfolded)("hangerHeight", hangerHeight);
}

LatePicture AnimalCostume::GetBodyPart(AnimalPartType partType) const {
  switch (partType) {
    case AnimalPartType::Arm: return arm;
    case AnimalPartType::Leg: return leg;
    case AnimalPartType::Body: return body;
    // Only the head is logged as a mistake; hair and mud quietly yield an empty picture.
    case AnimalPartType::Head: Log::Error("Head is not a part of costume!"); return {};
    default: return {};
  }
}

// The catalogue matches `Index` with a position in the list's `visuals`, so reordering the
// pictures means renumbering these entries and the fold pictures.
void AnimalDecorationOverrideColldier::Describe(Description& d) { d("Index", Index)("Size", Size)("Offset", Offset); }
void OverrideFoldStatus::Describe(Description& d) { d("Index", Index)("visuals", visuals); }
void AnimalDecorationList::Describe(Description& d) {
  d("visuals", visuals)("overrideColliders", overrideColliders)("overrideFoldStatuss", overrideFoldStatuss);
}

}  // namespace QX::Vesk::Core
