/*
 * Registers the ship's compass, trolley case and saved navigation record with the Registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Ship/ShipThings.h"

namespace QX::Vesk::Belvane {

void RegisterShip() { Registry::Add<BelvaneShipCompass, BelvaneShipTrollyCase, ShipNavigationSaveData>(); }

}  // namespace QX::Vesk::Belvane
