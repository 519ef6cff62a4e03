/*
 * Adds the park's items, its vending machine and the ducks with their pond to the Registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Park/DuckPond.h"
#include "game/content/Ostrel/Park/ParkThings.h"

namespace QX::Vesk::Ostrel {

void RegisterPark() {
  Registry::Add<OstrelParkPizzaBox, OstrelParkDuckFood, OstrelParkVendingMachineArea, ParkVendingMachine,
                IcecreamCone, ParkDuck, DuckPond>();
}

}  // namespace QX::Vesk::Ostrel
