#include "game/content/Quorra/Module.h"

#include "engine/objects/Registry.h"
#include "game/content/Quorra/Floor4/BalloonAreas.h"
#include "game/content/Quorra/Floor4/BalloonSaveData.h"
#include "game/content/Quorra/Floor4/QuorraFloor4BalloonItem.h"

namespace QX::Vesk::Quorra {

void RegisterFloor4() {
  Registry::Add<ItemBalloonManager, QuorraFloor4BalloonItem, BalloonSaveData>();
  Registry::Add<Floor4PumpBalloonArea, Floor4MagicHatArea, Floor4BalloonTableArea>();
}

}  // namespace QX::Vesk::Quorra
