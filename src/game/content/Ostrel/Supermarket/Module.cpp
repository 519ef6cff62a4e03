/*
 * Adds the supermarket's classes to the engine's Registry: the checkout and coffee machine, then
 * toothbrushes, then surprise balls. The save records are listed beside their items, as they are
 * described classes too.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Supermarket/Checkout.h"
#include "game/content/Ostrel/Supermarket/CoffeMachineArea.h"
#include "game/content/Ostrel/Supermarket/ItemToothbrush.h"
#include "game/content/Ostrel/Supermarket/ItemToyBall.h"
#include "game/content/Ostrel/Supermarket/ToyBallCoinSlot.h"

namespace QX::Vesk::Ostrel {

void RegisterSupermarket() {
  Registry::Add<WeighingNumber, CashRegisterArea, CashRegisterLink, ActionAreaScanner, CoffeMachineArea>();
  Registry::Add<ItemToothbrush, ToothbrushSaveData, ToothbrushWatcher>();
  Registry::Add<ItemToyBall, ToyBallSaveData, ToyBallManager, ToyBallCoinSlot>();
}

}  // namespace QX::Vesk::Ostrel
