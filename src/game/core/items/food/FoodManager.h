#pragma once
#include <vector>

#include "engine/data/Asset.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemKinds.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// The cookbook: the pictures of each kind of food, and which two kinds make which dish. Generated from tools/food.txt. Of several
/// entries for a kind, the first one counts.
class FoodManager : public DataAsset {
  DESCRIBED(FoodManager, DataAsset, "QX.Vesk.Core.FoodManager")
 public:
  static constexpr const char* location = "Managers/FoodManager";

  /// One of the looks that a kind of food can have.
  struct BaseFoodSVGData {
    int id = -1;  ///< -1 if GetCombinedFoodSVG has found no look
    LatePicture foodSVG;
    std::vector<ItemRotationConfig> rotationConfig;
    Color foodColor;  ///< colour of the food's stains, crumbs and juice
    bool isFried = false;  ///< true for the look that the food has after it was fried
    bool isStock = false;  ///< true for a stock, such as a whole basket of bread, which is never used up
    void Describe(Description& d);
  };
  struct FoodItemData {
    FoodItemTypes foodType{};  ///< 0 in the empty entry that GetFoodItemData returns for unknown food
    std::vector<BaseFoodSVGData> foodSVGs;
    bool isCombination = false;
    void Describe(Description& d);
  };
  /// Two kinds of food that make a dish, in any order.
  struct FoodCombinationData {
    FoodItemTypes foodType1{}, foodType2{}, resultType{};
    void Describe(Description& d);
  };

  static FoodManager& Instance();  ///< returns an empty cookbook if the data file is missing
  static const std::vector<FoodItemData>& FoodItemDataList() { return Instance().foodItemData; }
  static const std::vector<FoodCombinationData>& FoodCombinationDataList() { return Instance().foodCombinationData; }
  static const FoodItemData& GetFoodItemData(FoodItemTypes foodType);
  static bool IsFoodCombination(FoodItemTypes foodType1, FoodItemTypes foodType2);
  /// Returns all looks of the dish that the two kinds make. Empty if they make none.
  static const std::vector<BaseFoodSVGData>& GetCombinedFoodSVGList(FoodItemTypes foodType1, FoodItemTypes foodType2);
  /// Returns one look of the dish. Its `id` is -1 if there is none.
  static BaseFoodSVGData GetCombinedFoodSVG(FoodItemTypes foodType1, FoodItemTypes foodType2, int index);

 private:
  std::vector<FoodItemData> foodItemData;
  std::vector<FoodCombinationData> foodCombinationData;
};

}  // namespace QX::Vesk::Core
