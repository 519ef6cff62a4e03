/*
 * Registers the classes of the beach in five calls that RegisterBeach() makes one after another. A
 * class from these headers that isn't in one of the lists isn't registered here, so a new thing or
 * save data class needs its own entry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Beach/BeachFinds.h"
#include "game/content/Belvane/Beach/BeachFlyPlane.h"
#include "game/content/Belvane/Beach/BeachGiver.h"
#include "game/content/Belvane/Beach/BeachSandSite.h"
#include "game/content/Belvane/Beach/BeachThings.h"

namespace QX::Vesk::Belvane {

void RegisterBeach() {
  Registry::Add<BeachFlyPlane, BeachOnSeaItem, BeachSurfboard, BelvaneBeachBoatAttachArea, BeachVolleyball>();
  Registry::Add<BeachMegaphoneItem, BeachConchItem, BeachSandBucketItem>();
  Registry::Add<BeachPearlsItem, BeachSandCastlesItem, BeachShovelItem>();
  Registry::Add<BeachDriftBottle, BeachDriftBottleAreaSlot, BeachDriftBottleMap, BeachCoconutItem, ItemPackableSaveData>();
  Registry::Add<BeachSandSite, BeachSandSpot, BeachSandSiteSaveData, BeachGiver>();
}

}  // namespace QX::Vesk::Belvane
