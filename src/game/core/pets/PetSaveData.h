#pragma once
#include "game/core/pets/ItemPetType.h"
#include "game/core/pets/PetVisualSettings.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

class PetSaveData : public ItemSaveData {
  DESCRIBED(PetSaveData, ItemSaveData, "QX.Vesk.Quorra.PetSaveData")
 public:
  PetVisualSettings VisualSettings;
  ItemPetType petType = ItemPetType::Cat01;
  bool HaveMud = false;
  Vec3 treatPosition;  ///< Not used any more. The species determines the position.
};

}  // namespace QX::Vesk::Core
