/*
 * Adds the lamp post of this place to the Registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Ostrel1/Roadlight.h"

namespace QX::Vesk::Ostrel {

void RegisterOstrel1() { Registry::Add<OstrelOstrel1Roadlight>(); }

}  // namespace QX::Vesk::Ostrel
