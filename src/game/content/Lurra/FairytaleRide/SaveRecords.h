/*
 * Two save records that each add one flag to the common object record. Either can be built from
 * existing base data, so that an object's usual record is extended rather than filled in again.
 */
#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Lurra {

class BeanstalkSaveData : public ObjectRecord {
  DESCRIBED(BeanstalkSaveData, SaveData, "QX.Vesk.Core.BeanstalkSaveData")
 public:
  bool isFirstCut = false;
  BeanstalkSaveData() = default;
  explicit BeanstalkSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

class GiantEatCakeSaveData : public ObjectRecord {
  DESCRIBED(GiantEatCakeSaveData, SaveData, "QX.Vesk.Core.GiantEatCakeSaveData")
 public:
  bool isFirstEatCake = false;
  GiantEatCakeSaveData() = default;
  explicit GiantEatCakeSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Lurra
