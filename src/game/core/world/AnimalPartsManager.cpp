/*
 * Answers what a friend, hairstyle, outfit, hat or pair of glasses looks like. Lookups by type
 * hand out pointers into the catalogue's own vectors, so these hold only until the vectors change.
 * The Resolve methods turn `Default` into a real hairstyle or colour, and the colour depends on
 * the resolved hairstyle. Hats and glasses are found by index, with optional extras joined to them
 * by the same number.
 */
#include "game/core/world/AnimalPartsManager.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

// `member` names the field to compare, so one search serves all kinds of entries.
template <class T, class V, class P> const T* First(const std::vector<T>& list, V value, P member) {
  const auto found = std::ranges::find(list, value, member);
  return found == list.end() ? nullptr : &*found;
}

}  // namespace

void AnimalPartsManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("animalSVGs", animalSVGs)("hairSVGs", hairSVGs)("hairColors", hairColors)("costumes", costumes);
  d("animalGlassesList", animalGlassesList)("animalHatList", animalHatList);
}

AnimalPartsManager& AnimalPartsManager::Instance() { return ResourceManager::Catalogue<AnimalPartsManager>(); }

const AnimalSVGs* AnimalPartsManager::GetAnimalSVGs(AnimalType animalType) const {
  auto* found = First(animalSVGs, animalType, &AnimalSVGs::animalType);
  if (!found) Log::Error("You didn't assign Animal SVG of type: " + NameOf(animalType));
  return found;
}

const AnimalHairData* AnimalPartsManager::GetHairData(AnimalHairType hairType) const {
  auto* found = First(hairSVGs, hairType, &AnimalHairData::hairType);
  if (!found) Log::Error("You didn't assign hair data of type: " + NameOf(hairType));
  return found;
}

// Null is not logged here: AnimalVisual then shows the friend without an outfit.
const AnimalCostume* AnimalPartsManager::GetAnimalCostume(AnimalCostumeType costumeType) const {
  return First(costumes, costumeType, &AnimalCostume::costumeType);
}

AnimalHairType AnimalPartsManager::ResolveHair(AnimalType animalType, AnimalHairType hairType) const {
  if (hairType != AnimalHairType::Default) return hairType;
  auto* parts = GetAnimalSVGs(animalType);
  // For an unlisted friend `Default` itself comes back, so callers must cope with it.
  return parts ? parts->defaultHairType : hairType;
}

AnimalHairColorType AnimalPartsManager::ResolveHairColor(AnimalType animalType, AnimalHairType hairType,
                                                         AnimalHairColorType color) const {
  if (color != AnimalHairColorType::Default) return color;
  // Resolved first, so that asking for the friend's own hairstyle by name gives the same colour as
  // asking for `Default`. If his own style is A with its own colour red, both give red, while
  // style B gives B's usual colour.
  const auto style = ResolveHair(animalType, hairType);
  // Searches without the error that GetAnimalSVGs logs.
  auto* parts = First(animalSVGs, animalType, &AnimalSVGs::animalType);
  if (parts && parts->defaultHairType == style && parts->defaultHairColor != AnimalHairColorType::Default)
    return parts->defaultHairColor;
  auto* hair = GetHairData(style);
  return hair ? hair->defaultColor : color;
}

std::shared_ptr<Picture> AnimalPartsManager::GetAnimalGlasses(int index,
                                                              const AnimalDecorationOverrideColldier*& overrideCollider) const {
  auto& list = animalGlassesList;
  // Cleared before the range check, so the caller never keeps a box from an earlier call.
  overrideCollider = nullptr;
  // With three pictures, 0 to 2 are valid; -1 and 3 yield null.
  if (index < 0 || index >= static_cast<int>(list.visuals.size())) return nullptr;
  overrideCollider = First(list.overrideColliders, index, &AnimalDecorationOverrideColldier::Index);
  return list.visuals[index];
}

bool AnimalPartsManager::GetAnimalHat(int index, std::shared_ptr<Picture>& svg,
                                      const AnimalDecorationOverrideColldier*& overrideCollider,
                                      std::shared_ptr<Picture>& foldSvg) const {
  auto& list = animalHatList;
  svg = foldSvg = nullptr;
  overrideCollider = nullptr;
  if (index < 0 || index >= static_cast<int>(list.visuals.size())) return false;
  svg = list.visuals[index];
  overrideCollider = First(list.overrideColliders, index, &AnimalDecorationOverrideColldier::Index);
  if (auto* fold = First(list.overrideFoldStatuss, index, &OverrideFoldStatus::Index)) foldSvg = fold->visuals;
  // Also false for a valid index without a picture. The box and the fold picture may be set even
  // then, so go by the result.
  return svg != nullptr;
}

}  // namespace QX::Vesk::Core
