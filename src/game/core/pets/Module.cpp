/*
 * Adds the pet classes to the engine's Registry in one call: a pet's look and the catalogue of
 * looks, the pet itself with its save data and belongings, its food and bowl, and the areas of its
 * body that take items.
 */
#include "game/core/pets/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetFood.h"
#include "game/core/pets/ItemPetFoodBowl.h"
#include "game/core/pets/ItemPetNecklace.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/core/pets/ItemPetToy.h"
#include "game/core/pets/PetAccessoryAreas.h"
#include "game/core/pets/PetSaveData.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/pets/PetVisualManager.h"

namespace QX::Vesk::Core {

void RegisterPets() {
  Registry::Add<PetVisual, PetVisualManager>();
  Registry::Add<ItemPet, PetSaveData, ItemPetPoop, ItemPetToy, ItemPetNecklace, PetNecklaceSaveData>();
  Registry::Add<ItemPetFood, ItemPetFoodBowl>();
  Registry::Add<ActionAreaPetMouth, ActionAreaPetGlasses, ActionAreaPetHat, ActionAreaPetNecklace>();
}

}  // namespace QX::Vesk::Core
