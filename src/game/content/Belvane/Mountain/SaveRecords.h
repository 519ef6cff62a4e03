/*
 * Save records for a snowman's scarf and a block of ice, each adding one flag to its base.
 */
#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Belvane {

class SnowManScarfSaveData : public ItemSaveData {
  DESCRIBED(SnowManScarfSaveData, ItemSaveData, "QX.Vesk.Core.SnowManScarfSaveData")
 public:
  bool isWeared = true;
};

class IceCubeSaveData : public ObjectRecord {
  DESCRIBED(IceCubeSaveData, SaveData, "QX.Vesk.Belvane.IceCubeSaveData")
 public:
  bool isBroken = false;
  IceCubeSaveData() = default;
  // Copies the base record, so MountainIceCube::GetSaveData only has to add the flag.
  explicit IceCubeSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Belvane
