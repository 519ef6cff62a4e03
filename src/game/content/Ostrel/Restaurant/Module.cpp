/*
 * Adds the noodle slide to the engine's registry of types.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Restaurant/NoodleSlide.h"

namespace QX::Vesk::Ostrel {

void RegisterRestaurant() { Registry::Add<NoodleSlide>(); }

}  // namespace QX::Vesk::Ostrel
