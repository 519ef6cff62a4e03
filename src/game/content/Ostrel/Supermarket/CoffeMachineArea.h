/*
 * Gives CoffeeMachineSlot a class and registered name for Ostrel, without changing its behaviour.
 */
#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/food/CoffeeMachineSlot.h"

namespace QX::Vesk::Ostrel {

class CoffeMachineArea : public CoffeeMachineSlot {
  NAMED(CoffeMachineArea, CoffeeMachineSlot, "QX.Vesk.Ostrel.CoffeMachineArea")
};

}  // namespace QX::Vesk::Ostrel
