/*
 * Makes the item classes known to the Registry, in one function without parameters or state of its
 * own. The list covers carried things, the generators, the tools' ends and the parts of vehicles.
 * The headers are included because the class names are template arguments of Registry::Add. A new
 * kind therefore needs both its include and an entry in one of the calls.
 */
#include "game/core/items/kinds/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/items/instruments/ItemInstrument.h"
#include "game/core/items/instruments/OstrelRestaurantViolin.h"
#include "game/core/items/kinds/BookManager.h"
#include "game/core/items/kinds/FlowerManager.h"
#include "game/core/items/kinds/HairTools.h"
#include "game/core/items/kinds/HandHeldTools.h"
#include "game/core/items/kinds/ItemAutoGenerator.h"
#include "game/core/items/kinds/ItemBlot.h"
#include "game/core/items/kinds/ItemBlotSweepArea.h"
#include "game/core/items/kinds/ItemBook.h"
#include "game/core/items/kinds/ItemCase.h"
#include "game/core/items/kinds/ItemFlower.h"
#include "game/core/items/kinds/ItemPlant.h"
#include "game/core/items/kinds/ItemKite.h"
#include "game/core/items/kinds/ItemLid.h"
#include "game/core/items/kinds/ItemMoney.h"
#include "game/core/items/kinds/ItemPackable.h"
#include "game/core/items/kinds/ItemRotateWhenDrag.h"
#include "game/core/items/kinds/ItemTapGenerator.h"
#include "game/core/items/kinds/ItemWithLid.h"
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"
#include "game/core/items/kinds/OstrelHouse1Plate.h"
#include "game/core/items/kinds/RockingToy.h"
#include "game/core/items/kinds/StockLook.h"
#include "game/core/items/tools/CareEnd.h"
#include "game/core/items/tools/MagicEnd.h"
#include "game/core/items/tools/TappingEnd.h"
#include "game/core/items/tools/WashingEnd.h"
#include "game/core/items/tools/WaterJet.h"
#include "game/core/items/vehicles/ItemCar.h"
#include "game/core/items/vehicles/OstrelOstrel1CarAttachArea.h"

namespace QX::Vesk::Core {

// Base classes are listed next to the classes derived from them, such as ItemGenerator with
// ItemTapGenerator, or ItemGeneralMoney with ItemMoney. Each class is its own entry, so adding a
// base class doesn't replace adding its derived ones.
void RegisterItemKinds() {
  Registry::Add<ItemBlot, ItemBlotSweepArea>();
  Registry::Add<ItemGenerator, ItemTapGenerator, ItemAutoGenerator, StockLook>();
  Registry::Add<FlowerManage, BookManager, ItemPlant, ItemFlower, ItemBook, ItemInstrument>();
  // The save record is a described class with a type name of its own, so it is registered as well
  // as the item that writes it.
  Registry::Add<ItemPackable, ItemPackableSaveData>();
  Registry::Add<ItemRotateWhenDrag, ItemShaker, ItemCase, ItemWithLid, ItemLid, ItemChest, ItemKite, ItemGeneralMoney, ItemMoney, ItemHairColorChanger, ItemHairCutter>();
  Registry::Add<OstrelHouse1DumpItem, OstrelHouse1Plate, OstrelHouse1PlateSaveData, OstrelRestaurantViolin>();
  Registry::Add<ItemFlashLight, ItemWaterGun, ItemMegaphone, Umbrella, RockingToy>();
  Registry::Add<ToolEnd, CareEnd, TappingEnd, WashingEnd, MagicEnd, WaterJet, WaterSpout>();
  Registry::Add<OstrelOstrel1CarAttachArea, OstrelOstrel1CarTire, ItemCar>();
}

}  // namespace QX::Vesk::Core
