/*
 * Lists a friend's own fields by name after those of ItemSaveData; a new field has to be added
 * here to be part of the description.
 */
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

void AnimalSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("animalType", animalType)("hairType", hairType)("hairColorType", hairColorType)("costumeType", costumeType);
  d("lastDockPosition", lastDockPosition)("usage", usage)("IsSecretAnimal", IsSecretAnimal)("IsHidden", IsHidden);
  d("orignalDefaultLocation", orignalDefaultLocation)("HaveMud", HaveMud)("hairTint", hairTint);
}

}  // namespace QX::Vesk::Core
