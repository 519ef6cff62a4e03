/*
 * Hands the component classes for food, drinks, mouths and stoves to the registry in three calls,
 * roughly one for each subject.
 */
#include "game/core/items/food/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/ActionAreaCook.h"
#include "game/core/items/food/ActionAreaDipFood.h"
#include "game/core/items/food/ActionAreaFillItemDrinkable.h"
#include "game/core/items/food/ActionAreaPressFruit.h"
#include "game/core/items/food/ActionAreaSlotCook.h"
#include "game/core/items/food/BakingOven.h"
#include "game/core/items/food/FoodManager.h"
#include "game/core/items/food/GeneratedFoodItemTypeConverter.h"
#include "game/core/items/food/HungryMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/food/ItemDrinkableSpecialEffectPlayer.h"
#include "game/core/items/food/ItemFoodVisualEffects.h"
#include "game/core/items/food/ItemJug.h"
#include "game/core/items/food/ReachToMouth.h"
#include "game/core/items/food/StoveSwitch.h"

namespace QX::Vesk::Core {

void RegisterFood() {
  // A new component class for food needs its header above and its name in one of these lists.
  Registry::Add<FoodManager, ItemConsumable, ItemCannonConsumable, ItemFoodVisualEffects, ActionAreaCombineFood,
                GeneratedFoodItemTypeConverter>();
  // Base classes stand before the classes derived from them: ItemGeneralDrinkable, then
  // ItemDrinkable, then ItemJug.
  Registry::Add<ItemGeneralDrinkable, ItemDrinkable, ItemJug, ActionAreaFillItemDrinkable, ActionAreaPressFruit, ActionAreaDipFood,
                ItemDrinkableSpecialEffectPlayer>();
  // BristlesOnTeeth is declared in ReachToMouth.h. ReachToMouth itself isn't listed, as it is no
  // component but a plain member of the classes that use it.
  Registry::Add<ActionAreaAnimalMouth, HungryMouth, BristlesOnTeeth, ActionAreaCook, ActionAreaSlotCook, StoveSwitch, BakingOven>();
}

}  // namespace QX::Vesk::Core
