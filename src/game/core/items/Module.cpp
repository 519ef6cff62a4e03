/*
 * Makes the classes of items, their areas and their helper components known to the registry. One
 * function adds the classes of this folder in groups, then calls the functions that register food,
 * item kinds and further areas. Finally, it hands the loop a function to call on a reset.
 */
#include "game/core/items/Module.h"

#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaAttachChildAnimal.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaAttachPortalDropItems.h"
#include "game/core/items/ActionAreaAttachSlotMultiPoint.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/items/ActionAreaClothesHanger.h"
#include "game/core/items/ActionAreaDoorPortal.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaRedirect.h"
#include "game/core/items/ActionAreaRejectSwapItem.h"
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/FittingRecord.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/KeepsItsDepth.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/SortedRendererData.h"
#include "game/core/items/areas/Module.h"
#include "game/core/items/food/Module.h"
#include "game/core/items/kinds/Module.h"

namespace QX::Vesk::Core {

// A new class of this folder has to be added to one of these lists, while those in the subfolders
// belong in the three functions called below.
void RegisterItems() {
  Registry::Add<SortedRendererData, KeepsItsDepth, SortedRendererController, ItemDraggableVisualEffects, ItemSoundManager>();
  Registry::Add<ItemBase, ItemDraggable, ItemDraggableStatic, ItemDraggableFrontPlan>();
  Registry::Add<ActionArea, ActionAreaRedirect, ActionAreaAttach, ActionAreaAttachRedirect, ActionAreaAttachHover,
                ActionAreaRejectSwapItem, ActionAreaAttachSlot, ActionAreaAttachSlotMultiPoint,
                ActionAreaAttachChildAnimal, ActionAreaSwap>();
  // ItemWearable is derived from ItemDraggable, which an earlier call has already added. Keep base
  // classes ahead of derived ones when extending the lists.
  Registry::Add<ItemWearable, ItemHat, ItemGlasses, ActionAreaAnimalHandSlot, ActionAreaHat, ActionAreaGlasses,
                ActionAreaWear, ActionAreaClothesHanger, ActionAreaChangeHair>();
  Registry::Add<ActionAreaDoorPortal, ActionAreaAttachPortalReceiver, ActionAreaAttachPortalDropItems>();
  RegisterFood();
  RegisterItemKinds();
  RegisterAreas();
  // Only the function's address is passed, so nothing is forgotten at this point.
  Loop::HookReset(&ForgetRecordClasses);
}

}  // namespace QX::Vesk::Core
