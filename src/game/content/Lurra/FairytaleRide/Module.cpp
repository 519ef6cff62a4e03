#include "engine/objects/Registry.h"
#include "game/content/Lurra/FairytaleRide/SaveRecords.h"

namespace QX::Vesk::Lurra {

void RegisterFairytaleRide() { Registry::Add<BeanstalkSaveData, GiantEatCakeSaveData>(); }

}  // namespace QX::Vesk::Lurra
