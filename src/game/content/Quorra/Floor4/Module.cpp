/*
 * Adds the floor's classes to the Registry in a single function, grouped into balloons, areas,
 * blocks and the remaining props.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Floor4/BalloonAreas.h"
#include "game/content/Quorra/Floor4/BalloonSaveData.h"
#include "game/content/Quorra/Floor4/Floor4BigDinosaurDoorAnimation.h"
#include "game/content/Quorra/Floor4/Floor4TetrisManager.h"
#include "game/content/Quorra/Floor4/HatTrick.h"
#include "game/content/Quorra/Floor4/QuorraFloor4BalloonItem.h"
#include "game/content/Quorra/Floor4/QuorraFoolr4Microphone.h"
#include "game/content/Quorra/Floor4/ViolinCase.h"

namespace QX::Vesk::Quorra {

void RegisterFloor4() {
  // ItemBalloonManager has no include of its own above; QuorraFloor4BalloonItem.h brings it in, so
  // that header can't drop it without a new include here.
  Registry::Add<ItemBalloonManager, QuorraFloor4BalloonItem, BalloonSaveData>();
  Registry::Add<Floor4PumpBalloonArea, Floor4MagicHatArea, HatTrick, Floor4BalloonTableArea>();
  Registry::Add<Floor4TetrisManager, Floor4TetrisBlockBase, Floor4TetrisBlockObject, Floor4TetrisBlockPool>();
  Registry::Add<Floor4BigDinosaurDoorAnimation, QuorraFloor4VionlinBoxItem, QuorraFloor4VionlinBoxArea, QuorraFoolr4Microphone>();
}

}  // namespace QX::Vesk::Quorra
