#pragma once
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {

/// How far the dock was scrolled.
class DockData : public ObjectRecord {
  DESCRIBED(DockData, SaveData, "QX.Vesk.Core.DockData")
 public:
  Vec3 Position;  ///< of the row, below the dock

  DockData() = default;
  explicit DockData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Core
