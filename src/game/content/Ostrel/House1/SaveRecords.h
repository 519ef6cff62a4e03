/*
 * Three plain records for a radio, a sofa and a washing machine. Each adds its own state to a
 * SaveData and can be built empty or from a plain SaveData that supplies the identity.
 */
#pragma once
#include <map>
#include <string>

#include "game/content/Prelude.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Ostrel {

// Records of furniture from older versions of the game. Nothing uses them any more, but saves may contain them.

class RadioSaveData : public SaveData {
  DESCRIBED(RadioSaveData, SaveData, "QX.Vesk.Ostrel.RadioSaveData")
 public:
  bool isOn = false;
  RadioSaveData() = default;
  // Takes over only the id, so `isOn` stays false until it is set. Being explicit, it keeps a
  // plain SaveData from turning into a radio record unnoticed.
  explicit RadioSaveData(const SaveData& baseData) { UniqueId = baseData.UniqueId; }
};

class OstrelHouse1SofaSaveData : public SaveData {
  DESCRIBED(OstrelHouse1SofaSaveData, SaveData, "QX.Vesk.Ostrel.OstrelHouse1SofaSaveData")
 public:
  bool isOpen = false;
  OstrelHouse1SofaSaveData() = default;
  explicit OstrelHouse1SofaSaveData(const SaveData& baseData) { UniqueId = baseData.UniqueId; }
};

class OstrelHouse1WashingMachineData : public SaveData {
  DESCRIBED(OstrelHouse1WashingMachineData, SaveData, "QX.Vesk.Ostrel.OstrelHouse1WashingMachineData")
 public:
  bool isOpen = false;
  std::map<std::string, float> washedItemDic;
  OstrelHouse1WashingMachineData() = default;
  explicit OstrelHouse1WashingMachineData(const SaveData& baseData) { UniqueId = baseData.UniqueId; }
};

}  // namespace QX::Vesk::Ostrel
