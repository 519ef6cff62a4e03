/*
 * Adds the desert's items, areas, fixtures and save records to the registry through one function,
 * RegisterDesert(). The classes are grouped roughly by theme, such as pottery, finds and lotuses,
 * and each save record stands in the same call as the object whose state it holds. A new desert
 * class that is to be registered along with these needs a place in one of the lists.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Desert/BelvaneDesertPotteryPot.h"
#include "game/content/Belvane/Desert/DesertFinds.h"
#include "game/content/Belvane/Desert/DigSite.h"
#include "game/content/Belvane/Desert/GoldCupWell.h"
#include "game/content/Belvane/Desert/HandFan.h"
#include "game/content/Belvane/Desert/PotteryTools.h"
#include "game/content/Belvane/Desert/PotteryWorkplace.h"

namespace QX::Vesk::Belvane {

void RegisterDesert() {
  Registry::Add<BelvaneDesertPotteryPot, DesertPotteryPotSaveData, BelvaneDesertHammer>();
  Registry::Add<BelvaneDesertPotteryPotItemHoveringCheckingArea, BelvaneDesertPotteryPotHammerCheckingArea>();
  Registry::Add<BelvaneDesertPotteryColorPot, BelvaneDesertPotteryBrush, BelvaneDesertPotteryBrushHolderPot>();
  Registry::Add<BelvaneDesertDirtBrush, BelvaneDesertGoldCup, BelvaneDesertGoldCupCheckingArea, BelvaneDesertWoodChest>();
  Registry::Add<BelvaneDesertHandFan>();
  Registry::Add<BelvaneDesertTempleLotus, BelvaneDesertTempleLotusLeaf, BelvaneDesertTempleLotusSaveData>();
  Registry::Add<BelvaneDesertTempleLotusLeftSlot>();
  Registry::Add<PotteryWorkplace, GoldCupWell, GemTemple, SandHeap, SandHeapSaveData>();
}

}  // namespace QX::Vesk::Belvane
