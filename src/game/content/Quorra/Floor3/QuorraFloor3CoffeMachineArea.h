#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/food/CoffeeMachineSlot.h"

namespace QX::Vesk::Ostrel {

/// The coffee bar's coffee machine, with its own sound.
class QuorraFloor3CoffeMachineArea : public CoffeeMachineSlot {
  NAMED(QuorraFloor3CoffeMachineArea, CoffeeMachineSlot, "QX.Vesk.Ostrel.QuorraFloor3CoffeMachineArea")
 public:
  void Open() override;
  void Close() override;
};

}  // namespace QX::Vesk::Ostrel
