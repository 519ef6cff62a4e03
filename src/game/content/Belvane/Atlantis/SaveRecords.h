/*
 * Defines what a statue, the throne and the puzzle add to their saved state. Each GetSaveData
 * fills such a record, and ApplySaveData reads it back.
 */
#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Belvane {

NAMED_ENUM(ThroneTypeEnum, Throne, GoldenBall)

class StatueSaveData : public ItemSaveData {
  DESCRIBED(StatueSaveData, ItemSaveData, "QX.Vesk.Core.StatueSaveData")
 public:
  // A ShapeTypeEnum as a number.
  int StatueIndex = 0;
};

class AtlantisThroneSaveData : public ObjectRecord {
  DESCRIBED(AtlantisThroneSaveData, SaveData, "QX.Vesk.Core.AtlantisThroneSaveData")
 public:
  ThroneTypeEnum ThroneType{};
  AtlantisThroneSaveData() = default;
  // Copies what the base class has saved, so that the caller only adds the throne's own field.
  explicit AtlantisThroneSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

class StatuePuzzleSaveData : public ObjectRecord {
  DESCRIBED(StatuePuzzleSaveData, SaveData, "QX.Vesk.Core.StatuePuzzleSaveData")
 public:
  bool IsFirstlyFinish = false;
  StatuePuzzleSaveData() = default;
  explicit StatuePuzzleSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Belvane
