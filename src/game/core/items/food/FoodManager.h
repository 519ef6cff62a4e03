#pragma once
#include <vector>

#include "engine/data/Asset.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemKinds.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// The cookbook: how each kind of food looks, and which two kinds make which dish. One data asset, made from
/// tools/food.txt. Of several entries for the same kind the first one counts.
class FoodManager : public DataAsset {
  DESCRIBED(FoodManager, DataAsset, "QX.Vesk.Core.FoodManager")
 public:
  static constexpr const char* location = "Managers/FoodManager";

  /// One look of a kind of food.
  struct BaseFoodSVGData {
    int id = -1;  ///< -1 in an answer: there is none
    LatePicture foodSVG;
    std::vector<ItemRotationConfig> rotationConfig;
    Color foodColor;  ///< of its stains
    bool isFried = false;  ///< what that kind becomes in a pan
    bool isStock = false;  ///< a whole basket: it gives a piece for a dish, and stays
    void Describe(Description& d);
  };
  struct FoodItemData {
    FoodItemTypes foodType{};  ///< 0 in an answer: there is none
    std::vector<BaseFoodSVGData> foodSVGs;
    bool isCombination = false;
    void Describe(Description& d);
  };
  /// In either order.
  struct FoodCombinationData {
    FoodItemTypes foodType1{}, foodType2{}, resultType{};
    void Describe(Description& d);
  };

  static FoodManager& Instance();  ///< empty when the asset is missing
  static const std::vector<FoodItemData>& FoodItemDataList() { return Instance().foodItemData; }
  static const std::vector<FoodCombinationData>& FoodCombinationDataList() { return Instance().foodCombinationData; }
  static const FoodItemData& GetFoodItemData(FoodItemTypes foodType);
  static bool IsFoodCombination(FoodItemTypes foodType1, FoodItemTypes foodType2);
  /// All looks of the dish that the two make.
  static const std::vector<BaseFoodSVGData>& GetCombinedFoodSVGList(FoodItemTypes foodType1, FoodItemTypes foodType2);
  /// One of them; empty when the two make nothing.
  static BaseFoodSVGData GetCombinedFoodSVG(FoodItemTypes foodType1, FoodItemTypes foodType2, int index);

 private:
  std::vector<FoodItemData> foodItemData;
  std::vector<FoodCombinationData> foodCombinationData;
};

}  // namespace QX::Vesk::Core
