#include "engine/objects/Registry.h"
#include "game/content/Belvane/SwimmingPool/PoolThings.h"

namespace QX::Vesk::Belvane {

void RegisterSwimmingPool() { Registry::Add<SwimmingPoolShakeCup, ShakeCupSaveData, BelvaneSplashEffect>(); }

}  // namespace QX::Vesk::Belvane
