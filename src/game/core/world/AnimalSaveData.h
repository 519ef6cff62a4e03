#pragma once
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/AnimalCostumeType.h"
#include "game/core/world/AnimalHairColorType.h"
#include "game/core/world/AnimalHairType.h"
#include "game/core/world/AnimalType.h"

namespace QX::Vesk::Core {

/// The record of a friend. The code for saves tells friends from things by this class.
class AnimalSaveData : public ItemSaveData {
  DESCRIBED(AnimalSaveData, ItemSaveData, "QX.Vesk.Core.AnimalSaveData")
 public:
  AnimalType animalType{};
  AnimalHairType hairType{};
  AnimalHairColorType hairColorType{};
  AnimalCostumeType costumeType{};
  int lastDockPosition = 0;
  int usage = 0;
  bool IsSecretAnimal = false;
  bool IsHidden = false;
  int orignalDefaultLocation = 0;
  bool HaveMud = false;
  Color hairTint = Clear;  ///< the hair's colour while it is only partly dyed; otherwise `Clear`

  bool CanDoWithout(std::string_view field) const override { return field == "costumeType"; }
};

}  // namespace QX::Vesk::Core
