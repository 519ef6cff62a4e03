#include "engine/objects/Registry.h"
#include "game/content/Lurra/AmusementPark/ParkThings.h"

namespace QX::Vesk::Lurra {

void RegisterAmusementPark() { Registry::Add<ParkFan, ParkMap, LurraMusicPlayer, TransfuseBottleData>(); }

}  // namespace QX::Vesk::Lurra
