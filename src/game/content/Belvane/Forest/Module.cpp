/*
 * Makes the things, areas and save record of the forest known to the registry, so they are listed
 * in one place.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Forest/CampFire.h"
#include "game/content/Belvane/Forest/ForestThings.h"

namespace QX::Vesk::Belvane {

void RegisterForest() {
  Registry::Add<ItemBelvaneForestPot, ItemBelvaneForestExtinguisher, BelvaneForestSwimRingTweenFloating>();
  Registry::Add<CampFireSlot, CampFireSprayArea, ForestPotSaveData>();
}

}  // namespace QX::Vesk::Belvane
