/*
 * Adds the classes included here to the Registry, after a call to RegisterPetCare, so that one
 * call to RegisterPetStore runs both registrations.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/PetStore/ItemPetMedicineBag.h"
#include "game/content/Quorra/PetStore/ItemPetShopShovel.h"
#include "game/content/Quorra/PetStore/ItemPetShopToggleableBag.h"
#include "game/content/Quorra/PetStore/PetLitterBox.h"

namespace QX::Vesk::Quorra {

void RegisterPetCare();  // defined in CareModule.cpp

void RegisterPetStore() {
  RegisterPetCare();
  Registry::Add<ItemPetMedicineBag, ItemPetShopToggleableBag>();
  Registry::Add<ActionAreaPoopBox, ActionAreaPoopBoxAnimalSlot, ItemPetShopShovel>();
}

}  // namespace QX::Vesk::Quorra
