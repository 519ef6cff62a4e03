/*
 * Adds the types of this floor to the object registry: the fronts, the cash machine and the
 * fountain, then the spring toy, then all that belongs to gift wrapping.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Floor1/ItemWrappingPaper.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Atm.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Fountain.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Fronts.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Spring.h"
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingTable.h"
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingWallPaperManager.h"
#include "game/content/Quorra/Floor1/WrappingPaperManager.h"

namespace QX::Vesk::Quorra {

void RegisterFloor1() {
  // The fountain and its jets are separate components, so both are listed.
  Registry::Add<QuorraFloor1Atm, QuorraFloor1Fountain, QuorraFloor1FountainWater, QuorraFloor1RevolvingDoor,
                QuorraFloor1ToyShopWindowAnimationManager>();
  // VeskFloor1PlayingDevice is the base class of QuorraFloor1Spring and has its own entry.
  Registry::Add<VeskFloor1PlayingDevice, QuorraFloor1Spring, QuorraFloor1SpringCar>();
  Registry::Add<WrappingPaperManager, ItemWrappingPaper, WrappingWallPaper, QuorraFloor1WrappingWallPaperManager,
                QuorraFloor1WrappingTable, QuorraFloor1WrappingArea, ActionAreaAttachRejectWrappedItem>();
}

}  // namespace QX::Vesk::Quorra
