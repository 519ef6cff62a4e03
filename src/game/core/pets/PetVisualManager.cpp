/*
 * Finds the pictures of a species in the lists of one shared catalogue. PetVisual takes the plain
 * look and the measures from a PetSVGs record, and the coloured look from a HatchablePetAsset. A
 * missing picture comes back as an empty LatePicture, but a missing species as null or no value,
 * which callers must check before use.
 */
#include "game/core/pets/PetVisualManager.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {

void PetVisualSettings::Describe(Description& d) { d("Color1", Color1)("Color2", Color2)("Pattern", Pattern); }

void PetSVGs::PetFace::Describe(Description& d) { d("type", type)("SVG", SVG); }

void PetSVGs::Describe(Description& d) {
  d("petType", petType)("face", face)("head", head)("extraHead", extraHead)("body", body)("extraBody", extraBody);
  d("poop", poop)("mud", mud)("sleepMud", sleepMud)("hatOffset", hatOffset)("glassesOffset", glassesOffset);
  d("neckOffset", neckOffset)("mouthOffset", mouthOffset)("poopHoleOffset", poopHoleOffset);
  d("overrideHeadHeight", overrideHeadHeight)("overrideHeadSleepHeight", overrideHeadSleepHeight);
  d("necklaceAttachToHead", necklaceAttachToHead)("treatPosition", treatPosition);
}

LatePicture PetSVGs::GetFace(ItemPetFaceType faceType) const {
  const auto found = std::ranges::find(face, faceType, &PetFace::type);
  return found == face.end() ? LatePicture{} : found->SVG;
}

LatePicture PetSVGs::GetBodyPart(ItemPetBodyPart part) const {
  switch (part) {
    case ItemPetBodyPart::Head: return head;
    case ItemPetBodyPart::Body: return body;
    case ItemPetBodyPart::ExtraHead: return extraHead;
    case ItemPetBodyPart::ExtraBody: return extraBody;
    case ItemPetBodyPart::Mud: return mud;
    case ItemPetBodyPart::SleepMud: return sleepMud;
  }
  // Reached only with a value outside the enum, as each part has its own case.
  return {};
}

// 0 means no override: value_or in PetVisual then gives 1.0 for an awake pet, and 0.2 for a
// sleeping one by the method below.
std::optional<float> PetSVGs::OverrideHeadHeight() const {
  return overrideHeadHeight == 0 ? std::nullopt : std::optional(overrideHeadHeight);
}
std::optional<float> PetSVGs::OverrideHeadSleepHeight() const {
  return overrideHeadSleepHeight == 0 ? std::nullopt : std::optional(overrideHeadSleepHeight);
}

// Pets that hatch from eggs

void HatchablePetPatternAsset::Describe(Description& d) { d("pattern", pattern)("asset", asset); }

void HatchablePetColorAsset::Describe(Description& d) {
  d("label", label)("color", color)("asset", asset)("patterns", patterns);
}

// A pattern that isn't listed gives an empty picture.
LatePicture HatchablePetColorAsset::PatternAsset(PetPattern pattern) const {
  const auto found = std::ranges::find(patterns, pattern, &HatchablePetPatternAsset::pattern);
  return found == patterns.end() ? LatePicture{} : found->asset;
}

void HatchablePetAssetHolder::Describe(Description& d) { d("type", type)("headColors", headColors)("bodyColors", bodyColors); }

// With base Red, pattern Dot and pattern colour Blue, Head is the plain picture of the Red entry,
// and HeadPattern the Dot picture of the Blue entry. The body works alike.
HatchablePetAsset HatchablePetAssetHolder::GetHatchablePetAsset(PetColor baseColor, PetPattern pattern,
                                                                PetColor patternColor) const {
  const auto find = [&](const std::vector<HatchablePetColorAsset>& colors, LatePicture& base, LatePicture& patterned) {
    // Goes through the whole list, since the two colours may be in different entries. If a colour
    // is listed twice, the last entry wins.
    for (const auto& each : colors) {
      if (each.color == baseColor) base = each.asset;
      if (each.color == patternColor) patterned = each.PatternAsset(pattern);
    }
  };
  HatchablePetAsset asset;
  find(headColors, asset.Head, asset.HeadPattern);
  find(bodyColors, asset.Body, asset.BodyPattern);
  return asset;
}

// The whole catalogue

void PetVisualManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("petSVGs", petSVGs)("petNecklaces", petNecklaces)("hatchableAssets", hatchableAssets)("dyedAssets", dyedAssets);
}

PetVisualManager& PetVisualManager::Instance() { return ResourceManager::Catalogue<PetVisualManager>(); }

const PetSVGs* PetVisualManager::GetPetSVGs(ItemPetType type) const {
  const auto found = std::ranges::find(petSVGs, type, &PetSVGs::petType);
  // Points into petSVGs, so the result is valid only until that list changes.
  if (found != petSVGs.end()) return &*found;
  Log::Error("You didn't assign pet SVG of type: " + NameOf(type));
  return nullptr;
}

std::optional<HatchablePetAsset> PetVisualManager::GetHatchablePetAsset(ItemPetType type, PetColor color, PetPattern pattern,
                                                                        PetColor patternColor) {
  // A species in both lists uses its entry in hatchableAssets. If the species is found but the
  // colour isn't, the result has a value whose pictures are empty.
  for (auto* holders : {&Instance().hatchableAssets, &Instance().dyedAssets})
    if (const auto found = std::ranges::find(*holders, type, &HatchablePetAssetHolder::type); found != holders->end())
      return found->GetHatchablePetAsset(color, pattern, patternColor);
  return std::nullopt;
}

}  // namespace QX::Vesk::Core
