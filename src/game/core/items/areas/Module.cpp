/*
 * Puts the area components, and helpers such as WetsThings and DropItemsOnAnimal, into the
 * engine's registry. The work is a single function without arguments or result, which names the
 * classes as template arguments, so each of them has to be declared by one of the headers included
 * here.
 */
#include "game/core/items/areas/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/items/areas/ActionAreaAir.h"
#include "game/core/items/areas/ActionAreaBathSeat.h"
#include "game/core/items/areas/ActionAreaChangeFloor.h"
#include "game/core/items/areas/ActionAreaDestroy.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/areas/ActionAreaForTreatment.h"
#include "game/core/items/areas/ActionAreaLink.h"
#include "game/core/items/areas/ActionAreaRandomFiller.h"
#include "game/core/items/areas/AreaVariants.h"
#include "game/core/items/areas/DropItemsOnAnimal.h"
#include "game/core/items/areas/VeskBounceSlot.h"
#include "game/core/items/areas/VeskTrashbin.h"
#include "game/core/items/areas/WetsThings.h"

namespace QX::Vesk::Core {

// A new component of this kind needs its include above and its name in one of these lists.
void RegisterAreas() {
  Registry::Add<ActionAreaDestroy, ActionAreaToilet, VeskTrashbin>();
  Registry::Add<ActionAreaChangeFloor, ActionAreaLink, ActionAreaLinkDeepSea>();
  Registry::Add<ActionAreaDivingBase, ActionAreaDiving, ActionAreaFloatInSky, ActionAreaAir, ActionAreaBathSeat, WetsThings>();
  Registry::Add<ActionAreaForTreatment, ActionAreaRandomFiller, VeskBounceSlot, DropItemsOnAnimal>();
  Registry::Add<ActionAreaAttachEventSlot, ActionAreaFoundBox, BabyCarAreaSlot, LastAddInFrontArea>();
}

}  // namespace QX::Vesk::Core
