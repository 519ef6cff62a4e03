#pragma once
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

/// A record that this build can't read: of a class that only a newer edition has, or damaged. It is written
/// back just as it was found.
class UnreadSaveData : public SaveData {
  NAMED(UnreadSaveData, SaveData, "QX.Vesk.Core.UnreadSaveData")
 public:
  std::shared_ptr<const Json> json;
};

}  // namespace QX::Vesk::Core
