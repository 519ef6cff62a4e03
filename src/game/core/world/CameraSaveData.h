#pragma once
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {

/// Where the child was looking when it left the place.
class CameraSaveData : public ObjectRecord {
  DESCRIBED(CameraSaveData, SaveData, "QX.Vesk.Core.CameraSaveData")
 public:
  Vec3 Position;       ///< of the target
  int FloorIndex = 0;  ///< in the place's list of floors
  bool AsItOpened = false;  ///< the child has never looked elsewhere
  bool Unvisited = false;   ///< only editions that are out ask for it

  CameraSaveData() = default;
  explicit CameraSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Core
