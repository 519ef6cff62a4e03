/*
 * Registers the fitting booth and its carpet together with the object registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/ClothesStore/ClothShopFittingRoom.h"
namespace QX::Vesk::Quorra {

void RegisterClothesStore() { Registry::Add<ClothShopFittingRoom, ActionAreaClothesRedirect>(); }

}  // namespace QX::Vesk::Quorra
