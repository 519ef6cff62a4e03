/*
 * Adds the classes of the third floor to the Registry, in groups: checkout, food and drink
 * machines, conveyor belt, doors and sign, and finally photo and bin areas.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Floor3/QuorraFloor3CashRegister.h"
#include "game/content/Quorra/Floor3/QuorraFloor3CinemaFront.h"
#include "game/content/Quorra/Floor3/QuorraFloor3CoffeMachineArea.h"
#include "game/content/Quorra/Floor3/QuorraFloor3ConveyorBelt.h"
#include "game/content/Quorra/Floor3/QuorraFloor3GlassDoors.h"
#include "game/content/Quorra/Floor3/QuorraFloor3JuiceMachine.h"
#include "game/content/Quorra/Floor3/QuorraFloor3PhotoCorner.h"
#include "game/content/Quorra/Floor3/QuorraFloor3PopcornMachine.h"
#include "game/content/Quorra/Floor3/QuorraFloor3SodaMachineArea.h"
#include "game/content/Quorra/Floor3/QuorraFloor3TrashBinArea.h"

namespace QX::Vesk::Quorra {

// Keeps no state of its own. A new class for this floor has to be named in one of these lists to
// be registered here.
void RegisterFloor3() {
  Registry::Add<QuorraFloor3CashRegister, QuorraFloor3WeighingNumber, QuorraFloor3CashRegisterArea,
                QuorraFloor3CashRegisterLink, QuorraFloor3ScannerArea>();
  // Data and item types stand in the same list as the machines that they go with.
  Registry::Add<QuorraFloor3JuiceMachine, QuorraFloor3SodaMachineArea, QuorraFloor3PopcornMachine, PopcornMachineData,
                ItemPopcornBox, Ostrel::QuorraFloor3CoffeMachineArea>();
  Registry::Add<QuorraFloor3ConveyorBelt, QuorraFloor3ConveyorBeltSlot>();
  // Classes from the sibling namespace Ostrel need the prefix, as this function is in Quorra.
  Registry::Add<QuorraFloor3CinemaDoor, QuorraFloor3CinemaSign, QuorraFloor3CoffeeBarSlidingDoor, Ostrel::QuorraFloor3FreezerDoor>();
  Registry::Add<QuorraFloor3PhotoBoardArea, QuorraFloor3Photobooth, PhotoboothData, Ostrel::QuorraFloor3TrashBinArea>();
}

}  // namespace QX::Vesk::Quorra
