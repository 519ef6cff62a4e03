#pragma once
#include <vector>

#include "game/core/items/BookItemTypes.h"
#include "game/core/items/DrinkSpecialEffectType.h"
#include "game/core/items/FlowerTypeEnum.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/AnimalCostumeType.h"
#include "game/core/world/AnimalHairColorType.h"

namespace QX::Vesk::Core {

// Records of items that save more than ItemSaveData contains. The items create them with `Extend`, and then set the added fields.

class BookSaveData : public ItemSaveData {
  DESCRIBED(BookSaveData, ItemSaveData, "QX.Vesk.Core.BookSaveData")
 public:
  BookItemTypes bookType{};
};

class AnimalGlassesSaveData : public ItemSaveData {
  DESCRIBED(AnimalGlassesSaveData, ItemSaveData, "QX.Vesk.Core.AnimalGlassesSaveData")
 public:
  int glassType = 0;
};

class AnimalHatSaveData : public ItemSaveData {
  DESCRIBED(AnimalHatSaveData, ItemSaveData, "QX.Vesk.Core.AnimalHatSaveData")
 public:
  int hatType = 0;
};

class CameraPictureSaveData : public ItemSaveData {
  DESCRIBED(CameraPictureSaveData, ItemSaveData, "QX.Vesk.Core.CameraPictureSaveData")
 public:
  std::vector<unsigned char> picture;  ///< a PNG file; empty if there is no picture
};

class ConsumeableSaveData : public ItemSaveData {
  DESCRIBED(ConsumeableSaveData, ItemSaveData, "QX.Vesk.Core.ConsumeableSaveData")
 public:
  FoodItemTypes foodType{};
  int foodSVGIndex = 0;
};

class DrinkableSaveData : public ItemSaveData {
  DESCRIBED(DrinkableSaveData, ItemSaveData, "QX.Vesk.Core.DrinkableSaveData")
 public:
  bool isEmpty = false;
  Color liquidColor = Clear;
  DrinkSpecialEffectType DrinkEffectType = DrinkSpecialEffectType::None;
};

class ItemPlantSaveData : public ItemSaveData {
  DESCRIBED(ItemPlantSaveData, ItemSaveData, "QX.Vesk.Core.ItemPlantSaveData")
 public:
  float Growth = 0;  ///< 0 before the plant is watered, 1 when it is fully grown
};

class FlowerSaveData : public ItemPlantSaveData {
  DESCRIBED(FlowerSaveData, ItemPlantSaveData, "QX.Vesk.Core.FlowerSaveData")
 public:
  FlowerTypeEnum flowerType{};
};

class HairSpraySaveData : public ItemSaveData {
  DESCRIBED(HairSpraySaveData, ItemSaveData, "QX.Vesk.Core.HairSpraySaveData")
 public:
  AnimalHairColorType sprayColor{};
};

/// The record of an item with a lid, which stays open or closed as the child left it.
class LidSaveData : public ItemSaveData {
  DESCRIBED(LidSaveData, ItemSaveData, "QX.Vesk.Core.LidSaveData")
 public:
  bool isOpen = false;
};

class WearableSaveData : public ItemSaveData {
  DESCRIBED(WearableSaveData, ItemSaveData, "QX.Vesk.Core.WearableSaveData")
 public:
  AnimalCostumeType costumeType{};
  bool isTakenOff = false;
};

}  // namespace QX::Vesk::Core
