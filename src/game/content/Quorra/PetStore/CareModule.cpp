/*
 * Adds the classes for the care and play of pets to the Registry, apart from RegisterPetStore(),
 * which RegisterQuorra() calls just before. The three calls only group the classes, and a new
 * class can join any of the lists once its header is included.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/PetStore/HamsterWheel.h"
#include "game/content/Quorra/PetStore/ItemPetStoreTools.h"
#include "game/content/Quorra/PetStore/ItemPetThermometer.h"
#include "game/content/Quorra/PetStore/ItemPetWoolBall.h"
#include "game/content/Quorra/PetStore/PetCarrier.h"
#include "game/content/Quorra/PetStore/PetShopFurniture.h"
#include "game/content/Quorra/PetStore/PetShopSmallDoorAnimation.h"
#include "game/content/Quorra/PetStore/QuorraPetStoreBubbleBlower.h"
#include "game/content/Quorra/PetStore/QuorraPetStoreHairDryer.h"

namespace QX::Vesk::Quorra {

void RegisterPetCare() {
  // ItemPetSyringe has no header of its own: it is declared in ItemPetThermometer.h.
  Registry::Add<ItemPetStoreTools, QuorraPetStoreHairDryer, QuorraPetStoreBubbleBlower, ItemPetThermometer, ItemPetSyringe, ItemPetWoolBall>();
  Registry::Add<HamsterWheel, ItemPetCarrier, PetCarrierSlot, PetShopSmallDoorAnimation>();
  Registry::Add<PetShopActionAreaSwingRope, PetShopSwingRopeRiders, PetShopCatHouse, PetBed, PetCushion, PetShopSceneDoor>();
}

}  // namespace QX::Vesk::Quorra
