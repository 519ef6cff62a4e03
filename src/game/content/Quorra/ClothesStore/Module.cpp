#include "engine/objects/Registry.h"
#include "game/content/Quorra/ClothesStore/ClothShopFittingRoom.h"
#include "game/content/Quorra/Module.h"

namespace QX::Vesk::Quorra {

void RegisterClothesStore() { Registry::Add<ClothShopFittingRoom, ActionAreaClothesRedirect>(); }

}  // namespace QX::Vesk::Quorra
