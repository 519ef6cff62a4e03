/*
 * Answers questions about food from the lists of one shared catalogue. A dish is found in two
 * steps: the pair of kinds gives a result kind, and that kind's entry gives the looks. Unknown
 * kinds and pairs lead to empty results instead of errors, so callers must check for an empty list
 * or an id of -1.
 */
#include "game/core/items/food/FoodManager.h"

#include <algorithm>

#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

// Tries both orders, so a pair needs only one entry. The result points into the catalogue's own
// list, or is null if the two make nothing.
const FoodManager::FoodCombinationData* FindCombination(FoodItemTypes a, FoodItemTypes b) {
  auto& list = FoodManager::FoodCombinationDataList();
  const auto found = std::ranges::find_if(list, [=](auto& pair) {
    return (pair.foodType1 == a && pair.foodType2 == b) || (pair.foodType1 == b && pair.foodType2 == a);
  });
  return found == list.end() ? nullptr : &*found;
}

}  // namespace

void FoodManager::BaseFoodSVGData::Describe(Description& d) {
  d("id", id)("foodSVG", foodSVG)("rotationConfig", rotationConfig)("foodColor", foodColor)("isFried", isFried)("isStock", isStock);
}
void FoodManager::FoodItemData::Describe(Description& d) {
  d("foodType", foodType)("foodSVGs", foodSVGs)("isCombination", isCombination);
}
void FoodManager::FoodCombinationData::Describe(Description& d) {
  d("foodType1", foodType1)("foodType2", foodType2)("resultType", resultType);
}
void FoodManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("foodItemData", foodItemData)("foodCombinationData", foodCombinationData);
}

FoodManager& FoodManager::Instance() { return ResourceManager::Catalogue<FoodManager>(); }

const FoodManager::FoodItemData& FoodManager::GetFoodItemData(FoodItemTypes foodType) {
  // Static, because the function returns a reference that must stay valid after the call.
  static const FoodItemData nothing;
  const auto found = std::ranges::find(FoodItemDataList(), foodType, &FoodItemData::foodType);
  return found == FoodItemDataList().end() ? nothing : *found;
}

bool FoodManager::IsFoodCombination(FoodItemTypes foodType1, FoodItemTypes foodType2) {
  return FindCombination(foodType1, foodType2);
}

const std::vector<FoodManager::BaseFoodSVGData>& FoodManager::GetCombinedFoodSVGList(FoodItemTypes foodType1,
                                                                                     FoodItemTypes foodType2) {
  static const std::vector<BaseFoodSVGData> nothing;
  auto* pair = FindCombination(foodType1, foodType2);
  // The list is also empty if the pair is known but its result kind has no entry.
  return pair ? GetFoodItemData(pair->resultType).foodSVGs : nothing;
}

FoodManager::BaseFoodSVGData FoodManager::GetCombinedFoodSVG(FoodItemTypes foodType1, FoodItemTypes foodType2, int index) {
  auto& looks = GetCombinedFoodSVGList(foodType1, foodType2);
  // With three looks, index 2 returns the last one, while 3 or -1 returns a default look, whose id
  // is -1.
  return index >= 0 && index < static_cast<int>(looks.size()) ? looks[static_cast<size_t>(index)] : BaseFoodSVGData{};
}

}  // namespace QX::Vesk::Core
