#pragma once
#include <map>
#include <string>

#include "game/content/Prelude.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Ostrel {

// What the first house's things save. Older games wrote some of these under other names, see SaveDataParserV1.

NAMED_ENUM(ForkType, Fork01, Fork02)
NAMED_ENUM(ToyBallType, brollo, cat, pig, star)

class OstrelHouse1ForkSaveData : public ItemSaveData {
  DESCRIBED(OstrelHouse1ForkSaveData, ItemSaveData, "QX.Vesk.Ostrel.OstrelHouse1ForkSaveData")
 public:
  ForkType forkType{};
  OstrelHouse1ForkSaveData() = default;
  explicit OstrelHouse1ForkSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

class ToothbrushSaveData : public ItemSaveData {
  DESCRIBED(ToothbrushSaveData, ItemSaveData, "QX.Vesk.Ostrel.ToothbrushSaveData")
 public:
  bool isClicked = false;
  ToothbrushSaveData() = default;
  explicit ToothbrushSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

class ToyBallSaveData : public ItemSaveData {
  DESCRIBED(ToyBallSaveData, ItemSaveData, "QX.Vesk.Ostrel.ToyBallSaveData")
 public:
  ToyBallType toyBallType{};
  bool isClicked = false;
  ToyBallSaveData() = default;
  explicit ToyBallSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

// Of furniture that older games had. Nothing reads them any more; they stay in the save.

class RadioSaveData : public SaveData {
  DESCRIBED(RadioSaveData, SaveData, "QX.Vesk.Ostrel.RadioSaveData")
 public:
  bool isOn = false;
  RadioSaveData() = default;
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
