/*
 * Registers the amusement park's fan, map, wheel, music player and saved record type with the
 * object registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Lurra/AmusementPark/ParkThings.h"
#include "game/content/Lurra/AmusementPark/ParkWheel.h"

namespace QX::Vesk::Lurra {

void RegisterAmusementPark() { Registry::Add<ParkFan, ParkMap, ParkMapTouch, ParkWheel, LurraMusicPlayer, TransfuseBottleData>(); }

}  // namespace QX::Vesk::Lurra
