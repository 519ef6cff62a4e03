#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Park/ParkThings.h"

namespace QX::Vesk::Ostrel {

void RegisterPark() {
  Registry::Add<OstrelParkPizzaBox, OstrelParkDuckFood, OstrelParkVendingMachineArea, IcecreamCone>();
}

}  // namespace QX::Vesk::Ostrel
