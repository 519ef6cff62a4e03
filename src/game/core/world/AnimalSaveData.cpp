#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

AnimalSaveData::AnimalSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) { LocationId = baseData.LocationId; }

void AnimalSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("animalType", animalType)("hairType", hairType)("hairColorType", hairColorType)("costumeType", costumeType);
  d("lastDockPosition", lastDockPosition)("usage", usage)("IsSecretAnimal", IsSecretAnimal)("IsHidden", IsHidden);
  d("orignalDefaultLocation", orignalDefaultLocation)("HaveMud", HaveMud)("hairTint", hairTint);
}

}  // namespace QX::Vesk::Core
