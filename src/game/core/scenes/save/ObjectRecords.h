#pragma once
#include <vector>

#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/AnimalCostumeType.h"

namespace QX::Vesk::Core {

// Records of furniture. The last three classes of this file are only needed to read old saves.

/// Base class for records of furniture. The constructor copies `UniqueId`, `DefaultLocationId` and `unknownMembers`.
class ObjectRecord : public SaveData {
 protected:
  ObjectRecord() = default;
  explicit ObjectRecord(const SaveData& baseData);
};

class PlantSaveData : public ObjectRecord {
  DESCRIBED(PlantSaveData, SaveData, "QX.Vesk.Core.PlantSaveData")
 public:
  struct plantData {
    int plantId = 0;
    bool hasSeed = false;
    int plantState = 0;
    void Describe(Description& d);
  };
  std::vector<plantData> haveSeeds;
  PlantSaveData() = default;
  explicit PlantSaveData(const SaveData& baseData) : ObjectRecord(baseData), haveSeeds(6) {}
};

class PositionSaveData : public ObjectRecord {
  DESCRIBED(PositionSaveData, SaveData, "QX.Vesk.Core.PositionSaveData")
 public:
  PositionData Position;
  PositionSaveData() = default;
  explicit PositionSaveData(const SaveData& baseData) : ObjectRecord(baseData) { LocationId = baseData.LocationId; }
};

class SkeletonSaveData : public ObjectRecord {
  DESCRIBED(SkeletonSaveData, SaveData, "QX.Vesk.Core.SkeletonSaveData")
 public:
  PositionData Position;
  std::shared_ptr<LocalPositionData> LocalPosition;
  AnimalCostumeType costumeType{};
  Quaternion RightArmRotation, LeftArmRotation, RightLegRotation, LeftLegRotation;
  SkeletonSaveData() = default;
  explicit SkeletonSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
  explicit SkeletonSaveData(const ItemSaveData& itemData) : ObjectRecord(itemData), Position(itemData.Position) {}
};

}  // namespace QX::Vesk::Core
