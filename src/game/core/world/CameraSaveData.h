#pragma once
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {

/// The view when the child left the place.
class CameraSaveData : public ObjectRecord {
  DESCRIBED(CameraSaveData, SaveData, "QX.Vesk.Core.CameraSaveData")
 public:
  Vec3 Position;            ///< the spot that the child has chosen as the middle of the view
  int FloorIndex = 0;
  bool AsItOpened = false;  ///< true if the child has never moved the view
  bool Unvisited = false;   ///< only older editions set and read it: true before the first visit

  CameraSaveData() = default;
  explicit CameraSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Core
