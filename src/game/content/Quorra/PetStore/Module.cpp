#include "engine/objects/Registry.h"
#include "game/content/Quorra/PetStore/ActionAreaPetMouth.h"
#include "game/content/Quorra/PetStore/ItemPet.h"
#include "game/content/Quorra/PetStore/ItemPetFood.h"
#include "game/content/Quorra/PetStore/ItemPetFoodBowl.h"
#include "game/content/Quorra/PetStore/ItemPetMedicineBag.h"
#include "game/content/Quorra/PetStore/ItemPetNecklace.h"
#include "game/content/Quorra/PetStore/ItemPetPoop.h"
#include "game/content/Quorra/PetStore/ItemPetShopShovel.h"
#include "game/content/Quorra/PetStore/ItemPetShopToggleableBag.h"
#include "game/content/Quorra/PetStore/ItemPetToy.h"
#include "game/content/Quorra/PetStore/PetAccessoryAreas.h"
#include "game/content/Quorra/PetStore/PetLitterBox.h"
#include "game/content/Quorra/PetStore/PetSaveData.h"
#include "game/content/Quorra/PetStore/PetVisual.h"
#include "game/content/Quorra/PetStore/PetVisualManager.h"

namespace QX::Vesk::Quorra {

void RegisterPetCare();  // what pets are groomed with and play on

void RegisterPetStore() {
  RegisterPetCare();
  Registry::Add<PetVisual, PetVisualManager>();
  Registry::Add<ItemPet, PetSaveData, ItemPetPoop, ItemPetToy, ItemPetNecklace, PetNecklaceSaveData>();
  Registry::Add<ActionAreaPetMouth, ActionAreaPetGlasses, ActionAreaPetHat, ActionAreaPetNecklace>();
  Registry::Add<ItemPetFood, ItemPetFoodBowl, ItemPetMedicineBag, ItemPetShopToggleableBag>();
  Registry::Add<ActionAreaPoopBox, ActionAreaPoopBoxAnimalSlot, ItemPetShopShovel>();
}

}  // namespace QX::Vesk::Quorra
