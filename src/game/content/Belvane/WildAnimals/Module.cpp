/*
 * Makes the wild animals, their catalogue and saved data, the butterfly net and the areas that
 * take them known to the object registry, in a single call.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/WildAnimals/ItemBelvaneButterflyNet.h"
#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"

namespace QX::Vesk::Belvane {

void RegisterWildAnimals() {
  Registry::Add<WildAnimalManager, ItemWildAnimal, ItemBelvaneMountainPenguin, WildAnimalSaveData, ItemBelvaneButterflyNet>();
  Registry::Add<BelvaneButterflyArea, WildAnimalCatchCheckingArea, ActionAreaForWildAnimal, ActionAreaSlotForWildAnimal, PenguinBeak>();
}

}  // namespace QX::Vesk::Belvane
