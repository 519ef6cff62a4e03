#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Belvane {

class SnowManScarfSaveData : public ItemSaveData {
  DESCRIBED(SnowManScarfSaveData, ItemSaveData, "QX.Vesk.Core.SnowManScarfSaveData")
 public:
  bool isWeared = true;
  SnowManScarfSaveData() = default;
  explicit SnowManScarfSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

}  // namespace QX::Vesk::Belvane
