#pragma once
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core {

/// The saved state of the dock: how far its row of friends was scrolled.
class DockData : public ObjectRecord {
  DESCRIBED(DockData, SaveData, "QX.Vesk.Core.DockData")
 public:
  Vec3 Position;  ///< local position of the row of friends

  DockData() = default;
  explicit DockData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

}  // namespace QX::Vesk::Core
