/*
 * Adds a balloon's type and level to an item's save data; both are value-initialised until
 * something sets them.
 */
#pragma once
#include "game/content/Quorra/Floor4/ItemBalloonManager.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Quorra {

class BalloonSaveData : public ItemSaveData {
  DESCRIBED(BalloonSaveData, ItemSaveData, "QX.Vesk.Quorra.BalloonSaveData")
 public:
  BalloonTypeEnum BalloonType{};
  BalloonLevelEnum BalloonLevel{};
};

}  // namespace QX::Vesk::Quorra
