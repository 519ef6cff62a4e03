/*
 * Registers the police station's classes, save records and ring catalogue with the Registry. The
 * second call takes those from Valuables.h, the first one the rest.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/PoliceStation/ItemDonutsBox.h"
#include "game/content/Ostrel/PoliceStation/ItemPrisonLock.h"
#include "game/content/Ostrel/PoliceStation/ItemWanted.h"
#include "game/content/Ostrel/PoliceStation/PrisonHasp.h"
#include "game/content/Ostrel/PoliceStation/Valuables.h"

namespace QX::Vesk::Ostrel {

void RegisterPoliceStation() {
  Registry::Add<ItemPrisonLock, LockSaveData, PrisonHasp, ItemWanted, ItemDonutsBox>();
  Registry::Add<ItemGoldBar, ItemMoneyBag, ItemDiamondRing, DiamondRingSaveData, DiamondRingManager>();
}

}  // namespace QX::Vesk::Ostrel
