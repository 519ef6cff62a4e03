/*
 * Registers the pool's types with the Registry in two groups: first the shake cup, its save record
 * and the shake machine, then the splashes, waters and slide.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/SwimmingPool/PoolThings.h"
#include "game/content/Belvane/SwimmingPool/PoolWater.h"
#include "game/content/Belvane/SwimmingPool/ShakeMachine.h"

namespace QX::Vesk::Belvane {

void RegisterSwimmingPool() {
  Registry::Add<SwimmingPoolShakeCup, ShakeCupSaveData, SwimmingPoolShakeMachine>();
  Registry::Add<BelvaneSplashEffect, WadingWater, SwimmingPoolWater, SwimmingPoolSlide>();
}

}  // namespace QX::Vesk::Belvane
