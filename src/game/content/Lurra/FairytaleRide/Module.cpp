/*
 * Adds the ride's items, areas, props and save records to the engine's Registry in a single call.
 */
#include "engine/objects/Registry.h"
#include "game/content/Lurra/FairytaleRide/Cauldron.h"
#include "game/content/Lurra/FairytaleRide/FairytaleThings.h"
#include "game/content/Lurra/FairytaleRide/SaveRecords.h"
#include "game/content/Lurra/FairytaleRide/StoryProps.h"
#include "game/content/Lurra/FairytaleRide/Wand.h"

namespace QX::Vesk::Lurra {

// Has to run before anything looks these types up in the Registry. A new described class of the
// ride needs an entry here as well, and save records are listed just like items.
void RegisterFairytaleRide() {
  Registry::Add<BeanstalkSaveData, GiantEatCakeSaveData>();
  Registry::Add<FairytaleRideCauldronArea, FairytaleRideMagicItem, FairytaleRideWandItem, FairytaleRideMagicPotionItem>();
  Registry::Add<FairytaleRideMagicPotionStopperItem, FairytaleRideCrystalBallItem, FairytaleRideSwordArea, FairytaleRideLidArea>();
  Registry::Add<FairytaleRideBigCake, FairytaleRideBigCakeSaveData, FairytaleRideBigCakePiece, FairytaleRideBigCakePieceArea>();
  Registry::Add<FairytaleRideGoldEggItem, GoldEggSaveData, FairytaleRideGoldCoinItem>();
  Registry::Add<FairytaleRideGiantAxeItem, FairytaleRideWoodPileItem, FairytaleRideBeerGlassItem, FairytaleRideTelescopeItem>();
  Registry::Add<FairytaleRideBeanstalk, FairytaleRideTrain, FairytaleRideTrainSign>();
}

}  // namespace QX::Vesk::Lurra
